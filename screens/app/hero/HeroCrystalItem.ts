import { group, image } from '../../kit';
import { gearSlot } from '../../kit/gear';

export default gearSlot('HeroCrystalItem', [
  group('box_glow', { width: 10, height: 10, centerX: 0, centerY: 0, scaleX: 0.4, scaleY: 0.4 }),
  image('img_lock', { src: 'pack/a__com_ui/com_lock2.png', centerX: 0, centerY: 0 }),
]);
