import { image, item, type Sample } from '../../kit';

const MIDDLE = { centerX: 0, centerY: 0 };

export default item('app/view/xukongFZ/XuKongCampItem', { width: 64, height: 64 }, [
  image('img_chosen', { src: 'pack/a__effects/ring.png', width: 66, height: 66, tint: 0xffd24a, ...MIDDLE }),
  image('img_icon', { width: 54, height: 54, ...MIDDLE }),
]);

export const sample: Sample = { img_icon: { src: 'pack/heroType/big_heroType_1.png' } };
