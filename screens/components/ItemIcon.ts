import { caption, column, FILL, group, image, item, type Sample, starRow } from '../kit';

export default item('app/components/extend/ItemIcon', { width: 121, height: 121 }, [
  image('img_color', { src: 'pack/itemFrame/item_frame.png', width: 121, height: 121 }),
  image('img_icon', { centerX: 0, centerY: 0 }),
  image('img_hType', { width: 34, height: 34, left: 1, top: 1 }),
  image('img_pType', { width: 34, height: 34, right: 1, top: 1 }),
  column('m_pVStars', { left: 3, top: 7, gap: -7 }),
  ...starRow({ centerX: 0, bottom: 3 }),
  image('img_piece', { right: 0, top: 0 }),
  caption('m_mingLv', { fontSize: 18, right: 10, top: 6 }),
  caption('m_pNum', { fontSize: 22, strokeColor: '#1e2a31', right: 9, bottom: 5 }),
  group('box_flog', { ...FILL, visible: false }, [
    image({ src: 'pack/itemFrame/item_mask.png', ...FILL, tint: 0x070a18, alpha: 0.6 }),
    image('img_flog', { centerX: 0, centerY: 0 }),
  ]),
]);

export const sample: Sample = { m_pNum: '12.34万' };
