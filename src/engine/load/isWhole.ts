import { Node } from '../tree/Node';
import { resources } from './resources';

/** Whether all pictures that a node and its descendants show are in memory. What failed to load counts as there. */
export function isWhole(root: Node): boolean {
  return !resources.waiting.some(owner => owner instanceof Node && isShownIn(owner, root));
}

function isShownIn(node: Node, root: Node): boolean {
  for (let above: Node | null = node; above; above = above.parent) {
    if (!above.visible || !above.active) return false;
    if (above === root) return true;
  }
  return false;
}
