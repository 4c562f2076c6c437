import type { Progress } from '#app/components/base/Progress';
import { type ClaimButton, claimState } from '#app/components/rewards/ClaimButton';
import { AUtils } from '#app/utils/AUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import type { Label, Node } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { TaskState } from '#enums/tasks';

/** The nodes of `taskParts` in the kit. */
export interface TaskCell<Item> extends ItemBox<Item> {
  img_done: Node;
  lbl_name: Label;
  bar: Progress;
  btn_claim: ClaimButton;
}

/** Base of the rows of tasks, achievements, the boot camp and the seven-day targets. */
export abstract class TaskCell<Item> extends ItemBox<Item> {
  protected abstract onClaim(item: Item): void;
  protected abstract onGo(item: Item): void;

  protected override onCreate(): void {
    this.btn_claim.on('claim', this, () => this.onClaim(this.item));
    this.btn_claim.on('unreached', this, () => this.btn_claim.goText && this.onGo(this.item));
  }

  /** With `closedText`, an unfinished task has a grey button of that caption, which leads nowhere. */
  protected showState(state: TaskState, closedText?: string): void {
    const { btn_claim } = this;
    this.img_done.visible = state === TaskState.Claimed;
    btn_claim.goText = closedText ? '' : '前往';
    btn_claim.state = claimState(state !== TaskState.Open, state === TaskState.Claimed);
    if (closedText && state === TaskState.Open) btn_claim.button.text = closedText;
  }

  protected showProgress(value: number, max: number, text?: string): void {
    const { bar } = this;
    bar.color = value < max ? 'gold' : 'green';
    bar.max = max;
    bar.value = value;
    bar.setText(text ?? `${AUtils.numberFormat(value)}/${AUtils.numberFormat(max)}`);
  }
}

/** The campaign is a page beneath all windows, so the task window closes on the way there. */
export function jumpFromTask(jumpId: number): void {
  FuncUtils.funJump(jumpId);
  if (String(jumpId) === EEvent.HangUpView) R.notifyView(EEvent.DailyTasksClose);
}
