import { image, item } from '../../../kit';
import { MINE } from '../../../kit/mine';

const BANK = { width: 1100, height: 1900, centerX: 0, centerY: 0 };

export default item(`${MINE}comp/MineRefreshAni`, { width: 750, height: 1624, mouseEnabled: false }, [
  image('img_left', BANK),
  image('img_right', BANK),
]);
