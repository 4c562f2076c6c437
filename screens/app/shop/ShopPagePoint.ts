import { image, item } from '../../kit';

const SIZE = { width: 30, height: 30 };

export default item('app/view/shop/ShopPagePoint', { ...SIZE, mouseEnabled: true }, [
  image({ src: 'pack/shop/point.png', ...SIZE }),
  image('img_selected', { src: 'pack/shop/point_on.png', ...SIZE, visible: false }),
]);
