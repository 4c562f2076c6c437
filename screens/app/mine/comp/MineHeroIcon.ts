import { caption, group, item, part, sprite } from '../../../kit';
import { MINE, minePicture } from '../../../kit/mine';

const SQUARE = { width: 94, height: 94 };

export default item(`${MINE}comp/MineHeroIcon`, { width: 94, height: 116, mouseEnabled: true }, [
  part('app/components/extend/HeroIcon', 'icon', { scaleX: 94 / 121, scaleY: 94 / 121 }),
  minePicture('secret', 'img_secret', { ...SQUARE, visible: false }),
  part('app/components/base/Progress', 'bar_hp', { width: 94, height: 20, y: 96, visible: false }),
  group('box_fallen', { ...SQUARE, visible: false }, [
    sprite('black', { ...SQUARE, alpha: 0.6 }),
    caption({ text: 1150039, fontSize: 22, centerX: 0, centerY: 0 }),
  ]),
]);
