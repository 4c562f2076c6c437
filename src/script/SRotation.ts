import { Script } from '#engine';

/** Turns its node round and round: the light behind what was won. */
export class SRotation extends Script {
  /** Milliseconds of one turn. */
  duration = 5000;

  override onUpdate(ms: number): void {
    this.owner.rotation = (this.owner.rotation + (360 * ms) / this.duration) % 360;
  }
}
