import { frame, image, type Sample, towerRow } from '../../kit';

export default towerRow('app/view/tower/TowerEternityItem', 'floor2', [
  frame(
    'inset',
    'box_star',
    { width: 144, height: 48, x: 488, y: 226 },
    [0, 1, 2].map(i => image({ src: 'pack/tower/tower_star2.png', x: 9 + 42 * i, y: 3 })),
  ),
]);

export const sample: Sample = { lbl_level: '12' };
