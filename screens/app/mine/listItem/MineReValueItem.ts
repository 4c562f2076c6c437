import { item, label, note, type Sample } from '../../../kit';
import { MINE } from '../../../kit/mine';

export default item(`${MINE}listItem/MineReValueItem`, { width: 200, height: 25, ground: 'paper' }, [
  note('lbl_name', { fontSize: 18, x: 12, maxWidth: 100 }),
  label('lbl_count', { fontSize: 18, right: 10 }),
]);

export const sample: Sample = { lbl_name: '迷雾深处的矿晶锭:', lbl_count: 'x12.34万' };
