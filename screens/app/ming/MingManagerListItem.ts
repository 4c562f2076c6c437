import { group, part } from '../../kit';
import { managerCell } from '../../kit/gear';

export default managerCell('app/view/ming/MingManagerListItem', [
  group(
    'box_slots',
    { x: 130, y: 18, width: 496, height: 96 },
    [0, 1, 2, 3, 4].map(i => part('app/view/ming/MingIcon', { x: 100 * i, scaleX: 0.82, scaleY: 0.82 })),
  ),
]);
