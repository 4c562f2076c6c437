import { PAGE_SIDE } from '#formats/activityPage';
import { type Colour, dark, light } from '../draw/colour';
import { INK, line, shape, stroke } from '../draw/ink';
import { oneDecimal, rng } from '../draw/random';
import { at, circle, ellipse, linear, path, radialXY, rect, type Svg, times } from '../draw/svg';
import { goldText } from '../draw/text';
import { hero } from '../heroes/hero';
import { glyphIcon, type Materials } from '../icons/glyphIcon';
import { cutCorners } from '../kit/outline';
import { across, landscape, moon, PAGE } from '../offers/scenery';
import { glints } from '../offers/treasure';
import { PLACES } from '../scenery/places/places';
import { heather, pine } from '../scenery/plants';
import { glow, mist, peak, rays, ridge, sky } from '../scenery/sky';
import { cardBack, pedestal, tokens } from './gameParts';
import { PAGE_TEXT_X } from './parts';

// Backdrops of the activities that fill their whole page. Only tall screens show the part below y = 970.

const { width: W, height: H } = PAGE;

const title = (words: string): Svg => goldText(PAGE_TEXT_X, 54, words, { size: 46, anchor: 'start' });

/** Draws `count` things, each with two random numbers from 0 to 1. */
function scatter(count: number, seed: number, draw: (a: number, b: number, i: number) => Svg): Svg {
  const random = rng(seed);
  return times(count, i => draw(random(), random(), i));
}

/** Its clumps of leaves: x, y and radius. */
const CROWN = [
  [-118, -186, 66],
  [-74, -268, 78],
  [24, -306, 86],
  [112, -246, 74],
  [134, -172, 60],
  [30, -186, 88],
  [-40, -190, 78],
];

/** A golden oak, standing on 0,0. */
function oak(): Svg {
  const clumps = (colour: Colour, share: number, shift = 0) =>
    CROWN.map(([x, y, r]) => circle(x - shift, y - shift, oneDecimal(r * share), { fill: colour })).join('');
  return [
    shape('M-70 8C-34 -10 -26 -70 -40 -150H44C28 -80 36 -10 76 8Q40 2 26 12T-16 10T-70 8Z', '#8a5a3c', 4, 20),
    stroke('M-14 -20C-6 -60 -10 -90 -16 -120M14 -10C10 -40 14 -70 18 -100', '#5a3424', 4, 0.6),
    clumps(INK, 1.06),
    clumps('#b8621e', 1),
    clumps('#e08e2c', 0.86, 6),
    scatter(84, 3, (a, b, i) => {
      const [x, y, r] = CROWN[i % CROWN.length];
      const along = r * 0.8 * Math.sqrt(a);
      const angle = 2 * Math.PI * b;
      const leaf = path('M0 -13Q11 0 0 13Q-11 0 0 -13Z', { fill: i % 3 ? '#f6bd5c' : '#b8621e' });
      return at(
        oneDecimal(x - 6 + along * Math.cos(angle)),
        oneDecimal(y - 6 + along * Math.sin(angle)),
        leaf,
        1,
        Math.round(360 * b),
      );
    }),
  ].join('');
}

/** The drop exchange: an oak that sheds golden acorns. */
export const acornGrove = (): Svg[] => [
  across(width => [
    landscape(width, 520, { sky: '#3f78a8', light: '#ffd98a' }, 480 + PAGE_SIDE),
    ridge(width, 500, 26, 4, linear(['#7aa648', [0.25, '#3f6a3c'], '#1a2a30']), H),
  ]),
  at(40, 500, pine(1.7)),
  at(720, 505, pine(2)),
  at(524, 548, oak()),
  ...[
    [400, 368, 12],
    [440, 268, -20],
    [500, 346, 16],
    [552, 222, 8],
    [590, 330, -14],
    [652, 288, 20],
    [664, 386, -8],
  ].map(([x, y, turn]) => at(x, y, tokens.acorn(50), 1, turn)),
  at(180, 570, hero('狐灯', 1.2, 'lift', { turn: 28, holds: at(0, -34, tokens.acorn(84)) })),
  scatter(8, 9, (a, b, i) =>
    at(oneDecimal(340 + 42 * i), oneDecimal(525 + 26 * b), tokens.acorn(62), 1, oneDecimal(120 * a - 60)),
  ),
  at(0, 590, heather(110, 2)),
];

/** The boss: a slab of rock under a red moon. The figure stands at 375, 680. */
export const demonPeak = (): Svg[] => [
  across(width => sky(width, 720, ['#1a0c26', [0.5, '#5c1838'], '#e2562e'])),
  glow(375, 400, 400, '#ff5a3c', 0.7),
  circle(375, 400, 165, { fill: linear(['#ffb37a', '#d8323c']) }),
  rays(375, 400, 620, '#ff9a6a', 18, 0.1),
  at(-120, 680, peak(380, 380, '#3a1634', 3, '#a8405a')),
  at(490, 680, peak(400, 430, '#34142f', 7, '#a8405a')),
  across(width => [ridge(width, 650, 30, 5, linear(['#2c1226', '#120a1c']), H), mist(width, 590, 120, '#ff6a3c', 0.4)]),
  stroke(
    'M0 800l90 -20l50 30l70 -14M750 830l-110 -36l-60 22l-50 -16M120 1010l120 -40l90 36l140 -30l150 50',
    '#ff6a2c',
    4,
    0.6,
  ),
  at(375, 680, pedestal(220, 34, '#54345c')),
  scatter(40, 2, (a, b, i) =>
    circle(oneDecimal(a * W), oneDecimal(200 + b * 700), 1.5 + (i % 3), { fill: '#ffb45c', opacity: 0.7 }),
  ),
  title('魔王来袭'),
];

const REEF: [glyph: string, matter: Materials][] = [
  ['algae', 'leaf'],
  ['coral', 'rose'],
  ['scallop', 'bone'],
  ['coral', 'ember'],
  ['sea-star', 'ruby'],
];

/** The dice board: under the sea. */
export const seaBed = (): Svg[] => [
  across(width => sky(width, H, ['#3ab4d4', [0.25, '#1a74ac'], [0.7, '#123c78'], '#0c1c48'])),
  rays(420, -160, 1100, '#d8fbff', 22, 0.14),
  across(width => [
    ridge(width, 880, 70, 3, '#10306a', H),
    ridge(width, 1150, 30, 6, linear(['#b09a78', '#3a3a5c']), H),
  ]),
  scatter(46, 4, (a, b, i) =>
    circle(oneDecimal(a * W), oneDecimal(b * 1150), 3 + (i % 5) * 2, {
      fill: '#fff',
      fillOpacity: 0.1,
      ...line(1.4, '#9fe4f4'),
    }),
  ),
  scatter(4, 8, (a, b, i) =>
    at(
      oneDecimal(250 + 130 * i + 30 * a),
      oneDecimal(40 + 40 * b),
      glyphIcon('tropical-fish', i % 2 ? 'gold' : 'rose', { size: 54 }),
    ),
  ),
  scatter(9, 6, (a, b, i) =>
    at(oneDecimal(30 + 86 * i + 20 * a), oneDecimal(1140 + 30 * b), glyphIcon(...REEF[i % 5], { size: 110 })),
  ),
];

const CARDS_TOP = 330;

/** Felt with a golden inlay, inside a wooden rail. */
const cardFelt = (): Svg => {
  const outline = (inset: number) => cutCorners(inset, CARDS_TOP + inset, W - 2 * inset, H - CARDS_TOP, 34);
  const inlay = [26, 34].map(inset =>
    path(outline(inset), { fill: 'none', stroke: '#e8c878', strokeWidth: 2.4, opacity: 0.7 }),
  );
  return [
    across(width => [
      rect(0, CARDS_TOP, width, H - CARDS_TOP, 0, { fill: linear(['#a8683c', '#5a3028', '#3a1c28']) }),
      stroke(`M0 ${CARDS_TOP + 8}H${width}`, '#ffd9a0', 3, 0.7),
    ]),
    path(outline(16), {
      fill: radialXY(375, 760, 640, ['#2a8a70', [0.6, '#175a54'], '#0a2f3a']),
      ...line(5, '#2a1420'),
    }),
    ...inlay,
    ...[60, 690].map(x => at(x, CARDS_TOP + 66, glyphIcon('clover', 'gold', { size: 40 }))),
    glow(375, 560, 420, '#c8ffd8', 0.22),
  ].join('');
};

const handOfCards = (): Svg => [-34, -8, 18].map(turn => at(0, 0, at(0, -52, cardBack(), 0.44), 1, turn)).join('');

/** The flip cards: the dealer beside the big prize's stand, behind a card table. */
export const cardTable = (): Svg[] => [
  at(530, 276, PLACES.street('#e2503a')),
  across(width =>
    rect(0, 0, width, CARDS_TOP, 0, { fill: linear(['#3a3270', '#8a80b8'], 0), style: 'mix-blend-mode:multiply' }),
  ),
  glow(530, 170, 200, '#ffe0a0', 0.8),
  at(682, 334, hero('狐灯', 0.6, 'greet', { holds: handOfCards() })),
  at(530, 216, pedestal(88, 18, '#c8923c')),
  cardFelt(),
  title('幸运寻宝'),
];

/** The lottery: a ring of stars around the hero of the first prize. */
export const starRing = (): Svg[] => [
  across(width => sky(width, H, ['#1c1450', [0.3, '#3c2a8c'], [0.6, '#241a5c'], '#100c2c'])),
  glow(375, 348, 380, '#c88aff', 0.7),
  rays(375, 348, 560, '#ffe8b0', 20, 0.12),
  across(width => glints(width, 900, 80, 7)),
  ellipse(375, 360, 280, 208, { fill: 'none', stroke: '#2a1710', strokeWidth: 18 }),
  ellipse(375, 360, 280, 208, { fill: 'none', stroke: '#e8b45c', strokeWidth: 11 }),
  ellipse(375, 360, 200, 140, { fill: 'none', stroke: '#ffe8b0', strokeWidth: 2, strokeDasharray: '3 12' }),
  glow(365, 350, 170, '#ffe08a', 0.8),
  at(365, 482, hero('昼王', 0.92, 'float', { turn: 0 })),
  title('幸运抽奖'),
];

const pillar = (x: number, stone: Colour): Svg =>
  rect(x - 26, 230, 52, 400, 0, { fill: linear([light(stone, 0.4), stone, dark(stone, 0.45)], 0), ...line(3) }) +
  stroke(`M${x - 10} 240V620M${x + 10} 240V620`, dark(stone, 0.4), 2, 0.6) +
  shape(`M${x - 40} 214h80v22h-80ZM${x - 40} 612h80v26h-80Z`, stone);

/** The sanctuary: a hall with two windows, before which the heroes stand. */
export const sanctuaryHall = (): Svg[] => [
  across(width => sky(width, 640, ['#1a1c48', '#3c4488'])),
  ...[195, 555].map(
    x =>
      path(`M${x - 118} 630V390Q${x - 118} 280 ${x} 236Q${x + 118} 280 ${x + 118} 390V630Z`, {
        fill: linear(['#6a8ce0', '#ffe6b8']),
        ...line(8, '#c8a05c'),
      }) + glow(x, 520, 220, '#fff2c8', 0.5),
  ),
  at(600, 330, moon(30, '#fff3cf')),
  across(width => rect(0, 630, width, H - 630, 0, { fill: linear(['#6a6ca8', [0.35, '#34346c'], '#141234']) })),
  stroke([-3, -2, -1, 0, 1, 2, 3].map(i => `M${375 + i * 130} 630L${375 + i * 420} ${H}`).join(''), '#c8ccff', 2, 0.16),
  across(width => stroke([690, 790, 940, 1150].map(y => `M0 ${y}H${width}`).join(''), '#c8ccff', 2, 0.16)),
  ...[15, 375, 735].map(x => pillar(x, '#b4b0d4')),
  across(width => glints(width, 620, 32, 3)),
  title('圣殿祭献'),
];
