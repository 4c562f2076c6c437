import { jumpFromTask, TaskCell } from '#app/components/rewards/TaskCell';
import { DailyTasksData } from '#app/data/DailyTasksData';
import { DailyTasksModel } from '#app/model/DailyTasksModel';
import { PeriodGoal, TaskState } from '#enums/tasks';
import type { MsgActiveTask } from '#formats/messages/tasks';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface DailyTasksItem extends Pick<Nodes<'dailyTasks/DailyTasksItem'>, 'rewards'> {}

export interface TaskEntry extends MsgActiveTask {
  row: Cfg<'ActiveTaskCfg'>;
}

const TEXT_CLAIM = 1890003;

export const isAllDone = ({ row }: TaskEntry): boolean => row.typeId === PeriodGoal.AllDone;

export class DailyTasksItem extends TaskCell<TaskEntry> {
  protected override dataChanged(): void {
    const entry = this.item;
    const { row, num, state } = entry;
    this.lbl_name.text = row.name;
    this.rewards.show([...row.reward, ...DailyTasksData.getActRew(row)]);
    this.showProgress(num, row.num.at(-1) ?? 0);
    this.showState(state, isAllDone(entry) ? '未完成' : undefined);
    if (state === TaskState.Claimable) this.btn_claim.button.lan = TEXT_CLAIM;
  }

  protected onClaim({ id }: TaskEntry): void {
    DailyTasksModel.RecActiveTaskRewReq(id);
  }

  protected onGo({ row }: TaskEntry): void {
    if (row.getPath.length) jumpFromTask(row.getPath[0]);
  }
}
