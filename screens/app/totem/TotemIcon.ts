import { caption, image, item, type Sample } from '../../kit';

export default item('app/components/extend/TotemIcon', { width: 121, height: 121 }, [
  image('img_frame', { src: 'pack/itemFrame/item_frame_gray.png', left: 0, right: 0, top: 0, bottom: 0 }),
  image('img_icon', { width: 97, height: 97, centerX: 0, centerY: 0 }),
  caption('lbl_lv', { fontSize: 22, right: 12, bottom: 8 }),
]);

export const sample: Sample = { setData: { id: 2, activeLv: 12, passives: [] } };
