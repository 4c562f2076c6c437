import { digits, image, item, part, type Sample } from '../../kit';

export default item('app/view/teamCopy/TeamHeroSetItem', { width: 121, height: 121 }, [
  part('app/components/extend/HeroIcon', 'icon'),
  image('img_cover', { src: 'pack/battleSet/bs_cover.png', width: 121, height: 121, visible: false }, [
    digits('lbl_pos', { font: 'battlePos', centerX: 0, centerY: 0 }),
  ]),
]);

export const sample: Sample = { icon: { setData: { cardId: 1160105, level: 240, star: 5 } } };
