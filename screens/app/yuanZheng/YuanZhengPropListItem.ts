import type { Sample } from '../../kit';
import { strengthBars } from '../../kit/fighter';
import { heroChoiceCell } from '../../kit/heroChoice';

export default heroChoiceCell('app/view/yuanZheng/YuanZhengPropListItemView', 106, [
  strengthBars({ x: 2, y: 120, visible: true }),
]);

export const sample: Sample = { icon: { setHeroCardId: 1160105 } };
