import type { Point } from '../base/geometry';
import type { Node } from '../tree/Node';
import { type Axis, type Drag, drags, Wish } from './drags';

/** A finger that moves less than this is tapping. */
const SLOP = 12;

const willing = (drags: readonly Drag[], axis: Axis, wish: Wish): Drag | undefined =>
  drags.find(drag => drag.wish(axis) === wish);

/** One press, from the finger's coming down to its leaving. */
export class Gesture {
  /** Whether the press scrolled something, or stopped what was scrolling: then it is no click. */
  scrolled = false;
  private readonly held: Drag[];
  private taker: Drag | null = null;

  /** `path` leads from the node that was hit up to the stage. */
  constructor(
    readonly path: readonly Node[],
    /** Where the finger came down; where it is, once someone follows it. */
    private at: Point,
  ) {
    this.held = path.flatMap(node => drags.get(node) ?? []);
    for (const drag of this.held) if (drag.hold()) this.scrolled = true;
  }

  move(to: Point): void {
    if (!this.taker) {
      this.taker = this.choose(to.x - this.at.x, to.y - this.at.y);
      if (!this.taker) return;
      this.scrolled = true;
    }
    this.taker.follow(to.x - this.at.x, to.y - this.at.y);
    this.at = to;
  }

  end(): void {
    for (const drag of this.held) drag.release();
  }

  /** The first clear direction of the finger decides who follows it: the innermost that can move that way. */
  private choose(dx: number, dy: number): Drag | null {
    const distance = { x: Math.abs(dx), y: Math.abs(dy) };
    const axes: Axis[] = distance.x > distance.y ? ['x', 'y'] : ['y', 'x'];
    for (const axis of axes.filter(axis => distance[axis] >= SLOP)) {
      const drag = willing(this.held, axis, Wish.Move) ?? willing(this.held, axis, Wish.Spring);
      if (drag) return drag;
    }
    return null;
  }
}
