import { FILL, image, item, redDot, type Sample } from '../../kit';

export default item('app/view/roleSet/RoleHeadItem', { width: 118, height: 118, ground: 'paper' }, [
  image({ src: 'pack/itemFrame/item_frame.png', ...FILL }),
  image('img_head', FILL),
  image('img_sel', { src: 'pack/battleSet/bs_g.png', width: 58, height: 52, right: 8, bottom: 8, visible: false }),
  redDot('img_red', { right: -2, top: -4 }),
]);

export const sample: Sample = {
  img_head: { src: 'res/assets/icon/itemIcon/hero3.png' },
  img_sel: { visible: true },
  img_red: { visible: true },
};
