import { Script } from '#engine';

/** Rotates its node continuously, as for the glow behind a reward. */
export class SRotation extends Script {
  /** Milliseconds of one turn. */
  duration = 5000;

  override onUpdate(ms: number): void {
    this.owner.rotation = (this.owner.rotation + (360 * ms) / this.duration) % 360;
  }
}
