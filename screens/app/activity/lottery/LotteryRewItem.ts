import { group, image, item } from '../../../kit';
import { sizedIcon } from '../../../kit/activityGames';

const ART = 'pack/activity/lottery/lottery_';

export default item('app/view/activity/lottery/LotteryRewItem', { width: 120, height: 130 }, [
  image('img_tb', { src: `${ART}tb_1.png`, centerX: 0, y: 86 }),
  group('box_light', { x: 60, y: 56 }),
  sizedIcon('itemIcon', 92, { x: 14, y: 10 }),
  image('img_eff', { src: 'pack/activity/trade/selected.png', x: 4, y: 0, width: 112, height: 112, visible: false }),
  image('img_q', { x: -6, y: 0 }),
  image('img_mark', { src: `${ART}mark.png`, centerX: 14, y: -32, visible: false }),
]);
