import { frame, heading, item, rewardRow } from '../../kit';

export default item('app/view/luckyQue/LuckyQueRewardListItemView', { width: 530, height: 106, ground: 'paper' }, [
  frame('row'),
  heading('lbl_count', { fontSize: 30, centerX: -170, centerY: 0 }),
  rewardRow('rewards', { align: 'center', x: 205, y: 10, width: 300, height: 84 }),
]);
