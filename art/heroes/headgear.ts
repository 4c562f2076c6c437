import { type Colour, dark, light, mix } from '../draw/colour';
import { band, gem, INK, line, shape, stroke } from '../draw/ink';
import { at, circle, ellipse, path, type Svg } from '../draw/svg';

/** Layers of a headgear: behind the head, on the face, over the hair. */
export interface Headgear {
  back?: Svg[];
  over?: Svg[];
  front?: Svg[];
  hidesHair?: boolean;
}

/** Path data of an open helmet. */
export const HELM =
  'M53 100C42 46 70 18 102 18C140 18 162 48 150 100L145 136C138 131 134 122 134 107L132 87' +
  'C112 75 86 75 68 87L66 105C66 118 64 127 59 134Z';
/** Path data of the lights behind a closed visor. */
export const VISOR_EYES = 'M70 93L88 96L87 101L72 99ZM114 96L133 92L131 98L115 101Z';
/** Path data of a mask for the eyes: as a whole and in two halves, its seam, and what shines through it. */
export const MASK = {
  outline:
    'M57 84C74 73 92 78 98 87C106 78 125 75 143 84C144 106 133 115 118 114C108 113 102 106 98 100' +
    'C92 106 86 113 76 113C65 113 57 104 57 84Z',
  halves:
    'M98 87C92 78 74 73 57 84C57 104 65 113 76 113C86 113 92 106 98 100Z' +
    'M98 87C106 78 125 75 143 84C144 106 133 115 118 114C108 113 102 106 98 100Z',
  seam: 'M61 88C76 79 90 82 98 92C108 82 126 79 139 88',
  eyes: 'M67 98Q77 89 88 98Q78 105 67 98ZM106 98Q118 89 131 97Q118 106 106 98Z',
};
const helmet = (colour: Colour, trim: Colour): Svg[] => [
  shape(HELM, colour),
  path('M128 22C156 40 160 74 150 102L146 132C138 124 137 112 136 96C140 64 138 40 128 22Z', {
    fill: INK,
    opacity: 0.25,
  }),
  shape('M91 12C98 5 107 5 114 12L111 80C104 77 98 77 93 80Z', trim, 2.6),
  band('M66 90C86 76 114 76 134 90', trim, 5),
  gem(64, 95, 4, trim),
  gem(138, 95, 4, trim),
];
const antler = (d: string, colour: Colour): Svg =>
  stroke(d, dark(colour, 0.78), 12) + stroke(d, colour, 7) + at(-1.4, -1, stroke(d, light(colour, 0.5), 2));

/** Path data of a hood, around its opening. */
export const HOOD =
  'M110 8C46 4 26 78 42 158C50 168 60 170 70 167C56 142 53 112 59 91C65 64 82 52 101 50' +
  'C123 52 139 64 143 91C147 113 145 142 133 167C142 170 154 168 161 158C180 84 168 12 110 8Z';
const hoodBack = (colour: Colour): Svg[] => [
  shape('M44 152C24 96 44 12 108 10C164 10 178 84 160 152Z', dark(colour, 0.5)),
];
const hoodFront = (colour: Colour, trim: Colour): Svg[] => [
  shape(HOOD, colour),
  path('M130 16C160 36 168 92 154 156L142 162C150 120 152 60 130 16Z', { fill: INK, opacity: 0.28 }),
  band('M70 165C56 142 53 112 60 91C66 66 82 54 101 52C123 54 138 66 142 91C146 113 144 142 133 165', trim, 3.4),
  stroke('M104 12C82 20 56 46 47 96', dark(colour, 0.7), 2.2),
];
const horns = (colour: Colour): Svg[] => [
  shape('M66 56C44 54 26 38 26 4C38 22 54 30 82 36Z', mix('#f0e2c0', colour, 0.18)),
  shape('M132 54C156 54 176 36 174 0C162 20 146 28 120 34Z', mix('#cfb88e', colour, 0.18)),
  stroke('M34 28L46 23M44 41L57 33M167 25L156 21M157 40L144 31', INK, 2.2, 0.7),
];

/** A round eye of a mask, on an owl's hood or behind glass. */
const owlEye = (x: number, y: number): Svg =>
  circle(x, y, 15, { fill: '#fff6d8', ...line(3.4, '#7a4a10') }) +
  circle(x, y, 9, { fill: '#f2a52c' }) +
  circle(x, y, 4.4, { fill: INK }) +
  circle(x - 3, y - 3.4, 2.4, { fill: '#fff' });

export const HEADGEAR = {
  circlet: (colour, trim) => ({
    front: [band('M59 74C76 60 122 58 143 72', trim, 4.5), shape('M92 50L101 61L92 76L83 61Z', colour, 2.6)],
  }),
  crown: (colour, trim) => ({
    front: [
      shape('M56 60L46 18L71 37L84 6L101 32L119 4L129 35L154 16L148 60C122 48 82 48 56 60Z', trim),
      band('M58 57C84 46 122 46 146 57', trim, 5),
      gem(101, 41, 6, colour),
      gem(74, 45, 4, colour),
      gem(128, 44, 4, colour),
    ],
  }),
  hood: (colour, trim) => ({ hidesHair: true, back: hoodBack(colour), front: hoodFront(colour, trim) }),
  /** A closed helmet: only two glowing eyes show. */
  visor: (colour, trim) => ({
    hidesHair: true,
    back: horns(colour),
    front: [
      shape(
        'M52 104C42 46 70 18 102 18C140 18 162 48 150 104L143 134C126 152 78 152 61 134Z',
        mix('#cdd6e8', colour, 0.12),
      ),
      path('M128 22C156 40 160 74 150 104L143 134C134 144 122 148 110 149C134 116 142 66 128 22Z', {
        fill: INK,
        opacity: 0.24,
      }),
      path('M60 88L96 92V138L101 146L106 138V92L142 86L139 103L113 106V136L101 150L89 136V106L64 104Z', {
        fill: '#1a1226',
      }),
      path(VISOR_EYES, {
        fill: light(colour, 0.6),
        stroke: colour,
        strokeWidth: 3,
        strokeOpacity: 0.5,
      }),
      shape('M94 14C99 8 105 8 110 14L107 82H97Z', trim, 2.6),
      band('M56 80C80 88 122 88 146 78', trim, 4.5),
    ],
  }),
  halo: (_colour, trim) => ({
    front: [
      ellipse(101, 4, 42, 11, { fill: 'none', stroke: '#fff3b0', strokeWidth: 15, opacity: 0.35 }),
      ellipse(101, 4, 42, 11, { fill: 'none', stroke: dark(trim, 0.7), strokeWidth: 9 }),
      ellipse(101, 4, 42, 11, { fill: 'none', stroke: light(trim, 0.4), strokeWidth: 5 }),
    ],
  }),
  band: (colour, trim) => ({
    back: [shape('M140 70C162 72 178 92 176 122L165 112L160 128C158 104 150 88 138 82Z', dark(colour, 0.15), 2.6)],
    front: [band('M56 77C76 63 124 61 145 75', colour, 9), gem(100, 66, 5.5, trim)],
  }),
  owl: (colour, trim) => ({
    hidesHair: true,
    back: hoodBack(colour),
    front: [
      ...hoodFront(colour, trim),
      shape('M52 38L40 -2L72 16ZM150 38L164 -2L132 16Z', dark(colour, 0.2), 2.6),
      owlEye(80, 30),
      owlEye(124, 30),
      shape('M102 34L110 46L102 58L94 46Z', trim, 2.4),
    ],
  }),
  horns: colour => ({ back: horns(colour) }),
  helm: (colour, trim) => ({ hidesHair: true, front: helmet(colour, trim) }),
  plume: (colour, trim) => ({
    hidesHair: true,
    back: [
      shape(
        'M98 24C104 -12 154 -18 186 20C178 18 172 21 171 26C181 36 186 52 182 70C172 52 154 42 138 44' +
          'C124 44 108 38 98 24Z',
        colour,
      ),
      stroke('M112 22C128 8 152 8 168 20M124 32C144 28 164 38 174 52', dark(colour, 0.6), 2.2),
    ],
    front: helmet(mix('#cdd6e8', colour, 0.1), trim),
  }),
  wizard: (colour, trim) => ({
    front: [
      shape('M22 78C46 50 154 44 182 74C160 88 130 76 100 78C72 78 40 90 22 78Z', colour),
      shape('M57 64C64 34 78 4 134 -14C126 2 128 10 138 16C132 30 142 46 146 62C118 52 84 52 57 64Z', colour),
      band('M59 61C84 49 120 49 144 59', trim, 6),
      gem(100, 53, 6.5, '#7fe0ff'),
    ],
  }),
  laurel: (_colour, trim) => ({
    front: [0, 1, 2, 3, 4, 5, 6].map(i => {
      const angle = -1.3 + i * 0.44;
      return at(
        101 + Math.sin(angle) * 47,
        86 - Math.cos(angle) * 42,
        shape('M0 -15C11 -7 11 7 0 13C-11 7 -11 -7 0 -15Z', i % 2 ? trim : '#6cb547', 2.4),
        1,
        angle * 57 - 62,
      );
    }),
  }),
  antlers: () => ({
    back: [
      antler('M72 48C56 32 44 16 46 -10M55 26L32 14M47 8L62 -8', '#d3a56c'),
      antler('M126 46C144 30 156 14 154 -12M146 23L170 11M154 6L140 -10', '#a97b4a'),
    ],
  }),
  mask: (colour, trim) => ({
    over: [shape(MASK.outline, colour), stroke(MASK.seam, trim, 2.8), path(MASK.eyes, { fill: '#fff3c4', ...line(2) })],
  }),
} satisfies Record<string, (colour: Colour, trim: Colour) => Headgear>;
export type HeadgearName = keyof typeof HEADGEAR;
