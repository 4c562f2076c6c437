import { caption, frame, group, image, item, label, list, part, type Sample } from '../kit';

const TITLE = { fontSize: 22, color: '#fff0cf', centerY: 0 } as const;
const ROW = 'app/components/ranking/RankingRow';

export default item('app/components/ranking/RankingList', { width: 630, height: 660, ground: 'paper' }, [
  image({ src: 'pack/a__com_ui/table_head.png', slice: '12,12,12,12', left: 0, right: 0, height: 40 }, [
    label({ text: '排名', ...TITLE, x: 34 }),
    label({ text: '头像', ...TITLE, x: 131 }),
    label('lbl_scoreTitle', { text: '积分', ...TITLE, align: 'center', width: 150, right: 8 }),
  ]),
  list('list', {
    cell: ROW,
    gapY: 6,
    emptyText: '还没有人上榜',
    emptyKind: 'ranks',
    left: 0,
    right: 0,
    top: 48,
    bottom: 0,
  }),
  group('box_own', { left: 0, right: 0, bottom: 0, height: 146, visible: false }, [
    frame('inset', { left: -6, right: -6, top: 0, bottom: -4 }),
    caption({ text: '我的排名', fontSize: 22, color: '#fbeb9f', centerX: 0, y: 6 }),
    part(ROW, 'ownRow', { left: 0, right: 0, bottom: 0 }),
  ]),
]);

const entry = (rank: number, name: string, score: string): Sample => ({
  rank,
  rid: 0,
  name,
  head: 10001 + (rank % 7),
  headFrame: 1,
  level: 99 - (rank % 40),
  score,
  ...(rank % 2 === 1 && { detail: '石楠骑士团' }),
});

export const sample: Sample = {
  scoreTitle: '关卡',
  show: {
    entries: ['月下长歌', '一剑霜寒', '南山有狐', '石楠谷主'].map((name, i) => entry(i + 1, name, `48-${10 - i}`)),
    own: entry(128, '沼地的旅人', '12-4'),
  },
};
