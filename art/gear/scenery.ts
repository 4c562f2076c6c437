import { type Colour, dark, light } from '../draw/colour';
import { band, gem, shape, stroke } from '../draw/ink';
import { rng } from '../draw/random';
import { at, circle, ellipse, group, linear, linearXY, path, radialXY, rect, type Svg } from '../draw/svg';
import { hero } from '../heroes/hero';
import { glyphIcon } from '../icons/glyphIcon';
import { glow, rays } from '../scenery/sky';

/** Lower stages cut off the top, higher ones enlarge the picture. */
export const PAGE = { width: 750, height: 1624 };
const GOLD = '#e0ac50';

function bricks(width: number, height: number, colour: Colour): Svg {
  const random = rng(7);
  const stones: Svg[] = [rect(0, 0, width, height, 0, { fill: dark(colour, 0.6) })];
  for (let line = 0; line * 58 < height; line++)
    for (let x = line % 2 ? -60 : 0; x < width; x += 120)
      stones.push(rect(x + 2, line * 58 + 2, 116, 54, 6, { fill: dark(colour, 0.1 + 0.25 * random()) }));
  return stones.join('');
}

function motes(x: number, y: number, spread: number, colour: Colour): Svg {
  const random = rng(3);
  const around = () => (random() - 0.5) * 2 * spread;
  return Array.from({ length: 40 }, () =>
    circle(x + around(), y + around(), 1.5 + 2.5 * random(), { fill: colour, opacity: 0.3 + 0.6 * random() }),
  ).join('');
}

/** Its face lies on 0,0. */
const anvil = (): Svg =>
  shape('M-110 96H110L84 70H-84Z', '#6b4630', 4) +
  shape('M-190 0H150V30Q92 36 70 54V72H-70V54Q-150 44 -190 0Z', '#6f7896', 4) +
  stroke('M-168 7H142', '#ffd9a0', 4, 0.7);

/** A stone arch full of fire, standing on 0,0. */
export function furnace(): Svg {
  const mouth = 'M-150 0V-170A150 150 0 0 1 150 -170V0';
  const flames = [-105, -55, 0, 55, 105].map((x, i) =>
    at(
      x,
      0,
      path('M-40 0Q-52 -50 -12 -84Q-14 -56 4 -50Q0 -100 20 -128Q56 -60 40 0Z', {
        fill: linear(['#ffe98a', '#ff8a2a']),
      }),
      i % 2 ? 1 : 0.75,
    ),
  );
  return [
    shape('M-96 -330V-900H96V-330Z', '#6a5a78', 4),
    shape('M-206 0V-170A206 206 0 0 1 206 -170V0Z', '#8d7c94', 4),
    ...Array.from({ length: 9 }, (_, i) => at(0, -170, stroke('M152 0H204', '#3a2c48', 3), 1, -22.5 * i)),
    path(`${mouth}Z`, { fill: radialXY(0, -30, 300, ['#ffcf5a', [0.4, '#d9481c'], '#3a0f1c']) }),
    ...flames,
    band(mouth, GOLD, 7),
    gem(0, -348, 15, '#e0452c'),
    shape('M-230 0H230V34H-230Z', '#75657f', 4),
  ].join('');
}

/** Things of the room must not look like buttons. */
const inShade = (thing: Svg): Svg => group(thing, { opacity: 0.42 });

/** The smithy: the product shows in the furnace, the material on the anvil before it. */
export function forge(): Svg {
  const { width, height } = PAGE;
  const floor = 830;
  return [
    bricks(width, floor, '#5b4a72'),
    rect(0, floor, width, height - floor, 0, {
      fill: linearXY(0, floor, 0, height, ['#5a3c40', [0.35, '#2a1f38'], '#14122a']),
    }),
    glow(375, 700, 480, '#ff8a3a', 0.5),
    at(375, floor - 30, furnace()),
    inShade(at(82, 720, glyphIcon('crossed-swords', 'steel', { size: 120 }))),
    inShade(at(668, 600, glyphIcon('bordered-shield', 'gold', { size: 112 }))),
    inShade(at(90, 880, glyphIcon('barrel', 'wood', { size: 130 }))),
    ellipse(375, 1018, 190, 22, { fill: '#0d0a1e', opacity: 0.5 }),
    at(385, 922, anvil()),
    at(650, 962, hero('炉心', 0.92, 'forge')),
    motes(375, 640, 240, '#ffd36a'),
    rect(0, 0, width, 520, 0, {
      fill: linear([
        [0, '#14122a', 0.9],
        [1, '#14122a', 0],
      ]),
    }),
  ].join('');
}

/** Rings and a five-pointed star around 0,0, with a point at the top. */
function runeStar(radiusX: number, radiusY: number, colour: Colour): Svg {
  const corner = (i: number) => `${radiusX * Math.sin(0.4 * Math.PI * i)} ${-radiusY * Math.cos(0.4 * Math.PI * i)}`;
  const ring = (scale: number, strokeWidth: number, strokeDasharray?: string) =>
    ellipse(0, 0, radiusX * scale, radiusY * scale, {
      fill: 'none',
      stroke: GOLD,
      strokeWidth,
      strokeDasharray,
      opacity: 0.8,
    });
  return [
    ring(1, 4),
    ring(1.13, 9, '3 14'),
    ring(1.24, 2),
    ring(0.36, 3),
    stroke(`M${[0, 2, 4, 1, 3].map(corner).join('L')}Z`, light(colour, 0.6), 3, 0.8),
  ].join('');
}

/** The star in its light. */
const runeCircle = (radiusX: number, radiusY: number, colour: Colour): Svg =>
  [
    glow(0, 0, radiusX * 1.7, colour, 0.65),
    rays(0, 0, radiusX * 1.6, light(colour, 0.5), 14, 0.1),
    runeStar(radiusX, radiusY, colour),
    motes(0, 0, radiusX * 1.7, light(colour, 0.7)),
  ].join('');

export const MING_CIRCLE = { width: 640, height: 640 };
/** The circle of the inscriptions' compose, with a pen where the result will appear. */
export const mingCircle = (): Svg =>
  at(320, 320, runeStar(240, 240, '#7a5cff') + inShade(glyphIcon('quill-ink', 'gold', { size: 92 })));

/** Stands on 0,0. */
const pillar = (height: number): Svg =>
  [
    shape(`M-30 0V${-height}H30V0Z`, '#5b5a96'),
    stroke(`M-11 -40V${-height}M11 -40V${-height}`, '#34346a', 3, 0.5),
    shape('M-40 0V-34H40V0Z', '#6c6aa8'),
  ].join('');

/** Hangs from 0,0. */
const runeLamp = (): Svg =>
  [
    glow(0, 54, 110, '#7fd8ff', 0.55),
    stroke('M0 0V20', GOLD, 5),
    shape('M-18 20H18L24 34H-24Z', '#b07c3a'),
    shape('M-17 34H17L11 74H-11Z', '#8fe4ff'),
    shape('M-15 74H15L0 90Z', '#b07c3a'),
  ].join('');

/** Books on a board, 208 wide, whose top is 0,0. */
const shelf = (colours: readonly Colour[]): Svg =>
  [
    ...colours.map((colour, i) => {
      const height = 62 + ((i * 17) % 26);
      return (
        shape(`M${i * 24 - 92} 0v${-height}h21v${height}Z`, colour, 2.5) + stroke(`M${i * 24 - 90} -16h17`, GOLD, 3)
      );
    }),
    shape('M-104 0H104V14H-104Z', '#8a5a3c', 3),
  ].join('');

/** Where inscriptions are written. The circle before the wall is a picture of its own. */
export function runeHall(): Svg {
  const { width, height } = PAGE;
  const floor = 1160;
  const books = ['#a8405a', '#3f6ab8', '#c08a3a', '#4f8a6a', '#7a4ab0', '#b8563a', '#3a7a9a', '#a0486a'];
  return [
    bricks(width, floor, '#39407c'),
    glow(375, 740, 560, '#7a5cff', 0.75),
    rays(375, 740, 640, '#b8a8ff', 14, 0.1),
    rect(0, floor, width, height - floor, 0, { fill: linear(['#3a3b7a', '#101228']) }),
    ...[0, 1, 2].map(i =>
      inShade(
        at(196, 330 + i * 116, shelf(books.slice(i))) + at(554, 330 + i * 116, shelf([...books].reverse().slice(i))),
      ),
    ),
    at(36, floor, pillar(floor)) + at(714, floor, pillar(floor)),
    at(36, 620, runeLamp()) + at(714, 620, runeLamp()),
    at(86, 1190, hero('星杖翁', 0.8, 'cast', { turn: 28 })),
    at(668, 1190, hero('落墨', 0.9, 'offer')),
    motes(375, 740, 400, '#c8b8ff'),
    rect(0, 0, width, 420, 0, {
      fill: linear([
        [0, '#101228', 0.9],
        [1, '#101228', 0],
      ]),
    }),
  ].join('');
}

export const MING_TAB = { width: 702, height: 442 };
export const mingTab = (): Svg =>
  rect(0, 0, MING_TAB.width, MING_TAB.height, 0, { fill: linear(['#1c2150', '#121434']) }) +
  at(351, 238, runeCircle(170, 156, '#5c7cff') + glyphIcon('quill-ink', 'gold', { size: 72 }));

const dais = (colour: Colour, r: number): Svg =>
  ellipse(0, 5, r, r / 4, { fill: linear(['#ffe3a0', '#a8702c'], 0), stroke: '#2a1710', strokeWidth: 3 }) +
  ellipse(0, 0, r * 0.9, r / 5, { fill: radialXY(0, 0, r, [light(colour, 0.5), dark(colour, 0.6)]) });

export const CASTING = { width: 648, height: 570 };
export const castingAltar = (): Svg =>
  [
    bricks(CASTING.width, 440, '#4a3560'),
    rect(0, 440, CASTING.width, 130, 0, { fill: linear(['#432a44', '#1a1430']) }),
    at(324, 300, runeCircle(128, 128, '#ff6a3a')),
    at(324, 488, dais('#e0552c', 150)),
    rect(2, 2, CASTING.width - 4, CASTING.height - 4, 0, { fill: 'none', stroke: GOLD, strokeWidth: 4 }),
  ].join('');

export const STAGE = { width: 580, height: 330 };
/** Behind a piece before and after its change. */
export const comparisonStage = (): Svg =>
  rect(2, 2, STAGE.width - 4, STAGE.height - 4, 16, {
    fill: linear(['#2c3470', '#141738']),
    stroke: GOLD,
    strokeWidth: 3,
  }) +
  group([glow(290, 110, 108, '#8a6cff', 0.5), motes(290, 86, 64, '#cfe0ff')]) +
  ellipse(290, 150, 270, 14, {
    fill: radialXY(290, 150, 270, [
      [0, '#8fa4ff', 0.5],
      [1, '#8fa4ff', 0],
    ]),
  });
