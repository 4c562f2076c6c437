import { caption, group, image, item, itemRed } from '../../kit';
import { addMark } from '../../kit/gear';

const MIDDLE = { centerX: 0, centerY: 0 };

export default item('app/view/ming/MingIcon', { width: 116, height: 116, mouseEnabled: true }, [
  image('img_bg', { width: 116, height: 116 }),
  addMark(),
  group('box_worn', { width: 116, height: 116 }, [
    image('img_frame', MIDDLE),
    image('img_icon', MIDDLE),
    image({ src: 'pack/gear/cast_badge.png', right: 2, bottom: 2 }, [
      caption('lbl_lv', { fontSize: 21, centerX: 0, centerY: -1 }),
    ]),
  ]),
  itemRed({ right: 4, top: 2 }),
]);
