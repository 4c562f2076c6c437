import { at, sheet } from '../draw/svg';
import { totemTalents } from '../icons/totemTalents';
import { ALTAR, altar } from '../scenery/altar';
import { heather, pine } from '../scenery/plants';
import { iconPicture } from './icons';
import type { Picture } from './pictures';

/** x, y and scale of the pines that close the clearing in. */
const PINES = [
  [70, 900, 3],
  [690, 910, 3.2],
  [-4, 1010, 4.2],
  [756, 1020, 4.4],
];

const grove = () => [
  altar('#3fc8a0', [[375, 640, 210]]),
  ...PINES.map(([x, y, scale]) => at(x, y, pine(scale, '#1f5a55'))),
  ...[20, 590].map(x => at(x, 1070, heather(140, x, '#7fe6c8', '#1f5a55'))),
];

export default (): Picture[] => [
  { address: 'res/assets/aimages/bg/totem_bg.jpg', svg: sheet(ALTAR.width, ALTAR.height, grove()), scale: 1 },
  ...totemTalents().flatMap((icons, i) =>
    icons.map((icon, order) => iconPicture(`skillIcon/icon_skill_${i + 1}${order ? `_${order}` : ''}`, icon)),
  ),
];
