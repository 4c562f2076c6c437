import { list, popup, type Sample } from '../../kit';

export default popup('app/view/rank/HistoryRoleRank', { title: '榜单前5名', width: 700, height: 660 }, [
  list('list', {
    cell: 'app/components/ranking/RankingRow',
    gapY: 6,
    emptyText: '还没有人达成',
    emptyKind: 'ranks',
    width: 630,
    height: 560,
    centerX: 0,
    y: 64,
  }),
]);

export const sample: Sample = {
  list: [{ badge: { rank: 1 }, lbl_name: '芝士就是力量', lbl_detail: '2030-05-01 20:00:00' }],
};
