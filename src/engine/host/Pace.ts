import { clock } from '../time';
import { STEP } from '../time/Clock';

/** A hidden page makes up at most this time at once. */
const LONGEST_SLEEP = 60_000;
/** The times between drawings are read as whole quarters of a step when they are this close to them. */
const QUARTER = STEP / 4;
const CLOSE = 0.5;

/**
 * Turns the moments at which a host wakes the game into time for the clock. Screens report their beat with a
 * slight tremble: taken at its word, a drawing would now get no step and now two, and all that moves would
 * stutter. What is rounded away is kept and given back a whole step at a time.
 */
export class Pace {
  #owed = 0;

  constructor(private last: number) {}

  /** Before a drawing. */
  draw(now: number): void {
    const passed = this.#since(now);
    const even = Math.round(passed / QUARTER) * QUARTER;
    if (Math.abs(passed - even) > CLOSE) {
      clock.frame(passed);
      return;
    }
    this.#owed += passed - even;
    const back = Math.trunc(this.#owed / STEP) * STEP;
    this.#owed -= back;
    clock.frame(Math.max(0, even + back));
  }

  /** While nothing is drawn. */
  sleep(now: number): void {
    clock.tick(Math.min(this.#since(now), LONGEST_SLEEP));
  }

  #since(now: number): number {
    const passed = Math.max(0, now - this.last);
    this.last = Math.max(now, this.last);
    return passed;
  }
}
