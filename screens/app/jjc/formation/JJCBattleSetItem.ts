import { digits, image, item, part, type Sample } from '../../../kit';

export default item('app/view/jjc/formation/JJCBattleSetItem', { width: 121, height: 121, ground: 'paper' }, [
  part('app/components/extend/HeroIcon', 'icon'),
  image('img_cover', { src: 'pack/battleSet/bs_cover.png', width: 121, height: 121, visible: false }, [
    digits('lbl_pos', { font: 'battlePos', centerX: 0, centerY: 0 }),
    image('img_team', { src: 'pack/jjc/jjc_team_1.png', width: 40, height: 40, right: 0, top: 0 }),
  ]),
]);

export const sample: Sample = {
  img_cover: { visible: true },
  lbl_pos: '3',
  icon: { setData: { cardId: 1160105, level: 240, star: 5 } },
};
