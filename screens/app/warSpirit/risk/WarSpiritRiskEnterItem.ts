import { caption, goldCaption, image, item, redDot, row, type Sample } from '../../../kit';
import { spiritPicture } from '../../../kit/warSpirits';

export default item('app/view/warSpirit/risk/WarSpiritRiskEnterItem', { width: 660, height: 180 }, [
  spiritPicture('ws_risk_2.png', { width: 660, height: 180 }, 'img_art'),
  goldCaption('lbl_title', { fontSize: 38, x: 34, y: 32 }),
  row({ x: 32, y: 104 }, [
    image({ src: 'pack/a__com_main/com_star8.png', width: 40, height: 40 }),
    caption('lbl_stars', { fontSize: 26 }),
  ]),
  image('btn_chest', { src: 'pack/warSpirit/chest.png', width: 84, height: 84, x: 196, y: 82, pressed: true }, [
    redDot('img_red', { right: 2, top: 0 }),
  ]),
  image('img_cleared', { src: 'pack/warSpirit/cleared.png', right: 20, y: 16, visible: false }),
  image('img_lock', { src: 'pack/a__com_ui/com_lock.png', width: 52, height: 52, right: 24, y: 20, visible: false }),
]);

export const sample: Sample = { lbl_title: '第十章', lbl_stars: '30/30' };
