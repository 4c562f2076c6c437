import { group, image, item, part } from '../../kit';

export default item('app/view/reward/TurnRewardItem', { width: 120, height: 120 }, [
  group({ width: 121, height: 121, x: 6, y: 6, scaleX: 0.9, scaleY: 0.9 }, [
    image('img_back', { src: 'pack/reward/cell_back.png', width: 121, height: 121 }),
    part('app/components/extend/ItemIcon', 'icon', { visible: false }),
  ]),
]);
