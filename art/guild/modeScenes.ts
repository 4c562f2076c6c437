/** The backdrops and header pictures of the guild's war, adventure, treasure hunt and mission. */
import { BOSS_SPOTS } from '#formats/guildAdventure';
import { type Colour, dark, light } from '../draw/colour';
import { band, gem, shape, stroke } from '../draw/ink';
import { rng } from '../draw/random';
import { at, circle, ellipse, linear, linearXY, path, radialXY, rect, type Svg, times } from '../draw/svg';
import { figure } from '../heroes/figure';
import { hero } from '../heroes/hero';
import { heroNamed } from '../heroes/roster';
import { bronze } from '../kit/outline';
import { heap } from '../offers/treasure';
import { flag, gate, tower, wall } from '../scenery/castle';
import { fullMoon } from '../scenery/floating';
import { ledge } from '../scenery/ground';
import { heather, pine, tree } from '../scenery/plants';
import { birds, cloud, glow, mist, peak, rays, ridge, sky } from '../scenery/sky';
import { steps } from '../scenery/square';
import { campfire } from '../scenery/town/props';
import { tent } from '../tasks/parts';
import { chest, ship } from './modeParts';

export const WIDTH = 750;
export const HEIGHT = 1624;

/** A picture in a bronze line, for the top of a parchment window. */
export const header = (width: number, height: number, picture: Svg): Svg =>
  picture +
  rect(0, 0, width, height, 0, { fill: 'none', stroke: '#2a1710', strokeWidth: 11 }) +
  rect(2.5, 2.5, width - 5, height - 5, 0, { fill: 'none', stroke: bronze(), strokeWidth: 3 });

function stars(width: number, height: number, seed: number): Svg {
  const random = rng(seed);
  const star = () => circle(random() * width, random() * height, 1 + random() * 1.4, { fill: '#fff6d8', opacity: 0.7 });
  return Array.from({ length: 46 }, star).join('');
}

const ground = (top: number, stops: readonly Colour[]): Svg =>
  rect(0, top, WIDTH, HEIGHT - top, 0, { fill: linearXY(0, top, 0, HEIGHT, stops) });

const brazier = (colour: Colour): Svg =>
  glow(0, -62, 70, colour, 0.6) +
  shape('M-7 0V-34H7V0Z', '#4a4468') +
  shape('M-20 -48H20L12 -32H-12Z', '#6f6a94') +
  shape('M-14 -49Q-18 -70 0 -92Q18 -70 14 -49Z', colour, 2);

const crystals = (colour: Colour): Svg =>
  glow(0, -30, 80, colour, 0.45) +
  shape('M-14 0L-36 -34L-30 -52L-12 -42L0 0Z', dark(colour, 0.15)) +
  shape('M4 0L20 -40L36 -44L38 -26L20 0Z', dark(colour, 0.25)) +
  shape('M-12 2L-14 -56L0 -78L14 -56L12 2Z', light(colour, 0.2));

/** A round stone platform whose top has its middle at 0,0. */
const dais = (r: number, colour: Colour): Svg =>
  ellipse(4, r * 0.3, r * 1.12, r * 0.34, { fill: '#14163a', opacity: 0.5 }) +
  shape(`M${-r} 0V${r * 0.18}A${r} ${r * 0.3} 0 0 0 ${r} ${r * 0.18}V0Z`, '#5d5884') +
  ellipse(0, 0, r, r * 0.3, { fill: linear(['#cfc6e0', '#8a84ad']), stroke: '#2a2448', strokeWidth: 3 }) +
  ellipse(0, 0, r * 0.76, r * 0.21, { fill: 'none', stroke: light(colour, 0.4), strokeWidth: 3, opacity: 0.85 });

// --- Adventure ---------------------------------------------------------------------------------

const rift = (): Svg =>
  glow(0, -90, 230, '#d48aff', 0.7) +
  shape('M-92 0V-100A92 100 0 0 1 92 -100V0Z', '#6f6a94', 4) +
  path('M-62 0V-98A62 72 0 0 1 62 -98V0Z', { fill: radialXY(0, -70, 110, ['#fff0ff', [0.4, '#c46cf0'], '#4a1f8c']) }) +
  band('M-62 0V-98A62 72 0 0 1 62 -98V0', '#e0ac50', 5) +
  gem(0, -186, 11, '#e63b36');

const TURF = { turf: '#5a9a82', rock: '#5d5490' };

/** A road that climbs over five platforms to a rift. */
export function adventureRoad(): Svg {
  const horizon = 600;
  const spots = BOSS_SPOTS.map(({ x, bottom }) => [x, HEIGHT - bottom]);
  const [first, second, third, ...last] = spots;
  const stairs = [
    [372, 1004],
    [368, 840],
  ];
  const road = [
    [430, HEIGHT - 150],
    first,
    second,
    [372, 1082],
    stairs[0],
    third,
    [368, 890],
    stairs[1],
    ...last,
    [560, horizon],
  ]
    .map(([x, y], i, all) =>
      i ? `C${all[i - 1][0]} ${(y + all[i - 1][1]) / 2} ${x} ${(y + all[i - 1][1]) / 2} ${x} ${y}` : `M${x} ${y}`,
    )
    .join('');
  const pines = [
    [40, 690, 1],
    [96, 720, 0.8],
    [700, 760, 1.1],
    [30, 900, 1.3],
    [724, 980, 1.2],
    [36, 1130, 1.5],
    [716, 1300, 1.7],
  ];
  return [
    sky(WIDTH, horizon + 20, ['#151c43', [0.55, '#4d3a8c'], '#f0a08a']),
    stars(WIDTH, 460, 4),
    at(-40, 420, cloud(300, 3, { opacity: 0.25 })),
    at(-130, horizon, peak(460, 250, '#6a5ca8', 4)),
    at(380, horizon, peak(480, 210, '#5d529c', 6)),
    mist(WIDTH, horizon - 90, 130, '#f6c8d8', 0.45),
    ledge([594, 590, 592, 596], 60, { ...TURF, seed: 4, flat: 246 }),
    ledge([888, 880, 892, 884], 80, { ...TURF, seed: 14, flat: 120 }),
    ledge([1076, 1084, 1072, 1080], 320, { ...TURF, seed: 25, flat: 330 }),
    stroke(road, '#3a3050', 50, 0.45) + stroke(road, '#d9bf94', 40) + stroke(road, '#f0dcb0', 20, 0.6),
    at(stairs[1][0], stairs[1][1], steps(60, 52, 5)) + at(stairs[0][0], stairs[0][1], steps(60, 80, 7)),
    at(560, horizon + 8, rift(), 0.8),
    ...pines.map(([x, y, size]) => at(x, y, pine(size, '#2f5f5a'))),
    ...[
      [130, 780, 0.7],
      [660, 1010, 0.8],
      [220, 1130, 0.6],
      [560, 1310, 1],
    ].map(([x, y, size]) => at(x, y, crystals('#b07cf6'), size)),
    ...spots.map(([x, y], i) => at(x, y, dais(118 - i * 9, '#d48aff'))),
    at(-20, HEIGHT - 230, heather(150, 2)),
  ].join('');
}

export const adventureHeader = (width: number, height: number): Svg =>
  sky(width, height, ['#1b2050', [0.6, '#4d3a8c'], '#b8709a']) +
  stars(width, 110, 8) +
  at(120, height, peak(330, 130, '#4a4188', 4, '#7a6cb4')) +
  at(330, height, peak(300, 100, '#403878', 6, '#7a6cb4')) +
  ridge(width, height - 22, 22, 5, '#232850', height) +
  at(470, height - 4, crystals('#b07cf6'), 0.6);

// --- War ---------------------------------------------------------------------------------------

const fort = (colour: Colour): Svg =>
  at(-70, 0, wall(140, 74)) +
  at(0, 0, gate()) +
  at(-78, 0, tower(56, 124, { roof: colour, flag: colour, seed: 2 })) +
  at(78, 0, tower(50, 100, { roof: colour, flag: colour, seed: 5 }));

/** Two forts across a field at sunset. The horizon lies at `horizon`, the picture ends at `height`. */
function twoForts(width: number, height: number, horizon: number): Svg {
  return [
    sky(width, horizon + 10, ['#23285c', [0.55, '#a4507c'], '#ffc27a']),
    glow(width / 2, horizon - 20, 280, '#ffe3a0', 0.85),
    rays(width / 2, horizon - 20, 420, '#fff0c8', 14, 0.14),
    at(-60, horizon - 150, cloud(260, 3, { opacity: 0.25 })),
    at(width - 220, horizon - 180, cloud(280, 7, { opacity: 0.25 })),
    ridge(width, horizon - 20, 50, 8, '#6a4a8c', horizon + 20),
    rect(0, horizon, width, height - horizon, 0, {
      fill: linearXY(0, horizon, 0, horizon + 300, ['#8a7a58', '#3f4a50', '#161d38']),
    }),
    at(104, horizon + 14, fort('#3f8fea')),
    at(width - 104, horizon + 14, fort('#e8493c'), [-1, 1]),
  ].join('');
}

/** The champions of both guilds, as far from the middle as `apart`. */
const champions = (apart: number, scale: number): Svg =>
  at(-apart, 0, hero('晨盾', scale, 'charge', { turn: 28 })) +
  at(apart, 0, hero('赤獠', scale, 'charge', { turn: -28 }));

/** Nothing in front of the forts: the members' rows lie there, and it would show between them. */
export const battlefield = (): Svg => twoForts(WIDTH, HEIGHT, 340);

export const warHeader = (width: number, height: number): Svg =>
  twoForts(width, height, height - 110) +
  [40, 110, 180].map(x => at(x, height - 22, flag(0, 0, '#3f8fea'), 1.5)).join('') +
  at(width / 2, height - 60, champions(110, 0.72)) +
  at(-20, height + 6, heather(220, 2));

/** Between the rounds of the war: rivals rest at the same fire. */
export function truce(width: number, height: number): Svg {
  const middle = width / 2;
  const ground = height - 74;
  return [
    sky(width, ground + 10, ['#12183c', [0.6, '#3c3478'], '#b0648a']),
    stars(width, ground - 60, 5),
    at(middle + 120, 62, fullMoon(), 0.4),
    ridge(width, ground, 60, 8, '#2c2a60', height),
    at(74, ground + 14, tent('#3f8fea')) + at(width - 74, ground + 14, tent('#e8493c')),
    rect(0, ground, width, height - ground, 0, { fill: linear(['#5c5478', '#2a2850']) }),
    glow(middle, ground, 250, '#ff9a3a', 0.75),
    at(middle - 118, height - 30, hero('晨盾', 0.66, 'sit', { turn: 28, holds: '' })),
    at(middle + 126, height - 28, hero('赤獠', 0.66, 'doze', { holds: '' })),
    at(middle, height - 26, campfire(), 0.8),
  ].join('');
}

const column = (): Svg =>
  rect(-34, 0, 68, 1240, 0, { fill: linear(['#8f86b8', '#5d5490', '#2f2a5c'], 0) }) +
  stroke('M-16 0V1240M4 0V1240M20 0V1240', '#2a2448', 2, 0.5) +
  shape('M-46 1240H46V1284H-46Z', '#6f6a94');

/** A hall of pillars with light from above. */
export const honourHall = (): Svg =>
  [
    sky(WIDTH, HEIGHT, ['#101524', [0.35, '#3a2f74'], '#1b1c44']),
    path('M150 1280V520A225 260 0 0 1 600 520V1280Z', {
      fill: radialXY(375, 560, 620, ['#ffdf9a', [0.35, '#b06a9c'], '#2c2460']),
    }),
    band('M150 1280V520A225 260 0 0 1 600 520V1280', '#e0ac50', 8),
    rays(375, 520, 760, '#fff0c8', 16, 0.12),
    stars(WIDTH, 1100, 12),
    ground(1280, ['#4a4080', '#151c33']),
    path(`M270 1280H480L600 ${HEIGHT}H150Z`, { fill: linear(['#a02a3c', '#5c1426']) }),
    band(`M270 1280L150 ${HEIGHT}M480 1280L600 ${HEIGHT}`, '#e0ac50', 5),
    at(44, 0, column()) + at(706, 0, column()),
    at(120, 760, brazier('#ffb23e'), 1.3) + at(630, 760, brazier('#ffb23e'), 1.3),
    [120, 630].map(x => shape(`M${x - 24} 758H${x + 24}L${x + 14} 1284H${x - 14}Z`, '#4a4478')).join(''),
  ].join('');

// --- Treasure hunt -----------------------------------------------------------------------------

function waves(width: number, top: number, bottom: number): Svg {
  const random = rng(9);
  return times(Math.round((bottom - top) / 12), () => {
    const depth = random();
    const size = 10 + depth * 18;
    const crest = `q${size / 2} ${-size / 3} ${size} 0`;
    return stroke(
      `M${random() * (width - 20)} ${top + 10 + depth * (bottom - top - 20)}${crest}${crest}`,
      '#eafaff',
      2.5,
      0.5,
    );
  });
}

/** A treasure island, 240 wide. */
export const island = (): Svg =>
  ellipse(0, 4, 140, 24, { fill: '#bff0f4', opacity: 0.7 }) +
  shape('M-120 0Q-70 -34 0 -34Q80 -34 122 0Q0 22 -120 0Z', '#f0d9a0') +
  at(-46, -22, peak(150, 120, '#7d6fae', 3)) +
  at(-70, -14, tree(0.6)) +
  at(-14, -16, chest('#9a5c30', '#f0bd55'), 0.36);

const sea = (width: number, height: number, horizon: number): Svg =>
  sky(width, horizon, ['#3f74c8', [0.6, '#9fd0f0'], '#ffeec4']) +
  glow(110, horizon * 0.3, 220, '#fff6d0', 0.8) +
  rect(0, horizon, width, height - horizon, 0, { fill: linear(['#7fd4ea', '#2f86d0', '#1f4c9c']) }) +
  waves(width, horizon, height);

export const openSea = (width: number, height: number): Svg =>
  sea(width, height, 290) +
  at(-30, 200, cloud(260, 3)) +
  at(380, 130, cloud(280, 7)) +
  birds([
    [290, 120, 1],
    [330, 96, 0.7],
  ]) +
  at(490, 322, island()) +
  path('M250 580Q470 560 430 450T470 350', {
    fill: 'none',
    stroke: '#fff6d8',
    strokeWidth: 5,
    strokeDasharray: '4 16',
    strokeLinecap: 'round',
  });

/** What grows on the ground of the sea, standing on 0,0. */
const coral = (colour: Colour): Svg =>
  shape(
    'M-8 0C-10 -30 -34 -28 -34 -58C-26 -60 -24 -50 -14 -42C-16 -66 -12 -84 0 -92C10 -84 8 -60 10 -44C22 -50 22 -66 32 -70C38 -46 14 -30 10 0Z',
    colour,
  );

const fish = (): Svg => path('M-20 0Q-6 -11 12 -2L22 -9V9L12 2Q-6 11 -20 0Z', { fill: '#0f2a66', opacity: 0.5 });
const SHOAL = [
  [470, 330, 1],
  [520, 352, 0.8],
  [440, 366, 0.7],
  [120, 500, 0.9],
  [160, 524, 0.7],
  [540, 610, 0.8],
] as const;

/** A cut through the sea: the guild's ship, and on the ground what its crew is after. The found bosses stand between. */
export function huntGround(width: number, height: number): Svg {
  const surface = 126;
  const floor = height - 46;
  const swell = `M0 ${surface}${'q23 -9 46 0'.repeat(Math.ceil(width / 46))}`;
  const beam = (x: number, w: number, lean: number) =>
    path(`M${x} ${surface}h${w}L${x + w * 2 + lean} ${height}H${x + lean}Z`, {
      fill: linearXY(0, surface, 0, height, [
        [0, '#d6fbff', 0.3],
        [0.8, '#8fe6ff', 0],
      ]),
    });
  return [
    sea(width, surface + 4, surface - 22),
    at(346, surface + 6, ship(), 0.56),
    path(`${swell}V${height}H0Z`, {
      fill: linearXY(0, surface, 0, height, ['#3f9fdc', [0.14, '#23609f'], [0.6, '#1b3f7c'], '#161f4e']),
    }),
    stroke(swell, '#eafaff', 4),
    beam(90, 50, -90) + beam(250, 70, -30) + beam(430, 40, 60),
    ...SHOAL.map(([x, y, size]) => at(x, y, fish(), size)),
    glow(370, floor - 30, 250, '#ffd873', 0.75),
    rays(370, floor - 20, 260, '#fff0b8', 11, 0.2),
    ridge(width, floor - 14, 34, 4, '#2c4a86', height),
    ridge(width, floor + 12, 16, 9, '#d9b983', height),
    at(58, floor + 30, coral('#e8607a'), 1.1) + at(116, floor + 36, coral('#f0a04a'), 0.7),
    at(610, floor + 30, coral('#a473f6'), 1.15),
    at(370, floor - 6, chest('#9a5c30', '#f0bd55', true), 0.8) + at(370, floor - 16, heap(['coin', 'gem'], 3, 32, 2)),
    at(212, floor + 12, figure(heroNamed('潮音'), 'float', { scale: 0.44, holds: '', turn: 28 }), 1, 38),
  ].join('');
}

// --- Mission -----------------------------------------------------------------------------------

const menhir = (height: number): Svg =>
  shape(`M-30 0L-24 ${-height}L4 ${-height - 20}L26 ${-height + 8}L32 0Z`, '#6f6a94') +
  stroke(`M0 ${-height * 0.7}l-9 16l18 12l-9 18`, '#ff9a6a', 4, 0.9);

/** A ring of standing stones under a red moon. The figures stand around its middle. */
export function missionRing(): Svg {
  const horizon = 830;
  const stones = [
    [60, 910, 170],
    [170, 866, 140],
    [580, 866, 140],
    [690, 910, 170],
  ];
  return [
    sky(WIDTH, horizon + 10, ['#101524', [0.6, '#4a2454'], '#d8664c']),
    stars(WIDTH, 640, 21),
    glow(375, 700, 330, '#ff8a5a', 0.6),
    circle(375, 710, 140, { fill: linear(['#ffe3b0', '#f0784c']), opacity: 0.9 }),
    at(-150, horizon, peak(420, 210, '#4a3468', 4, '#b87a8c')),
    at(480, horizon, peak(420, 190, '#4a3468', 6, '#b87a8c')),
    ground(horizon, ['#5c4660', '#2c2848', '#101524']),
    mist(WIDTH, horizon - 60, 130, '#f6a88a', 0.35),
    ...stones.map(([x, y, height]) => at(x, y, menhir(height))),
    ellipse(375, 1060, 420, 196, { fill: '#14163a', opacity: 0.5 }),
    ellipse(375, 1040, 400, 184, {
      fill: radialXY(375, 970, 420, ['#b8a0b0', '#5d5480']),
      stroke: '#2a2448',
      strokeWidth: 4,
    }),
    ...[340, 210].map(r =>
      ellipse(375, 1036, r, r * 0.45, { fill: 'none', stroke: '#ffb48a', strokeWidth: 3, opacity: 0.6 }),
    ),
    at(112, 950, brazier('#ff8a3e')) + at(638, 950, brazier('#ff8a3e')),
    at(-30, 1302, heather(140, 2)) + at(640, 1302, heather(130, 5)),
    // A bank down to the foot of the tallest stage.
    path(`M0 1290Q130 1290 210 1352Q375 1420 540 1352Q620 1290 750 1290V${HEIGHT}H0Z`, {
      fill: linearXY(0, 1290, 0, HEIGHT, ['#4c4470', '#2a2850']),
    }),
    at(-20, 1440, heather(150, 7), 1.3) + at(590, 1440, heather(150, 9), 1.3),
    at(-20, HEIGHT, heather(480, 11), 1.65),
  ].join('');
}
