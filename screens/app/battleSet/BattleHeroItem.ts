import { digits, image, item, part, type Sample } from '../../kit';
import { assistMark, strengthBars } from '../../kit/fighter';

export default item('app/view/battleSet/comp/BattleHeroItem', { width: 121, height: 121, ground: 'night' }, [
  image('img_place', { src: 'pack/battleSet/bs_place.png', left: 0, right: 0, top: 0, bottom: 0 }),
  digits('lbl_pos', { font: 'battleSlot', centerX: 0, centerY: 0 }),
  part('app/components/extend/HeroIcon', 'icon', { visible: false }),
  assistMark(),
  strengthBars({ centerX: 0, bottom: -16 }),
]);

export const sample: Sample = { lbl_pos: '5' };
