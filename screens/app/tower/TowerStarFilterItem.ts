import { frame, item, label, type Sample } from '../../kit';

export default item(
  'app/view/tower/TowerStarFilterItem',
  { width: 200, height: 50, ground: 'paper', mouseEnabled: true },
  [frame('row'), label('lbl_level', { centerX: 0, centerY: -2 })],
);

export const sample: Sample = { lbl_level: '第12关' };
