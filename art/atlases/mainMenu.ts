import { columnGround } from '../campaign/parts';
import { centred, type Sprite, type Sprites, sprite } from '../draw/sprite';
import { at, group, linearXY, rect, type Svg } from '../draw/svg';
import { type IconName, icon } from '../icons/icon';
import { plus } from '../kit/control';
import { CELL, cell, chosenCell, navigationGround } from '../kit/navigation';
import { inset } from '../kit/panel';
import { kit } from './kit';

const PAGES: Record<string, IconName> = {
  main_city: 'castle',
  main_hero: 'helm',
  main_battle: 'swords',
  main_bag: 'bag',
  main_faction: 'banner',
};

/** A cell with its piece of the bar; what rises above the bar reaches beyond the size. */
const button = (art: Svg): Sprite =>
  sprite(CELL.width, CELL.height - CELL.rise, at(0, -CELL.rise, navigationGround(CELL.width) + art), CELL.rise);

/** The picture of a page, with room for its name below. */
const page = (art: IconName): Sprite => sprite(100, 118, at(50, 44, icon(art, 76)), 4);

/** Darkens the upper edge, so that names and amounts are readable on any sky. */
const shade = (w: number, h: number): Sprite => ({
  ...sprite(
    w,
    h,
    rect(0, 0, w, h, 0, {
      fill: linearXY(0, 0, 0, h, [
        [0, '#0a1024', 0.85],
        [0.5, '#0a1024', 0.45],
        [1, '#0a1024', 0],
      ]),
    }),
  ),
  stretches: true,
});

/** The strip behind the player's name and currencies. Fades out to the right. */
const strip = (w: number, h: number): Sprite => ({
  ...sprite(
    w,
    h,
    rect(0, 0, w, h, 0, {
      fill: linearXY(0, 0, w, 0, [
        [0, '#0a0f22', 0.9],
        [0.6, '#0a0f22', 0.55],
        [1, '#0a0f22', 0],
      ]),
    }) +
      rect(0, h - 2, w, 2, 0, {
        fill: linearXY(0, 0, w, 0, [
          [0, '#e8bd6a', 0.9],
          [1, '#e8bd6a', 0],
        ]),
      }),
  ),
  stretches: true,
});

const mainMenu = (): Sprites => ({
  /** Beside the player's power. */
  main_power: centred(40, 40, icon('swords', 38)),
  ...kit(['counter']),
  ...Object.fromEntries(
    Object.keys(PAGES).flatMap((_, i) => [
      [`mainBtnBg${i + 1}`, button(cell(i))],
      [`mainBtnBg${i + 1}.1`, button(chosenCell())],
    ]),
  ),
  ...Object.fromEntries(Object.entries(PAGES).map(([name, art]) => [name, page(art)])),
  main_add: centred(30, 30, plus()),
  main_add1: centred(30, 30, plus()),
  main_itemBg: { ...sprite(60, 40, inset(60, 40, { opacity: 0.92 })), stretches: true },
  resBg1: strip(306, 50),
  main_shade: shade(32, 190),
  topBg1: { ...sprite(60, 44, inset(60, 44, { opacity: 0.85 })), stretches: true },
  column: { ...sprite(110, 60, group(columnGround(), { transform: 'matrix(-1 0 0 1 110 0)' })), stretches: true },
});

export default { a__mainMenu: mainMenu };
