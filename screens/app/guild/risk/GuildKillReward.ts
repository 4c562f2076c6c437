import { frame, guildList, heading, popup, rewardRow, SAMPLE_REWARDS, type Sample, sampleBands } from '../../../kit';

export default popup('app/view/guild/risk/GuildKillReward', { width: 550, height: 884 }, [
  heading({ text: '每次挑战可得', centerX: 0, top: 60 }),
  frame('insetPaper', { left: 35, right: 35, top: 102, height: 124 }),
  rewardRow('rewards', { left: 48, right: 48, top: 116, align: 'center' }),
  heading({ text: '击败首领后的排名奖励', centerX: 0, top: 250 }),
  guildList('risk/GuildKillRankItem', { width: 480, top: 294, bottom: 36 }),
]);

export const sample: Sample = { rewards: { show: SAMPLE_REWARDS }, list: sampleBands() };
