import { ISLES, WORLD } from '#formats/chapter';
import type { Colour } from '../draw/colour';
import { gem, line, shade, shape, stroke } from '../draw/ink';
import { rng } from '../draw/random';
import { at, circle, ellipse, group, linearXY, path, rect, type Svg, sheet } from '../draw/svg';
import { figure } from '../heroes/figure';
import { heroNamed } from '../heroes/roster';
import { icon } from '../icons/icon';
import { gate, tower, wall } from '../scenery/castle';
import { terrace } from '../scenery/ground';
import { house } from '../scenery/house';
import { heather, pine, tree } from '../scenery/plants';
import { cloud, glow, peak } from '../scenery/sky';
import { lamp, stall } from '../scenery/square';
import { runeStone, windmill } from '../scenery/town/props';
import { CHAPTER_PALETTES } from './chapterPalettes';

/** An isle that hangs in the sky, drawn around its place. */
interface Isle {
  turf: Colour;
  rock?: Colour;
  art: () => Svg;
}

const belfry = (): Svg =>
  shape('M-24 0V-92H24V0Z', '#c9bcd2', 3.2) +
  shade('M8 -92H24V0H8Z', 0.22) +
  path('M-15 -42V-70A15 15 0 0 1 15 -70V-42Z', { fill: '#3a2a54', ...line(3, '#2a1c40') }) +
  shape('M-10 -46C-8 -50 -9 -64 0 -66C9 -64 8 -50 10 -46Z', '#f0bd55', 2.6) +
  circle(0, -44, 3.4, { fill: '#8a5a1c' }) +
  shape('M-32 -90L0 -128L32 -90Z', '#6a4ac0', 3.2) +
  gem(0, -130, 5, '#f0bd55') +
  path('M-8 0V-20A8 8 0 0 1 8 -20V0Z', { fill: '#5a3a2a', ...line(3, '#2f1c16') });

const LAVA =
  'M-30 -88L-12 -80L6 -88L26 -82C18 -74 14 -66 16 -54C18 -40 6 -34 8 -20C9 -12 4 -4 -4 -4' +
  'C-10 -10 -4 -22 -8 -32C-14 -44 -4 -56 -12 -68C-16 -76 -24 -80 -30 -88Z';
const crater = (): Svg =>
  glow(0, -92, 66, '#ff7a2a') +
  shape('M-92 2C-66 -26 -44 -66 -30 -88L-12 -80L6 -88L26 -82C44 -50 66 -22 92 2Z', '#7a5068', 3.4) +
  shade('M10 -86L26 -82C44 -50 66 -22 92 2H30C34 -30 24 -60 10 -86Z', 0.26) +
  path(LAVA, { fill: linearXY(0, -88, 0, 0, ['#fff0a0', [0.3, '#ffb02e'], '#e2401e']), ...line(3, '#5a1420') });

const lake = (): Svg =>
  ellipse(0, 22, 78, 20, { fill: linearXY(0, 0, 0, 44, ['#c9f2ff', '#4fa8dc']), ...line(3.4, '#34608a') }) +
  stroke('M-48 18H-22M6 30H40M-10 14H14', '#f2ffff', 3, 0.8) +
  at(18, 18, [
    shape('M-24 -4H24L16 8H-16Z', '#a5663a', 3),
    stroke('M0 -4V-44', '#5a3a24', 4),
    shape('M3 -42C20 -36 22 -22 20 -10H3Z', '#fff0d2', 2.6),
  ]) +
  at(-98, 10, pine(0.62)) +
  at(96, 12, tree(0.6, '#6aa84a', 3));

const castle = (): Svg =>
  [
    at(-58, 2, tower(40, 58, { roof: '#5577c8', wall: '#e6cfb2', seed: 2, windows: 1 })),
    at(58, 2, tower(40, 58, { roof: '#5577c8', wall: '#e6cfb2', seed: 3, windows: 1 })),
    at(0, -10, tower(58, 92, { roof: '#d9553c', wall: '#e6cfb2', seed: 6, flag: '#f0b12c', roofHeight: 70 })),
    at(0, 2, wall(124, 42, '#e6cfb2')),
    at(0, 3, gate(34, 38)),
  ].join('');

const many = (draw: (size: number, i: number) => Svg, ...places: [x: number, y: number, size: number][]): Svg =>
  places.map(([x, y, size], i) => at(x, y, draw(size, i))).join('');
const stones = (): Svg =>
  many(size => runeStone('#8fe9ff', size), [-78, 12, 66], [-30, 4, 84], [28, 4, 88], [80, 12, 68]);
const wood = (): Svg =>
  many(
    (size, i) => pine(size, i % 2 ? '#3f7a5a' : '#4d8a6c'),
    ...([
      [-90, 10, 0.9],
      [-54, 4, 1.15],
      [-14, 8, 0.95],
      [26, 2, 1.2],
      [66, 8, 1],
      [98, 14, 0.8],
    ] as [number, number, number][]),
  );

/** By a chapter's place on its map. */
const LANDS: readonly Isle[] = [
  {
    turf: '#9db862',
    rock: '#a48cac',
    art: () => at(-14, 14, belfry(), 1.05) + at(66, 16, runeStone('#e7a8ff', 54)) + at(-92, 16, pine(0.7, '#5a9478')),
  },
  {
    turf: '#a9c163',
    art: () => at(0, 16, windmill(), 0.86) + at(-84, 18, tree(0.6, '#d79a44', 4)) + at(80, 18, stall('#3f8fea'), 0.56),
  },
  { turf: '#8fae5c', art: stones },
  { turf: '#7aa65a', art: wood },
  { turf: '#93bd60', art: lake },
  {
    turf: '#93bd60',
    art: () =>
      at(-20, 16, house(58, 34, 40, 30, { roof: '#d9553c', chimney: true })) +
      at(62, 20, tree(0.7, '#6aa84a', 2)) +
      at(-98, 18, heather(34, 3), 0.8),
  },
  { turf: '#8a8a5c', rock: '#7e5f74', art: () => at(0, 14, crater()) },
  {
    turf: '#d5e4f4',
    rock: '#8fa0cc',
    art: () =>
      at(-104, 4, peak(150, 112, '#9fb8e8', 4, '#ffffff')) +
      at(-14, 4, peak(116, 80, '#8fa8de', 7, '#ffffff')) +
      at(66, -16, icon('shard', 52, '#7fdcff')) +
      at(-84, -10, icon('shard', 34, '#a9e6ff')),
  },
  {
    turf: '#84a06a',
    rock: '#8a78a4',
    art: () =>
      at(8, 16, tower(54, 90, { roof: '#8a4be0', wall: '#d8c6da', roofHeight: 76, flag: '#f0b12c' })) +
      at(-62, 18, lamp(54)) +
      at(78, 18, tree(0.66, '#8a6ac0', 5)),
  },
  { turf: '#93bd60', art: castle },
];

/** The picture of an isle, by a chapter's place on its map. */
export function chapterIsland(place: number): Svg {
  const { turf, rock = '#a5838a', art } = LANDS[place - 1];
  const edge = [
    [-132, 14],
    [-60, 2],
    [40, 0],
    [132, 12],
  ] as const;
  const land = terrace(edge, 64, { seed: 1 + place * 7, flat: 62, turf, rock, taper: 62 });
  const boss = figure(heroNamed(CHAPTER_PALETTES[place - 1].foes[0]), 'guard', { scale: 0.38, turn: -24 });
  return at(WORLD.isle.x, WORLD.isle.y, land + art() + at(88, 26, boss), 1 / WORLD.zoom);
}

/** A stage on its isle, 16 x 13: won or still to come. */
export const stageDot = (): Svg =>
  ellipse(8, 8.5, 8, 6.2, { fill: '#1f1536', opacity: 0.55 }) +
  ellipse(8, 6.8, 7.4, 5.7, { fill: '#7a3f0c' }) +
  ellipse(8, 6.3, 5.5, 4.1, { fill: linearXY(0, 2, 0, 11, ['#fff6b8', '#ffc02e']) });

// --- The sky below them --------------------------------------------------------------------------

/** As high as the tallest phone. */
export const SKY = { width: WORLD.width, height: 1480 };

const ROSE = ['M0 0L20 -84L0 -290L-20 -84Z', 'M0 0L9 -60L0 -150L-9 -60Z', 'M0 0L14 -70L0 -210L-14 -70Z'];
const rose = (): Svg =>
  Array.from({ length: 16 }, (_, i) =>
    at(0, 0, path(ROSE[i % 2 ? 1 : i % 4 ? 2 : 0], { fill: '#fff4d2' }), 1, i * 22.5),
  ).join('') + [170, 300, 304].map(r => circle(0, 0, r, { fill: 'none', stroke: '#fff4d2', strokeWidth: 3 })).join('');

/** Path through all isles, for the dotted line between them. */
function way(middle: number): string {
  return ISLES.slice(1)
    .map(([x, y], i) => {
      const [fromX, fromY] = ISLES[i];
      const bendX = (fromX + x) / 2 + (i % 2 ? 38 : -38);
      const bendY = (fromY + y) / 2;
      return `M${fromX} ${fromY + middle + 50}Q${bendX} ${bendY + middle + 50} ${x} ${y + middle + 50}`;
    })
    .join('');
}

export function skySea(): Svg {
  const { width, height } = SKY;
  const banks = Array.from({ length: 18 }, (_, i) => {
    const x = ((i * 397) % (width + 160)) - 130;
    const y = 60 + ((i * 271) % height);
    const style = { colour: '#f4ecff', under: '#a9b4ea', opacity: 0.42 + (i % 3) * 0.1 };
    return at(x, y, cloud(190 + (i % 4) * 50, i + 3, style));
  });
  const dots = { fill: 'none', strokeDasharray: '1 20', strokeLinecap: 'round' };
  return [
    rect(0, 0, width, height, 0, {
      fill: linearXY(0, 0, 0, height, ['#6fb0e6', [0.45, '#6d8fdc'], [0.8, '#6a6cc4'], '#5b4fa4']),
    }),
    glow(width * 0.2, 120, height * 0.6, '#fff3f0', 0.7),
    at(width * 0.46, height * 0.47, group(rose(), { opacity: 0.13 }), 0.84),
    ...banks,
    at(0, 3, path(way(height / 2), { ...dots, stroke: '#3a3f92', strokeWidth: 8.4, opacity: 0.5 })),
    path(way(height / 2), { ...dots, stroke: '#fff2c0', strokeWidth: 6.8, opacity: 0.9 }),
  ].join('');
}

const BANK = { width: 560, height: 1334 };
const LIT = '#fbf7ff';
const UNDER = '#dcd7f3';

/** Heaps of cloud, from the middle of the screen to its left edge. */
function bank(): Svg {
  const random = rng(11);
  const heaps = Array.from({ length: 54 }, (_, i) => {
    const r = 95 + random() * 65;
    const x = i % 3 ? random() * 320 : BANK.width - r - 8 - random() * 50;
    return { x, y: (i * BANK.height) / 53, r };
  });
  const drawn = heaps
    .sort((a, b) => b.x - a.x)
    .map(
      ({ x, y, r }) => circle(x, y, r, { fill: UNDER }) + circle(x - r * 0.06, y - r * 0.09, r * 0.93, { fill: LIT }),
    );
  return rect(0, 0, 320, BANK.height, 0, { fill: LIT }) + drawn.join('');
}

/** The two banks that part when the map opens. */
export const fogBanks = (): Svg[] => {
  const left = bank();
  return [left, at(BANK.width, 0, left, [-1, 1])].map(art => sheet(BANK.width, BANK.height, art));
};
