import { ATools } from '#core/utils/ATools';
import { timers } from '#engine';
import type { Point3 } from '#engine/three';
import { distance, EffectBaseScript } from './EffectBaseScript';

const STEP_MS = 16;
/** The time and the distance that one step simulates. */
const STEP_TIME = 0.18;
const STEP_DISTANCE = 0.72;
const GRAVITY = 0.5;
/** Rise time per unit of distance. */
const RISE_PER_DISTANCE = 1 / 8;

/** Hops towards a point at constant speed, and lands a little before it. */
export class BallisticScript extends EffectBaseScript {
  private leap = ATools.getZero();
  private rise = 0;
  private time = 0;

  constructor(
    private readonly end: Point3,
    done: (() => void) | null = null,
  ) {
    super(done);
  }

  protected override startEff(): void {
    const from = this.owner.position;
    const { end } = this;
    const far = distance(from, end);
    // A zero distance has no direction, and the hop would never land.
    if (far === 0) {
      this.arrive();
      return;
    }
    const share = STEP_DISTANCE / far;
    this.leap = { x: (end.x - from.x) * share, y: (end.y - from.y) * share, z: (end.z - from.z) * share };
    this.rise = far * RISE_PER_DISTANCE;
    timers.loop(STEP_MS, this, this.move, [], true);
  }

  private move(): void {
    this.time += STEP_TIME;
    const { owner, leap, end } = this;
    const { x, y, z } = owner.position;
    const lift = leap.y - GRAVITY * (this.time - this.rise);
    const height = y + lift;
    const isDown = lift <= 0 && height <= end.y;
    owner.position = { x: x + leap.x, y: isDown ? end.y : height, z: z + leap.z };
    if (!isDown) return;
    timers.clear(this, this.move);
    this.arrive();
  }
}
