import { band, gem, shade, shape } from '../draw/ink';
import { at, type Svg } from '../draw/svg';
import { icon } from '../icons/icon';
import { glow } from '../scenery/sky';
import { GOLD } from './ornaments';

const COINS = [
  [-24, -8],
  [24, -8],
  [-10, -16],
  [12, -18],
  [0, -6],
];

/** The chest icon with its lid up and gold inside: 88 wide, centred. */
export const openChest = (): Svg =>
  [
    shape('M-40 -6L-36 -44C-20 -52 20 -52 36 -44L40 -6Z', '#6a3a24', 3),
    band('M-37 -43C-20 -51 20 -51 37 -43', GOLD, 5),
    glow(0, -14, 46, '#ffe27a', 0.9),
    ...COINS.map(([x, y]) => at(x, y, icon('coin', 28))),
    gem(-26, -18, 5, '#e2503a'),
    gem(27, -20, 5, '#4a9af2'),
    shape('M-40 -4V34H40V-4Z', '#a5663a', 3),
    shade('M14 -4H40V34H14Z', 0.22),
    band('M-24 -3V33M24 -3V33M-40 -3H40', GOLD, 5.5),
    shape('M-9 -4H9V12L0 18L-9 12Z', '#ffd56a', 2.6),
  ].join('');
