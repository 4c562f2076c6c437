import { List, type Node } from '#engine';
import type { AView } from '../base/AView';

/**
 * Brings a view up to date that is shown again: goods and heroes may have changed meanwhile. Its lists fill their cells
 * anew, and keep their position and selection.
 */
export function refresh(view: AView): void {
  redrawLists(view);
  view.onRefresh();
}

function redrawLists(node: Node): void {
  // An empty one may have its selection before its items.
  if (node instanceof List && node.array.length) node.redraw();
  for (const child of node.children) redrawLists(child);
}
