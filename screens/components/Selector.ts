import { caption, frame, group, image, item, type Sample } from '../kit';

const KEY = { width: 46, height: 46, pressed: true } as const;

export default item('app/view/bag/comp/Selector', { width: 260, height: 46 }, [
  image('btn_reduce', { src: 'pack/a__com_ui/com_sub1.png', ...KEY, x: 0, y: 0 }),
  group('box_num', { x: 54, width: 152, height: 46, mouseEnabled: true }, [
    frame('inset', {}, [caption('lbl_num', { text: '1', fontSize: 26, centerX: 0, centerY: -1 })]),
  ]),
  image('btn_plus', { src: 'pack/a__com_ui/com_add1.png', ...KEY, x: 214, y: 0 }),
]);

export const sample: Sample = { lbl_num: '99' };
