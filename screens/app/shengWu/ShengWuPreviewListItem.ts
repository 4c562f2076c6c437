import { frame, heading, image, item, label, note, type Sample } from '../../kit';

const gain = (i: number) => {
  const x = 310 + 174 * (i % 2);
  const y = 20 + 38 * Math.floor(i / 2);
  return [note(`lbl_name${i}`, { fontSize: 22, x, y }), label(`lbl_value${i}`, { fontSize: 22, x: x + 54, y })];
};

export default item('app/view/shengWu/ShengWuPreviewListItem', { width: 660, height: 110, ground: 'paper' }, [
  frame('row'),
  image('img_relic', { src: 'res/assets/shengWu/relic_1.png', width: 90, height: 90, x: 12, y: 8 }),
  heading('lbl_title', { x: 108, centerY: -2 }),
  ...[0, 1, 2, 3].flatMap(gain),
]);

export const sample: Sample = { lbl_title: '不熄之炬30阶', lbl_name0: '生命', lbl_value0: '+18.0%' };
