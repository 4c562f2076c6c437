import {
  column,
  frame,
  group,
  image,
  item,
  label,
  note,
  type Part,
  part,
  row,
  type Sample,
  swords,
} from '../../../kit';
import { CROSS } from '../../../kit/crossArena';

const side = (name: string, x: number): Part[] => [
  part('app/components/extend/HeadComp', `head_${name}`, { x: x - 38, y: 14, scaleX: 0.62, scaleY: 0.62 }),
  label(`lbl_${name}`, { fontSize: 21, align: 'center', x: x - 80, width: 160, y: 96 }),
];

export default item(`${CROSS}JJCCrossMeleeRevengeListItemView`, { width: 630, height: 136, ground: 'paper' }, [
  frame('row'),
  image('img_result', { src: 'pack/jjc/jjc_win_1.png', x: 12, centerY: -2 }),
  ...side('left', 160),
  group({ x: 218, y: 28 }, [swords(48)]),
  ...side('right', 324),
  column({ x: 412, centerY: -2, gap: 8 }, [row([note({ text: '积分' }), label('lbl_point')]), note('lbl_time')]),
  image('btn_replay', { src: 'pack/jjc/replay.png', width: 64, height: 64, right: 18, centerY: -2, pressed: true }),
]);

export const sample: Sample = {
  lbl_left: '芝士就是力量',
  lbl_right: '一剑霜寒',
  lbl_point: '+18',
  lbl_time: '23小时前',
};
