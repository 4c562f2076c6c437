import { guildList, guildPage, headerPicture, type Sample } from '../../../kit';

export default guildPage('battle/GuildMatchRankView1', [
  headerPicture('war_header', { width: 624, height: 380, top: 8 }),
  guildList('battle/GuildMatchRankItem1', {
    width: 627,
    top: 402,
    bottom: 8,
    emptyText: '本届没有这个联赛的小组',
    emptyKind: 'ranks',
  }),
]);

export const sample: Sample = { list: [{ lbl_name: '1组', lbl_own: { visible: true } }, { lbl_name: '2组' }] };
