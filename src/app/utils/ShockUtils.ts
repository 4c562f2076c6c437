import { type Callback, callBack, type Node, type Point, timers } from '#engine';
import type { Node3D } from '#engine/three';

type Shaken = Node | Node3D;

const path = (...points: [x: number, y: number][]): readonly Point[] => points.map(([x, y]) => ({ x, y }));

const FRAMES_BETWEEN_MOVES = 6;

const shaken = new Set<Shaken>();

/** One running shake. */
class Shock {
  private at: Point = { x: 0, y: 0 };
  private index: number;

  constructor(
    private readonly target: Shaken,
    private readonly points: readonly Point[],
    private readonly strength: number,
    private readonly done: Callback,
  ) {
    this.index = points.length;
    timers.frameOnce(1, this, this.move);
  }

  private move(): void {
    const { target, points, strength } = this;
    if (!target.destroyed && this.index > 0) {
      const to = points[--this.index];
      push(target, (to.x - this.at.x) * strength, (to.y - this.at.y) * strength);
      this.at = to;
      if (this.index > 0) {
        timers.frameOnce(FRAMES_BETWEEN_MOVES, this, this.move);
        return;
      }
    }
    shaken.delete(target);
    if (!target.destroyed) callBack(this.done);
  }
}

function push(target: Shaken, dx: number, dy: number): void {
  if ('worldPosition' in target) {
    const { x, y, z } = target.worldPosition;
    target.worldPosition = { x: x + dx, y: y + dy, z };
  } else target.moveTo(target.x + dx, target.y + dy);
}

/** Shakes nodes, models and cameras. They end where they began. */
export const ShockUtils = {
  shock1_1: path([0, 0], [2, 2], [-2, -2], [4, 4]),
  shock1_2: path([0, 0], [-2, -2], [2, 2], [-4, -4]),
  shock2_1: path([0, 0], [0, 2], [0, -2], [0, 4]),
  shock2_2: path([0, 0], [0, -2], [0, 2], [0, -4]),
  shock3_1: path([0, 0], [-2, 2], [2, -2], [-4, 4]),
  shock3_2: path([0, 0], [2, -2], [-2, 2], [4, -4]),
  shock2: path([0, 0], [1, 1], [-2, 2], [3, -4], [-3, -3], [4, 5], [-5, 4], [6, -6]),
  shock3: path([0, 0], [2, 2], [-4, 4], [6, -8], [-6, -6], [8, 10], [-10, 8], [12, -12]),

  /** Shakes a target along a path, from its last point to the first. Ignored while it is shaking. */
  registerShock(target: Shaken, points: readonly Point[], strength = 1, done: Callback = null): void {
    if (shaken.has(target)) return;
    shaken.add(target);
    new Shock(target, points, strength, done);
  },
};
