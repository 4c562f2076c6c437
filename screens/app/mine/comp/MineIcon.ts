import { caption, group, image, item, label, type Sample } from '../../../kit';
import { MINE, minePicture } from '../../../kit/mine';

const SQUARE = { width: 104, height: 104 };

export default item(`${MINE}comp/MineIcon`, { width: 104, height: 134, mouseEnabled: true, ground: 'night' }, [
  image('img_frame', { src: 'pack/itemFrame/item_frame_gray.png', ...SQUARE }, [
    image('img_icon', { src: 'pack/a__com_ui/com_add2.png', centerX: 0, centerY: 0 }),
    caption('lbl_name', { fontSize: 20, centerX: 0, y: 74 }),
    minePicture('selected', 'img_select', { centerX: 0, centerY: 0, visible: false }),
  ]),
  group('box_lock', { ...SQUARE, visible: false }, [
    minePicture('lock', '', { centerX: 0, y: 14 }),
    caption('lbl_lock', { fontSize: 22, color: '#ffe3a0', centerX: 0, y: 66 }),
  ]),
  label('lbl_state', { fontSize: 20, centerX: 0, y: 108 }),
]);

export const sample: Sample = {
  img_icon: { src: 'pack/mine/mine_icon2.png' },
  lbl_name: '黄金矿',
  lbl_state: '生产中',
};
