import { image, item, part } from '../../kit';

export default item('app/view/xuanshang/XSHeroCon', { width: 121, height: 121, mouseEnabled: true }, [
  image('img_add', { src: 'pack/xuanshang/xs_slot.png', width: 121, height: 121 }),
  part('app/components/extend/HeroIcon', 'icon', { mouseEnabled: false, visible: false }),
]);
