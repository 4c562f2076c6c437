import { image, item } from '../../../kit';
import { sizedIcon } from '../../../kit/activityGames';

export default item('app/view/activity/cards/ActCell6223', { width: 112, height: 112, mouseEnabled: true }, [
  sizedIcon('itemIcon', 108, { x: 2, y: 2, visible: false }),
  image('img_have', { src: 'pack/activity/lucky6223/cardBack.png', width: 112, height: 112 }),
]);
