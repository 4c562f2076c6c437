import { group, image, item, type Sample } from '../../../kit';
import { MINE, minePicture } from '../../../kit/mine';

export default item(`${MINE}comp/MineCar`, { width: 84, height: 88, mouseEnabled: true }, [
  group('box_cart', { width: 84, height: 88, anchorX: 0.5, anchorY: 1, x: 42, y: 88 }, [
    image('img_load', { width: 84, height: 88 }),
    minePicture('item/mine_car'),
  ]),
  group({ width: 44, height: 48, centerX: 0, y: -34 }, [minePicture('arrow', 'img_arrow', { visible: false })]),
]);

export const sample: Sample = {
  img_load: { src: 'pack/mine/item/mine_item_stage2_1.png' },
  img_arrow: { visible: true },
};
