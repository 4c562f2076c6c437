import { part, relicPanel, type Sample } from '../../kit';

export default relicPanel('app/view/shengWu/ShengWuLevelUp', { gains: 2200004, rank: 2200005, max: 2200012 }, [
  part('app/components/base/Progress', 'progress', { x: 276, y: 72, width: 402 }),
]);

export const sample: Sample = { lbl_rank: 'Lv.12', lbl_cost0: '34', lbl_cost1: '2.9万' };
