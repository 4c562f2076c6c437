import { sheet } from '../draw/svg';
import { totemTalents } from '../icons/totemTalents';
import { ALTAR, platform } from '../scenery/altar';
import { elderTree } from '../scenery/altars/elderTree';
import { iconPicture } from './icons';
import type { Picture } from './pictures';

const grove = () => [elderTree(), platform([375, 640, 210], '#3fc8a0')];

export default (): Picture[] => [
  { address: 'res/assets/aimages/bg/totem_bg.jpg', svg: sheet(ALTAR.width, ALTAR.height, grove()), scale: 1 },
  ...totemTalents().flatMap((icons, i) =>
    icons.map((icon, order) => iconPicture(`skillIcon/icon_skill_${i + 1}${order ? `_${order}` : ''}`, icon)),
  ),
];
