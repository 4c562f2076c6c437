/** The mine war's scenery: the map's cavern, the way in, and the pictures of cards and windows. */
import { MINE_FEET } from '#formats/mineMap';
import type { Colour } from '../draw/colour';
import { highlight, line, shade, shape, stroke } from '../draw/ink';
import { oneDecimal, rng } from '../draw/random';
import { at, ellipse, linear, linearXY, path, radial, rect, type Svg, times } from '../draw/svg';
import { goldText, text } from '../draw/text';
import { framed } from '../kit/frame';
import { cutCorners } from '../kit/outline';
import { glow, type Point, through } from '../scenery/sky';
import { lamp } from '../scenery/square';
import { miner } from './miners';
import { fullCart, mineMouth, ORES, shard } from './mines';

export const CAVERN = { width: 750, height: 1624 };
/** The rows that only tall phones show, above the map and below it. */
const MARGIN = 145;
const ICE = '#62d8f2';
const VIOLET = '#b070ff';

const crystals = (colour: Colour): Svg =>
  glow(0, -30, 90, colour, 0.6) +
  shard(-26, 4, 46, -30, colour) +
  shard(24, 4, 52, 28, colour) +
  shard(-10, 2, 74, -8, colour) +
  shard(10, 6, 58, 12, colour);

const lantern = (): Svg => glow(0, -66, 90, '#ffb24a', 0.75) + lamp(70);

export const mistPuff = (x: number, y: number, rx: number, ry: number, opacity: number): Svg =>
  ellipse(x, y, rx, ry, {
    fill: radial([
      [0, '#e9dcff', opacity],
      [0.5, '#e9dcff', opacity * 0.6],
      [1, '#e9dcff', 0],
    ]),
  });

function rails(d: string): Svg {
  const sleepers = (strokeWidth: number) =>
    path(d, { fill: 'none', stroke: '#5d3d34', strokeWidth, strokeDasharray: '6 13' });
  return (
    stroke(d, '#2a1f3e', 40, 0.22) +
    sleepers(34) +
    stroke(d, '#241a38', 23) +
    stroke(d, '#c3cbe4', 19) +
    stroke(d, '#86687e', 13) +
    sleepers(13)
  );
}

function pebbles(count: number, top: number, width: number, height: number): Svg {
  const random = rng(count);
  return times(count, () => {
    const r = 4 + random() * 9;
    const fill = random() > 0.5 ? '#a8b4d8' : '#2c345c';
    return ellipse(
      oneDecimal(40 + random() * (width - 80)),
      oneDecimal(top + random() * height),
      oneDecimal(r),
      oneDecimal(r * 0.45),
      {
        fill,
        opacity: 0.4,
      },
    );
  });
}

/** The mines that a track joins, by their index. */
const TRACKS = [
  [0, 1],
  [0, 2],
  [3, 1],
  [3, 2],
  [3, 4],
  [3, 5],
  [6, 4],
  [6, 5],
];

/** A track leaves a middle mine downwards, and a side mine likewise. */
function trackBetween([middle, side]: number[]): string {
  const [x1, y1] = MINE_FEET[middle];
  const [x2, y2] = MINE_FEET[side];
  const inward = x2 < x1 ? 1 : -1;
  return y2 > y1
    ? `M${x1} ${y1 + 10}C${x1} ${y1 + 120} ${x2 + 110 * inward} ${y2 - 30} ${x2 + 14 * inward} ${y2 + 20}`
    : `M${x2 + 14 * inward} ${y2 + 20}C${x2 + 20 * inward} ${y2 + 150} ${x1 - 85 * inward} ${y1 - 60} ${x1} ${y1 + 12}`;
}

/** Dark walls around one wide floor, with rails between the mines. */
export function cavern(): Svg {
  const random = rng(8);
  const wall = (x: number, inward: number) =>
    Array.from({ length: 16 }, (_, i): Point => [x + inward * random() * 26, 170 + i * 92 + random() * 26]);
  const left = wall(14, 1);
  const right = wall(736, -1);
  const rim: Point[] = [
    [60, 116],
    [190, 132],
    [330, 106],
    [480, 130],
    [620, 110],
    [700, 126],
  ];
  const floor = `M${through([...left.toReversed(), ...rim, ...right])}Z`;
  const facets = (edge: Point[], x: number) =>
    edge
      .slice(1)
      .map((point, i) =>
        path(`M${through([edge[i], point, [x, point[1] - 16]])}Z`, { fill: i % 2 ? '#4c4076' : '#392f60' }),
      );
  return at(0, MARGIN, [
    rect(0, -MARGIN, CAVERN.width, CAVERN.height, 0, { fill: linear(['#1f1a40', '#2f2752']) }),
    ...facets(left, -30),
    ...facets(right, 780),
    path(floor, { fill: linearXY(0, 120, 0, 1400, ['#46548a', [0.4, '#56679a'], '#333d6c']), ...line(4, '#191334') }),
    ellipse(375, 690, 350, 520, {
      fill: radial([
        [0, '#8fa8d8', 0.4],
        [0.6, '#6f86b8', 0.2],
        [1, '#56679a', 0],
      ]),
    }),
    pebbles(64, 170, 750, 1200),
    // Lamplight from each mine.
    ...MINE_FEET.map(([x, y]) => at(x, y + 4, glow(0, 0, 170, '#ffc878', 0.95), [1, 0.42])),
    rails(`${TRACKS.map(trackBetween).join('')}M375 ${MINE_FEET[6][1]}V1490`),
    ...[
      [70, 350],
      [684, 350],
      [64, 1090],
      [690, 1330],
    ].map(([x, y]) => at(x, y, lantern())),
    at(20, 1216, crystals(ICE)),
    at(724, 1206, crystals(VIOLET), 1.15),
    at(742, 780, crystals(ICE), 0.8),
    at(6, 720, crystals(VIOLET), 0.8),
    at(600, 240, crystals(VIOLET), 0.7),
    at(122, 1176, miner('炉心', 0.6, -28)),
    at(622, 1170, miner('凌峰', 0.58, 28)),
  ]);
}

/** Jagged rock that hangs from the upper edge. */
function ceiling(width: number, depth: number, fill: Colour, seed: number): Svg {
  const random = rng(seed);
  const teeth = Array.from(
    { length: 19 },
    (_, i): Point => [(i * width) / 18, depth * (i % 2 ? 0.55 + 0.45 * random() : 0.25 + 0.2 * random())],
  );
  return path(`M0 0L${through(teeth)}L${width} 0Z`, { fill });
}

const pillar = (): Svg =>
  shape('M-90 0L-70 -160L-44 -330L-58 -520L-30 -760H40L52 -500L38 -320L70 -150L96 0Z', '#4a3d74', 4, 20) +
  shade('M10 -760H40L52 -500L38 -320L70 -150L96 0H30L4 -320Z', 0.3) +
  highlight('M-70 -160L-44 -330L-58 -520L-36 -470L-22 -320L-44 -120Z', 0.1);

/** The great shaft, behind the cards of the two modes. */
export const entrance = (): Svg =>
  [
    rect(0, 0, 750, 1624, 0, { fill: linear(['#161232', [0.45, '#4a3672'], '#1c1638']) }),
    glow(375, 680, 460, '#b070ff', 0.5),
    ceiling(750, 560, '#2c2452', 3),
    ceiling(750, 400, '#1c1740', 5),
    at(30, 900, pillar(), [1, 1.25]),
    at(730, 900, pillar(), [-1, 1.25]),
    path('M0 860L180 836L560 836L750 866V1624H0Z', {
      fill: linearXY(0, 836, 0, 1500, ['#8d6c84', '#241c44']),
      ...line(4, '#191334'),
    }),
    pebbles(30, 880, 750, 400),
    at(375, 850, mineMouth(1), 2.7),
    at(375, 856, rails('M0 0V460'), 1.8),
    at(150, 930, lantern(), 1.7),
    at(600, 930, lantern(), 1.7),
    at(206, 852, miner('炉心', 0.86, 28)),
    at(548, 852, miner('凌峰', 0.8, -28)),
    at(375, 984, fullCart(2), 1.6),
    at(50, 990, crystals(ICE), 1.6),
    at(706, 980, crystals(VIOLET), 1.8),
    mistPuff(180, 860, 280, 70, 0.35),
    mistPuff(600, 900, 260, 60, 0.3),
  ].join('');

/** A framed view into a gallery of the cavern. */
function gallery(width: number, height: number, tint: Colour, things: readonly Svg[]): Svg {
  const outline = cutCorners(4, 4, width - 8, height - 8, 16);
  const floor = height * 0.7;
  return framed(
    outline,
    [
      rect(0, 0, width, height, 0, { fill: linear(['#1a1538', tint], 20) }),
      ceiling(width, height * 0.4, '#1c1740', width),
      rect(0, floor, width, height - floor, 0, { fill: linear(['#241c44', '#8d6c84'], 0) }),
      ...things,
    ],
    7,
  );
}

const titled = (title: string, words: string): Svg =>
  goldText(36, 70, title, { size: 52, anchor: 'start' }) +
  text(38, 132, words, { size: 23, fill: '#fff3cf', anchor: 'start' });

export const singleCard = (): Svg =>
  gallery(732, 230, '#8a5238', [
    at(436, 166, lantern(), 1.1),
    at(632, 176, mineMouth(2), 1.3),
    at(536, 214, miner('炉心', 0.64, 28)),
    at(678, 210, fullCart(2), 1.05),
    titled('单人矿区', '占领矿脉，掠夺与复仇'),
  ]);

export const teamCard = (): Svg =>
  gallery(732, 230, '#3a52a0', [
    at(616, 178, mineMouth(1), 1.3),
    at(530, 212, miner('磐心', 0.46, 28)),
    at(604, 210, miner('凌峰', 0.52, 28, 'cheer')),
    at(684, 214, miner('炉心', 0.54, -28)),
    titled('团队矿区', '三人同行，产出人人有份'),
  ]);

/** The mine is placed on it by code, and its totem on the right. */
export const banner = (): Svg =>
  gallery(620, 170, '#6a4c8a', [
    glow(310, 110, 170, '#e2b08c', 0.45),
    rails('M0 156H620'),
    at(52, 136, lantern()),
    at(440, 136, lantern()),
    at(104, 140, crystals(ICE), 0.7),
    at(172, 156, miner('炉心', 0.47, 28)),
    at(546, 140, crystals(VIOLET), 0.7),
  ]);

export const hallBanner = (): Svg =>
  gallery(650, 150, '#3a52a0', [
    at(610, 112, crystals(ORES[1])),
    at(388, 112, lantern()),
    at(446, 140, miner('磐心', 0.44, 28, 'walk')),
    ...[1, 2].map((kind, i) => at(528 + 76 * i, 138, fullCart(kind), 0.88)),
  ]);
