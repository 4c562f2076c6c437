import type { Point } from '../base/geometry';
import type { Node } from '../tree/Node';

export type PointerEvent = 'down' | 'move' | 'up' | 'out' | 'click';

/** A pointer event, which bubbles from the hit node up to the stage. */
export class Pointer implements Point {
  /** The node whose listeners run now. */
  currentTarget: Node;
  stopped = false;

  constructor(
    readonly type: PointerEvent,
    /** The node that was hit. */
    readonly target: Node,
    /** The place on the stage. */
    readonly x: number,
    readonly y: number,
    /** Whether the finger has moved on from where it touched down. Otherwise it only trembles, and taps. */
    readonly hasMoved = false,
    /** Where the finger has touched down. */
    readonly start: Point = { x, y },
  ) {
    this.currentTarget = target;
  }

  stopPropagation(): void {
    this.stopped = true;
  }
}
