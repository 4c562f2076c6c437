import { item, part } from '../../kit';
import { addMark } from '../../kit/gear';

export default item('app/view/ming/compose/MingComposeItem', { width: 121, height: 121, mouseEnabled: true }, [
  part('app/components/extend/ItemIcon', 'icon', { mouseEnabled: false }),
  addMark(),
]);
