import {
  caption,
  group,
  heading,
  item,
  label,
  note,
  type Part,
  panel,
  part,
  type Sample,
  smallItemIcon,
} from '../../kit';

const slot = (n: number): Part =>
  group(`box_buff${n}`, { width: 80, height: 100, x: (n - 1) * 88, y: 28, mouseEnabled: true }, [
    smallItemIcon(`icon${n}`, 72, { centerX: 0, y: 0 }),
    caption(`lbl_count${n}`, { fontSize: 22, color: 'gold', centerX: 0, y: 70 }),
  ]);

export default item('app/view/dungeon/DungeonBuffComp', { width: 256, height: 128, ground: 'night' }, [
  note({ text: '神殿祝福', centerX: 0, y: 0 }),
  ...[1, 2, 3].map(slot),
  panel('paper', 'box_tip', { width: 320, height: 124, right: -10, y: -110, visible: false, mouseEnabled: false }, [
    heading('lbl_bonus', { centerX: 0, y: 24 }),
    part('app/components/base/Progress', 'bar', { width: 170, x: 30, y: 70 }),
    label('lbl_stacks', { fontSize: 22, x: 208, y: 68 }),
  ]),
]);

export const sample: Sample = {
  lbl_count1: '3',
  lbl_count2: '10',
  lbl_count3: '0',
  lbl_bonus: '生命祝福 +30.00%',
  lbl_stacks: '(10/10)',
};
