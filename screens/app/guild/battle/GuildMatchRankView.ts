import { guildList, ownStanding, popup, SAMPLE_STANDING, type Sample, sampleStandings } from '../../../kit';

export default popup('app/view/guild/battle/GuildMatchRankView', { title: '小组排名', width: 690, height: 920 }, [
  guildList('battle/GuildMatchRankItem', { width: 627, top: 56, bottom: 108, emptyText: 5000199, emptyKind: 'ranks' }),
  ownStanding('lbl_state', 'lbl_rank', { bottom: 32, visible: false }),
]);

export const sample: Sample = {
  list: sampleStandings(),
  box_own: { visible: true },
  lbl_state: '当前状态：晋级',
  ...SAMPLE_STANDING,
};
