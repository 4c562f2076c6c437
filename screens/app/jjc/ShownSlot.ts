import { image, item, part } from '../../kit';

export default item('app/view/jjc/ShownSlot', { width: 121, height: 121 }, [
  part('app/components/extend/ItemIcon', 'icon'),
  image('img_empty', { width: 96, height: 96, centerX: 0, centerY: 0, alpha: 0.6, visible: false }),
]);
