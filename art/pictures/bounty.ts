import { boardGround } from '../bounty/board';
import { at, sheet } from '../draw/svg';
import { header } from '../guild/modeScenes';
import { landscape } from '../offers/scenery';
import { pine } from '../scenery/plants';
import { signpost } from '../scenery/town/props';
import type { Picture } from './pictures';

const FOLDER = 'res/assets/aimages/xuanshang/';

/** Behind the heroes who set out. */
const road = () =>
  landscape(630, 200, { sky: '#3f6f86', light: '#ffe0a0' }, 315) +
  at(46, 200, pine(2)) +
  at(96, 204, pine(1.3)) +
  at(570, 192, signpost(), 1.8);

export default (): Picture[] => [
  { address: `${FOLDER}board.jpg`, svg: sheet(750, 1624, boardGround(750, 1624)), scale: 1 },
  { address: `${FOLDER}road.png`, svg: sheet(630, 200, header(630, 200, road())), scale: 1 },
];
