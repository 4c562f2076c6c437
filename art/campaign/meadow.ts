import { type Colour, dark, light, mix } from '../draw/colour';
import { line, softGradient, stroke } from '../draw/ink';
import { rng } from '../draw/random';
import { at, ellipse, group, linearXY, path, rect, type Svg } from '../draw/svg';
import { heather, pine, tree } from '../scenery/plants';
import { glow, mist } from '../scenery/sky';
import { bush, runeStone } from '../scenery/town/props';
import { evening } from './chapterLandscape';
import type { ChapterPalette } from './chapterPalettes';

export const MEADOW = { width: 750, height: 590 };
/** Its far edge, a picture of its own: the climb scrolls behind it. */
export const BRINK = { width: 750, height: 210 };

const GRASS = 'M-6 0l-4 -11M0 0v-15M6 0l5 -10';
/** From the climb to where the fighters stand. */
const WAY =
  'M318 0C306 70 250 124 138 176C40 222 -20 250 -20 300C-20 366 180 392 375 392C570 392 770 366 770 300' +
  'C770 250 710 222 612 176C500 124 444 70 432 0Z';

/** Along the edges of that way, clear of the fighters. */
const PEBBLES = [
  [268, 116, 9],
  [286, 104, 6],
  [236, 142, 7],
  [492, 118, 8],
  [522, 138, 11],
  [546, 146, 6],
  [90, 352, 12],
  [116, 362, 7],
  [212, 376, 8],
  [560, 374, 10],
  [584, 380, 6],
  [668, 350, 9],
];
const pebble = (x: number, y: number, r: number, stone: Colour): Svg =>
  ellipse(x, y, r, r * 0.62, { fill: softGradient(stone), ...line(2.4, dark(stone, 0.6)) });

/** The ground of the idle fight: the way down from the climb widens to the place where the fighters stand. */
export function meadow({ turf, rock, sun, trees, runes, heather: bloom }: ChapterPalette): Svg {
  const { width, height } = MEADOW;
  const random = rng(12);
  const earth = mix(mix(turf, rock, 0.4), '#f0cf9c', 0.45);
  const tufts = Array.from({ length: 90 }, () => [random() * width, 90 + random() * (height - 110)])
    .filter(([x, y]) => y > 390 || (y < 190 && Math.abs(x - width / 2) > 90 + (y - 60) * 1.9))
    .map(([x, y]) =>
      at(Math.round(x), Math.round(y), stroke(GRASS, dark(turf, 0.42), 3, 0.6), +(0.5 + y / 800).toFixed(2)),
    );
  return [
    rect(0, 0, width, height, 0, {
      fill: linearXY(0, 60, 0, height, [light(turf, 0.2), [0.3, turf], [0.6, dark(turf, 0.2)], dark(turf, 0.5)]),
    }),
    path(WAY, { fill: dark(turf, 0.4), opacity: 0.55, transform: 'translate(0 6)' }),
    path(WAY, { fill: linearXY(0, 60, 0, 392, [light(earth, 0.35), [0.55, earth], dark(earth, 0.22)]) }),
    group(glow(0, 0, 390, light(earth, 0.7), 0.7), { transform: 'translate(375 250) scale(1 .3)' }),
    glow(375, 150, 330, sun, 0.36),
    ...PEBBLES.map(([x, y, r]) => pebble(x, y, r, dark(rock, 0.1))),
    ...tufts,
    at(6, 206, runeStone(runes, 96)) + at(44, 214, bush(dark(trees[2], 0.16)), 1.3),
    at(742, 200, runeStone(runes, 88)) + at(704, 208, bush(dark(trees[0], 0.16)), 1.2),
    at(-20, 366, heather(84, 3, bloom)),
    at(694, 372, heather(84, 8, bloom)),
    evening(height),
  ].join('');
}

/** The meadow's far edge with what grows there. It hides where the climb ends. */
export function brink({ turf, haze, trees, runes, pine: wood, heather: bloom }: ChapterPalette): Svg {
  const { width, height } = BRINK;
  const edge = 'M-10 96C60 74 150 84 226 118C290 146 460 146 524 118C600 84 690 70 760 92';
  return [
    mist(width, 30, 170, haze, 0.36),
    at(34, 112, pine(1.05, dark(wood, 0.12))),
    at(716, 104, tree(0.95, dark(trees[1], 0.1), 4)),
    path(`${edge}V${height}H-10Z`, {
      fill: linearXY(0, 84, 0, height, [light(turf, 0.34), [0.62, light(turf, 0.14)], [1, light(turf, 0.14), 0]]),
    }),
    stroke(edge, dark(turf, 0.6), 3.4),
    at(0, 3, stroke(edge, light(turf, 0.75), 2.4, 0.8)),
    at(214, 128, bush(dark(trees[2], 0.12)), 0.9),
    at(548, 126, runeStone(runes, 62)),
    at(590, 122, bush(dark(trees[0], 0.1)), 1.1),
    at(150, 118, heather(40, 3, bloom), 0.8),
  ].join('');
}
