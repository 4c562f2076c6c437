import { caption, image } from '../../kit';
import { gearSlot } from '../../kit/gear';

export default gearSlot('HeroEquipItem', [
  image('img_spirit', { src: 'pack/gear/cast_badge.png', right: 4, y: 8, visible: false }, [
    caption('lbl_spirit', { fontSize: 21, centerX: 0, centerY: -1 }),
  ]),
]);
