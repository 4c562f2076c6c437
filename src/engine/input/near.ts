import type { Point } from '../base/geometry';
import type { Node } from '../tree/Node';
import { areaOf, hit, listens, mayListen } from './hit';

/** Lower or narrower controls also take presses beside them. In stage units: 44 pixels of a phone's page. */
const LEAST_SIZE = 88;
/** Points so far within a control's edges hit it, however they are rounded. */
const INSET = 0.5;

/** For owners of listeners that are on more than they serve: whether a press there may be meant for a control beside it. */
export const idle = new WeakMap<object, () => boolean>();

const isAwake = (owner: unknown): boolean => !idle.get(owner as object)?.();

const acts = (node: Node): boolean => listens(node, 'click', isAwake) || listens(node, 'down', isAwake);

/** The nearest node with an action, from the one that was hit up to below the stage. */
function controlOf(node: Node | null): Node | null {
  let each = node;
  while (each?.parent && !acts(each)) each = each.parent;
  return each?.parent ? each : null;
}

/** How far beside a control presses reach it. A low one takes them also at its ends, where a check box has its mark. */
function marginOf(control: Node): number {
  const area = areaOf(control);
  const from = control.toStage(area.x, area.y);
  const to = control.toStage(area.x + area.width, area.y + area.height);
  return (LEAST_SIZE - Math.min(Math.abs(to.x - from.x), Math.abs(to.y - from.y))) / 2;
}

/** The place in the control that is nearest to a point. */
function placeIn(control: Node, { x, y }: Point): Point {
  const area = areaOf(control);
  const at = control.fromStage(x, y);
  const within = (value: number, from: number, length: number) =>
    Math.max(from + INSET, Math.min(value, from + length - INSET));
  return control.toStage(within(at.x, area.x, area.width), within(at.y, area.y, area.height));
}

interface Near {
  control: Node;
  /** The place in the control that is nearest to the finger. */
  place: Point;
  distance: number;
}

/** The controls within a finger's reach, the nearest first, also those that are covered. */
function controlsNear(stage: Node, at: Point): Near[] {
  const found: Near[] = [];
  const search = (node: Node): void => {
    if (!node.visible || !node.active) return;
    if (mayListen(node) && acts(node)) {
      const place = placeIn(node, at);
      const distance = Math.hypot(place.x - at.x, place.y - at.y);
      if (distance < LEAST_SIZE / 2) found.push({ control: node, place, distance });
    }
    for (const child of node.children) search(child);
  };
  search(stage);
  return found.sort((a, b) => a.distance - b.distance);
}

const takes = ({ control, distance }: Near): boolean => distance <= marginOf(control);

/**
 * What a press at a point hits. Where that has no action, it is the nearest control, if that is small. The nearest may be
 * too far away, or switched off: then no other one is pressed in its stead.
 */
export function hitOrNear(stage: Node, at: Point): Node {
  const there = hit(stage, at) ?? stage;
  if (controlOf(there)) return there;
  const near = controlsNear(stage, at);
  /** It searches the whole stage, so first only those are asked that would take the press. */
  const isOpen = ({ control, place }: Near) => controlOf(hit(stage, place, true)) === control;
  const taker = near.filter(takes).find(isOpen);
  if (!taker || near.find(isOpen) !== taker) return there;
  const beside = hit(stage, taker.place);
  return controlOf(beside) === taker.control ? beside! : there;
}
