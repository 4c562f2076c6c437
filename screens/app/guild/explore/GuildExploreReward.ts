import { guildList, note, popup, type Sample, sampleBands } from '../../../kit';

export default popup('app/view/guild/explore/GuildExploreReward', { title: 5000114, width: 700, height: 930 }, [
  note({ text: '每周一按寻宝积分的名次，通过邮件发放', fontSize: 22, centerX: 0, top: 56 }),
  guildList('explore/GuildExploreRewardItem', { width: 640, top: 100, bottom: 36, emptyText: '暂无奖励' }),
]);

export const sample: Sample = { list: sampleBands() };
