import { type Node, tweens } from '#engine';

const FADE_MS = 1000;

/** Shows a node and lets it blink, or hides it. */
export function showAnim(node: Node, on: boolean): void {
  tweens.clearAll(node);
  node.visible = on;
  node.alpha = 1;
  if (on) repeatAnim(node);
}

function repeatAnim(node: Node): void {
  tweens.to(node, { alpha: node.alpha > 0.01 ? 0 : 1 }, FADE_MS, { done: () => repeatAnim(node) });
}
