import { type Callback, callBack, type Node, Script, timers } from '#engine';
import { ButtonState } from '#enums/ComEnums';

/** The members that a button needs for a countdown. */
interface Button extends Node {
  text: string;
  currentState?: ButtonState;
}

/** Counts seconds down behind a button's caption: "确定(5)". */
export class SCountDown extends Script<Button> {
  second = 5;
  /** Whether the button can be pressed meanwhile. */
  canClick = true;
  /** Makes the button grey meanwhile. */
  canChangeButtonState = false;
  /** Runs at the end. */
  cb: Callback = null;

  private left = 0;
  private before: Pick<Button, 'text' | 'currentState' | 'mouseEnabled'> | null = null;

  start(): void {
    if (this.before) return;
    const { owner } = this;
    const { text, currentState, mouseEnabled } = owner;
    this.before = { text, currentState, mouseEnabled };
    if (this.canChangeButtonState) owner.currentState = ButtonState.GraySmall;
    if (!this.canClick) owner.mouseEnabled = false;
    this.left = this.second;
    this.show();
    timers.loop(1000, this, this.tick);
  }

  private show(): void {
    this.owner.text = `${this.before?.text}(${this.left})`;
  }

  private tick(): void {
    if (--this.left > 0) {
      this.show();
      return;
    }
    const { owner, before, cb } = this;
    this.doStop();
    if (this.canChangeButtonState && before?.currentState) owner.currentState = before.currentState;
    // Never back to false: a countdown that was stopped earlier may have left the button locked.
    owner.mouseEnabled = before?.mouseEnabled || null;
    // Called last: it may restart the countdown or close the window.
    callBack(cb);
  }

  /** Restores only the caption; the caller sets the button's state. */
  doStop(): void {
    timers.clear(this, this.tick);
    if (this.before) this.owner.text = this.before.text;
    this.before = null;
    this.cb = null;
  }
}
