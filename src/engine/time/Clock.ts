/** One step of the game: a sixtieth of a second, whatever the display does. */
export const STEP = 1000 / 60;
/** Sums of steps may fall this much short of whole milliseconds. */
export const CLOSE = 1e-6;
/** A drawing makes up at most this many steps: a slow phone slows down and does not freeze. */
const MOST_STEPS = 15;

interface Phase {
  step(ms: number): void;
}

/** The one clock: everything that moves advances from here, phase after phase. */
export class Clock {
  /** Steps since the start. */
  steps = 0;
  private rest = 0;

  constructor(private readonly phases: readonly Phase[]) {}

  /** Milliseconds of game time since the start. */
  get now(): number {
    return (this.steps * 1000) / 60;
  }

  /** Runs every step that fits into the time given, and keeps the rest for the next call. */
  tick(ms: number): void {
    this.rest += ms;
    while (this.rest >= STEP - CLOSE) {
      this.rest -= STEP;
      this.steps++;
      for (const phase of this.phases) phase.step(STEP);
    }
  }

  /** The time since the last drawing, cut to what one drawing may make up. */
  frame(ms: number): void {
    this.tick(Math.min(ms, MOST_STEPS * STEP));
  }
}
