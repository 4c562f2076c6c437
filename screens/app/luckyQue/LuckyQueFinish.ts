import { image, label, note, popup, rewardRow } from '../../kit';

export default popup('app/view/luckyQue/LuckyQueFinishView', { title: '活动结束', width: 600, height: 460 }, [
  image({ src: 'pack/luckyQue/luckyQue_cup.png', width: 130, height: 130, centerX: 0, y: 52 }),
  label('lbl_result', { fontSize: 26, centerX: 0, y: 196 }),
  rewardRow('rewards', { align: 'center', left: 40, right: 40, y: 252, height: 110 }),
  note('lbl_mail', { text: '奖励已通过邮件发放', fontSize: 22, centerX: 0, y: 384 }),
]);
