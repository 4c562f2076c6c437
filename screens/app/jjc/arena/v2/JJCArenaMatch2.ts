import { caption, comButton, heading, image, label, list, popup, row, type Sample, swords } from '../../../../kit';

export default popup('app/view/jjc/arena/JJCArenaMatchView2', { title: 1091095, width: 690, height: 796 }, [
  image({ src: 'res/assets/aimages/jjc/challenge.png', left: 30, right: 30, y: 56, height: 130 }, [
    row({ centerX: 0, centerY: 0, gap: 12 }, [
      caption({ text: 1091096 }),
      swords(40),
      caption('lbl_myPower', { fontSize: 30, color: '#ffe08a' }),
    ]),
  ]),
  heading({ text: 1091097, x: 40, y: 200 }),
  list('list', {
    cell: 'app/view/jjc/arena/JJCArenaMatchListItemView2',
    emptyText: 1093005,
    emptyKind: 'people',
    gapY: 6,
    left: 30,
    right: 30,
    y: 242,
    height: 436,
  }),
  label('lbl_free', { x: 44, bottom: 50 }),
  comButton('btn_refresh', { text: 1040006, state: 'blue_small', width: 180, right: 46, bottom: 34 }),
]);

export const sample: Sample = {
  lbl_myPower: '33.7万',
  lbl_free: '今日免费次数：5',
  list: ['月下长歌', '一剑霜寒'].map(lbl_name => ({ lbl_name, lbl_power: '38.62万', lbl_point: '1586' })),
};
