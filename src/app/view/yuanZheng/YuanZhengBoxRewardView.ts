import { YuanZhengData } from '#app/data/YuanZhengData';
import { YuanZhengModel } from '#app/model/YuanZhengModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { ButtonState } from '#enums/ComEnums';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';

export interface YuanZhengBoxRewardView extends Nodes<'yuanZheng/YuanZhengBoxReward'> {}

const TEXT_CLAIMED = 1080003;
const TEXT_GOAL = 1100015;
const TEXT_CLAIM = 3000004;

/** What the chest of a floor holds. */
export class YuanZhengBoxRewardView extends AView<{ floor: number }> {
  protected override onCreate(): void {
    const { btn_claim } = this;
    btn_claim.on('click', this, () => YuanZhengModel.ExploreGetBoxRewardReq(this.data.floor));
    this.dimWhileWaiting(btn_claim, ProtoDef.onExploreGetBoxRewardReq);
    this.closeWhenOwnDone(ProtoDef.onExploreGetBoxRewardReq);
    this.onRefresh();
  }

  override onRefresh(): void {
    const { floor } = this.data;
    const { floor: cleared = 0, degree = 0, rewardsFloor } = YuanZhengData.data ?? {};
    const isClaimable = rewardsFloor?.includes(floor) ?? false;
    const { btn_claim } = this;
    this.rewards.show(YuanZhengData.getDrop(degree, floor, 'boxId'));
    this.lbl_tip.text = cleared < floor ? L.getLanFM(TEXT_GOAL, floor) : '';
    btn_claim.visible = cleared >= floor;
    btn_claim.lan = isClaimable ? TEXT_CLAIM : TEXT_CLAIMED;
    btn_claim.currentState = isClaimable ? ButtonState.Yellow : ButtonState.Gray;
    btn_claim.mouseEnabled = isClaimable;
  }
}
