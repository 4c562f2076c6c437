import { PathMgr } from '#core/utils/PathMgr';
import { type Node, Skeleton, timers } from '#engine';

/** An effect that has not reached its moment by then has failed to load. */
const EFFECT_TIMEOUT_MS = 1500;

/** The skeleton of that name in the middle of a node. It is made on first use. */
export function effectOn(node: Node, name: string): Skeleton {
  const found = node.childNamed(name) as Skeleton | undefined;
  if (found) return found;
  const effect = Object.assign(new Skeleton(PathMgr.getDragonbone(name)), { name, mouseEnabled: false });
  return node.addChild(effect).moveTo(node.width / 2, node.height / 2);
}

/** A burst of light: the gear in this place has changed. */
export function flash(node: Node): void {
  effectOn(node, 'ShuiJinShengJi').play(0);
}

/** Plays a clip and calls back once: at the skeleton's event, or when that does not come. */
export function playUntil(
  effect: Skeleton,
  clip: string,
  event: 'stopped' | `label ${string}`,
  done: () => void,
): void {
  const finish = (): void => {
    effect.off(event, effect, finish);
    timers.clear(effect, finish);
    done();
  };
  effect.play(clip).on(event, effect, finish);
  timers.once(EFFECT_TIMEOUT_MS, effect, finish);
}
