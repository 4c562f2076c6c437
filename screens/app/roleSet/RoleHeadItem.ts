import { FILL, image, item, type Sample } from '../../kit';

export default item('app/view/roleSet/RoleHeadItem', { width: 118, height: 118, ground: 'paper' }, [
  image({ src: 'pack/itemFrame/item_frame.png', ...FILL }),
  image('img_head', FILL),
  image('img_sel', { src: 'pack/battleSet/bs_g.png', width: 58, height: 52, right: 8, bottom: 8, visible: false }),
  image('img_red', { src: 'pack/a__com_main/com_red.png', right: -2, top: -4, visible: false }),
]);

export const sample: Sample = {
  img_head: { src: 'res/assets/icon/itemIcon/hero3.png' },
  img_sel: { visible: true },
  img_red: { visible: true },
};
