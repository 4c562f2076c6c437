import type { Point3 } from '#engine/three';
import { face } from './EffectBaseScript';
import { TrajectoryScript } from './TrajectoryScript';

/** In units per second squared. */
const HALF_GRAVITY = 25;

/** Flies in an arc, the higher the longer it takes. */
export class ParabolaScript extends TrajectoryScript {
  protected override move(): void {
    const { owner, way } = this;
    const before = owner.worldPosition;
    super.move();
    if (way > 0 && way < 1) face(owner, before, owner.worldPosition);
  }

  protected override pointAt(way: number): Point3 {
    const point = super.pointAt(way);
    const seconds = this.ms / 1000;
    point.y += HALF_GRAVITY * seconds ** 2 * way * (1 - way);
    return point;
  }
}
