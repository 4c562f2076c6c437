import { frame, image, item, label, type Sample } from '../kit';

export default item('app/components/extend/ItemNum', { width: 170, height: 46 }, [
  frame('counter', { top: 3, bottom: 3 }),
  image('img_icon', { width: 44, height: 44, left: 0, centerY: 0 }),
  label('lbl_num', { centerX: 0, centerY: 0, maxWidth: 78 }),
  image('img_add', { src: 'pack/a__com_ui/com_add1.png', width: 46, height: 46, right: 0, top: 0, pressed: true }),
]);

export const sample: Sample = { setIcon: { attr: 2, id: 11021 }, setNum: 12 };
