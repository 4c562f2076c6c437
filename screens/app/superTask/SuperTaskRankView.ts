import { frame, list, popup, rankingList, rich, type Sample } from '../../kit';

export default popup('app/view/superTask/SuperTaskRankView', { title: '试炼排行', width: 700, height: 980 }, [
  list('list_tab', {
    cell: 'app/components/extend/TabItem2',
    direction: 'horizontal',
    selectEnable: true,
    gapX: 8,
    width: 420,
    height: 74,
    x: 44,
    y: 56,
  }),
  rankingList('ranking', { scoreTitle: '层数', width: 630, centerX: 0, top: 128, bottom: 112 }),
  frame('insetPaper', { width: 630, height: 64, centerX: 0, bottom: 36 }, [
    rich('lbl_rank', { wrap: false, width: 290, x: 28, y: 16 }),
    rich('lbl_level', { wrap: false, width: 240, x: 380, y: 16 }),
  ]),
]);

export const sample: Sample = {
  list_tab: ['神圣之路', '瀚海之路', '修罗之路'].map(lbl_text => ({ lbl_text })),
  lbl_rank: { text: '我的排名：未上榜' },
};
