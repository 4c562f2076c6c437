import { caption, guildBanner, guildPage, list } from '../../../kit';

export default guildPage('hall/GuildDailyRecordView', [
  guildBanner('record', 130, 4, [
    caption({ text: '公会纪事', fontSize: 32, color: '#ffe08a', x: 30, y: 20 }),
    caption({ text: '最近发生的事都记在这里', fontSize: 22, x: 32, y: 72 }),
  ]),
  list('list', {
    cell: 'app/view/guild/hall/GuildDailyRecordItem',
    centerX: 0,
    top: 144,
    bottom: 6,
    width: 620,
    gapY: 4,
    emptyText: '还没有记录',
    emptyKind: 'records',
  }),
]);
