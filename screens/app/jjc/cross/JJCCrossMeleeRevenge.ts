import { popup } from '../../../kit';
import { CROSS, rowsOf } from '../../../kit/crossArena';

export default popup(`${CROSS}JJCCrossMeleeRevengeView`, { title: 1091027, width: 690, height: 860 }, [
  rowsOf('JJCCrossMeleeRevengeListItemView', '还没有乱斗记录', 32, 'records'),
]);
