import { caption, comButton, frame, group, heading, image, item, part, rich } from '../../../kit';
import { MINE } from '../../../kit/mine';

export default item(`${MINE}listItem/MineSelectTotemItem`, { width: 640, height: 180, ground: 'paper' }, [
  frame('row', { left: 0, right: 0, top: 4, bottom: 4 }),
  part('app/components/extend/TotemIcon', 'icon', { x: 18, centerY: 0 }),
  group('img_look', { x: 92, y: 12, width: 56, height: 56, mouseEnabled: true, pressed: true }, [
    image({ src: 'pack/battleSet/bs_lens.png', centerX: 0, centerY: 0 }),
  ]),
  heading('lbl_name', { fontSize: 24, x: 154, y: 22 }),
  rich('lbl_desc', { x: 154, y: 62, width: 300, fontSize: 21, leading: 4, color: 'note' }),
  comButton('btn_use', { right: 20, centerY: 10 }),
  frame('namePlate', 'img_busy', { width: 130, height: 36, x: 9, y: 72, visible: false }, [
    caption({ text: 1150038, fontSize: 18, centerX: 0, centerY: -2 }),
  ]),
]);
