import { frame, guildList, heading, popup, rewardRow, SAMPLE_GOODS, type Sample, sampleBands } from '../../../kit';

export default popup('app/view/guild/risk/GuildKillReward', { width: 550, height: 860 }, [
  heading({ text: '每次挑战可得', centerX: 0, top: 36 }),
  frame('insetPaper', { left: 35, right: 35, top: 78, height: 124 }),
  rewardRow('rewards', { left: 48, right: 48, top: 92, align: 'center' }),
  heading({ text: '击败首领后的排名奖励', centerX: 0, top: 226 }),
  guildList('risk/GuildKillRankItem', { width: 480, top: 270, bottom: 36 }),
]);

export const sample: Sample = { rewards: { show: SAMPLE_GOODS }, list: sampleBands() };
