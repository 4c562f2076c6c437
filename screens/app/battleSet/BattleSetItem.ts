import { caption, digits, frame, image, item, part, type Sample } from '../../kit';
import { assistMark, strengthBars } from '../../kit/fighter';

export default item('app/view/battleSet/comp/BattleSetItem', { width: 121, height: 145, ground: 'paper' }, [
  part('app/components/extend/HeroIcon', 'icon'),
  image('img_cover', { src: 'pack/battleSet/bs_cover.png', width: 121, height: 121, visible: false }, [
    digits('lbl_pos', { font: 'battlePos', centerX: 0, centerY: 0 }),
  ]),
  strengthBars({ centerX: 0, y: 119 }),
  frame('namePlate', 'img_mark', { width: 121, height: 36, y: 33, visible: false }, [
    caption('lbl_mark', { fontSize: 20, centerX: 0, centerY: -2 }),
  ]),
  assistMark(),
]);

export const sample: Sample = {
  img_cover: { visible: true },
  lbl_pos: '3',
  icon: { setData: { cardId: 1160105, level: 240, star: 5 } },
};
