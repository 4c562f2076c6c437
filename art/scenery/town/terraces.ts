/** Front parallax layer of the city: the terraces on which the buildings stand, with plants and props. */
import { CityConf } from '#formats/city';
import type { Colour } from '../../draw/colour';
import { stroke } from '../../draw/ink';
import { at, ellipse, linearXY, path, type Svg } from '../../draw/svg';
import { type TerraceStyle, terrace } from '../ground';
import { heather, pine, tree } from '../plants';
import { mist } from '../sky';
import { lamp, stall, steps } from '../square';
import { guard, strollers, workers } from './people';
import * as prop from './props';

/** The layer starts `top` units down, below the sky, and ends below the city to fill tall screens. */
export const TERRACES = { top: 526, width: CityConf.width, height: 1152 };

const shadow = (x: number, y: number, r: number): Svg => ellipse(x, y, r, r * 0.2, { fill: '#1f1536', opacity: 0.28 });
const put = (x: number, y: number, art: Svg, r = 24, scale = 1): Svg => shadow(x, y, r) + at(x, y, art, scale);

type Spot = readonly [x: number, y: number, scale?: number, colour?: Colour];
const pines = (...spots: Spot[]): Svg =>
  spots.map(([x, y, scale = 1, colour = '#4d8a6c']) => put(x, y, pine(scale, colour), 26 * scale)).join('');
const trees = (...spots: Spot[]): Svg =>
  spots.map(([x, y, scale = 1, colour = '#5f9e44']) => put(x, y, tree(scale, colour, x), 32 * scale)).join('');
const lamps = (...spots: Spot[]): Svg => spots.map(([x, y]) => put(x, y, lamp(74), 13)).join('');
const bushes = (...spots: Spot[]): Svg =>
  spots.map(([x, y, scale = 1, colour = '#5f9e44']) => at(x, y, prop.bush(colour), scale)).join('');

/** Terrace between two x. `heights` are the y of its back edge at even distances. */
function land(from: number, to: number, heights: readonly number[], depth: number, style: TerraceStyle): Svg {
  const step = (to - from) / (heights.length - 1);
  return terrace(
    heights.map((y, i) => [Math.round(from + i * step), y]),
    depth,
    style,
  );
}

/** Upper terraces in the west: old moor, with the temple above the mine. */
const westHeights = (): Svg =>
  [
    pines([40, 762, 1.2, '#4a6f72']),
    land(-60, 396, [752, 738, 744, 766], 270, {
      seed: 5,
      flat: 84,
      turf: '#7f8f68',
      rock: '#7a6590',
      taper: 26,
      road: 'M-60 812C60 800 130 824 215 812S350 800 440 820',
    }),
    at(52, 806, prop.deadTree(), 0.9),
    at(20, 838, prop.runeStone('#ff9a8a', 52)),
    at(408, 810, prop.ropeBridge(166, 62)),
  ].join('');

/** Upper terraces in the middle: meadow. */
const cityHeights = (): Svg =>
  [
    pines([622, 856, 1.1], [900, 858, 1.2], [956, 862, 0.85], [1290, 858, 0.95], [1338, 862, 0.75], [1668, 856, 1.15]),
    land(560, 1716, [860, 842, 850, 840, 854, 842, 862], 130, {
      seed: 12,
      flat: 76,
      turf: '#8abb54',
      taper: 22,
      road: 'M540 884C640 896 700 900 800 902S1010 884 1110 904S1400 926 1530 908S1660 892 1740 900',
    }),
    lamps([966, 904], [1330, 912]),
    at(1268, 906, prop.banner('#3f6fc8')),
    at(1386, 912, prop.banner('#d9553c')),
    put(886, 912, prop.statue(), 24, 0.8),
    bushes([1012, 890, 0.8], [1234, 884, 0.7, '#86b04c'], [1690, 894, 0.7]),
  ].join('');

/** Upper terraces in the east: a separate rock for the observatory, and burnt ground around the dragon's lair. */
const eastHeights = (): Svg =>
  [
    pines([2086, 778, 1.05, '#6f9a5a']),
    land(1826, 2122, [782, 768, 770, 786], 250, {
      seed: 17,
      flat: 66,
      turf: '#a3b356',
      rock: '#b0909a',
      taper: 46,
      road: 'M1800 838C1880 818 1980 842 2130 826',
    }),
    prop.waterfall(1846, 846, 1036, 40),
    at(2112, 824, prop.ropeBridge(76, 18)),
    land(2176, 2640, [800, 778, 784, 770, 790], 260, {
      seed: 9,
      flat: 92,
      turf: '#9a7f5a',
      rock: '#6f4450',
      taper: 24,
    }),
    stroke('M2240 900L2252 930L2236 960M2400 902L2392 940L2410 990M2520 900L2528 950', '#ff8a2a', 5, 0.9),
    stroke('M2240 900L2252 930L2236 960M2400 902L2392 940L2410 990M2520 900L2528 950', '#ffe27a', 2),
    at(2200, 842, prop.stones(4, '#7a5458')),
    at(2486, 850, prop.deadTree('#4a3844')),
  ].join('');

const mainGround = (): Svg =>
  [
    trees([1010, 1036, 1, '#6aa84a'], [1360, 1034, 0.9], [2040, 1040, 1, '#d99a3c']),
    put(552, 1050, prop.windmill(), 40, 1.1),
    land(-40, 2640, [1030, 1018, 1026, 1012, 1022, 1014, 1024, 1012, 1026, 1010], 96, {
      seed: 31,
      flat: 87,
      turf: '#86b04b',
      road:
        'M-40 1090C120 1074 220 1094 340 1092S620 1070 760 1086S1000 1096 1140 1084S1360 1096 1520 1080' +
        'S1760 1096 1860 1088S2100 1076 2200 1094S2500 1100 2660 1080',
    }),
    path('M1826 1030C1816 1056 1722 1050 1706 1116L1766 1116C1774 1078 1856 1080 1866 1030Z', {
      fill: linearXY(0, 1030, 0, 1116, ['#bfe6f8', '#5fb6e6']),
      stroke: '#4f86b8',
      strokeWidth: 3,
    }),
    at(1756, 1096, prop.bridge(78, 18)),
    at(1338, 1006, steps(58, 30, 3)),
    at(1330, 928, steps(58, 96)),
    put(470, 1080, prop.hay(), 28),
    put(512, 1088, prop.hay(), 22, 0.75),
    at(600, 1092, prop.fence(5)),
    put(862, 1070, prop.cart(), 46),
    put(940, 1084, prop.signpost(), 10),
    lamps([1316, 1086], [1000, 1084], [1980, 1082]),
    put(1392, 1088, prop.barrel(), 16),
    put(1414, 1092, prop.sack(), 16),
    put(2400, 1080, prop.tent('#c8763a'), 54),
    put(2476, 1092, prop.tent('#7a8f4a'), 54, 0.85),
    workers(),
    bushes([790, 1060, 0.9, '#86b04c'], [1700, 1062, 0.8], [2030, 1096, 0.8, '#c9a03a']),
  ].join('');

const squares = (): Svg =>
  [
    land(-40, 2620, [1196, 1184, 1194, 1182, 1192, 1180, 1194, 1184, 1196], 64, {
      seed: 44,
      flat: 138,
      turf: '#7dab4c',
      road: 'M-40 1276C160 1258 420 1296 620 1276S1100 1240 1343 1252S1800 1290 2000 1276S2400 1262 2640 1280',
    }),
    at(1500, 1104, steps(62, 90, 6)),
    at(610, 1106, steps(60, 88, 6)),
    at(2060, 1106, steps(60, 88, 6)),
    prop.waterfall(1735, 1112, 1212, 60),
    at(1660, 1220, prop.pool(136, 27)),
    at(690, 1206, prop.pool(92, 15, '#8fa6b8')),
    at(1548, 1232, prop.reeds(3)),
    at(1778, 1234, prop.reeds(6)),
    ellipse(1343, 1248, 158, 42, { fill: '#f3dfba', stroke: '#caa678', strokeWidth: 4 }),
    ellipse(1343, 1248, 124, 31, { fill: 'none', stroke: '#dcbf92', strokeWidth: 3 }),
    lamps([1164, 1262], [1522, 1266], [540, 1262], [2130, 1270]),
    trees(
      [60, 1236, 1.1, '#6f9a5a'],
      [430, 1228, 1.05],
      [1040, 1226],
      [2230, 1236, 1.2, '#d0853a'],
      [2450, 1250, 1.15, '#b9763c'],
    ),
    put(1118, 1272, prop.bench(), 28),
    strollers(),
    at(1230, 1302, prop.flowerBed(88)),
    at(1456, 1302, prop.flowerBed(88)),
    put(2330, 1262, stall('#e2803a'), 46, 1.1),
    put(2392, 1270, prop.crate(), 18),
    at(120, 1290, prop.mushrooms()),
    put(1800, 1292, prop.stones(11), 30, 0.9),
    bushes([500, 1226], [960, 1230, 1, '#86b04c'], [1876, 1218, 0.9, '#c9a03a'], [2540, 1236, 1.2, '#c9803a']),
  ].join('');

/** The ground below the squares. Only tall screens show it. */
const moor = (): Svg =>
  [
    land(-40, 2620, [1398, 1386, 1400, 1388, 1402, 1388, 1398], 60, {
      seed: 51,
      flat: 300,
      turf: '#5f8f48',
      road: 'M1343 1340C1320 1420 1400 1470 1360 1560S1300 1660 1330 1720',
    }),
    ...Array.from({ length: 15 }, (_, i) =>
      at(i * 178 - 30 + (i % 3) * 22, 1452 + (i % 4) * 34, heather(80 + (i % 3) * 26, i + 3), 1.15),
    ),
  ].join('');

export const terraces = (): Svg =>
  [
    westHeights(),
    eastHeights(),
    cityHeights(),
    guard(),
    mist(2560, 930, 90, '#ffe8dc', 0.28),
    mainGround(),
    mist(2560, 1090, 110, '#ffe0d0', 0.34),
    squares(),
    moor(),
  ].join('');
