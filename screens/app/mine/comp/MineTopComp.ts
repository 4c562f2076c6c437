import { caption, frame, item, label, part, row, type Sample, sprite } from '../../../kit';
import { MINE } from '../../../kit/mine';

export default item(`${MINE}comp/MineTopComp`, { width: 738, height: 184, mouseEnabled: true, ground: 'night' }, [
  frame('night'),
  row(
    'box_icons',
    { gap: 16, x: 26, y: 24 },
    [1, 2, 3].map(() => part(`${MINE}comp/MineIcon`)),
  ),
  frame('inset', { width: 322, height: 68, x: 390, y: 24 }, [
    label({ text: 1151013, fontSize: 22, color: '#b9c5e8', x: 18, centerY: 0 }),
    caption('lbl_robs', { fontSize: 34, centerX: 44, centerY: -1 }),
  ]),
  sprite('more', 'btn_buy', { width: 56, height: 56, x: 648, y: 30, pressed: true }),
  label('lbl_paidRobs', { fontSize: 22, color: '#b9c5e8', x: 408, y: 112 }),
]);

export const sample: Sample = { lbl_robs: '10', lbl_paidRobs: '掠夺奖励次数 5/5' };
