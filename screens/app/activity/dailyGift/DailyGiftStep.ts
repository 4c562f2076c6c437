import { group, image, item } from '../../../kit';

const picture = (name: string): string => `pack/activity/dailyGift/gray${name}.png`;

export default item('app/view/activity/gifts/DailyGiftStep', { width: 98, height: 116 }, [
  image('img_line', { src: picture('Line'), x: 64, y: 88, width: 68, height: 8 }),
  image('img_step', { src: picture('0'), centerX: 0, y: 74, width: 36, height: 36 }),
  image('img_number', { src: picture('1'), centerX: 0, y: 78, width: 28, height: 28 }),
  group('box_light', { x: 49, y: 38, visible: false }),
  image('img_prize', { src: picture('Dia'), centerX: 0, y: 4, width: 68, height: 68 }),
]);
