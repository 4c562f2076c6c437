import type { Node } from './Node';

export type Margin = 'left' | 'right' | 'top' | 'bottom' | 'centerX' | 'centerY';

/** Distances that tie a node to the edges or the middle of its parent. An absent one leaves the node free. */
export type Margins = Partial<Record<Margin, number>>;

interface Axis {
  /** The parent's size. */
  room: number;
  size: number;
  scale: number;
  pivot: number;
  /** Distances to the two edges, and from the parent's middle to the node's. */
  near?: number;
  far?: number;
  middle?: number;
}

/** The offset from the near edge of a node's bounds to its origin, also for a mirrored node. */
const toOrigin = (length: number, scale: number, pivot: number): number =>
  pivot * scale + (scale < 0 ? length * -scale : 0);

/** Moves a node so that the top left corner of its bounds is at a point of its parent. Null keeps that axis. */
export function moveCorner(node: Node, x: number | null, y: number | null): void {
  const { width, height, scaleX, scaleY, pivotX, pivotY } = node;
  node.moveTo(
    x === null ? node.x : x + toOrigin(width, scaleX, pivotX),
    y === null ? node.y : y + toOrigin(height, scaleY, pivotY),
  );
}

/** The position on one axis, and the size if two margins stretch the node. */
function settle({ room, size, scale, pivot, near, far, middle }: Axis): { place: number; size?: number } | null {
  const spread = Math.abs(scale) || 1;
  const place = (start: number, length: number) => start + toOrigin(length, scale, pivot);
  if (middle !== undefined) return { place: place((room - size * spread) / 2 + middle, size) };
  if (near !== undefined && far !== undefined) {
    const stretched = Math.max(0, (room - near - far) / spread);
    return { place: place(near, stretched), size: stretched };
  }
  if (near !== undefined) return { place: place(near, size) };
  if (far !== undefined) return { place: place(room - far - size * spread, size) };
  return null;
}

/** Positions a node by its margins. */
export function applyMargins(node: Node, margins: Margins, parent: Node): void {
  const { left, right, top, bottom, centerX, centerY } = margins;
  if (left !== undefined || right !== undefined || centerX !== undefined) {
    const { width: size, scaleX: scale, pivotX: pivot } = node;
    const x = settle({ room: parent.width, size, scale, pivot, near: left, far: right, middle: centerX })!;
    if (x.size !== undefined) node.width = x.size;
    node.x = x.place;
  }
  if (top !== undefined || bottom !== undefined || centerY !== undefined) {
    const { height: size, scaleY: scale, pivotY: pivot } = node;
    const y = settle({ room: parent.height, size, scale, pivot, near: top, far: bottom, middle: centerY })!;
    if (y.size !== undefined) node.height = y.size;
    node.y = y.place;
  }
}
