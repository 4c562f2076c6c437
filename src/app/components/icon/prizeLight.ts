import { PathMgr } from '#core/utils/PathMgr';
import { type Node, Skeleton } from '#engine';

/** The light's scale behind a picture that is one pixel wide. */
const SCALE_PER_PIXEL = 0.005;

/**
 * Shows or hides turning rays in the middle of a node, behind its other children. They are made at first need, and fit
 * the node's width if it has one.
 */
export function showPrizeLight(node: Node, isShown: boolean): void {
  const made = node.children.find(child => child instanceof Skeleton && child.name === 'prizeLight');
  if (made) made.visible = isShown;
  if (made || !isShown) return;
  const light = node.addChildAt(new Skeleton(PathMgr.getDragonbone('LightEff')), 0).play('2', true);
  light.name = 'prizeLight';
  light.moveTo(node.width / 2, node.height / 2);
  if (node.width) light.setScale(node.width * SCALE_PER_PIXEL);
}
