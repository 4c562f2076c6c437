import { timers } from '#engine';
import type { Point3 } from '#engine/three';
import { distance, EffectBaseScript } from './EffectBaseScript';

/** Milliseconds between two steps, and the time and the way that one of them counts for. */
const BEAT = 16;
const TIME = 0.18;
const WAY = 0.72;
const PULL = 0.5;
/** The time in which it rises, for each unit of its way. */
const RISE = 1 / 8;

/** Hops towards a point. It always goes equally fast, and comes down a little before the point. */
export class BallisticScript extends EffectBaseScript {
  private leap: Point3 = { x: 0, y: 0, z: 0 };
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
    // What is there already has no direction, and would never come down.
    if (far === 0) {
      this.arrive();
      return;
    }
    const share = WAY / far;
    this.leap = { x: (end.x - from.x) * share, y: (end.y - from.y) * share, z: (end.z - from.z) * share };
    this.rise = far * RISE;
    timers.loop(BEAT, this, this.move, [], true);
  }

  private move(): void {
    this.time += TIME;
    const { owner, leap, end } = this;
    const { x, y, z } = owner.position;
    const lift = leap.y - PULL * (this.time - this.rise);
    const height = y + lift;
    const isDown = lift <= 0 && height <= end.y;
    owner.position = { x: x + leap.x, y: isDown ? end.y : height, z: z + leap.z };
    if (!isDown) return;
    timers.clear(this, this.move);
    this.arrive();
  }
}
