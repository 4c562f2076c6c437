import { part, popup } from '../../kit';
import { gearGrid } from '../../kit/gear';

export default popup('app/view/ming/MingSelect', { title: 2024010, height: 620 }, [
  ...gearGrid('app/view/ming/MingItem', 66, 510),
  part('app/components/pop/ItemEmpty', 'com_empty', { centerX: 0, centerY: 0 }),
]);
