import { sheet } from '../draw/svg';
import { pageGround } from '../scenery/page';
import type { Picture } from './pictures';

export default (): Picture[] => [
  {
    address: 'res/assets/aimages/activity/activityBg/act_baseBg.jpg',
    svg: sheet(750, 1334, pageGround(750, 1334, ['#52469e', [0.3, '#2f2868'], '#171236'])),
    scale: 1,
  },
];
