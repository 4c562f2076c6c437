import { label, list, popup } from '../../kit';

export default popup('app/view/luckyQue/LuckyQueRewardView', { title: 1301006, width: 600, height: 820 }, [
  label({ text: 1301007, centerX: -170, y: 58 }),
  label({ text: 1301008, centerX: 90, y: 58 }),
  list('list', {
    cell: 'app/view/luckyQue/LuckyQueRewardListItemView',
    gapY: 6,
    width: 530,
    centerX: 0,
    top: 98,
    bottom: 34,
  }),
]);
