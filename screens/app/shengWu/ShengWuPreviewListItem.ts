import { frame, heading, image, item, label, note, row, type Sample } from '../../kit';

const gain = (i: number) => {
  const place = { x: 284 + 186 * (i % 2), y: 20 + 38 * Math.floor(i / 2) };
  return row({ ...place, gap: 8 }, [
    note(`lbl_name${i}`, { fontSize: 22, maxWidth: 92 }),
    label(`lbl_value${i}`, { fontSize: 22 }),
  ]);
};

export default item('app/view/shengWu/ShengWuPreviewListItem', { width: 660, height: 110, ground: 'paper' }, [
  frame('row'),
  image('img_relic', { src: 'res/assets/shengWu/relic_1.png', width: 90, height: 90, x: 12, y: 8 }),
  heading('lbl_title', { x: 108, centerY: -2, width: 168, wrap: true }),
  ...[0, 1, 2, 3].map(gain),
]);

const longest = { lbl_name0: '暴击伤害', lbl_value0: '+18.0%', lbl_name1: '暴击伤害减免', lbl_value1: '+18.0%' };
export const sample: Sample = { lbl_title: '永夜不熄的火炬30阶', ...longest };
