import { bunting, fair, festiveMask, lanterns, PLUM, rosette, tentWall } from '../carnival/fair';
import { type Colour, dark, light } from '../draw/colour';
import { at, linear, rect, type Svg, sheet } from '../draw/svg';
import { goldText } from '../draw/text';
import { icon } from '../icons/icon';
import { bronze } from '../kit/outline';
import { floor, inPlaque, moon } from '../offers/scenery';
import { glow, rays } from '../scenery/sky';
import type { Picture } from './pictures';

const picture = (path: string, width: number, height: number, body: Svg | Svg[], scale = 1.5): Picture => ({
  address: `res/assets/${path}`,
  svg: sheet(width, height, body),
  scale,
});

/** Its top 200 units, from -140, show only where a camera or a host's buttons move it down. */
const title = (): Svg[] => [
  // The rays go on above the fair's own sky.
  rect(0, -140, 750, 140, 0, { fill: dark(PLUM, 0.6) }),
  fair(750, 450, 555, 352, 0.98),
  bunting(750, 50, 26),
  goldText(30, 200, '狂欢月', { size: 78, anchor: 'start' }),
  rect(0, 444, 750, 6, 0, { fill: bronze() }),
];

const unlockGround = (): Svg[] => [
  fair(750, 740, 375, 716, 1.25, 80),
  bunting(750, 200, 40),
  lanterns(750, 290),
  goldText(375, 600, '进阶狂欢', { size: 76 }),
  floor(750, 740, 884, PLUM),
];

const card = (name: string, colour: Colour, emblem: Svg): Svg =>
  inPlaque(
    350,
    690,
    rect(0, 0, 350, 690, 0, { fill: linear([light(colour, 0.1), dark(colour, 0.7)]) }) +
      glow(175, 76, 150, '#fff0b0', 0.6) +
      rays(175, 76, 260, '#fff0c8', 14, 0.15) +
      at(175, 72, emblem) +
      goldText(175, 156, name, { size: 42 }) +
      rect(56, 314, 238, 226, 14, { fill: '#0a0716', opacity: 0.35 }),
  );

export default (): Picture[] => [
  picture('crazyMoon/crazyTitel.jpg', 750, 590, at(0, 140, title())),
  picture('crazyMoon/tent.jpg', 750, 1334, tentWall(750, 1334), 0.5),
  picture('aimages/crazyMoon/unlock.jpg', 750, 1624, unlockGround(), 1),
  picture('crazyMoon/card1.png', 350, 690, card('进阶版', '#3a62c8', at(0, 0, festiveMask(), 1.25)), 1),
  picture('crazyMoon/card2.png', 350, 690, card('典藏版', '#c8385a', at(0, 0, festiveMask('#f0ae38'), 1.25)), 1),
  picture('buttonIcon/buttonIcon_tq.png', 48, 48, at(24, 24, icon('crown', 46))),
  picture('icon/itemIcon/carnival_coin.png', 96, 96, at(48, 48, at(0, 0, rosette(), 0.76) + moon(18, '#ffe08a'))),
  picture('icon/itemIcon/carnival_mask.png', 96, 96, at(48, 52, festiveMask())),
];
