import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { easing, Image, type Point, tweens } from '#engine';

const GOLD = 10006;
const BOX = 11007;
const LARGE = 90;
const SMALL = 60;

/** Where rewards of the idle campaign lay, and the place of the gold counter. */
export interface Drops {
  [GOLD]?: Point;
  [BOX]?: Point;
  p2: Point;
}

/** Lets the rewards fly to where they are kept: gold to its counter, boxes to the bag. */
export function flyDrops(drops: Drops, bag: Point): void {
  fly(GOLD, drops[GOLD], { x: drops.p2.x - 10, y: drops.p2.y - 10 });
  fly(BOX, drops[BOX], bag);
}

function fly(prop: number, from: Point | undefined, to: Point): void {
  if (!from) return;
  const picture = R.app.topLayer.addChild(new Image(PathMgr.getPropIcon2(prop)));
  picture.resize(LARGE, LARGE).moveTo(from.x, from.y);
  const vanish = () => tweens.to(picture, { alpha: 0 }, 500, { done: () => picture.destroy() });
  tweens.to(picture, { ...to, width: SMALL, height: SMALL }, 1000, { delay: 500, ease: easing.quad.out, done: vanish });
}
