import { claimState, showClaim } from '#app/components/rewards/ClaimButton';
import { type ShownTask, VipData } from '#app/data/VipData';
import { VipModel } from '#app/model/VipModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { ports } from '#core/ports';
import { type Node, tweens } from '#engine';
import { VipTaskState } from '#enums/vip';
import type { Nodes } from '#generated/nodes';

export interface VipTask extends Nodes<'vip/VipTask'> {}

const TEXT_AND = 1812001;
/** A line that is too long moves by the width of its field in this time. */
const MARQUEE_MS = 6000;

/** Taps on any task's go button. They choose in turn between a task's two destinations. */
let goTaps = 0;

const inTurn = ([first = 0, second = 0]: readonly number[]): number => (goTaps % 2 === 0 && second) || first;

/** A VIP task with its progress, its reward, and the button to do or to claim it. */
export class VipTask extends ItemBox<ShownTask> {
  protected override onCreate(): void {
    this.btn_get.on('click', this, this.onTap);
  }

  /** The guide points at this. */
  get getBtnNode(): Node {
    return this.btn_get;
  }

  protected override dataChanged(): void {
    const task = this.item;
    const isReady = task.state === VipTaskState.Get;
    const isClaimed = task.state === VipTaskState.Got;
    this.rewards.show(task.reward);
    showClaim(this.btn_get, claimState(isReady, isClaimed));
    this.btn_get.img_redpoint.visible = isReady;
    this.img_done.visible = this.img_claimed.visible = isClaimed;
    this.showLine(task);
  }

  private showLine(task: ShownTask): void {
    const [first = '', second] = VipData.getTaskValue(task);
    const secondGoal = second ? `/${L.getLan(TEXT_AND)} ${L.getLan(task.des1)}(${second})` : '';
    tweens.clearAll(this.lbl_task);
    this.lbl_task.text = `${L.getLan(task.des)}(${first})${secondGoal}`;
    this.lbl_task.x = 0;
    if (this.lbl_task.width > this.box_line.width) this.scrollLine();
  }

  private scrollLine(): void {
    const { lbl_task: line, box_line: field } = this;
    const done = () => {
      line.x = field.width;
      this.scrollLine();
    };
    tweens.to(line, { x: -line.width }, ((line.x + line.width) / field.width) * MARQUEE_MS, { done });
  }

  private onTap(): void {
    const task = this.item;
    if (task.state === VipTaskState.Get) VipModel.onDrawVipTaskRew(task.taskId);
    else if (task.state === VipTaskState.Go) goTo(task);
  }
}

/** Follows the task's jump; without one, a guide shows the way. */
function goTo(task: ShownTask): void {
  goTaps++;
  if (!task.goTo.length) return;
  const jump = inTurn(task.goTo);
  const guide = inTurn(task.guideId);
  if (jump > 0) FuncUtils.funJump(jump);
  else if (guide) ports.guide.toGuide(guide);
}
