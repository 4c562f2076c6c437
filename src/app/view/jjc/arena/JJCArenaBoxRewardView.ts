import { C } from '#app/config/C';
import { L } from '#app/config/L';
import { JJCData } from '#app/data/JJCData';
import { JJCModel } from '#app/model/JJCModel';
import { AView } from '#core/base/AView';
import { ViewMgr } from '#core/view/ViewMgr';
import { ButtonState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface JJCArenaBoxRewardView extends Nodes<'jjc/arena/JJCArenaBoxReward'> {}

const TEXT_CLAIM = 1080002;
const TEXT_CLAIMED = 1080003;
const TEXT_NEEDS = 1091094;

/** Everything that one week box holds. */
export class JJCArenaBoxRewardView extends AView<{ boxId: number }> {
  protected override onCreate(): void {
    const box = C.ArenaBoxCfg[this.viewInfo!.data!.boxId];
    if (!box) return;
    const state = JJCData.getBoxState(box);
    const { btn_claim, lbl_hint } = this;
    this.rewards.show(box.reward);
    lbl_hint.text = state === 'unreached' ? L.getLanFM(TEXT_NEEDS, box.count) : '';
    btn_claim.visible = state !== 'unreached';
    btn_claim.mouseEnabled = state === 'ready';
    btn_claim.lan = state === 'ready' ? TEXT_CLAIM : TEXT_CLAIMED;
    btn_claim.currentState = state === 'ready' ? ButtonState.YellowSmall : ButtonState.GraySmall;
    btn_claim.on('click', this, () => JJCModel.ArenaGetPkCountRewardsReq_110005(box.boxId));
  }

  override getObservers(): string[] {
    return [EEvent.jjc_110005];
  }

  override handleMessage(): void {
    ViewMgr.history(this);
  }
}
