import { at, clipped, linear, linearXY, path, type Svg, sheet } from '../draw/svg';
import { text } from '../draw/text';
import { bust } from '../heroes/bust';
import { campGround } from '../heroes/portrait';
import { heroNamed } from '../heroes/roster';
import { bronze, cutCorners } from '../kit/outline';
import type { Picture } from './pictures';

const W = 160;
const H = 88;
const TIP = 12;

/** Shows a gift's contents beside its button. Its tip points to the right. */
function flag(heroName: string, words: string, below: string): Svg {
  const { camp, look } = heroNamed(heroName);
  const width = W - TIP;
  const outline = (i: number): string =>
    `${cutCorners(i, i, width - 2 * i, H - 2 * i, 11 - i * 0.4)}M${width - i - 1} ${H / 2 - 13 + i}L${W - i * 1.6} ${H / 2}L${width - i - 1} ${H / 2 + 13 - i}Z`;
  const inside = cutCorners(6, 6, width - 12, H - 12, 8);
  const hero = at(6, 6, campGround(64, H - 12, camp)) + at(-8, 4, bust(look), 0.44);
  return (
    path(outline(0), { fill: '#1d100c' }) +
    path(outline(1.8), { fill: bronze() }) +
    path(inside, { fill: linearXY(0, 0, 0, H, ['#4763a8', '#1a2650']) }) +
    clipped(hero, inside) +
    text(106, 30, words, {
      size: 32,
      anchor: 'middle',
      fill: linear(['#fffbe0', '#ffdf7a', '#f2ae3c']),
      stroke: '#4a210c',
      edge: 3.4,
    }) +
    text(106, 62, below, { size: 18, anchor: 'middle', stroke: '#0c1124', edge: 2.4 })
  );
}

const picture = (name: string, svg: Svg): Picture => ({
  address: `res/assets/aimages/activity/activityBg/${name}.png`,
  svg: sheet(W, H, svg),
  scale: 1.5,
});

/** Offers that the main screen points out. */
const offerPictures = (): Picture[] => [
  picture('activityBg_bg11_ad0', flag('深锚', '英雄', '首充礼')),
  picture('activityBg_bg11_ad100', flag('夜枭', '好礼', '首充')),
];

export default offerPictures;
