import { TaskCell } from '#app/components/rewards/TaskCell';
import { campProgressText, campTargetOf } from '#app/data/BootCampData';
import { BootCampModel } from '#app/model/BootCampModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { CampGoal, TaskState } from '#enums/tasks';
import type { MsgTrain } from '#formats/messages/tasks';
import { stagesUpTo } from '#formats/stage';
import type { Nodes } from '#generated/nodes';

export interface BootCampListItem extends Pick<Nodes<'bootCamp/BootCampListItem'>, 'rewards'> {}

const REWARD_SLOTS = 2;

export class BootCampListItem extends TaskCell<MsgTrain> {
  protected override dataChanged(): void {
    const { id, num, state } = this.item;
    const row = C.TrainingCampCfg[id]!;
    const scale = row.type === CampGoal.Stage ? stagesUpTo : Number;
    this.lbl_name.text = L.getLan(row.des);
    this.rewards.show(row.rew.slice(0, REWARD_SLOTS));
    this.showState(state);
    this.bar.visible = state !== TaskState.Claimed;
    this.showProgress(scale(num), scale(campTargetOf(row)), campProgressText(row, num));
  }

  protected onClaim({ id }: MsgTrain): void {
    BootCampModel.RecTrainRewReq_1319001(id);
  }

  protected onGo({ id }: MsgTrain): void {
    FuncUtils.funJump(C.TrainingCampCfg[id]!.getPath);
  }
}
