import { image, item, part } from '../../kit';
import { addMark } from '../../kit/gear';

export default item('app/view/ming/compose/MingComposeItem', { width: 121, height: 121, mouseEnabled: true }, [
  image('img_socket', { src: 'pack/gear/socket.png', centerX: 0, centerY: 0 }),
  part('app/components/extend/ItemIcon', 'icon', { mouseEnabled: false, visible: false }),
  addMark(),
]);
