import { frame, image, item, label, list, type Sample } from '../../kit';

const title = (x: number) =>
  ({ fontSize: 22, color: '#fff0cf', align: 'center', width: 100, x: x - 50, centerY: 0 }) as const;

export default item('app/view/rank/RankTable', { width: 630, height: 872, ground: 'paper' }, [
  image({ src: 'pack/a__com_ui/table_head.png', slice: '12,12,12,12', left: 0, right: 0, height: 40 }, [
    label({ text: '排名', ...title(56) }),
    label({ text: '头像', ...title(154) }),
    label('lbl_levelTitle', { text: '等级', ...title(250) }),
    label({ text: '昵称', ...title(382) }),
    label('lbl_scoreTitle', { text: '关卡', ...title(550) }),
  ]),
  list('list', {
    cell: 'app/view/rank/HangUpRankItem',
    gapY: 6,
    emptyText: '还没有人上榜',
    emptyKind: 'ranks',
    left: 0,
    right: 0,
    top: 48,
    bottom: 56,
  }),
  frame('insetPaper', { left: 0, right: 0, bottom: 0, height: 50 }, [
    label('lbl_own', { fontSize: 25, centerX: 0, centerY: 0 }),
  ]),
]);

export const sample: Sample = {
  list: [{ badge: { rank: 1 }, lbl_name: '芝士就是力量', lbl_score: '48-10' }],
  lbl_own: '我的排名：128',
};
