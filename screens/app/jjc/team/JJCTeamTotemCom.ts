import { image, item } from '../../../kit';
import { TEAM } from '../../../kit/teamArena';

export default item(`${TEAM}JJCTeamTotemCom`, { width: 104, height: 104 }, [
  image('img_frame', { src: 'pack/itemFrame/item_frame_gray.png', width: 104, height: 104 }),
  image('img_icon', { width: 84, height: 84, centerX: 0, centerY: 0 }),
  image('img_team', { left: -6, top: -6 }),
]);
