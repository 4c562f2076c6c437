import { type Node, timers } from '#engine';

const HOLD_MS = 600;
const REPEAT_MS = 300;

export interface ArrowHost {
  /** `direction` is -1 or 1. */
  onArrowStep(direction: number, isHeld: boolean): void;
  /** `isReleased` is false when the pointer left the arrow. */
  onArrowHoldEnd(isReleased: boolean): void;
}

/** The hall's two arrows: a tap makes one step, holding repeats it. */
export class CopyArrows {
  isHeld = false;
  /** Of the pressed arrow, or 0. */
  private direction = 0;

  constructor(
    private readonly host: ArrowHost,
    left: Node,
    right: Node,
  ) {
    for (const arrow of [left, right]) {
      arrow.on('down', this, () => this.press(arrow === left ? -1 : 1));
      arrow.on('up', this, () => this.release(true));
      arrow.on('out', this, () => this.release(false));
    }
  }

  private press(direction: number): void {
    this.direction = direction;
    timers.once(HOLD_MS, this, this.hold);
  }

  private hold(): void {
    this.isHeld = true;
    timers.loop(REPEAT_MS, this, this.repeat);
  }

  private repeat(): void {
    this.host.onArrowStep(this.direction, true);
  }

  release(isOnArrow: boolean): void {
    const { direction, isHeld } = this;
    this.stop();
    if (isHeld) this.host.onArrowHoldEnd(isOnArrow);
    else if (direction && isOnArrow) this.host.onArrowStep(direction, false);
  }

  stop(): void {
    timers.clearAll(this);
    this.direction = 0;
    this.isHeld = false;
  }
}
