import { type Colour, light } from '../draw/colour';
import { shape } from '../draw/ink';
import { at, path, type Svg } from '../draw/svg';
import { goldText } from '../draw/text';
import { star } from '../kit/point';
import { iconPicture } from './icons';
import type { Picture } from './pictures';

const COLOURS = { blue: '#3f8fea', violet: '#9a58ee', red: '#e8493c', green: '#4fb043' };

const TICKET = 'M-42 -27H42V-8A8 8 0 0 0 42 8V27H-42V8A8 8 0 0 0 -42 -8Z';

/** Two tickets, the upper one with its stub. Centred. */
const coupon = (colour: Colour): Svg =>
  at(3, -5, shape(TICKET, '#f0bd55'), 0.94, -24) +
  at(
    0,
    4,
    [
      shape(TICKET, colour),
      path('M14 -23V23', { stroke: light(colour, 0.7), strokeWidth: 2.4, strokeDasharray: '4 4' }),
      goldText(-10, 0, '券', { size: 34, spacing: 0 }),
      at(25, 0, star('gold', 0.5)),
    ],
    1,
    -10,
  );

export default (): Picture[] =>
  Object.entries(COLOURS).map(([name, colour]) => iconPicture(`itemIcon/coupon_${name}`, coupon(colour)));
