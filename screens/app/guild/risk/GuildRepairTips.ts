import { comButton, frame, popup, rewardRow, rich, SAMPLE_REWARDS, type Sample } from '../../../kit';

export default popup('app/view/guild/risk/GuildRepairTips', { title: 5000099, width: 600, height: 420 }, [
  rich('lbl_content', { left: 48, right: 48, top: 88, align: 'center', leading: 6 }),
  frame('insetPaper', { left: 40, right: 40, top: 156, height: 128 }),
  rewardRow('rewards', { left: 54, right: 54, top: 172, height: 97, align: 'center' }),
  comButton('btn_cancel', { text: '取消', state: 'red_small', centerX: -120, bottom: 44 }),
  comButton('btn_sure', { text: '确定', state: 'yellow_small', centerX: 120, bottom: 44 }),
]);

export const sample: Sample = {
  lbl_content: '花费50钻石，补领错过的击杀奖励？',
  rewards: { show: SAMPLE_REWARDS },
};
