import type { Point } from '../base/geometry';
import type { Node } from './Node';

/** Converts a point from the parent's coordinates to the node's. */
export function fromParent(node: Node, { x, y }: Point): Point {
  let dx = x - node.x;
  let dy = y - node.y;
  if (node.rotation) {
    const angle = (-node.rotation * Math.PI) / 180;
    const cos = Math.cos(angle);
    const sin = Math.sin(angle);
    [dx, dy] = [dx * cos - dy * sin, dx * sin + dy * cos];
  }
  return { x: dx / (node.scaleX || 1e-9) + node.pivotX, y: dy / (node.scaleY || 1e-9) + node.pivotY };
}

/** Converts a point from the node's coordinates to the parent's. */
function toParent(node: Node, { x, y }: Point): Point {
  let dx = (x - node.pivotX) * node.scaleX;
  let dy = (y - node.pivotY) * node.scaleY;
  if (node.rotation) {
    const angle = (node.rotation * Math.PI) / 180;
    const cos = Math.cos(angle);
    const sin = Math.sin(angle);
    [dx, dy] = [dx * cos - dy * sin, dx * sin + dy * cos];
  }
  return { x: dx + node.x, y: dy + node.y };
}

/** Converts a point from the node's coordinates to the stage's. */
export function toStage(node: Node, point: Point): Point {
  let at = point;
  for (let n: Node | null = node; n?.parent; n = n.parent) at = toParent(n, at);
  return at === point ? { ...point } : at;
}

/** Converts a point from the stage's coordinates to the node's. */
export function fromStage(node: Node, point: Point): Point {
  if (!node.parent) return { ...point };
  return fromParent(node, fromStage(node.parent, point));
}

/** Where the middle of a node is on the stage. */
export const middleOf = (node: Node): Point => node.toStage(node.width / 2, node.height / 2);
