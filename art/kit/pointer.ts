import { band, gem, line, shape, stroke } from '../draw/ink';
import { rimLight } from '../draw/relief';
import { group, path, type Svg } from '../draw/svg';

const GLOVE = '#fff6e2';
const SEAM = '#8a6a52';

/** A gloved hand that points up; the tip of its finger is at 0,0. */
export const pointingHand = (): Svg =>
  group(
    [
      path('M-50 -8H60V150H-50Z', { opacity: 0 }),
      shape('M-16 100L30 100L38 140H-24Z', '#3f55a4', 3),
      shape(
        'M-9 8C-9 -3 8 -3 9 8L10 44C13 37 26 37 27 46C30 41 41 43 41 52C45 48 53 52 52 61L49 84C48 98 39 108 24 108' +
          'L6 108C-6 108 -13 102 -19 93L-36 68C-41 59 -31 52 -23 58L-9 72Z',
        GLOVE,
        3.4,
      ),
      stroke('M10 44V64M27 47V66M41 53V68', SEAM, 2.4),
      stroke('M-5 10Q0 5 5 10', SEAM, 2, 0.6),
      stroke('M-9 72Q-6 80 0 84', SEAM, 2.4),
      band('M-17 106L32 106', '#f0bd55', 7),
      gem(8, 106, 5.5, '#8a63d8'),
      path('M-5 8C-5 2 0 1 2 2L2 60L-5 66Z', { fill: '#fff', opacity: 0.7, ...line(0) }),
    ],
    { filter: rimLight('#ffd9a0') },
  );
