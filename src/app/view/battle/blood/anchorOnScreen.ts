import type { Node } from '#engine';

/**
 * Where a text of that width is anchored so that it stays on the screen: in its middle, or further to the side for a
 * fighter near the edge. Of a text that is too wide, the beginning stays.
 */
export function anchorOnScreen(place: Node, width: number): number {
  const { x } = place.toStage();
  const room = width * (place.toStage(1).x - x);
  if (room <= 0) return 0.5;
  let stage = place;
  while (stage.parent) stage = stage.parent;
  return Math.min(Math.max(0.5, 1 - (stage.width - x) / room), Math.max(0, x / room));
}
