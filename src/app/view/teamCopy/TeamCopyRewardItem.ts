import { AchState, TeamCopyData } from '#app/data/TeamCopyData';
import { TeamCopyModel } from '#app/model/TeamCopyModel';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { ButtonState } from '#enums/ComEnums';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface TeamCopyRewardItem extends Nodes<'teamCopy/TeamCopyRewardItem'> {}

const TEXT_CLAIM = 1080002;
const TEXT_CLAIMED = 1080003;
const TEXT_GOAL = 1080005;

export class TeamCopyRewardItem extends ItemBox<Cfg<'TeamAchCfg'>> {
  protected override onCreate(): void {
    this.btn_claim.on('click', this, () => TeamCopyModel.getReward(this.item.id));
  }

  protected override dataChanged(): void {
    const { id, level, rew } = this.item;
    const state = TeamCopyData.getAchState(id);
    const isClaimed = state === AchState.Claimed;
    const isClaimable = state === AchState.Claimable;
    this.lbl_title.text = L.getLanFM(TEXT_GOAL, level);
    this.rewards.show(rew, isClaimed);
    this.img_claimed.visible = isClaimed;
    this.btn_claim.lan = isClaimed ? TEXT_CLAIMED : TEXT_CLAIM;
    this.btn_claim.currentState = isClaimable ? ButtonState.YellowSmall : ButtonState.GraySmall;
    this.btn_claim.mouseEnabled = isClaimable;
  }
}
