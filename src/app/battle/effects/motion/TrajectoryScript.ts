import { tweens } from '#engine';
import type { Point3 } from '#engine/three';
import { EffectBaseScript, face } from './EffectBaseScript';

/** Flies straight from one point to another. */
export class TrajectoryScript extends EffectBaseScript {
  /** Progress along the path, 0 to 1. */
  protected way = 0;

  constructor(
    protected readonly start: Point3,
    protected readonly end: Point3,
    protected readonly ms: number,
    done: (() => void) | null = null,
  ) {
    super(done);
  }

  protected override startEff(): void {
    this.move();
    face(this.owner, this.start, this.end);
    tweens.to(this, { way: 1 }, this.ms, { update: () => this.move(), done: () => this.arrive() });
  }

  protected move(): void {
    this.owner.worldPosition = this.pointAt(this.way);
  }

  protected pointAt(way: number): Point3 {
    const { start, end } = this;
    const between = (axis: 'x' | 'y' | 'z') => start[axis] + (end[axis] - start[axis]) * way;
    return { x: between('x'), y: between('y'), z: between('z') };
  }
}
