import { image, item } from '../../../kit';
import { MINE } from '../../../kit/mine';

/** The campaign map's clouds, in the cavern's light. */
const BANK = { width: 640, height: 1700, centerX: 0, centerY: 0, tint: 0xb49ade };

export default item(`${MINE}comp/MineRefreshAni`, { width: 750, height: 1624, mouseEnabled: false }, [
  image('img_left', BANK),
  image('img_right', BANK),
]);
