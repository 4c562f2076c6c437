import { image, label, note, popup, rewardRow } from '../../kit';

export default popup('app/view/luckyQue/LuckyQueFinishView', { title: '活动结束', width: 600, height: 460 }, [
  image({ src: 'res/assets/aimages/luckyQue/winner.png', width: 200, height: 150, centerX: 0, y: 38 }),
  label('lbl_result', { fontSize: 26, centerX: 0, y: 196 }),
  rewardRow('rewards', { align: 'center', left: 40, right: 40, y: 252, height: 110 }),
  note('lbl_mail', { text: '奖励已通过邮件发放', fontSize: 22, centerX: 0, y: 384 }),
]);
