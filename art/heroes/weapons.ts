import { type Colour, dark, light, mix } from '../draw/colour';
import { band, gem, INK, line, shade, shape, stroke } from '../draw/ink';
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
/** A bow that points to the left. `pull` = how far its string is drawn. */
export function bow(colour: Colour, trim: Colour, pull = 0, arrow = true): Svg {
  const limbs = `M14 -80C-22 -52 -18 -22 -4 0C-18 22 -22 52 14 80`;
  return [
    stroke(`M14 -78L${14 + pull} 0L14 78`, '#f3ead6', 2),
    stroke(limbs, dark(colour, 0.78), 13),
    stroke(limbs, mix('#a9713f', colour, 0.2), 7.5),
    band('M-9 -15C-4 -8 -4 8 -9 15', trim, 6),
    arrow ? stroke(`M-44 0L${(pull || 20) + 14} 0`, '#e9dcc0', 3.4) + steel('M-62 0L-42 -8L-42 8Z', 2) : '',
  ].join('');
}

/** What the other hand holds beside a shield. */
export const mace: Draw = (colour, trim) =>
  band('M0 30L0 -66', '#8a5a3a', 7) +
  shape(
    'M-11 -102L0 -116L11 -102L27 -96L19 -82L27 -68L11 -62L0 -52L-11 -62L-27 -68L-19 -82L-27 -96Z',
    mix('#b9c4da', trim, 0.3),
    3,
  ) +
  shade('M11 -102L27 -96L19 -82L27 -68L11 -62L4 -57C14 -70 14 -92 4 -110Z', 0.2) +
  gem(0, -82, 9, colour) +
  gem(0, 30, 6, trim);

/** Weapons are drawn upright, with the grip at 0,0. */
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
  bow: (colour, trim) => bow(colour, trim),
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
  hammer: (colour, trim) =>
    band('M0 56L0 -90', '#8a5a3a', 7) +
    shape('M-36 -124H36V-82H-36Z', mix('#b9c4da', colour, 0.2), 3) +
    shade('M14 -124H36V-82H14Z', 0.2) +
    band('M-24 -124V-82M24 -124V-82', trim, 5) +
    gem(0, -103, 8, colour),
  greatsword: (colour, trim) =>
    steel('M-15 -16L-19 -118L0 -148L19 -118L15 -16Z') +
    shape('M-34 -28C-18 -14 18 -14 34 -28L30 -8C12 0 -12 0 -30 -8Z', trim, 2.6) +
    shape('M-5 -6H5V26H-5Z', dark(colour, 0.3), 2.4) +
    gem(0, 30, 7.5, colour),
  daggers: (colour, trim) =>
    steel('M-9 -14L-9 -66L0 -86L9 -66L9 -14Z') +
    shape('M-20 -20C-10 -13 10 -13 20 -20L17 -8C7 -4 -7 -4 -17 -8Z', trim, 2.4) +
    shape('M-4.5 -6H4.5V16H-4.5Z', dark(colour, 0.3), 2.2) +
    gem(0, 19, 5.5, colour),
  scythe: (colour, trim) =>
    band('M0 60L0 -112', '#6a4a5a', 6.5) +
    steel('M4 -116C-22 -138 -62 -130 -86 -88C-60 -108 -26 -104 4 -92Z') +
    gem(0, -104, 7.5, colour) +
    band('M-6 -84H6', trim, 4),
  /** A feather as tall as the hero: the emblem of the game as a weapon. */
  quill: (colour, trim) =>
    shape(
      'M2 26C-2 4 -2 -12 2 -24C-26 -44 -30 -100 6 -146C34 -108 32 -50 10 -22C6 -8 5 8 6 26Z',
      light(colour, 0.6),
      3,
    ) +
    shade('M6 -146C34 -108 32 -50 10 -22L5 -24C10 -60 12 -104 6 -146Z', 0.16) +
    stroke(
      'M4 24C2 -40 10 -100 6 -138M6 -50L-10 -66M7 -74L-11 -90M8 -60L20 -78M9 -84L20 -100',
      dark(colour, 0.3),
      2.4,
    ) +
    shape('M-3 24H10L4 56Z', trim, 2.6),
  lyre: (colour, trim) =>
    stroke('M-9 -30V-84M-3 -30V-84M3 -30V-84M9 -30V-84', '#fff6dc', 1.8) +
    band('M-12 -22C-44 -34 -10 -66 -28 -98M12 -22C44 -34 10 -66 28 -98', trim, 7) +
    band('M-27 -86H27', trim, 5) +
    shape('M-18 -34C-10 -26 10 -26 18 -34L13 -8C7 -2 -7 -2 -13 -8Z', trim, 2.6) +
    gem(0, -18, 6, colour),
} satisfies Record<string, Draw>;
export type Weapon = keyof typeof WEAPONS;
