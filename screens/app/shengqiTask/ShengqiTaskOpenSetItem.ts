import { image, part, row, type Sample, weekdayCell } from '../../kit';

const icon = () => part('app/view/shengqiTask/ShengqiTaskTeamIconItem');

export default weekdayCell('app/view/shengqiTask/ShengqiTaskOpenSetItem', [
  image('img_blink', { src: 'pack/superTask/blink.png', slice: '16,16,16,16', width: 620, height: 68, alpha: 0 }),
  row('box_icons', { right: 14, y: 4, gap: 10 }, Array.from({ length: 7 }, icon)),
]);

export const sample: Sample = { lbl_day: '周一' };
