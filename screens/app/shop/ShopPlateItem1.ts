import { image, item, part } from '../../kit';

export default item('app/view/shop/ShopPlateItemView1', { width: 724, height: 256 }, [
  image({ src: 'pack/shop/plate.png', slice: '24,24,30,24', left: 0, right: 0, top: 0, bottom: 0 }),
  part('app/view/shop/ShopPlateItemView', 'row', { x: 11, y: 9 }),
]);
