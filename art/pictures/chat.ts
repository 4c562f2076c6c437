import { FIRESIDE, fireside } from '../chat/fireside';
import { sheet } from '../draw/svg';
import type { Picture } from './pictures';

export default (): Picture[] => [
  {
    address: 'res/assets/aimages/chat/fireside.png',
    svg: sheet(FIRESIDE.width, FIRESIDE.height, fireside()),
    scale: 1.25,
  },
];
