import { item, label, row, type Sample } from '../../kit';

export default item('app/view/shengWu/RelicAttributeRow', { width: 204, height: 32, ground: 'night' }, [
  row({ x: 12, centerY: 0, gap: 12 }, [
    label('lbl_name', { fontSize: 22, maxWidth: 100 }),
    label('lbl_value', { fontSize: 22, color: 'good' }),
  ]),
]);

export const sample: Sample = { lbl_name: '暴击伤害减免', lbl_value: '+12.5%' };
