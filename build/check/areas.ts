import type { Node, Point, Rect } from '#engine';

/** The axis-aligned stage rectangle that a part of a node covers; by default the whole node. */
export function areaOf(node: Node, part?: Rect): Rect {
  const { x: left, y: top, width, height } = part ?? { x: 0, y: 0, width: node.width, height: node.height };
  const corners = [0, 1, 2, 3].map(i => node.toStage(left + (i % 2) * width, top + (i >> 1) * height));
  const xs = corners.map(corner => corner.x);
  const ys = corners.map(corner => corner.y);
  const x = Math.min(...xs);
  const y = Math.min(...ys);
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
}

export const middleOf = ({ x, y, width, height }: Rect): Point => ({ x: x + width / 2, y: y + height / 2 });

export const isInside = (point: Point, { x, y, width, height }: Rect): boolean =>
  point.x >= x && point.y >= y && point.x <= x + width && point.y <= y + height;

/** The largest distance by which an area sticks out of a box. */
export const overhang = (area: Rect, box: Rect): number =>
  Math.max(
    box.x - area.x,
    box.y - area.y,
    area.x + area.width - box.x - box.width,
    area.y + area.height - box.y - box.height,
  );

export function shared(a: Rect, b: Rect): Rect {
  const x = Math.max(a.x, b.x);
  const y = Math.max(a.y, b.y);
  const width = Math.max(0, Math.min(a.x + a.width, b.x + b.width) - x);
  return { x, y, width, height: Math.max(0, Math.min(a.y + a.height, b.y + b.height) - y) };
}
