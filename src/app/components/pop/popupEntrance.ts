import type { AView } from '#core/base/AView';
import { easing, type Node, tweens } from '#engine';

const DROP_HEIGHT = 50;

/** The entrance of a small window, whose content is in `box`. Taps beside it are ignored until it ends. */
export function playPopupEntrance(view: AView, box: Node): void {
  const { y } = box;
  view.closesBeside = false;
  Object.assign(box, { y: y - DROP_HEIGHT, alpha: 0 });
  tweens.to(box, { y }, 300, { ease: easing.quad.out });
  const done = () => {
    view.closesBeside = true;
  };
  tweens.to(box, { alpha: 1 }, 500, { done });
}
