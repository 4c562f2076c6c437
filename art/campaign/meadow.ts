import { dark, light, mix } from '../draw/colour';
import { stroke } from '../draw/ink';
import { rng } from '../draw/random';
import { at, ellipse, linearXY, rect, type Svg } from '../draw/svg';
import { heather, pine } from '../scenery/plants';
import { mist } from '../scenery/sky';
import { runeStone } from '../scenery/town/props';
import type { ChapterPalette } from './chapterPalettes';

export const MEADOW = { width: 750, height: 590 };

const GRASS = 'M-6 0l-4 -11M0 0v-15M6 0l5 -10';
const PINES = [-10, 46, 92, 150, 204, 262, 490, 548, 600, 660, 708, 764];

/** The ground of the idle fight: a line of trees in mist, and a calm meadow where the fighters stand. */
export function meadow({ turf, pine: wood, haze, runes, heather: bloom }: ChapterPalette): Svg {
  const { width, height } = MEADOW;
  const random = rng(12);
  const tufts = Array.from({ length: 76 }, () => [random() * width, 130 + random() * (height - 150)])
    .filter(([x, y]) => y > 320 || Math.abs(x - width / 2) > 250 || y < 160)
    .map(([x, y]) =>
      at(Math.round(x), Math.round(y), stroke(GRASS, dark(turf, 0.42), 3, 0.6), +(0.5 + y / 800).toFixed(2)),
    );
  return [
    rect(0, 0, width, height, 0, {
      fill: linearXY(0, 0, 0, height, [
        mix(haze, turf, 0.2),
        [0.12, light(turf, 0.4)],
        [0.24, light(turf, 0.12)],
        [0.5, dark(turf, 0.16)],
        [1, dark(turf, 0.42)],
      ]),
    }),
    ...PINES.map((x, i) =>
      at(x, 100 + (i % 3) * 5, pine(0.8 + ((i * 7) % 5) * 0.1, mix(wood, haze, 0.22 + (i % 3) * 0.06))),
    ),
    mist(width, 20, 130, haze, 0.9),
    ellipse(375, 250, 420, 96, { fill: light(turf, 0.5), opacity: 0.3 }),
    ellipse(375, 250, 330, 70, { fill: light(turf, 0.66), opacity: 0.28 }),
    ...tufts,
    at(14, 214, runeStone(runes, 92)),
    at(732, 206, runeStone(runes, 84)),
    at(-20, 330, heather(70, 3, bloom)),
    at(694, 340, heather(70, 8, bloom)),
    at(-14, 560, heather(110, 5, bloom), 1.1),
    at(640, 566, heather(110, 6, bloom), 1.1),
  ].join('');
}
