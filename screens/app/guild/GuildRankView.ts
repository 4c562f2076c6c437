import { caption, guildBanner, list, popup } from '../../kit';

export default popup('app/view/guild/GuildRankView', { title: '公会排名', width: 710, height: 1040 }, [
  guildBanner('rank', 170, 50, [
    caption({ text: '沼地的名门', fontSize: 36, color: '#ffe08a', x: 30, y: 34 }),
    caption({ text: '按公会等级与经验排名', fontSize: 22, x: 32, y: 94 }),
  ]),
  list('list', {
    cell: 'app/view/guild/GuildRankItem',
    centerX: 0,
    top: 230,
    bottom: 30,
    width: 650,
    gapY: 6,
    emptyText: '还没有公会上榜',
    emptyKind: 'ranks',
  }),
]);
