import {
  backdrop,
  caption,
  comButton,
  digits,
  fixedPage,
  frame,
  group,
  image,
  label,
  list,
  panel,
  part,
  row,
  type Sample,
  swords,
  view,
} from '../../../../kit';

const BOX_STEP = 160;

const standing = group({ width: 622, height: 240, centerX: 0, bottom: 978 }, [
  panel('night', { width: 622, height: 148 }, [
    label({ text: '排名', color: 'note', centerX: -200, y: 24 }),
    digits('lbl_rank', { font: 'battlePos', rowSpace: -4, centerX: -200, y: 60 }),
    label({ text: '积分', color: 'note', centerX: 200, y: 24 }),
    digits('lbl_point', { font: 'battleSlot', rowSpace: -6, centerX: 200, y: 60 }),
  ]),
  part('app/components/extend/HeadComp', 'head', { x: 245, y: 0, scaleX: 1.1, scaleY: 1.1 }),
  frame('namePlate', { width: 300, height: 42, centerX: 0, y: 148 }, [
    row({ centerX: 0, centerY: 0 }, [swords(34), caption('lbl_power', { color: '#ffe9a8' })]),
  ]),
  caption('lbl_best', { fontSize: 22, color: '#fff3cf', centerX: 0, y: 198, visible: false }),
]);

const week = frame('inset', { width: 726, height: 156, centerX: 0, bottom: 734 }, [
  caption('lbl_week', { fontSize: 23, color: '#ffe9a8', x: 24, y: 8 }),
  part('app/components/base/Progress', 'bar_week', { x: 24, y: 120, width: 4 * BOX_STEP }),
  ...[0, 1, 2, 3].map(i =>
    part('app/view/jjc/arena/JJCArenaBoxView', `box_${i}`, { x: (i + 1) * BOX_STEP - 16, y: 40, visible: false }),
  ),
]);

const WAY = { state: 'blue_small', width: 200 } as const;

export default view('app/view/jjc/arena/JJCArenaMainView2', [
  backdrop('bg/jjc_ladder.jpg'),
  fixedPage([
    standing,
    week,
    row({ x: 24, bottom: 658, gap: 12 }, [
      comButton('btn_reward', { text: 1091088, ...WAY }),
      comButton('btn_record', { text: 1091089, ...WAY }),
      comButton('btn_defence', { text: 1091090, ...WAY }),
    ]),
    panel('paper', { width: 738, height: 516, centerX: 0, bottom: 120 }, [
      list('list_rank', {
        cell: 'app/view/jjc/arena/JJCArenaRankListItemView2',
        gapY: 4,
        left: 22,
        right: 22,
        top: 18,
        bottom: 20,
      }),
    ]),
  ]),
  group('box_foot', { width: 540, centerX: -105, bottom: 0, height: 112 }, [
    frame('counter', { x: 34, width: 146, height: 44, centerY: 0 }, [
      image('img_ticket', { x: -18, width: 60, height: 60, centerY: 0 }),
      caption('lbl_ticket', { centerX: 16, centerY: 0 }),
    ]),
    comButton('btn_fight', {
      kind: 'ComBigButton',
      text: 1100016,
      state: 'yellow',
      width: 320,
      x: 215,
      centerY: 0,
    }),
  ]),
]);

export const sample: Sample = {
  lbl_rank: '128',
  lbl_point: '1486',
  lbl_power: '1286.4万',
  lbl_best: { text: '历史最高：第96名', visible: true },
  lbl_week: '本周已挑战12次',
  lbl_ticket: '16',
  list_rank: ['月下长歌', '一剑霜寒', '南山有狐', '石楠谷主'].map((lbl_name, i) => ({
    badge: { rank: i + 1 },
    lbl_name,
    lbl_power: '386.24万',
    lbl_point: `${1986 - 40 * i}`,
  })),
};
