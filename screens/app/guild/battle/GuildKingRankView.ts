import { guildList, guildPage, ownStanding, SAMPLE_STANDING, type Sample, sampleStandings } from '../../../kit';

export default guildPage('battle/GuildKingRankView', [
  guildList('battle/GuildKingRankItem', { width: 627, top: 8, bottom: 84, emptyText: 5000199, emptyKind: 'ranks' }),
  ownStanding('lbl_state', 'lbl_rank', { left: 16, right: 16, bottom: 8 }),
]);

export const sample: Sample = { list: sampleStandings(), lbl_state: '所在联赛：王者', ...SAMPLE_STANDING };
