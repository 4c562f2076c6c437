/** The buildings that stand on the hills behind the city. */
import { dark } from '../../../draw/colour';
import { gem, line, shade, shape, stroke } from '../../../draw/ink';
import { at, circle, linear, path, radialXY, type Svg } from '../../../draw/svg';
import { gate, tower, wall } from '../../castle';
import { terrace } from '../../ground';
import { pine } from '../../plants';
import { glow } from '../../sky';
import { waterfall } from '../props';
import { bowl, flame, footing, lancet, pillar, stairs } from './masonry';

const STONE = '#e6cfb2';
const side = { roof: '#5577c8', wall: STONE };
const inner = { roof: '#4a6cc0', wall: STONE };
/** Positions of the castle's flags, relative to its foot. */
export const FLAGPOLES = [
  [0, -305],
  [-74, -206],
  [74, -206],
] as const;
const citadel = (): Svg =>
  [
    at(-130, 0, tower(66, 92, { ...side, seed: 2 })),
    at(130, 0, tower(66, 92, { ...side, seed: 3 })),
    at(0, -40, tower(94, 152, { roof: '#d9553c', wall: STONE, seed: 6, roofHeight: 112 })),
    wall(198, 70, STONE),
    at(-74, 2, tower(58, 130, { ...inner, seed: 4 })),
    at(74, 2, tower(58, 130, { ...inner, seed: 5 })),
    at(0, 1, gate(52, 60)),
  ].join('');

/** 虚空远征 (expedition): a citadel on a rock. Its foot is the courtyard, so the rock reaches far below it. */
export const castle = (): Svg =>
  [
    at(-178, 12, pine(0.85, '#5a9478')),
    at(184, 10, pine(0.9, '#5a9478')),
    at(0, 4, citadel()),
    terrace(
      [
        [-208, 14],
        [-120, -2],
        [0, -6],
        [130, -2],
        [212, 16],
      ],
      270,
      { turf: '#93bd60', rock: '#b596a4', seed: 8, flat: 30, taper: 46 },
    ),
    waterfall(-108, 30, 322, 44),
  ].join('');

/** 虚空法阵 (void ring): a stone ring. Its middle is animated by the skeleton. */
export const voidRing = (): Svg =>
  [
    footing(84),
    stairs(150, 2, '#b3a6c8'),
    shape('M-54 -14L-42 -38H42L54 -14Z', '#8f80b0', 3),
    glow(0, -108, 92, '#a86aff', 0.4),
    circle(0, -108, 60, { fill: 'none', ...line(29, '#2b1f4c') }),
    circle(0, -108, 60, { fill: 'none', ...line(22, '#8f80b0') }),
    circle(-2, -110, 66, { fill: 'none', ...line(4, '#cfc2e6') }),
    circle(0, -108, 49, {
      fill: radialXY(0, -108, 50, ['#f6e6ff', '#b27aff', '#4a2aa0', '#1f1548']),
      ...line(3, '#2b1f4c'),
    }),
    stroke('M-66 -76C-78 -108 -70 -146 -40 -164M66 -76C78 -108 70 -146 40 -164', '#6fe0ff', 3.4, 0.8),
    shape('M-14 -182L0 -190L14 -182L9 -160H-9Z', '#6fe0ff', 2.8),
    shape('M-74 -4L-80 -30L-66 -44L-56 -24L-58 -4Z', '#a86aff', 2.6),
    shape('M74 -4L80 -26L66 -36L58 -20L58 -4Z', '#a86aff', 2.6),
  ].join('');

/** 超凡试炼 (trials): an open temple with a golden sun. */
export const trials = (): Svg =>
  [
    footing(98),
    stairs(192, 4, '#efe2d2'),
    path('M-70 -28V-96H70V-28Z', { fill: linear(['#5a4a78', '#8a6a7a']) }),
    lancet(0, -28, 38, 58, linear(['#fff3b0', '#ffb84a', '#a04a2a'])),
    ...[-72, -40, 40, 72].map(x => pillar(x, -28, 68, '#f4ead8', 16)),
    shape('M-96 -100L0 -146L96 -100Z', '#f4ead8', 3.2, 20),
    shade('M0 -146L96 -100H20Z', 0.16),
    shape('M-98 -92H98V-104H-98Z', '#e6c07a', 2.8),
    circle(0, -116, 12, { fill: radialXY(0, -116, 12, ['#fff6c0', '#f0b12c']), ...line(2.6, '#7a4a1c') }),
    gem(-94, -108, 5, '#f0bd55'),
    gem(94, -108, 5, '#f0bd55'),
    bowl(-86, 0),
    bowl(86, 0),
    flame(-86, -32, 0.8),
    flame(86, -32, 0.8),
  ].join('');

/** The airship that floats beside the castle: balloon and gondola in one sprite. */
export const airship = (): Svg =>
  [
    stroke('M-30 8L-22 40M30 8L22 40M0 14V40', '#5a3a2a', 2.6),
    shape('M-64 -12C-60 -44 60 -44 64 -12C60 18 -60 18 -64 -12Z', '#e2503a', 3.2, 70),
    path('M-30 -33C-44 -20 -44 -4 -30 9C-14 13 14 13 30 9C44 -4 44 -20 30 -33C14 -38 -14 -38 -30 -33Z', {
      fill: '#fff2da',
      opacity: 0.92,
    }),
    path('M-10 -36C-18 -20 -18 -4 -10 12H10C18 -4 18 -20 10 -36Z', { fill: '#e2503a' }),
    stroke('M-64 -12C-60 -44 60 -44 64 -12C60 18 -60 18 -64 -12Z', dark('#e2503a', 0.7), 3),
    shape('M64 -12L86 -28L82 -10L88 6Z', '#f0b12c', 2.8),
    shape('M-36 38H36C32 56 22 60 0 60C-22 60 -32 56 -36 38Z', '#a9764a', 3),
    stroke('M-32 46H32', '#f0bd55', 3.4),
  ].join('');
