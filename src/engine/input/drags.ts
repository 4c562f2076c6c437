import type { Node } from '../tree/Node';

export type Axis = 'x' | 'y';

/** A node's priority for taking a drag along an axis. */
export enum DragPriority {
  None,
  /** It can't scroll, and would only spring back. */
  Spring,
  Move,
}

/** A draggable node's interface. */
export interface Drag {
  wish(axis: Axis): DragPriority;
  /** Starts a press. True if that stopped a movement. */
  hold(): boolean;
  /** True until the finger lifts or the drag is cancelled. */
  readonly isHeld: boolean;
  /** The finger has moved before it drags. */
  skip(dx: number, dy: number): void;
  follow(dx: number, dy: number): void;
  release(): void;
  /** Scrolls at once, without gliding, as for a mouse wheel. */
  push(axis: Axis, distance: number): void;
}

/** The nodes that can be dragged. */
export const drags = new WeakMap<Node, Drag>();
