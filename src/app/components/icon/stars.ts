import { PathMgr } from '#core/utils/PathMgr';
import type { Image, Label, Row } from '#engine';

/** Up to five stars of a kind stand side by side. */
const KINDS = [
  { from: 0, star: 'com_star3', gap: -4 },
  { from: 5, star: 'com_star4', gap: -6 },
];
/** The first count that one large star stands for. */
export const HIGH_STAR = 10;

/** The label for the number above ten. */
export const starNumber = (high: Image): Label => high.childAt(0) as Label;

/** Shows a star count: as a row of up to five, or from ten on as one large star with the number above ten. */
export function showStars(row: Row, high: Image, count: number): void {
  high.visible = count >= HIGH_STAR;
  const number = starNumber(high);
  number.visible = count > HIGH_STAR;
  number.text = count - HIGH_STAR;

  const { from, star, gap } = KINDS[count > 5 ? 1 : 0];
  row.gap = gap;
  for (const [i, image] of (row.children as Image[]).entries()) {
    image.visible = count < HIGH_STAR && i < count - from;
    if (image.visible) image.src = PathMgr.getComMainPath(star);
  }
}
