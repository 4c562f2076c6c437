import { clock } from '../time';
import { STEP } from '../time/Clock';

/** The most time that a hidden page catches up at once. */
const LONGEST_SLEEP_MS = 60_000;
/** Frame times close to a multiple of a quarter step are rounded to it. */
const QUARTER = STEP / 4;
const ROUNDING_MS = 0.5;

/**
 * Turns frame timestamps into time for the clock. Timestamps jitter: used as they are, one frame would get no step and
 * the next two, and movement would stutter. The rounding error is accumulated and returned in whole steps.
 */
export class FrameTimer {
  #owed = 0;

  constructor(private last: number) {}

  /** Before a frame. */
  draw(now: number): void {
    const passed = this.#since(now);
    const even = Math.round(passed / QUARTER) * QUARTER;
    if (Math.abs(passed - even) > ROUNDING_MS) {
      clock.frame(passed);
      return;
    }
    this.#owed += passed - even;
    const back = Math.trunc(this.#owed / STEP) * STEP;
    this.#owed -= back;
    clock.frame(Math.max(0, even + back));
  }

  /** While the page is hidden. */
  sleep(now: number): void {
    clock.tick(Math.min(this.#since(now), LONGEST_SLEEP_MS));
  }

  #since(now: number): number {
    const passed = Math.max(0, now - this.last);
    this.last = Math.max(now, this.last);
    return passed;
  }
}
