import { type Node, Pointer } from '#engine';

/** Calls a node's click listeners, also where it is hidden or covered. */
export function click(node: Node): void {
  node.emit('click', new Pointer('click', node, 0, 0));
}
