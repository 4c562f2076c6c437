import { item, label, type Sample, sprite } from '../kit';

export default item('app/components/base/ACheckBox', { width: 200, height: 40, ground: 'paper' }, [
  sprite('checkBox', 'bg', { centerY: 0 }),
  sprite('tick', 'img_check', { centerY: 0, visible: false }),
  label('lbl_label', { fontSize: 22, x: 46, centerY: 0 }),
]);

export const sample: Sample = { text: '今日不再提示', check: true };
