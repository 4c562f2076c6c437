import { dark, light } from '../draw/colour';
import { band, line, shape, stroke } from '../draw/ink';
import { oneDecimal, rng } from '../draw/random';
import { at, circle, clipped, ellipse, group, linearXY, radialXY, rect, type Svg } from '../draw/svg';
import { cutCorners } from '../kit/outline';
import { cloud, glow, mist, peak, rays, ridge, sky } from '../scenery/sky';
import { colossus, colossusFire } from './colossus';

export const STAGE = { width: 750, height: 1624 };
export const BOSS_CARD = { width: 710, height: 228 };

export const DIFFICULTIES = [
  { name: 'easy', word: '简单', colour: '#3f9a4a' },
  { name: 'normal', word: '普通', colour: '#3a78d8' },
  { name: 'hard', word: '困难', colour: '#c8323c' },
];

const ROCK = '#4d4062';
const LAVA = '#ff8a32';

const crack = (d: string): Svg => stroke(d, '#e0401f', 9, 0.5) + stroke(d, LAVA, 4) + stroke(d, '#fff0a8', 1.4);

function embers(seed: number, top: number, height: number): Svg {
  const random = rng(seed);
  return group(
    Array.from({ length: 46 }, () =>
      circle(oneDecimal(random() * 750), oneDecimal(top + random() * height), oneDecimal(1.2 + random() * 2.6), {
        fill: '#ffc46a',
        opacity: oneDecimal(0.3 + random() * 0.6),
      }),
    ),
  );
}

const STORM = ['#150f30', [0.2, '#3a1848'], [0.38, '#a8323c'], [0.5, '#ff9a4a'], '#3a1848'] as const;

/** The main screen: the colossus rises over the mountains. The title covers its chest, the cards the lower half. */
export const colossusRising = (): Svg =>
  group([
    sky(750, 1624, STORM),
    glow(375, 560, 480, '#ff7a3c', 0.8),
    rays(375, 520, 700, '#ffc46a', 13, 0.14),
    ...[
      [90, 250, 420],
      [660, 330, 380],
    ].map(([x, y, w], i) => at(x, y, cloud(w, i + 3, { colour: '#6a2f58', under: '#2a163e' }))),
    at(375, 446, [colossus(), colossusFire()], 1.16),
    mist(750, 640, 240, '#ff7a4a', 0.5),
    ridge(750, 800, 110, 4, linearXY(0, 700, 0, 1000, ['#43224c', '#241638']), 1624),
    ridge(750, 1000, 120, 9, linearXY(0, 900, 0, 1624, ['#281838', '#120e26']), 1624),
    embers(3, 200, 1200),
  ]);

const spire = (height: number): Svg =>
  shape(`M-52 0L-38 ${-height * 0.6}L-8 ${-height}L26 ${-height * 0.72}L54 0Z`, ROCK, 4) +
  crack(`M-4 -20L8 ${-height * 0.3}L-10 ${-height * 0.48}L0 ${-height * 0.66}`);

/** The room: a slab of rock in a lake of lava. The picture's middle is the middle of the stage. */
export const crater = (): Svg =>
  group([
    sky(750, 700, ['#150f30', [0.4, '#43204c'], [0.75, '#b83c3c'], '#ffa04a']),
    rays(375, 620, 640, '#ffc46a', 11, 0.12),
    at(130, 330, cloud(380, 5, { colour: '#6a2f58', under: '#2a163e' })),
    at(650, 420, cloud(320, 8, { colour: '#8a3a56', under: '#3a1a44' })),
    ...[
      [90, 420, 250],
      [660, 460, 290],
      [380, 380, 130],
    ].map(([x, w, h], i) => at(x, 680, peak(w, h, '#54305a', i + 2, '#ff9a5a'))),
    rect(0, 670, 750, 954, 0, {
      fill: linearXY(0, 670, 0, 1624, ['#ffd06a', [0.12, '#f2622a'], [0.6, '#8a2030'], '#2a1230']),
    }),
    mist(750, 610, 120, '#ffb06a', 0.6),
    ...[
      [40, 790, 280],
      [712, 800, 320],
      [150, 730, 150],
      [610, 730, 170],
    ].map(([x, y, h]) => at(x, y, spire(h), h / 300)),
    ellipse(375, 1010, 470, 262, { fill: dark(ROCK, 0.55), ...line(4) }),
    ellipse(375, 966, 470, 250, {
      fill: radialXY(375, 840, 480, ['#b8786a', '#6a4c66', '#3d3054']),
      ...line(4, '#2a1a34'),
    }),
    ellipse(375, 950, 380, 190, { fill: 'none', opacity: 0.55, ...line(5, '#2a1a34') }),
    ellipse(375, 830, 190, 62, { fill: '#e0401f', opacity: 0.2 }),
    ellipse(375, 830, 190, 62, { fill: 'none', ...line(4, LAVA) }),
    crack(
      'M190 846L128 872L104 922L20 950M560 846L628 880L640 930L736 966M300 1130L262 1170L280 1210M470 1126L520 1160L512 1204',
    ),
    embers(7, 260, 1100),
  ]);

/** The ground of a boss's card, in the colour of its difficulty: the land that it lays waste. */
export function bossCard(colour: string): Svg {
  const { width, height } = BOSS_CARD;
  const outline = cutCorners(5, 5, width - 10, height - 10, 20);
  const inside = [
    sky(width, height, [dark(colour, 0.78), [0.6, dark(colour, 0.45)], light(colour, 0.2)]),
    glow(570, 210, 260, light(colour, 0.5), 0.6),
    at(380, 236, peak(250, 130, dark(colour, 0.5), 3, light(colour, 0.45))),
    at(500, 236, peak(280, 168, dark(colour, 0.58), 6, light(colour, 0.45))),
    ridge(width, 214, 26, 5, dark(colour, 0.8), height, 50),
    rays(105, 100, 260, light(colour, 0.5), 10, 0.2),
  ];
  return clipped(inside, outline) + band(outline, '#d9a552', 5);
}
