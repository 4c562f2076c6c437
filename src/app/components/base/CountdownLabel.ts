import { TimeUtils } from '#core/utils/TimeUtils';
import { Label, timers } from '#engine';

export interface CountdownOptions {
  /** Makes the text from the seconds left. The default gives "6天 05:42:18". */
  format?: (seconds: number) => string;
  onEnd?: () => void;
}

/** Shorter than a second, so that timer drift never skips a digit. */
const REFRESH_MS = 250;

/** Counts down to a server time. It reads the clock on each refresh, so it stays right after a pause or a time jump. */
export class CountdownLabel extends Label {
  private endTime = 0;
  private options: CountdownOptions = {};
  /** The last end time for which `onEnd` ran. */
  private reportedEnd: number | null = null;

  /**
   * Replaces the running countdown; `endTime` is in seconds. `onEnd` runs once per end time and never inside this
   * call, so it may request data whose reply starts the countdown again.
   */
  start(endTime: number, options: CountdownOptions = {}): void {
    this.endTime = endTime;
    this.options = options;
    // The device's clock was ahead when this end was reported.
    if (this.secondsLeft > 0) this.reportedEnd = null;
    this.showTime();
    timers.loop(REFRESH_MS, this, this.refresh);
  }

  /** Keeps the text; `onEnd` does not run. */
  stop(): void {
    timers.clear(this, this.refresh);
  }

  get secondsLeft(): number {
    return Math.max(0, this.endTime - TimeUtils.getServerTime());
  }

  private showTime(): void {
    this.text = this.options.format?.(this.secondsLeft) ?? TimeUtils.format2(this.secondsLeft, true);
  }

  private refresh(): void {
    this.showTime();
    if (this.secondsLeft > 0) return;
    this.stop();
    if (this.reportedEnd === this.endTime) return;
    this.reportedEnd = this.endTime;
    this.options.onEnd?.();
  }
}
