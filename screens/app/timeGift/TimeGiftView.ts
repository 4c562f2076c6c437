import { activityPicture, comButton, image, label, list, popup, rulesButton, type Sample } from '../../kit';

export default popup('app/view/activity/online/TimeGiftView', { title: 1860001, height: 850 }, [
  image({ src: activityPicture('online_banner.jpg'), centerX: 0, y: 54, width: 580, height: 200 }),
  rulesButton('helpBtn', { right: 40, y: 62 }),
  list('GiftList', {
    cell: 'app/view/activity/online/TimeGiftItem',
    columns: 3,
    gapX: 16,
    gapY: 8,
    emptyText: '什么都没有',
    left: 40,
    right: 40,
    y: 272,
    height: 384,
  }),
  label('onlineTime', { color: 'good', centerX: 0, y: 674 }),
  comButton('getBtn', { text: '领取', kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 44 }),
]);

export const sample: Sample = { onlineTime: '00:04:59后可领取' };
