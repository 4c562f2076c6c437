import { column, comButton, group, heading, image, item, label, note, part, row, type Sample } from '../../kit';

const picture = (name: string): string => `pack/xuanshang/${name}.png`;

const stars = Array.from({ length: 7 }, () => image({ src: picture('xs_starIcon'), width: 28, height: 26 }));

export default item('app/view/xuanshang/XSTaskItem', { width: 668, height: 183, ground: 'paper' }, [
  image('img_bg', { src: picture('xs_note'), width: 668, height: 183, mouseEnabled: true }),
  image('img_plate', { src: picture('xs_task1'), x: 0, y: 14, width: 236, height: 42, mouseEnabled: false }, [
    group('box_shine', { x: 114, y: 21 }),
    row('box_stars', { gap: 0, height: 26, centerX: -4, centerY: -1 }, stars),
  ]),
  heading('lbl_name', { x: 250, y: 20, fontSize: 27, maxWidth: 326, mouseEnabled: false }),
  group('btn_lock', { width: 76, height: 68, right: 8, y: 4, mouseEnabled: true, pressed: true }, [
    image('img_lock', { src: picture('xs_lock'), width: 48, height: 48, centerX: 0, centerY: 0 }),
  ]),
  part('app/components/extend/ItemIcon', 'icon', { x: 26, y: 64, scaleX: 0.82, scaleY: 0.82 }),
  part('app/components/base/Progress', 'bar', { x: 144, y: 100, width: 280, height: 30, mouseEnabled: false }),
  column('box_duration', { centerX: 212, y: 82, gap: 4, align: 'center', mouseEnabled: false }, [
    row([image({ src: picture('xs_clock'), width: 32, height: 32 }), label('lbl_duration')]),
    note({ text: '点击派遣英雄' }),
  ]),
  comButton('btn_speed', { kind: 'IconButton', text: 1050005, state: 'blue', width: 200, right: 24, y: 86 }),
  comButton('btn_submit', { text: 1050006, state: 'yellow', width: 200, right: 24, y: 86 }),
]);

export const sample: Sample = {
  lbl_name: '剿灭芦苇荡的水匪',
  icon: { setItemJSON: { attr: 7, id: 0, num: 45 } },
  box_duration: { visible: false },
  btn_submit: { visible: false },
};
