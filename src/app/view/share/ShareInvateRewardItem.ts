import { claimState } from '#app/components/rewards/ClaimButton';
import { ShareData } from '#app/data/ShareData';
import { ShareModel } from '#app/model/ShareModel';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { goodsOfSetting } from '#core/config/setting';
import { ButtonState } from '#enums/ComEnums';
import { EShareRewradType, EShareState, EShareTaskType, ShareSetting } from '#enums/ShareEnums';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface ShareInvateRewardItem extends Nodes<'share/ShareInvateRewardItem'> {}

/** The reward for sharing has no `config`, and the id 0. */
interface RewardRow {
  id: number;
  state: EShareState;
  config?: Cfg<'ShareRewardCfg'>;
}

/** A goal's text is this id plus the goal's kind. */
const TEXT_INVITER_GOALS = 1210008;
const TEXT_GUEST_GOALS = 1210022;
const TEXT_UNREACHED = 1210012;
const TEXT_CLAIM = 1210013;
const TEXT_SHARE_GOAL = 1210061;

const ORDER = [EShareState.Complete, EShareState.Uncomplete, EShareState.Received];

/** The rows of one side and `more`, sorted for the list. */
export const rewardRows = (type: EShareRewradType, more: RewardRow[] = []): RewardRow[] =>
  ShareData.getShareCfgByType(type)
    .map((config): RewardRow => ({ config, id: config.id, state: ShareData.stateOf(config) }))
    .concat(more)
    .sort((a, b) => ORDER.indexOf(a.state) - ORDER.indexOf(b.state) || a.id - b.id);

function goalOf({ type, typeId, num, otherNum }: Cfg<'ShareRewardCfg'>): string {
  const values = typeId === EShareTaskType.StarHero ? num.toReversed() : [...num, ...otherNum];
  return L.getLanFM((type === EShareRewradType.Invate ? TEXT_INVITER_GOALS : TEXT_GUEST_GOALS) + typeId, ...values);
}

function progressOf({ config, state }: RewardRow): string {
  if (!config) return `${Number(state === EShareState.Received)} / 1`;
  if (config.type === EShareRewradType.BeInvited) return '';
  return `${ShareData.getInvateActData(config.id, config.type)?.schedule ?? 0} / ${config.limit}`;
}

/** A reward of the invitation window. */
export class ShareInvateRewardItem extends ItemBox<RewardRow> {
  protected override onCreate(): void {
    this.btn_claim.on('claim', this, this.onClaim);
  }

  protected override dataChanged(): void {
    const { config, state } = this.item;
    const mayStillBind = !ShareData.getHaveInvate() && !ShareData.overBindLevel;
    this.lbl_goal.text = config ? goalOf(config) : L.getLan(TEXT_SHARE_GOAL);
    this.lbl_progress.text = progressOf(this.item);
    this.rewards.show(config?.reward ?? goodsOfSetting(ShareSetting.ShareReward));
    this.lbl_tip.visible = config?.type === EShareRewradType.BeInvited && mayStillBind;
    this.btn_claim.visible = !this.lbl_tip.visible;
    const isReady = state === EShareState.Complete;
    this.btn_claim.state = claimState(isReady, state === EShareState.Received);
    this.btn_claim.button.lan = isReady ? TEXT_CLAIM : TEXT_UNREACHED;
    if (!isReady) this.btn_claim.button.currentState = ButtonState.BlueSmall;
  }

  private onClaim(): void {
    const { config, id } = this.item;
    if (!config) ShareModel.ReqRecShareRew();
    else if (config.type === EShareRewradType.Invate) ShareModel.ReqRecInviteAchRew(id);
    else ShareModel.ReqRecBeInviteAchRew(id);
  }
}
