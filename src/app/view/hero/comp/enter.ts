import { ViewMgr } from '#core/view/ViewMgr';
import { easing, type Node, tweens } from '#engine';

const DROP = 50;

/** Lets a small window sink into its place. Until it has come no tap beside it closes it. */
export function sinkIn(window: Node): void {
  const { y } = window;
  ViewMgr.IsClickMaskClose = false;
  Object.assign(window, { y: y - DROP, alpha: 0 });
  tweens.to(window, { y }, 300, { ease: easing.quad.out });
  tweens.to(window, { alpha: 1 }, 500, { done: closeable });
}

/** For the end of such a window, which may come before it has arrived. */
export function closeable(): void {
  ViewMgr.IsClickMaskClose = true;
}
