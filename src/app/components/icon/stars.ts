import { PathMgr } from '#core/utils/PathMgr';
import type { Image, Label, Row } from '#engine';

/** Five of a kind show as stars of their own; from ten on one stands for all. */
const KINDS = [
  { from: 0, star: 'com_star3', gap: -4 },
  { from: 5, star: 'com_star4', gap: -6 },
];
const HIGH = 10;

/** Shows a star count: as a row of up to five, or from ten on as one large star with the number above ten. */
export function showStars(row: Row, high: Image, count: number): void {
  high.visible = count >= HIGH;
  const number = high.childAt(0) as Label;
  number.visible = count > HIGH;
  number.text = count - HIGH;

  const { from, star, gap } = KINDS[count > 5 ? 1 : 0];
  row.gap = gap;
  for (const [i, image] of (row.children as Image[]).entries()) {
    image.visible = count < HIGH && i < count - from;
    if (image.visible) image.src = PathMgr.getComMainPath(star);
  }
}
