import { ViewMgr } from '#core/view/ViewMgr';
import { easing, type Node, tweens } from '#engine';

const DROP_HEIGHT = 50;

/** The entrance of a small window. Taps beside it are ignored until it ends. */
export function playPopupEntrance(window: Node): void {
  const { y } = window;
  ViewMgr.IsClickMaskClose = false;
  Object.assign(window, { y: y - DROP_HEIGHT, alpha: 0 });
  tweens.to(window, { y }, 300, { ease: easing.quad.out });
  tweens.to(window, { alpha: 1 }, 500, { done: allowMaskClose });
}

/** Restores the mask's tap, for a window that closes during its entrance. */
export function allowMaskClose(): void {
  ViewMgr.IsClickMaskClose = true;
}
