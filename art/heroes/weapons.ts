import { type Colour, dark, mix } from '../draw/colour';
import { band, gem, INK, line, shape, stroke } from '../draw/ink';
import { circle, linear, path, radialXY, type Svg } from '../draw/svg';

/** A blade: bright on the left of its ridge, dark on the right. */
const steel = (d: string, width = 2.6): Svg =>
  path(d, {
    fill: linear(
      [
        [0, '#ffffff'],
        [0.49, '#c9d6ee'],
        [0.51, '#8798c0'],
        [1, '#5d6c99'],
      ],
      0,
    ),
    ...line(width, '#232a4a'),
  });
type Draw = (colour: Colour, trim: Colour) => Svg;
/** Weapons stand upright with the hand at 0,0. */
export const WEAPONS = {
  sword: (colour, trim) =>
    steel('M-10 -16L-10 -112L0 -132L10 -112L10 -16Z') +
    shape('M-28 -24C-16 -14 16 -14 28 -24L24 -8C10 -2 -10 -2 -24 -8Z', trim, 2.6) +
    shape('M-5 -6H5V20H-5Z', dark(colour, 0.3), 2.4) +
    gem(0, 24, 7, colour) +
    gem(0, -13, 5, colour),
  shield: (colour, trim) =>
    shape('M0 -52C18 -40 34 -38 46 -38C48 4 34 40 0 60C-34 40 -48 4 -46 -38C-34 -38 -18 -40 0 -52Z', trim, 3) +
    shape('M0 -40C14 -31 26 -29 35 -29C36 4 24 32 0 47C-24 32 -36 4 -35 -29C-26 -29 -14 -31 0 -40Z', colour, 2.4) +
    path('M0 -40C14 -31 26 -29 35 -29C36 4 24 32 0 47Z', { fill: INK, opacity: 0.22 }) +
    shape('M0 -24L11 0L0 28L-11 0Z', trim, 2.4),
  bow: (colour, trim) =>
    stroke('M14 -78L14 78', '#f3ead6', 2) +
    stroke('M14 -80C-22 -52 -18 -22 -4 0C-18 22 -22 52 14 80', dark(colour, 0.78), 13) +
    stroke('M14 -80C-22 -52 -18 -22 -4 0C-18 22 -22 52 14 80', mix('#a9713f', colour, 0.2), 7.5) +
    band('M-9 -15C-4 -8 -4 8 -9 15', trim, 6) +
    stroke('M-44 0L34 0', '#e9dcc0', 3.4) +
    steel('M-62 0L-42 -8L-42 8Z', 2),
  staff: (colour, trim) =>
    band('M0 56L0 -84', '#8a5a3a', 6.5) +
    shape(
      'M-20 -116C-28 -96 -16 -82 0 -78C16 -82 28 -96 20 -116C22 -100 10 -92 0 -92' + 'C-10 -92 -22 -100 -20 -116Z',
      trim,
      2.6,
    ) +
    shape('M0 -136L13 -116L0 -92L-13 -116Z', mix(colour, '#7fe0ff', 0.35), 2.6) +
    path('M0 -136L0 -92L-13 -116Z', { fill: '#fff', opacity: 0.45 }),
  lantern: (_colour, trim) =>
    band('M0 56L0 -112C0 -126 -24 -126 -26 -112', '#8a5a3a', 6) +
    circle(-26, -84, 30, {
      fill: radialXY(-26, -84, 30, [
        [0, '#fff2a8', 0.9],
        [1, '#ffb63a', 0],
      ]),
    }) +
    shape('M-40 -98L-26 -110L-12 -98L-14 -70L-38 -70Z', trim, 2.6) +
    path('M-35 -95H-17L-19 -74H-33Z', { fill: '#fff6c4', ...line(1.8, '#7a4a10') }),
} satisfies Record<string, Draw>;
export type Weapon = keyof typeof WEAPONS;
