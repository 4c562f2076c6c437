import type { Point } from '../base/geometry';
import type { Node } from '../tree/Node';
import { drags } from './drags';
import { areaOf, hit, holds, listens } from './hit';

/** Smaller controls also take presses beside them, within an area of this size. In stage units. */
const LEAST_SIZE = 72;
/** Where a press looks for such a control: in rings round its place. */
const RINGS = [9, 18, 27];
const DIRECTIONS = Array.from({ length: 8 }, (_, i) => ({
  x: Math.cos((i * Math.PI) / 4),
  y: Math.sin((i * Math.PI) / 4),
}));

/** For nodes that always listen for taps: whether one would do nothing now. */
export const idle = new WeakMap<Node, () => boolean>();

const acts = (node: Node): boolean =>
  (listens(node, 'click') || listens(node, 'down') || listens(node, 'up')) && !idle.get(node)?.();

/** The nearest node with an action, from the one that was hit up to below the stage. */
function controlOf(node: Node): Node | null {
  let each = node;
  while (each.parent && !acts(each)) each = each.parent;
  return each.parent && each;
}

/** Whether the point is in the control's area, made as large as fingers need it. */
export function reaches(node: Node, { x, y }: Point): boolean {
  const control = controlOf(node);
  if (!control) return false;
  const area = areaOf(control);
  const from = control.toStage(area.x, area.y);
  const to = control.toStage(area.x + area.width, area.y + area.height);
  const isNear = (at: number, a: number, b: number) =>
    Math.abs(2 * at - a - b) <= Math.max(LEAST_SIZE, Math.abs(b - a));
  return isNear(x, from.x, to.x) && isNear(y, from.y, to.y);
}

/** The small control beside a press that hits nothing which has an action of its own, even if that is switched off. */
export function near(stage: Node, at: Point): Node | null {
  if (controlOf(hit(stage, at, true) ?? stage)) return null;
  // What the press could scroll must stay in its reach.
  let room = hit(stage, at) ?? stage;
  while (room.parent && !drags.has(room)) room = room.parent;
  for (const radius of RINGS)
    for (const { x, y } of DIRECTIONS) {
      const other = hit(stage, { x: at.x + x * radius, y: at.y + y * radius });
      if (!other || !room.contains(other) || !reaches(other, at)) continue;
      const control = controlOf(other)!;
      // What lies below the place itself is covered there.
      if (!holds(areaOf(control), control.fromStage(at.x, at.y))) return other;
    }
  return null;
}

/** What a press at a point concerns. */
export const aim = (stage: Node, at: Point): Node => near(stage, at) ?? hit(stage, at) ?? stage;
