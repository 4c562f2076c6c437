import { FILL, group, image, item, redDot, rich, type Sample } from '../../kit';

export default item('app/view/roleSet/RoleSpHeadItem', { width: 210, height: 158, ground: 'paper' }, [
  group('box_head', { width: 118, height: 118, centerX: 0, y: 0, pressed: true }, [
    image('img_frame', FILL),
    image('img_head', FILL),
    image('img_sel', { src: 'pack/battleSet/bs_g.png', width: 58, height: 52, right: 8, bottom: 8, visible: false }),
    redDot('img_red', { right: -2, top: -4 }),
  ]),
  rich('lbl_time', { width: 210, fontSize: 20, align: 'center', color: 'note', y: 126 }),
]);

export const sample: Sample = {
  img_frame: { src: 'pack/itemFrame/item_frame_5.png' },
  img_head: { src: 'res/assets/icon/itemIcon/head_sp1.png' },
  lbl_time: '剩余2天 03:15:20',
};
