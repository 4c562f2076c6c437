import { at, circle, group, linearXY, type Svg } from '../draw/svg';
import { house } from '../scenery/house';
import { lights } from '../scenery/places/frame';
import { pine } from '../scenery/plants';
import { glow, peak, ridge } from '../scenery/sky';
import { type Picture, picture } from './pictures';

const SIZE = { width: 712, height: 560 };
/** Below, the ground fades into the panel. */
const GROUND = 500;
const FOOT = linearXY(0, GROUND, 0, SIZE.height, [
  [0, '#171f3c', 1],
  [1, '#171f3c', 0],
]);

const hills = (y: number, height: number, seed: number, fill: string, bottom = GROUND): Svg =>
  ridge(SIZE.width, y, height, seed, fill, bottom, 90);

const mountain = (x: number, width: number, height: number): Svg =>
  at(x, 390, peak(width, height, '#4a62b0', 1, '#93a6ea'));

/** The moor at night, behind the lists of heroes and goods: where a list ends, one house is still awake. */
const moor = (): Svg[] => [
  at(712, 300, lights(40, -290, -140, '#b9c6f0', 1.8)),
  glow(470, 140, 140, '#8fa2cf', 0.25),
  circle(470, 140, 32, { fill: '#5f6fa6' }),
  group([mountain(-60, 330, 210), mountain(180, 260, 150), mountain(420, 380, 230)], { opacity: 0.35 }),
  hills(390, 60, 9, '#253160'),
  ...[90, 130, 560, 610, 648].map((x, i) => at(x, 420, pine(0.9 + (i % 3) * 0.2, '#223058'))),
  glow(330, 400, 110, '#ffb23e', 0.3),
  at(330, 426, house(60, 56, 40, 34, { wall: '#3a4674', roof: '#2b3560', beam: '#1c2548' }), 1.1),
  hills(440, 24, 2, '#1d274c'),
  hills(486, 16, 5, FOOT, SIZE.height),
];

export default (): Picture[] => [picture('aimages/hero/heroBag_moor.png', SIZE, moor())];
