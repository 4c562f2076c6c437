import { frame, group, image, item, label, type Sample } from '../kit';

const KEY = { width: 46, height: 46, pressed: true } as const;

export default item('app/components/extend/Selector', { width: 260, height: 46 }, [
  group('box_num', { left: 36, right: 36, top: 3, height: 40, mouseEnabled: true }, [
    { ...frame('insetPaper', {}, [label('lbl_num', { text: '1', centerX: 0, centerY: 0 })]), ground: 'paper' },
  ]),
  image('btn_reduce', { src: 'pack/a__com_ui/com_sub1.png', ...KEY, x: 0, y: 0 }),
  image('btn_plus', { src: 'pack/a__com_ui/com_add1.png', ...KEY, x: 214, y: 0 }),
]);

export const sample: Sample = { lbl_num: '99' };
