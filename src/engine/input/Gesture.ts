import type { Point } from '../base/geometry';
import type { Node } from '../tree/Node';
import { type Axis, type Drag, drags, Wish } from './drags';

/** A finger that moves less than this is tapping. */
const SLOP = 12;

/** One press, from the finger's coming down to its leaving. */
export class Gesture {
  /** Whether the press scrolled something, or stopped what was scrolling: then it is no click. */
  scrolled = false;
  /** Who follows the finger. */
  taker: Node | null = null;
  private readonly held: readonly Node[];

  /** `path` leads from the node that was hit up to the stage. */
  constructor(
    readonly path: readonly Node[],
    /** Where the finger came down; where it is, once someone follows it. */
    private at: Point,
  ) {
    this.held = path.filter(node => drags.has(node));
    for (const node of this.held) if (dragOf(node).hold()) this.scrolled = true;
  }

  move(to: Point): void {
    if (!this.taker) {
      this.taker = this.choose(to.x - this.at.x, to.y - this.at.y);
      if (!this.taker) return;
      this.scrolled = true;
    }
    dragOf(this.taker).follow(to.x - this.at.x, to.y - this.at.y);
    this.at = to;
  }

  end(): void {
    for (const node of this.held) dragOf(node).release();
  }

  /** The first clear direction of the finger decides who follows it: the innermost that can move that way. */
  private choose(dx: number, dy: number): Node | null {
    const distance = { x: Math.abs(dx), y: Math.abs(dy) };
    const axes: Axis[] = distance.x > distance.y ? ['x', 'y'] : ['y', 'x'];
    for (const axis of axes.filter(axis => distance[axis] >= SLOP)) {
      for (const wish of [Wish.Move, Wish.Spring]) {
        const node = this.held.find(each => dragOf(each).isHeld && dragOf(each).wish(axis) === wish);
        if (node) return node;
      }
    }
    return null;
  }
}

const dragOf = (node: Node): Drag => drags.get(node)!;
