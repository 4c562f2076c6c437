import { caption, comButton, frame, group, heading, image, item, rich, type Sample } from '../../kit';

export default item('app/view/battleSet/comp/TotemSelectItem', { width: 640, height: 180, ground: 'paper' }, [
  frame('row', { left: 0, right: 0, top: 4, bottom: 4 }),
  image('img_frame', { src: 'pack/itemFrame/item_frame_4.png', width: 104, height: 104, x: 22, y: 38 }, [
    image('img_icon', { width: 84, height: 84, centerX: 0, centerY: 0 }),
    caption('lbl_lv', { fontSize: 22, right: 10, bottom: 6 }),
  ]),
  group('img_look', { x: 92, y: 16, width: 56, height: 56, mouseEnabled: true, pressed: true }, [
    image({ src: 'pack/battleSet/bs_lens.png', centerX: 0, centerY: 0 }),
  ]),
  heading('lbl_name', { x: 150, y: 24 }),
  rich('lbl_desc', { x: 150, y: 62, width: 300, fontSize: 21, leading: 4, color: 'note' }),
  comButton('btn_use', { right: 20, centerY: 0 }),
  frame('namePlate', 'img_busy', { width: 130, height: 36, x: 9, y: 72, visible: false }, [
    caption('lbl_busy', { fontSize: 18, centerX: 0, centerY: -2 }),
  ]),
]);

export const sample: Sample = {
  img_icon: { src: 'res/assets/icon/totemIcon/totem_1_1.png' },
  lbl_lv: '7',
  lbl_name: '星角鹿 (7级)',
  lbl_desc: '治疗全体己方英雄，恢复相当于攻击力210%的生命',
  btn_use: { text: '前往激活', currentState: 'blue_small' },
};
