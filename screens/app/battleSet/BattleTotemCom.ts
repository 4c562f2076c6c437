import { caption, image, item, redDot, type Sample } from '../../kit';

export default item('app/view/battleSet/comp/BattleTotemCom', { width: 104, height: 138, ground: 'night' }, [
  image('img_frame', { src: 'pack/itemFrame/item_frame_gray.png', width: 104, height: 104, pressed: true }, [
    image('img_icon', { src: 'pack/hero/hero_add.png', width: 62, height: 66, centerX: 0, centerY: 0 }),
    caption('lbl_lv', { fontSize: 22, right: 10, bottom: 6 }),
    redDot('img_red', { right: -8, top: -8 }),
    image('img_team', { left: -6, top: -6, visible: false }),
  ]),
  caption('lbl_des', { fontSize: 22, color: '#fff3cf', centerX: 0, y: 108 }),
]);

export const sample: Sample = {
  img_frame: { src: 'pack/itemFrame/item_frame_5.png' },
  img_icon: { src: 'res/assets/icon/totemIcon/totem_2_1.png', width: 84, height: 84 },
  lbl_lv: '12',
  lbl_des: '图腾',
  img_red: { visible: true },
};
