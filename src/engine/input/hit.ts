import type { Point, Rect } from '../base/geometry';
import type { Node } from '../tree/Node';
import { fromParent } from '../tree/points';
import type { Script } from '../tree/Script';
import { DragPriority, drags } from './drags';
import type { PointerEvent } from './Pointer';

const HOOKS = { down: 'onDown', move: 'onMove', up: 'onUp', out: 'onOut', click: 'onClick' } as const;
const EVENTS = Object.keys(HOOKS) as PointerEvent[];

/** The script method that handles an event of its owner. */
export const hookOf = (script: Script, event: PointerEvent) => script[HOOKS[event]];

/** Whether the node or one of its scripts listens for the event. The filter leaves out some owners of listeners. */
export function listens(node: Node, event: PointerEvent, filter?: (owner: unknown) => boolean): boolean {
  return node.hasListener(event, filter) || node.scripts.some(script => hookOf(script, event));
}

const holds = (area: Rect, { x, y }: Point): boolean =>
  x >= area.x && y >= area.y && x < area.x + area.width && y < area.y + area.height;

/** The part of a node that can be hit. */
export const areaOf = (node: Node): Rect => node.hitArea ?? { x: 0, y: 0, width: node.width, height: node.height };

/** Whether a point of the stage lies in a node's area, whatever is in front of it. */
export const covers = (node: Node, { x, y }: Point): boolean => holds(areaOf(node), node.fromStage(x, y));

/** Quickly leaves out most nodes, which are plain pictures and texts. */
export const mayListen = (node: Node): boolean => node.hasListeners || node.scripts.length > 0;

/** Whether a node takes part in hit testing. Plain pictures let the pointer through. */
function cares(node: Node): boolean {
  if (node.mouseEnabled || (mayListen(node) && EVENTS.some(event => listens(node, event)))) return true;
  const drag = drags.get(node);
  return drag !== undefined && (drag.wish('x') !== DragPriority.None || drag.wish('y') !== DragPriority.None);
}

/** The front-most node at a point in the parent's coordinates; `withOff` also finds those that are switched off. */
export function hit(node: Node, at: Point, withOff = false): Node | null {
  if (!node.visible || !node.active || (node.mouseEnabled === false && !withOff)) return null;
  if (!node.scaleX || !node.scaleY || !node.zoom) return null;
  const isTarget = !node.mouseThrough && cares(node);
  // Most nodes are plain pictures and texts.
  const { children } = node;
  if (!isTarget && !children.length) return null;
  const point = fromParent(node, at);
  if (node.clipRect && !holds(node.clipRect, point)) return null;
  for (let i = children.length - 1; i >= 0; i--) {
    const found = hit(children[i], point, withOff);
    if (found) return found;
  }
  return isTarget && holds(areaOf(node), point) ? node : null;
}
