import { ATools } from '#core/utils/ATools';
import { covers, type Node, type Pointer, timers } from '#engine';

/** Milliseconds until a press becomes a hold, and between repeats. */
const HOLD_MS = 1000;
const REPEAT_MS = 30;
/** This many taps within this time show the hint that the button can be held. */
const HINT_TAPS = 3;
const HINT_TAPS_MS = 3000;

interface HoldListener {
  /** False while a hold counts as a tap. */
  canRepeat(): boolean;
  /** Does one step. False when there is nothing to wait for: a window has opened, and the press ends with it. */
  step(isHeld: boolean): boolean;
  /** The press has ended or was cancelled. */
  released(wasHeld: boolean): void;
  /** Called after several quick taps. */
  tappedOften(): void;
}

/** Press-and-hold on a button: one step on release, or repeated steps while held. */
export class HoldToRepeat {
  private isDown = false;
  /** The press was on the button, and not beside it. */
  private wasHit = false;
  private isRepeating = false;
  /** The last step was answered: another may follow. */
  private isReady = false;
  private taps = 0;

  constructor(
    button: Node,
    private readonly listener: HoldListener,
  ) {
    button.on('down', this, this.press);
    // A mouse that only crosses the button has not pressed it.
    button.on('up', this, this.release);
    button.on('out', this, this.leave);
  }

  private press(pointer: Pointer): void {
    this.isDown = this.isReady = true;
    this.wasHit = covers(pointer.currentTarget, pointer);
    this.isRepeating = false;
    if (!this.taps) timers.once(HINT_TAPS_MS, this, this.endSeries);
    if (this.listener.canRepeat()) timers.once(HOLD_MS, this, this.repeat);
  }

  private repeat(): void {
    this.isRepeating = true;
    ATools.loop(REPEAT_MS, this, this.next);
  }

  private next(): void {
    if (!this.isReady) return;
    this.isReady = false;
    if (!this.listener.step(true)) this.release();
  }

  /** A finger that slips off the button still taps it. A swipe from beside it does not. */
  private leave(): void {
    this.isReady &&= this.wasHit;
    this.release();
  }

  private release(): void {
    if (!this.isDown) return;
    const wasHeld = this.isRepeating;
    const isTap = !wasHeld && this.isReady;
    this.stop();
    if (isTap) {
      this.listener.step(false);
      this.countTap();
    }
    this.listener.released(wasHeld);
  }

  private countTap(): void {
    if (++this.taps < HINT_TAPS) return;
    this.endSeries();
    this.listener.tappedOften();
  }

  private endSeries(): void {
    timers.clear(this, this.endSeries);
    this.taps = 0;
  }

  /** The server has answered the last step. */
  answered(mayGoOn: boolean): void {
    this.isReady = mayGoOn;
  }

  /** Stops repeating, even if the button is still held. */
  stop(): void {
    timers.clear(this, this.repeat);
    timers.clear(this, this.next);
    this.isDown = this.isRepeating = this.isReady = false;
  }

  destroy(): void {
    timers.clearAll(this);
  }
}
