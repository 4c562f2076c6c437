import { comButton, frame, group, heading, item, note, part, type Sample } from '../../kit';

export default item('app/view/stronger/StrongerFormItem', { width: 640, height: 180, ground: 'paper' }, [
  frame('row'),
  heading('lbl_name', { x: 20, y: 10 }),
  note('lbl_des', { wrap: true, maxLines: 1, width: 600, x: 20, y: 46 }),
  group(
    'box_heroes',
    { x: 16, y: 82, width: 490, height: 80 },
    [0, 1, 2, 3, 4, 5].map(i =>
      part('app/components/extend/HeroIcon', { x: 82 * i, scaleX: 0.65, scaleY: 0.65, mouseEnabled: true }),
    ),
  ),
  comButton('btn_view', { text: '查看', state: 'blue_small', width: 112, right: 14, y: 92 }),
]);

export const sample: Sample = { lbl_name: '潮汐控场', lbl_des: '以潮汐英雄为核心，堆高速度，抢先打乱对手。' };
