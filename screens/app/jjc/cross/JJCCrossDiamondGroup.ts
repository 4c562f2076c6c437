import { caption, frame, group, image, list, part, row, type Sample, titlePlate } from '../../../kit';
import { CROSS, crossPage } from '../../../kit/crossArena';

export default crossPage('JJCCrossDiamondGroupView', 'jjc_cross', [
  frame('inset', { x: 2, y: 96, width: 746, height: 646, alpha: 0.5 }),
  group({ left: 0, right: 0, y: 64, height: 34 }, [titlePlate('lbl_stage', '')]),
  part(`${CROSS}JJCCrossKingView`, 'bracket', { y: 104 }),
  row({ centerX: 0, y: 654, gap: 6 }, [
    caption({ text: '点击', fontSize: 22 }),
    image({ src: 'pack/jjc/replay.png', width: 32, height: 32 }),
    caption({ text: '可查看战斗回放', fontSize: 22 }),
  ]),
  caption('lbl_myPair', { fontSize: 26, color: '#ffe08a', centerX: 0, y: 700 }),
  list('list', {
    cell: `${CROSS}JJCCrossDiamondListItemView`,
    emptyText: '对阵还没有公布',
    emptyKind: 'people',
    gapY: 10,
    x: 12,
    y: 754,
    width: 726,
    height: 444,
  }),
]);

export const sample: Sample = { lbl_stage: '王者赛即将开赛', lbl_myPair: '我在第2场' };
