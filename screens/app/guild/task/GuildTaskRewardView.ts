import { guildList, guildPage, note, type Sample, sampleBands } from '../../../kit';

export default guildPage('task/GuildTaskRewardView', [
  note({ text: '首领倒下或当天结束时，按伤害名次通过邮件发放', fontSize: 22, centerX: 0, top: 16 }),
  guildList('task/GuildTaskRewardItem', { width: 620, top: 56, bottom: 8 }),
]);

export const sample: Sample = { list: sampleBands() };
