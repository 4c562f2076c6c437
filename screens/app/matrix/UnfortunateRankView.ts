import { group, image, label, list, note, type Part, pageTurner, popup, type Sample, smallTabs } from '../../kit';

const head = (text: string, centerX: number): Part => note({ text, centerX, y: 0 });

export default popup('app/view/matrix/UnfortunateRankView', { title: '本周厄运榜', width: 700, height: 1030 }, [
  image({ src: 'res/assets/aimages/rank/badLuck.png', width: 630, height: 150, centerX: 0, y: 54 }),
  smallTabs('list_tab', 2, { centerX: 0, y: 212 }),
  group('box_rank', { width: 630, centerX: 0, top: 282, bottom: 80 }, [
    head('排名', -258),
    head('头像', -162),
    head('昵称', -72),
    head('连续不得5星次数', 228),
    list('list_rank', {
      cell: 'app/components/ranking/RankingRow',
      gapY: 4,
      width: 630,
      y: 32,
      height: 548,
      emptyText: '本周还没有人上榜',
      emptyKind: 'ranks',
    }),
    pageTurner(['btn_back10', 'btn_back', 'btn_on', 'btn_on10'], { centerX: 0, bottom: 10 }),
  ]),
  list('list_reward', {
    cell: 'app/view/matrix/UnfortunateRewardItem',
    gapY: 8,
    width: 620,
    centerX: 0,
    top: 290,
    bottom: 90,
    visible: false,
  }),
  label('lbl_ownRank', { left: 50, bottom: 40 }),
  label('lbl_ownCount', { color: 'info', right: 50, bottom: 40 }),
]);

export const sample: Sample = {
  list_tab: [{ lbl_text: '排行展示' }, { lbl_text: '奖励预览' }],
  list_rank: [1, 2, 3, 4, 5].map(rank => ({ badge: { rank }, lbl_name: '芝士就是力量', lbl_score: String(70 - rank) })),
  lbl_page: '1',
  lbl_ownRank: '我的排名：12',
  lbl_ownCount: '连续未出五星：31次',
};
