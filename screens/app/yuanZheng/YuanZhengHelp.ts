import { funcTabs, list, popup, type Sample } from '../../kit';
import { sample as hero } from './YuanZhengHelpListItem';

export default popup('app/view/yuanZheng/YuanZhengHelp', { title: 1100027, width: 670, height: 930 }, [
  funcTabs(50, 2),
  list('list', {
    emptyKind: 'people',
    cell: 'app/view/yuanZheng/YuanZhengHelpListItem',
    gapY: 8,
    width: 600,
    centerX: 0,
    top: 134,
    bottom: 32,
  }),
]);

export const sample: Sample = { list: [hero, hero, hero] };
