import { sheet } from '../draw/svg';
import { GOLD_TOUCH_HEADER, goldTouchHeader } from '../shop/gold';
import { SIGNBOARD, STALL, signboard, stall } from '../shop/stall';
import type { Picture } from './pictures';

export default (): Picture[] => [
  { address: 'res/assets/aimages/shop/stall.jpg', svg: sheet(STALL.width, STALL.height, stall()), scale: 1.5 },
  {
    address: 'res/assets/aimages/shop/signboard.png',
    svg: sheet(SIGNBOARD.width, SIGNBOARD.height, signboard()),
    scale: 1.5,
  },
  {
    address: 'res/assets/aimages/shop/goldTouch.png',
    svg: sheet(GOLD_TOUCH_HEADER.width, GOLD_TOUCH_HEADER.height, goldTouchHeader()),
    scale: 1.5,
  },
];
