import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { ButtonState } from '#enums/ComEnums';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { LADDER_ARENA } from './Ladder';

export interface JJCArenaBoxRewardView extends Nodes<'jjc/arena/JJCArenaBoxReward'> {}

const TEXT_CLAIM = 1080002;
const TEXT_CLAIMED = 1080003;
const TEXT_NEEDS = 1091094;

/** Everything that one week box holds. */
export class JJCArenaBoxRewardView extends AView<{ boxId: number }> {
  protected readonly ladder = LADDER_ARENA;

  protected override onCreate(): void {
    const box = this.ladder.data.getBoxConfig().find(({ boxId }) => boxId === this.data.boxId);
    if (!box) return;
    const state = this.ladder.data.getBoxState(box);
    const { btn_claim, lbl_hint } = this;
    this.rewards.show(box.reward);
    lbl_hint.text = state === 'unreached' ? L.getLanFM(TEXT_NEEDS, box.count) : '';
    btn_claim.visible = state !== 'unreached';
    btn_claim.mouseEnabled = state === 'ready';
    btn_claim.lan = state === 'ready' ? TEXT_CLAIM : TEXT_CLAIMED;
    btn_claim.currentState = state === 'ready' ? ButtonState.YellowSmall : ButtonState.GraySmall;
    btn_claim.on('click', this, () => this.ladder.claimBox(box.boxId));
    this.closeWhenOwnDone(ProtoDef.onArenaGetPkCountRewardsReq_110005, ProtoDef.onTimeArenaGetPkCountRewardsReq_363005);
  }
}
