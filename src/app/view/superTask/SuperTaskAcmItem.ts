import { MsgTips } from '#app/components/pop/MsgTips';
import { SuperTaskData } from '#app/data/SuperTaskData';
import type { Milestone } from '#app/data/trialRoads';
import { SuperTaskModel } from '#app/model/SuperTaskModel';
import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import { ButtonState } from '#enums/ComEnums';
import { MilestoneState } from '#enums/trials';
import type { Nodes } from '#generated/nodes';

export interface SuperTaskAcmItem extends Nodes<'superTask/SuperTaskAcmItem'> {}

export interface RoadMilestone extends Milestone {
  /** The road. */
  type: number;
  /** Its cleared checks. */
  level: number;
}

const TEXT_NOT_REACHED = 1160010;

export class SuperTaskAcmItem extends ItemBox<RoadMilestone> {
  protected override onCreate(): void {
    this.btn_get.on('click', this, this.onGet);
  }

  protected override dataChanged(): void {
    const { type, level, check, rewards, state } = this.item;
    const isReached = level >= check;
    const isClaimed = isReached && state === MilestoneState.Claimed;
    this.img_road.src = PathMgr.getRes(`superTask/road_${type}.png`);
    this.lbl_name.text = SuperTaskData.getNameByType(type);
    this.lbl_progress.text = `已挑战${level}/${check}关`;
    this.rewards.show(rewards, isClaimed);
    this.btn_get.visible = !isClaimed;
    this.btn_get.currentState = isReached && state === MilestoneState.Reached ? ButtonState.Yellow : ButtonState.Gray;
  }

  private onGet(): void {
    const { type, level, check } = this.item;
    if (level >= check) SuperTaskModel.SmeltRewReq(type, check);
    else MsgTips.tipsError2Tag(TEXT_NOT_REACHED);
  }
}
