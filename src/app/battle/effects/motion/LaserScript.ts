import type { Base3dModel } from '#app/components/model/Base3dModel';
import { timers } from '#engine';
import type { Point3 } from '#engine/three';
import { distance, face } from './EffectBaseScript';
import { type Leaps, SeriesScript } from './SeriesScript';

/** Draws a beam from target to target. They stay until the effect ends. */
export class LaserScript extends SeriesScript {
  constructor(
    leaps: Leaps,
    /** Milliseconds that they are seen when all pauses are over. */
    private readonly ms: number,
    done: (() => void) | null = null,
  ) {
    super(leaps, done);
  }

  protected override startEff(): void {
    const { ends, intervals } = this.leaps;
    const count = Math.max(intervals.length, ends.length - 1);
    const pauses = Array.from({ length: count }, (_, index) => this.intervalOf(index));
    timers.once(
      pauses.reduce((sum, pause) => sum + pause, this.ms),
      this,
      this.arrive,
    );
    super.startEff();
  }

  protected override send(model: Base3dModel, from: Point3, to: Point3): void {
    model.worldPosition = from;
    face(model, from, to);
    // The model is one unit long, in the size of the effect.
    const { x } = this.owner.scale;
    model.scale = { x: 1, y: 1, z: distance(from, to) / x };
  }
}
