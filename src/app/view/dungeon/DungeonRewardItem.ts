import { MsgTips } from '#app/components/pop/MsgTips';
import { DungeonData } from '#app/data/DungeonData';
import { DungeonModel } from '#app/model/DungeonModel';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { ButtonState } from '#enums/ComEnums';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface DungeonRewardItem extends Nodes<'dungeon/DungeonRewardItem'> {}

const TEXT_TARGET = 1170003;

export class DungeonRewardItem extends ItemBox<{ needTimes: number; reward: GItem }> {
  protected override onCreate(): void {
    this.btn_claim.on('click', this, this.onClaim);
  }

  protected override dataChanged(): void {
    const { needTimes, reward } = this.item;
    const isClaimed = DungeonData.getReceiveList().includes(needTimes);
    const canClaim = DungeonData.canClaim(needTimes);
    this.img_claimed.visible = isClaimed;
    this.rewards.show([reward], isClaimed);
    this.lbl_title.text = L.getLanFM(TEXT_TARGET, needTimes);
    this.bar.max = needTimes;
    this.bar.value = Math.min(needTimes, DungeonData.getInfo()?.handTimes ?? 0);
    this.bar.setText();
    this.btn_claim.currentState = canClaim ? ButtonState.YellowSmall : ButtonState.GraySmall;
    this.btn_claim.redPoint = canClaim;
  }

  private onClaim(): void {
    const { needTimes } = this.item;
    const info = DungeonData.getInfo();
    if (!info) return;
    if (info.handTimes < needTimes) MsgTips.tipsError('不能领取');
    else if (info.hasGotTimes.includes(needTimes)) MsgTips.tipsError('已经领取领取');
    else DungeonModel.ReqDungeonHandAward(needTimes);
  }
}
