import { EMPTY_KINDS, type EmptyKind } from '#formats/emptyKinds';
import { band, gem, line, shade, shape, stroke } from '../draw/ink';
import { at, ellipse, path, type Svg, sheet } from '../draw/svg';
import { icon } from '../icons/icon';
import { drawItemIcon } from '../icons/itemIcons';
import { heather } from '../scenery/plants';
import { bench, campfire } from '../scenery/town/props';
import type { Picture } from './pictures';

// What an empty list shows below its words. The subjects stand on 0,0.

const SIZE = { width: 176, height: 132 };

/** An open bag with nothing in it but a moth. */
const bag = (): Svg =>
  at(0, -42, icon('bag', 92)) +
  at(
    56,
    -92,
    [
      stroke('M0 0L-3 -9M0 0L5 -8', '#5a4a68', 1.8),
      shape('M0 0C-6 -12 -18 -12 -16 -3C-15 4 -6 5 0 2C6 5 15 4 16 -3C18 -12 6 -12 0 0Z', '#d9c8e8', 2.2),
    ],
    1,
    18,
  ) +
  stroke('M38 -74Q44 -88 50 -82', '#a898b8', 2, 0.7);

/** A letterbox with its door open. */
const letterbox = (): Svg =>
  shape('M-6 0V-46H6V0Z', '#8a5a3a', 3) +
  shape('M-40 -42V-72A20 20 0 0 1 -20 -92H22A20 20 0 0 1 42 -72V-42Z', '#3f78d0', 3.4) +
  path('M-40 -42V-72A20 20 0 0 1 0 -72V-42Z', { fill: '#141a3a', ...line(3.2, '#0e1430') }) +
  shape('M-40 -42H0L-8 -26H-46Z', '#6aa0ee', 3) +
  shade('M28 -90C38 -88 42 -80 42 -72V-42H28Z', 0.2) +
  band('M22 -66V-98', '#f0bd55', 4) +
  shape('M22 -100H42V-86H22Z', '#e2503a', 2.6);

/** A fire that nobody sits at. */
const emptyBenches = (): Svg => at(-52, 0, bench(), 0.9) + at(52, 0, bench(), 0.9) + at(0, -2, campfire(), 0.57);

/** A book that nobody has written in. */
const book = (): Svg =>
  shape('M-62 -4V-54L0 -46L62 -54V-4L0 6Z', '#8a4a34', 3.4) +
  shape('M0 0C-18 -12 -40 -12 -56 -8V-58C-40 -62 -18 -60 0 -50Z', '#fff6de', 3) +
  shape('M0 0C18 -12 40 -12 56 -8V-58C40 -62 18 -60 0 -50Z', '#f2dfb6', 3) +
  stroke('M-46 -46Q-26 -50 -10 -42M-46 -34Q-26 -38 -10 -30M-46 -22Q-26 -26 -10 -18', '#d8bc88', 2.2) +
  at(38, -62, drawItemIcon(['feather', 'sea']), 0.72);

/** Steps without a winner. */
const podium = (): Svg =>
  shape('M-66 0V-26H-22V0Z', '#a9b7d6', 3, 80) +
  shape('M22 0V-18H66V0Z', '#c88a58', 3, 80) +
  shape('M-24 0V-44H24V0Z', '#f0b848', 3, 80) +
  stroke('M-6 -28L2 -35V-10', '#fff4d2', 5) +
  at(0, -76, drawItemIcon(['laurel-crown', 'leaf']), 0.62);

/** A helmet on its stand. */
const helmet = (): Svg =>
  shape('M-5 -2V-54H5V-2Z', '#8a5a3a', 3) +
  shape('M-30 2Q-26 -8 0 -8Q26 -8 30 2Z', '#a9764a', 3) +
  at(0, -66, icon('helm', 84));

/** A board without notices. */
const board = (): Svg =>
  shape('M-54 0V-92H-44V0ZM44 0V-92H54V0Z', '#7a4c34', 3) +
  shape('M-62 -30V-84H62V-30Z', '#c8985c', 3.4) +
  stroke('M-58 -66H58M-58 -48H58', '#9a6a3c', 2.2, 0.7) +
  shape('M-74 -82L0 -112L74 -82L68 -74L0 -100L-68 -74Z', '#b9503a', 3) +
  [
    [-36, -74],
    [8, -70],
    [34, -42],
  ]
    .map(([x, y]) => gem(x, y, 3.6, '#f0bd55'))
    .join('') +
  shape('M-44 -72L-28 -72L-29 -60L-36 -63L-43 -59Z', '#fff3d8', 2);

const DRAWINGS: Record<EmptyKind, () => Svg> = {
  goods: bag,
  mail: letterbox,
  people: emptyBenches,
  records: book,
  ranks: podium,
  heroes: helmet,
  tasks: board,
};

export default (): Picture[] =>
  EMPTY_KINDS.map(kind => ({
    address: `res/assets/aimages/empty/${kind}.png`,
    svg: sheet(SIZE.width, SIZE.height, [
      ellipse(SIZE.width / 2, 117, 84, 12, { fill: '#1d1838', opacity: 0.28 }),
      at(4, 124, heather(40, 3), 0.55) + at(142, 124, heather(40, 6), 0.55),
      at(SIZE.width / 2, 118, DRAWINGS[kind]()),
    ]),
    scale: 1.5,
  }));
