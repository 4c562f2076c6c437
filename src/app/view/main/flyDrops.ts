import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { easing, Image, type Point, tweens } from '#engine';

/** What the gold flies as, and the item that flies beside it. */
export const GOLD_ITEM = 10006;
export const SPIRIT_ITEM = 11007;
const SIZE_AT_START = 90;
const SIZE_AT_END = 60;

/** Where rewards of the idle campaign lay, and the place of the gold counter. */
export interface Drops {
  [GOLD_ITEM]?: Point;
  [SPIRIT_ITEM]?: Point;
  p2: Point;
}

/** Lets the rewards fly to where they are kept: gold to its counter, the rest to the bag. */
export function flyDrops(drops: Drops, bag: Point): void {
  fly(GOLD_ITEM, drops[GOLD_ITEM], { x: drops.p2.x - 10, y: drops.p2.y - 10 });
  fly(SPIRIT_ITEM, drops[SPIRIT_ITEM], bag);
}

function fly(prop: number, from: Point | undefined, to: Point): void {
  if (!from) return;
  const picture = R.app.topLayer.addChild(new Image(PathMgr.getPropIcon2(prop)));
  picture.resize(SIZE_AT_START, SIZE_AT_START).moveTo(from.x, from.y);
  const vanish = () => tweens.to(picture, { alpha: 0 }, 500, { done: () => picture.destroy() });
  tweens.to(picture, { ...to, width: SIZE_AT_END, height: SIZE_AT_END }, 1000, {
    delay: 500,
    ease: easing.quad.out,
    done: vanish,
  });
}
