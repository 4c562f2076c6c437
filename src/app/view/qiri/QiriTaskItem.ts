import { TaskCell } from '#app/components/rewards/TaskCell';
import { QiriData } from '#app/data/QiriData';
import { QiriModel } from '#app/model/QiriModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { TARGET_TASK_DAYS, TargetGoal, TargetStatus, TaskState } from '#enums/tasks';
import { stageName, stagesUpTo } from '#formats/stage';
import type { Nodes } from '#generated/nodes';
import { showTargetItem } from './showTargetItem';

export interface QiriTaskItem extends Pick<Nodes<'qiri/QiriTaskItem'>, 'rewards'> {}

/** A task of a day that has not come shows no progress. */
export function targetTaskOf(id: number): { id: number; num: number; state: TaskState; isLocked: boolean } {
  const isLocked = C.SevenTargetTaskCfg[id]!.day > QiriData.day;
  const { num = 0, status = TargetStatus.Open } = (isLocked ? undefined : QiriData.getTaskData(id)) ?? {};
  return { id, num, state: STATES[status] ?? TaskState.Open, isLocked };
}

type Task = ReturnType<typeof targetTaskOf>;

const STATES: Record<number, TaskState | undefined> = {
  [TargetStatus.Claimable]: TaskState.Claimable,
  [TargetStatus.Claimed]: TaskState.Claimed,
};

const TEXT_GO = 1260001;
const TEXT_CLAIM = 1260002;
const TEXT_LOCKED = 1260003;

export class QiriTaskItem extends TaskCell<Task> {
  protected override dataChanged(): void {
    const { id, num, state, isLocked } = this.item;
    const { des, reward, type, con } = C.SevenTargetTaskCfg[id]!;
    const target = con.at(-1) ?? 0;
    this.lbl_name.text = L.getLan(des);
    this.rewards.show(reward);
    for (const [i, item] of reward.entries()) this.rewards.icons[i].addClickListener(this, () => showTargetItem(item));
    if (type === TargetGoal.Stage)
      this.showProgress(stagesUpTo(num), stagesUpTo(target), `${stageName(num)}/${stageName(target)}`);
    else this.showProgress(num, target);
    const caption = isLocked ? TEXT_LOCKED : state === TaskState.Claimable ? TEXT_CLAIM : TEXT_GO;
    const isClosed = isLocked || QiriData.day > TARGET_TASK_DAYS;
    this.showState(state, isClosed ? L.getLan(caption) : undefined);
    this.btn_claim.button.lan = caption;
  }

  protected onClaim({ id }: Task): void {
    QiriModel.getQiriTaskRew(id);
  }

  protected onGo({ id }: Task): void {
    FuncUtils.funJump2Arr(C.SevenTargetTaskCfg[id]!.goTo);
  }
}
