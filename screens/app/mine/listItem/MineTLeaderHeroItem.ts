import { caption, digits, frame, image, item, part } from '../../../kit';
import { MINE } from '../../../kit/mine';

export default item(`${MINE}listItem/MineTLeaderHeroItem`, { width: 121, height: 121, mouseEnabled: true }, [
  part('app/components/extend/HeroIcon', 'icon'),
  image('img_cover', { src: 'pack/battleSet/bs_cover.png', width: 121, height: 121, visible: false }, [
    digits('lbl_pos', { font: 'battlePos', centerX: 0, centerY: 0 }),
  ]),
  frame('namePlate', 'img_busy', { width: 121, height: 36, y: 44, visible: false }, [
    caption({ text: 1150038, fontSize: 20, centerX: 0, centerY: -2 }),
  ]),
]);
