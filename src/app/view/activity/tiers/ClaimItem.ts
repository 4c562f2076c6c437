import type { ClaimState } from '#app/components/rewards/ClaimButton';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { EActTierState } from '#enums/activity';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface ClaimItem extends Nodes<'activity/tiers/ClaimItem'> {}

/** A reward that the player claims. */
export interface Claim {
  /** Markup. */
  text: string;
  rewards: readonly GItem[];
  state: ClaimState;
  /** Shown above the button, on a bar if there is a `share` (0 to 1). */
  progress?: string;
  share?: number;
  /** The ids of the button's texts, where they are not the usual ones. */
  captions?: Partial<Record<ClaimState, number>>;
  claim(): void;
  /** Leads to the goal while it is not reached. */
  go?: () => void;
}

const STATES: Record<number, ClaimState | undefined> = {
  [EActTierState.Ready]: 'ready',
  [EActTierState.Claimed]: 'claimed',
};

export const claimStateOf = (state?: EActTierState): ClaimState =>
  STATES[state ?? EActTierState.Unreached] ?? 'unreached';

/** An empty row that ends some lists. */
export const BLANK: Claim = { text: '', rewards: [], state: 'unreached', claim() {} };

/** A row with rewards and their claim button. */
export class ClaimItem extends ItemBox<Claim> {
  protected override onCreate(): void {
    this.btn_claim.on('claim', this, () => this.item.claim());
    this.btn_claim.on('unreached', this, () => this.item.go?.());
  }

  protected override dataChanged(): void {
    this.box_root.visible = this.itemData !== BLANK;
    const { text, rewards, state, progress = '', share, captions, go } = this.item;
    const { btn_claim, m_Progress } = this;
    const isClaimed = state === 'claimed';
    this.m_imgBg.visible = !isClaimed;
    this.img_done.visible = isClaimed;
    this.m_lblDes.text = text;
    this.m_lblDes.alpha = isClaimed ? 0.6 : 1;
    this.m_ListReward.show(rewards);

    this.m_lblProgress.text = share === undefined ? progress : '';
    m_Progress.visible = share !== undefined;
    Object.assign(m_Progress, { value: share ?? 0, color: state === 'unreached' ? 'gold' : 'green' });
    m_Progress.setText(progress);

    const caption = captions?.[state];
    btn_claim.goText = go && caption ? L.getLan(caption) : '';
    btn_claim.state = state;
    if (caption) btn_claim.button.lan = caption;
    btn_claim.mouseEnabled = state === 'ready' || go !== undefined;
  }
}
