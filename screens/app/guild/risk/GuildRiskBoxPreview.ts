import { popup, rewardRow, SAMPLE_REWARDS, type Sample } from '../../../kit';

export default popup('app/view/guild/risk/GuildRiskBoxPreview', { title: '奖励预览', width: 560, height: 250 }, [
  rewardRow('rewards', { left: 40, right: 40, top: 74, height: 121, align: 'center' }),
]);

export const sample: Sample = { rewards: { show: SAMPLE_REWARDS } };
