import type { Node } from '../tree/Node';

export type Axis = 'x' | 'y';

/** How much a node wants to follow the finger along an axis. */
export enum Wish {
  None,
  /** It has nowhere to go and would only spring back. */
  Spring,
  Move,
}

/** What a node does with a finger that lies on it. */
export interface Drag {
  wish(axis: Axis): Wish;
  /** The finger came down. True when that stopped a movement. */
  hold(): boolean;
  /** Until the finger is lifted, or the node was told to let go of it. */
  readonly isHeld: boolean;
  follow(dx: number, dy: number): void;
  release(): void;
  /** Moves at once and without swing, as a mouse wheel does. */
  push(axis: Axis, distance: number): void;
}

/** The nodes that can be dragged. */
export const drags = new WeakMap<Node, Drag>();
