import type { Base3dModel } from '#app/components/model/Base3dModel';
import type { Point3 } from '#engine/three';
import { ParabolaScript } from './ParabolaScript';
import { type Leaps, SeriesScript } from './SeriesScript';
import { TrajectoryScript } from './TrajectoryScript';

/** Counts arrivals, and reports the end after the last. */
abstract class Flights extends SeriesScript {
  private m_pCount = 0;

  protected land(): void {
    if (++this.m_pCount === this.leaps.ends.length) this.arrive();
  }
}

/** Straight flights from target to target, each as long as the pause before it. */
export class SeriesLineScript extends Flights {
  protected override send(model: Base3dModel, from: Point3, to: Point3, index: number): void {
    const land = () => {
      model.recoverToPool();
      this.land();
    };
    model.addScript(new TrajectoryScript(from, to, this.intervalOf(index - 1), land));
  }
}

/** Arcs from target to target. Landed models stay until the effect ends. */
export class SeriesBallisticScript extends Flights {
  constructor(
    leaps: Leaps,
    private readonly ms: number,
    done: (() => void) | null = null,
  ) {
    super(leaps, done);
  }

  protected override send(model: Base3dModel, from: Point3, to: Point3): void {
    model.addScript(new ParabolaScript(from, to, this.ms, () => this.land()));
  }
}
