interface Call {
  frames: number;
  run: () => void;
}

/** Delayed calls counted in a scene's frames, so they pause with the scene. */
export class FrameQueue {
  private calls: Call[] = [];

  get isEmpty(): boolean {
    return !this.calls.length;
  }

  /** After so many milliseconds, at 60 frames a second. */
  at(ms: number, run: () => void): void {
    const frames = Math.floor((60 * ms) / 1000 + 1e-6);
    if (frames >= 0) this.calls.push({ frames, run });
  }

  tick(): void {
    const { calls } = this;
    // Calls that a callback adds wait for the next frame.
    this.calls = [];
    const due = calls.filter(call => --call.frames <= 0);
    const waiting = calls.filter(call => call.frames > 0);
    this.calls = waiting;
    for (const { run } of due) run();
  }

  clear(): void {
    this.calls = [];
  }
}
