import { frame, list, PODIUM, podium, popup, rich, type Sample } from '../../kit';

export default popup('app/view/dungeon/DungeonRankView', { title: '排名', width: 690, height: 900 }, [
  podium(58),
  list('list', {
    cell: 'app/view/dungeon/DungeonRankItem',
    gapY: 6,
    width: 630,
    centerX: 0,
    top: 58 + PODIUM,
    bottom: 112,
    emptyText: '还没有人上榜',
    emptyKind: 'ranks',
  }),
  frame('insetPaper', { left: 30, right: 30, bottom: 34, height: 66 }),
  rich('lbl_rank', { fontSize: 26, wrap: false, x: 64, bottom: 50 }),
  rich('lbl_level', { fontSize: 26, wrap: false, x: 420, bottom: 50 }),
]);

export const sample: Sample = { lbl_rank: '我的排名:未上榜', lbl_level: '精英守卫:25' };
