import { item, note, part, type Sample } from '../../kit';

export default item('app/view/fountain/FounLogItem', { width: 680, height: 30, ground: 'paper' }, [
  part<object>('app/components/base/ARichText', 'lbl_text', { fontSize: 21, color: 'text', x: 8, y: 2, width: 540 }),
  note('lbl_time', { right: 8, centerY: 0 }),
]);

export const sample: Sample = { lbl_text: '月下长歌 获得了 高级召唤券 ×3', lbl_time: '05-01 20:15' };
