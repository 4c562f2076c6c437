import { CHAPTER, STONES } from '#formats/chapter';
import { type Colour, dark, light } from '../draw/colour';
import { line, shape, stroke } from '../draw/ink';
import { at, ellipse, linearXY, path, rect, type Svg } from '../draw/svg';
import { hero } from '../heroes/hero';
import { terrace } from '../scenery/ground';
import { heather, pine, tree } from '../scenery/plants';
import { cloud, glow, mist, peak, rays, ridge, sky } from '../scenery/sky';
import { steps } from '../scenery/square';
import { runeStone } from '../scenery/town/props';
import type { ChapterPalette } from './chapterPalettes';

/** Stepping stone of the path. Pale until the stage is won. */
export const steppingStone = (x: number, y: number, isWon = false): Svg =>
  ellipse(x, y + 2.5, 8.5, 5.4, { fill: '#2a1a34', opacity: 0.5 }) +
  ellipse(x, y, 7.5, 4.8, {
    fill: isWon ? '#ffe08a' : '#d8cfe0',
    ...line(2, isWon ? '#7a4a14' : '#5a4f72'),
  });

const banner = (cloth: Colour): Svg =>
  stroke('M0 0V-64', '#4a3026', 5) + shape('M2 -62H34L26 -48L34 -34H2Z', cloth, 2.8);

const heavens = (palette: ChapterPalette): Svg => {
  const clouds = { colour: light(palette.haze, 0.6), under: dark(palette.haze, 0.2) };
  return [
    sky(CHAPTER.width, 640, palette.sky),
    glow(130, 250, 360, palette.sun, 1),
    rays(130, 250, 760, palette.sun, 11, 0.13),
    at(-70, 250, cloud(300, 4, clouds)),
    at(470, 170, cloud(330, 9, clouds)),
    at(-60, 500, peak(300, 190, palette.peak, 3)),
    at(440, 480, peak(400, 250, dark(palette.peak, 0.06), 8)),
    at(170, 500, peak(240, 120, light(palette.peak, 0.16), 5)),
    ridge(CHAPTER.width, 500, 60, 23, linearXY(0, 430, 0, 600, [palette.peak, palette.haze]), 800, 70),
    mist(CHAPTER.width, 400, 170, palette.haze, 0.8),
  ].join('');
};

/** The lake at the foot of the climb. */
const ford = (water: Colour): Svg =>
  path('M760 944C660 930 610 980 520 984C440 990 400 1016 330 1070Q290 1110 250 1180H760Z', {
    fill: linearXY(0, 930, 0, 1060, [light(water, 0.5), water]),
    ...line(3, dark(water, 0.45)),
  }) + stroke('M640 970C600 980 580 996 540 1002M720 990C680 1000 640 1016 600 1020', '#e9fbff', 4, 0.8);

/** Where the climb ends: the castle of the chapter's boss, under the sky. */
export const summit = (palette: ChapterPalette): Svg =>
  [
    heavens(palette),
    at(452, 326, palette.keep, 1.12),
    glow(452, 250, 150, palette.sun, 0.35),
    at(724, 340, pine(0.82, palette.pine)),
    terrace(
      [
        [360, 330],
        [470, 316],
        [590, 318],
        [800, 330],
      ],
      96,
      { seed: 8, flat: 40, turf: palette.turf, rock: palette.rock, taper: 44 },
    ),
  ].join('');

/** The landscape of a chapter: terraces that rise to the castle of the chapter's boss. */
export function chapterLandscape(palette: ChapterPalette): Svg {
  const { turf, rock, runes, haze, trees, foes } = palette;
  /** `near` darkens the colours of terraces in the foreground. */
  const ground = (points: Parameters<typeof terrace>[0], depth: number, near: number, flat: number, seed: number) =>
    terrace(points, depth, {
      seed,
      flat,
      turf: dark(turf, near * 0.05),
      rock: dark(rock, near * 0.05),
    });
  return [
    summit(palette),
    at(592, 356, hero(foes[0], 0.46, 'guard')),
    mist(CHAPTER.width, 380, 90, haze, 0.4),
    at(690, 448, pine(0.9, dark(palette.pine, 0.1))),
    at(506, 362, steps(44, 92, 8)),
    ground(
      [
        [430, 446],
        [560, 434],
        [770, 440],
      ],
      100,
      1,
      48,
      15,
    ),
    at(640, 478, runeStone(runes, 74)),
    at(92, 540, pine(1.05, dark(palette.pine, 0.1))),
    at(40, 548, pine(1.3, dark(palette.pine, 0.16))),
    at(500, 488, steps(46, 40, 4)),
    ground(
      [
        [-10, 530],
        [170, 516],
        [340, 512],
        [540, 522],
        [770, 536],
      ],
      150,
      2,
      62,
      22,
    ),
    at(136, 548, palette.landmark, 0.86),
    at(346, 528, runeStone(runes, 60)),
    at(584, 568, hero(foes[1], 0.42, 'stand')),
    at(392, 586, steps(50, 96, 8)),
    mist(CHAPTER.width, 600, 90, haze, 0.3),
    at(652, 690, tree(0.95, trees[0], 4)),
    at(722, 694, tree(1.15, trees[1], 9)),
    ground(
      [
        [-10, 742],
        [150, 734],
        [300, 690],
        [480, 662],
        [760, 664],
      ],
      120,
      3,
      104,
      31,
    ),
    at(70, 790, tree(1.1, trees[2], 2)),
    at(540, 744, banner(palette.cloth)),
    at(704, 768, runeStone(runes, 86)),
    at(614, 764, hero(foes[2], 0.48, 'sit')),
    at(420, 790, heather(60, 5, palette.heather), 0.7),
    at(166, 846, steps(50, 70, 6)),
    ground(
      [
        [-10, 896],
        [220, 910],
        [420, 880],
        [760, 890],
      ],
      80,
      4,
      150 + CHAPTER.foot,
      44,
    ),
    ford(palette.water),
    at(600, 930, tree(1, trees[2], 7)),
    at(500, 956, hero('晨盾', 0.48, 'point', { mood: 'smile', holds: '' })),
    at(560, 962, hero('石楠', 0.48, 'stand')),
    at(-10, 1050, heather(110, 6, palette.heather), 1.3),
    at(150, 1080, heather(110, 9, palette.heather), 1.2),
    ...STONES.flat().map(([x, y]) => steppingStone(x, y)),
    evening(),
  ].join('');
}

/** Colour grading: warm on the sun's side, violet on the other. */
export const evening = (height = CHAPTER.height + CHAPTER.foot): Svg =>
  rect(0, 0, CHAPTER.width, height, 0, {
    fill: linearXY(0, 200, 750, 900, [
      [0, '#ffdf90', 0.22],
      [0.4, '#ffdf90', 0],
      [0.65, '#4a1c80', 0],
      [1, '#4a1c80', 0.2],
    ]),
  });
