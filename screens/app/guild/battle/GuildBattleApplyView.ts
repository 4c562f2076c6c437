import { comButton, countdown, headerPicture, label, popup, roundButton, type Sample } from '../../../kit';

export default popup('app/view/guild/battle/GuildBattleApplyView', { title: 5000051, width: 680, height: 720 }, [
  headerPicture('war_header', { width: 624, height: 380, top: 48 }),
  roundButton('btn_reward', 'battle/battle_rankReward', { right: 44, top: 314 }),
  label('lbl_des', { fontSize: 26, align: 'center', wrap: true, left: 44, right: 44, top: 462 }),
  countdown('lbl_time', { fontSize: 26, centerX: 0, top: 526 }),
  comButton('btn_apply', { text: 5000134, state: 'yellow_small', width: 220, centerX: 0, bottom: 56 }),
]);

export const sample: Sample = {
  lbl_des: '公会没有参加本届争霸，敬请期待下一届',
  lbl_time: { text: '报名剩余：31:42:18' },
};
