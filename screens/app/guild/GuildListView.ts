import { caption, guildBanner, guildPage, list, pageTurner, type Sample } from '../../kit';

export default guildPage('GuildListView', [
  guildBanner('list', 170, 0, [
    caption({ text: '找到你的伙伴', fontSize: 36, color: '#ffe08a', x: 30, y: 34 }),
    caption({ text: '学习公会科技，一起挑战首领', fontSize: 22, x: 32, y: 94 }),
  ]),
  list('list', {
    cell: 'app/view/guild/GuildListItem',
    centerX: 0,
    top: 180,
    width: 620,
    height: 642,
    gapY: 4,
    emptyText: '还没有可以加入的公会',
    emptyKind: 'people',
  }),
  pageTurner(['btn_farLeft', 'btn_left', 'btn_right', 'btn_farRight'], { centerX: 0, bottom: 4 }),
]);

export const sample: Sample = {
  lbl_page: '第一页',
  list: [1, 2, 3, 4, 5].map(rank => ({
    lbl_rank: String(rank),
    lbl_name: '石楠骑士团',
    lbl_members: '成员：7 / 27',
    lbl_limit: '加入等级：22',
  })),
};
