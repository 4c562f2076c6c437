import { item, label, part, type Sample } from '../../../kit';
import { MINE } from '../../../kit/mine';

export default item(`${MINE}listItem/MineProduceItem`, { width: 110, height: 140, ground: 'paper' }, [
  part('app/components/extend/ItemIcon', 'icon', { scaleX: 110 / 121, scaleY: 110 / 121 }),
  label('lbl_count', { fontSize: 21, centerX: 0, y: 112 }),
]);

export const sample: Sample = { icon: { setItemJSON: { attr: 6, id: 0, num: 0 } }, lbl_count: 'x19.2万' };
