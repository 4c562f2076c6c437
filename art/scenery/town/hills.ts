/** Middle parallax layer of the city: hazy hills whose western end fades into the mist. */
import { at, ellipse, filter, group, linearXY, type Svg } from '../../draw/svg';
import { tower } from '../castle';
import { terrace } from '../ground';
import { house } from '../house';
import { pine, tree } from '../plants';
import { windmill } from './props';

export const HILLS = { width: 1200, height: 420 };

const HAZE = '#f3cfc4';
const grove = (...places: readonly (readonly [x: number, y: number, scale: number])[]): Svg =>
  places.map(([x, y, scale]) => at(x, y, pine(scale, '#7ba394'))).join('');

const farTown = (): Svg =>
  [
    at(944, 152, tower(26, 44, { roof: '#8b9bd0', wall: '#ecd8c8', windows: 1 })),
    at(988, 152, house(44, 30, 24, 20, { roof: '#d99a8a', wall: '#f2e2d0' }), 0.8),
    at(1042, 148, house(40, 28, 22, 20, { roof: '#9aa6d4', wall: '#f2e2d0' }), 0.8),
    at(1112, 152, windmill(), 0.5),
  ].join('');

/** Filter that makes the layer paler, to suggest distance. */
const distance = (): string =>
  filter(
    'x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB"',
    '<feColorMatrix values=".8 0 0 0 .19 0 .8 0 0 .16 0 0 .8 0 .16 0 0 0 1 0"/>',
  );

export const hills = (): Svg => group(land(), { filter: distance() });

const land = (): Svg =>
  [
    grove([634, 142, 0.7], [672, 138, 0.55], [914, 142, 0.7], [1160, 148, 0.7]),
    farTown(),
    terrace(
      [
        [560, 150],
        [680, 104],
        [860, 106],
        [1060, 136],
        [1230, 146],
      ],
      240,
      { turf: '#b4c98c', rock: '#c9b0bd', seed: 4, flat: 40, taper: 40 },
    ),
    grove([30, 190, 0.7], [196, 186, 0.8], [238, 190, 0.6]),
    terrace(
      [
        [-16, 198],
        [120, 184],
        [260, 190],
        [420, 214],
        [640, 206],
        [800, 196],
        [1020, 210],
        [1230, 202],
      ],
      240,
      {
        turf: '#a9c47c',
        rock: '#bfa2b2',
        seed: 14,
        flat: 46,
        taper: 44,
        road: 'M-20 232C100 214 300 244 460 246S800 222 1060 240S1180 230 1240 236',
      },
    ),
    at(560, 236, tree(0.62, '#8fb878', 4)),
    at(1030, 238, tree(0.66, '#8fb878', 7)),
    at(1076, 240, tree(0.5, '#9fc07a', 9)),
    // The haze ends at the hills: above them the layer has to stay transparent.
    ellipse(600, 420, 740, 130, {
      fill: linearXY(0, 290, 0, 420, [
        [0, HAZE, 0],
        [1, HAZE, 0.95],
      ]),
    }),
  ].join('');
