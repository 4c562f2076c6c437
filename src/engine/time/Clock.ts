/** One step of the game: a sixtieth of a second, whatever the display does. */
export const STEP = 1000 / 60;
/** Tolerance for floating-point sums of steps. */
export const EPSILON = 1e-6;
/** A frame catches up at most this many steps, so a slow phone slows down instead of freezing. */
const MOST_STEPS = 15;

interface Phase {
  step(ms: number): void;
}

/** The one clock: everything that moves advances from here, phase after phase. */
export class Clock {
  /** Steps since the start. */
  steps = 0;
  private rest = 0;

  /**
   * `last` runs once after all steps of a frame, for what only the next drawing needs. `first` gets the frame's whole time
   * before all steps.
   */
  constructor(
    private readonly phases: readonly Phase[],
    private readonly last?: Phase,
    private readonly first?: Phase,
  ) {}

  /** Milliseconds of game time since the start. */
  get now(): number {
    return (this.steps * 1000) / 60;
  }

  /** Runs every step that fits into the time given, and keeps the rest for the next call. */
  tick(ms: number): void {
    this.first?.step(ms);
    this.rest += ms;
    while (this.rest >= STEP - EPSILON) {
      this.rest -= STEP;
      this.steps++;
      for (const phase of this.phases) phase.step(STEP);
    }
    this.last?.step(STEP);
  }

  /** Advances by the time since the last frame, limited to `MOST_STEPS`. */
  frame(ms: number): void {
    this.tick(Math.min(ms, MOST_STEPS * STEP));
  }
}
