import { item, label, type Sample } from '../../kit';

export default item('app/view/shengWu/RelicAttributeRow', { width: 204, height: 32, ground: 'night' }, [
  label('lbl_name', { fontSize: 22, x: 12, centerY: 0 }),
  label('lbl_value', { fontSize: 22, color: 'good', x: 76, centerY: 0 }),
]);

export const sample: Sample = { lbl_name: '生命', lbl_value: '+15000' };
