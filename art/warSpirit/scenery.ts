import { RISK_STAGE_SPOTS } from '#formats/warSpiritTrial';
import { type Colour, dark, light, mix } from '../draw/colour';
import { band, gem, shape, stroke } from '../draw/ink';
import { rng } from '../draw/random';
import { at, blur, circle, clip, ellipse, group, linear, mask, path, radial, rect, type Svg, times } from '../draw/svg';
import { goldText } from '../draw/text';
import { hero } from '../heroes/hero';
import { nibMark } from '../icons/signs';
import { fullMoon } from '../scenery/floating';
import { ledge } from '../scenery/ground';
import { PLACES, type Place } from '../scenery/places/places';
import { heather, pine } from '../scenery/plants';
import { cloud, glow, mist, peak, rays, ridge, sky } from '../scenery/sky';
import { steps } from '../scenery/square';
import { runeStone } from '../scenery/town/props';
import { drawBeast } from './beasts';
import { disc, MEDALLION_RADIUS, SPIRITS, type Spirit } from './emblems';
import { wisp } from './wisp';

export const WIDTH = 750;
export const HEIGHT = 1624;
const TEAL = '#4fe0d0';
const STONE = '#6f7fb0';

function stars(width: number, height: number, count: number): Svg {
  const random = rng(width + height);
  return Array.from({ length: count }, () =>
    circle(Math.round(random() * width), Math.max(4, Math.round(random() * height)), 1 + Math.round(random() * 1.4), {
      fill: '#eaffff',
      opacity: 0.7,
    }),
  ).join('');
}

const aurora = (y: number, colour: Colour): Svg =>
  path(`M-60 ${y}C140 ${y - 150} 300 ${y + 110} 470 ${y - 30}S700 ${y - 110} 820 ${y - 60}`, {
    fill: 'none',
    stroke: colour,
    strokeWidth: 70,
    opacity: 0.35,
    filter: blur(20),
  });

const night = (width: number, height: number, colour: Colour): Svg =>
  sky(width, height, ['#0c1236', [0.55, dark(colour, 0.68)], dark(colour, 0.25)]) +
  stars(width, height * 0.8, Math.round((width * height) / 7000));

/** A spirit in its own light, centred. */
const apparition = ({ beast, colour }: Spirit, size: number, opacity = 1): Svg =>
  group([glow(0, 0, size * 0.75, light(colour, 0.3), 0.6), at(0, 0, drawBeast(beast, colour), size / 210)], {
    opacity,
  });

/** A floating rock whose flat top is centred on 0,0. */
export const isle = (r: number, colour: Colour): Svg =>
  shape(
    `M${-r} 0L${-r * 0.7} ${r * 0.45}L${-r * 0.3} ${r * 0.55}L0 ${r * 0.9}L${r * 0.35} ${r * 0.5}L${r * 0.75} ${r * 0.4}L${r} 0Z`,
    dark(STONE, 0.4),
  ) +
  ellipse(0, 0, r, r * 0.3, { fill: linear([light(STONE, 0.3), STONE]), stroke: '#1f1536', strokeWidth: 3 }) +
  ellipse(0, 0, r * 0.72, r * 0.2, {
    fill: radial([light(colour, 0.6), dark(colour, 0.3)]),
    stroke: '#f0cf82',
    strokeWidth: 2,
  });

/** Mountains and pines on the horizon, and dark ground below. */
const valley = (horizon: number, colour: Colour): Svg =>
  [
    night(WIDTH, horizon, colour),
    aurora(horizon - 520, colour),
    aurora(horizon - 380, '#a070ff'),
    at(-170, horizon, peak(470, 330, mix(STONE, '#1c2458', 0.55), 4)),
    at(450, horizon, peak(460, 370, mix(STONE, '#1c2458', 0.55), 6)),
    ridge(WIDTH, horizon - 30, 60, 5, '#1a2550', horizon + 10),
    rect(0, horizon, WIDTH, HEIGHT - horizon, 0, { fill: linear([dark(colour, 0.62), [0.4, '#141c40'], '#0c1026']) }),
    ...[20, 90, 665, 732].map((x, i) => at(x, horizon + 20, pine(i % 3 ? 1.2 : 1.7, '#1f4a58'))),
    mist(WIDTH, horizon - 80, 160, light(colour, 0.4), 0.3),
  ].join('');

const framed = (width: number, height: number, art: Svg): Svg =>
  group(art, { clipPath: clip(rect(2, 2, width - 4, height - 4, 16)) }) +
  rect(3, 3, width - 6, height - 6, 15, { fill: 'none', stroke: '#2a1710', strokeWidth: 6 }) +
  rect(3, 3, width - 6, height - 6, 15, { fill: 'none', stroke: linear(['#ffe9ab', '#a8702c']), strokeWidth: 3 });

/** Behind the hero's tab: the empty medallion, joined to the four slots. */
export const heroTab = (width: number, height: number): Svg =>
  night(width, height, '#3a70b0') +
  aurora(150, TEAL) +
  at(width / 2, height / 2, [
    band('M-172 -132L172 132M172 -132L-172 132', '#c9a050', 5),
    glow(0, 0, 210, TEAL, 0.4),
    disc(MEDALLION_RADIUS, '#2a3a78'),
    stroke('M-124 0H124M0 -124V124', '#c9a050', 2, 0.5),
    at(0, 0, apparition(SPIRITS[0], 200, 0.4)),
  ]);

export const trialBackdrop = (): Svg => valley(1300, '#3aa0c0');

/** Over the chapter list; it fades into the backdrop. */
export const trialHead = (height: number): Svg =>
  group(
    [
      night(WIDTH, height, '#3aa0c0'),
      aurora(170, TEAL),
      ...[
        [56, 196, '#a470f0', 0.62],
        [196, 232, '#ff8a4a', 0.52],
        [122, 210, '#35c8c8', 1.1],
      ].map(([x, y, colour, size]) => at(+x, +y, glow(0, 0, 90, String(colour), 0.5) + wisp(String(colour)), +size)),
    ],
    {
      mask: mask(
        rect(0, 0, WIDTH, height, 0, {
          fill: linear([
            [0.8, '#fff', 1],
            [1, '#fff', 0],
          ]),
        }),
      ),
    },
  ) + goldText(WIDTH / 2, 160, '战灵试炼', { size: 72 });

/** Where each chapter leads, and the spirit that waits there. `x` is the middle of the place. */
const CHAPTERS: readonly { place: Place; x: number; colour: Colour; spirit: number; at: [x: number, y: number] }[] = [
  { place: 'abyss', x: 470, colour: '#b070f0', spirit: 2, at: [410, 88] },
  { place: 'forest', x: 560, colour: '#3fc49a', spirit: 0, at: [400, 88] },
  { place: 'pass', x: 600, colour: '#4a8ff0', spirit: 1, at: [510, 86] },
  { place: 'forge', x: 560, colour: '#e8763a', spirit: 2, at: [420, 88] },
  { place: 'harbour', x: 590, colour: '#e060a0', spirit: 0, at: [490, 78] },
  { place: 'castle', x: 640, colour: '#f0a53a', spirit: 1, at: [516, 92] },
];

export function chapterCard(index: number, width: number, height: number): Svg {
  const {
    place,
    x,
    colour,
    spirit,
    at: [left, top],
  } = CHAPTERS[index];
  return framed(
    width,
    height,
    [
      at(x, height - 34, PLACES[place](colour), 0.82),
      glow(left, top, 150, dark(colour, 0.6), 0.95),
      at(left, top, apparition({ ...SPIRITS[spirit], colour }, 156)),
      rect(0, 0, 360, height, 0, {
        fill: linear(
          [
            [0, '#0c1236', 0.85],
            [0.5, '#0c1236', 0.6],
            [1, '#0c1236', 0],
          ],
          0,
        ),
      }),
    ].join(''),
  );
}

const GROUND = { turf: '#7a6fc0', rock: '#544a92', flat: 126 };

/** A slab of the way up. */
const slab = (x: number, y: number): Svg =>
  ellipse(x, y + 3, 13, 6, { fill: '#241c52', opacity: 0.6 }) +
  ellipse(x, y, 12, 5.4, { fill: '#fff0c0', stroke: '#5a3f8a', strokeWidth: 2 });

/** Slabs from stage to stage. Stairs take their place where the way climbs. */
function wayUp(): Svg {
  const spots = RISK_STAGE_SPOTS.map(([x, above]) => [x, HEIGHT - above - 10]);
  return spots
    .slice(1)
    .map(([x, y], i) => {
      const [fromX, fromY] = spots[i];
      const count = Math.abs(y - fromY) > 60 ? 0 : Math.round(Math.abs(x - fromX) / 34);
      return times(count - 1, n =>
        slab(fromX + ((x - fromX) * (n + 1)) / count, fromY + ((y - fromY) * (n + 1)) / count),
      );
    })
    .join('');
}

/** The mountain of a chapter: its stages stand on terraces, and the last one before the full moon. */
export function chapterBackdrop(): Svg {
  return [
    night(WIDTH, HEIGHT, '#4a70c8'),
    aurora(300, TEAL),
    aurora(470, '#a070ff'),
    at(-150, 900, peak(460, 420, '#4a4a98', 4, '#c8c8f4')),
    at(440, 900, peak(460, 330, '#4a4a98', 6, '#c8c8f4')),
    glow(540, 690, 330, '#ffe6b8', 0.75),
    at(540, 690, fullMoon(), 1.36),
    at(-60, 690, cloud(330, 4, { colour: '#8f86d8', under: '#4a4494', opacity: 0.9 })),
    at(600, 740, cloud(300, 7, { colour: '#8f86d8', under: '#4a4494', opacity: 0.9 })),
    at(60, 748, pine(1.5, '#2f5f78')),
    ledge([738, 720, 716, 736], 120, { ...GROUND, seed: 11 }),
    at(188, 838, steps(58, 66, 7, '#b8aee0')),
    at(34, 916, pine(1.3, '#2f5f78')),
    at(716, 920, pine(1.6, '#2f5f78')),
    ledge([902, 886, 882, 898], 120, { ...GROUND, seed: 15 }),
    at(582, 1004, steps(58, 62, 7, '#b8aee0')),
    ledge([1066, 1052, 1050, 1064], 460, { ...GROUND, seed: 22 }),
    at(-10, 1190, heather(120, 5, '#c070e0', '#3a4a8a'), 1.1),
    at(640, 1200, heather(110, 9, '#c070e0', '#3a4a8a'), 1.1),
    wayUp(),
    mist(WIDTH, 1240, 160, '#8f9af0', 0.35),
  ].join('');
}

export const prayerBackdrop = (): Svg =>
  [
    valley(1010, '#7a60d8'),
    at(590, 664, apparition(SPIRITS[0], 136, 0.85)),
    at(186, 730, apparition(SPIRITS[1], 124, 0.85)),
    at(620, 826, apparition(SPIRITS[2], 144, 0.85)),
    path('M250 1000L300 640H450L500 1000Z', {
      fill: linear([
        [0, '#ffe9a0', 0],
        [1, '#ffe9a0', 0.45],
      ]),
      filter: blur(10),
    }),
    at(375, 1040, isle(250, '#7a60d8'), [1, 0.7]),
    at(375, 1000, isle(160, '#ffc04a'), [1, 0.75]),
  ].join('');

/** The prayer's lamp, 300 high. */
export const lamp = (): Svg =>
  [
    band('M-16 -108A16 22 0 0 1 16 -108', '#e0ac50', 6),
    ...[-22, 0, 22].map(x => band(`M${x} 96V${x ? 136 : 156}`, '#e0483a', 7) + gem(x, x ? 142 : 162, 7, '#ffd24a')),
    ellipse(0, 0, 104, 88, {
      fill: radial(['#fffbe0', [0.5, '#ffc850'], '#e0562a']),
      stroke: '#4a1c18',
      strokeWidth: 4,
    }),
    ...[44, 80].map(rx => ellipse(0, 0, rx, 87, { fill: 'none', stroke: '#b8481c', strokeWidth: 2.5, opacity: 0.45 })),
    at(0, -2, nibMark('#b8481c'), 3),
    shape('M-72 -70Q-44 -84 -36 -110H36Q44 -84 72 -70Q0 -58 -72 -70Z', '#e0ac50', 4),
    shape('M-50 76Q0 86 50 76L36 102H-36Z', '#e0ac50', 4),
    gem(0, -86, 10, TEAL),
  ].join('');

/** The lamp in its light, centred. */
export const lantern = (r: number): Svg =>
  glow(0, 0, r, '#ffc860', 0.75) +
  rays(0, 0, r, '#fff4d2', 14, 0.2) +
  circle(0, 0, r * 0.8, {
    fill: 'none',
    stroke: '#ffe9a0',
    strokeWidth: 3,
    strokeDasharray: '2 12 30 12',
    opacity: 0.7,
  }) +
  at(0, -8, lamp());

/** Two druids and three pedestals send their light to the spirit that takes shape. */
export function composeBackdrop(): Svg {
  const pedestals = [
    [150, 915],
    [600, 915],
    [375, 975],
  ];
  const beam = (d: string, width: number): Svg =>
    path(d, { fill: 'none', stroke: light(TEAL, 0.5), strokeWidth: width, opacity: 0.7, filter: blur(3) });
  const floor = 1490;
  return [
    valley(900, TEAL),
    // The ritual ground, below the panel.
    ellipse(375, floor, 470, 210, {
      fill: radial([dark(TEAL, 0.3), [0.55, dark(TEAL, 0.62)], [1, dark(TEAL, 0.7), 0]]),
    }),
    ...[400, 330, 210].map((r, i) =>
      ellipse(375, floor, r, r * 0.34, {
        fill: 'none',
        stroke: light(TEAL, 0.6),
        strokeWidth: i ? 4 : 7,
        strokeDasharray: i === 1 ? '4 26 60 26' : undefined,
        opacity: 0.6,
      }),
    ),
    ...[34, 712].map((x, i) => at(x, 1400 + 20 * i, runeStone('#8fffe8', 150))),
    ...[-10, 640].map((x, i) => at(x, 1620, heather(120, i + 3, '#5a7ae0'), 1.3)),
    ...pedestals.map(([x, y]) => beam(`M${x} ${y - 70}Q${x} 700 375 664`, 10)),
    glow(375, 664, 300, TEAL, 0.8),
    rays(375, 664, 330, '#ffffff', 16, 0.2),
    at(375, 664, disc(108, '#2a8a9a')),
    at(375, 664, apparition(SPIRITS[0], 176, 0.9)),
    beam('M236 640Q270 610 300 640M520 640Q490 610 452 640', 12),
    at(182, 776, isle(78, TEAL), [1, 0.6]),
    at(638, 776, isle(78, TEAL), [1, 0.6]),
    at(182, 772, hero('浅汐', 0.78, 'offer', { turn: 40, holds: glow(0, -10, 40, '#c8fff4', 1) })),
    at(638, 772, hero('鹿鸣', 0.78, 'cast')),
    ...pedestals.map(([x, y]) => at(x, y, isle(96, TEAL), [1, 0.7])),
  ].join('');
}

/** The pool in which pieces are baptised. */
export const spring = (width: number, height: number): Svg =>
  framed(
    width,
    height,
    [
      night(width, height, '#3aa0c0'),
      aurora(90, TEAL),
      ...[30, 90, width - 90, width - 30].map((x, i) => at(x, 190, pine(i % 3 ? 0.9 : 1.2, '#1f4a58'))),
      rect(0, 170, width, height, 0, { fill: linear(['#1f6f8a', '#0f2850']) }),
      ...[110, 190, 270].map(r =>
        ellipse(width / 2, 178, r, r * 0.12, { fill: 'none', stroke: light(TEAL, 0.6), strokeWidth: 2, opacity: 0.35 }),
      ),
      glow(width / 2, 86, 150, TEAL, 0.8),
      rays(width / 2, 86, 170, '#ffffff', 12, 0.18),
    ].join(''),
  );

/** The exchange shop's header. */
export const stall = (width: number, height: number): Svg =>
  framed(
    width,
    height,
    [
      night(width, height, '#7a60d8'),
      aurora(100, TEAL),
      ...SPIRITS.map((spirit, i) => at(348 + 106 * i, 84, apparition(spirit, 102))),
      goldText(156, 78, '以魂易灵', { size: 50 }),
    ].join(''),
  );
