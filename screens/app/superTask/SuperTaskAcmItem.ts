import { comButton, frame, heading, image, item, note, rewardRow, type Sample } from '../../kit';

export default item('app/view/superTask/SuperTaskAcmItem', { width: 600, height: 180, ground: 'paper' }, [
  frame('row'),
  image('img_road', { src: 'pack/superTask/road_1.png', x: 14, centerY: -2 }),
  heading('lbl_name', { x: 168, y: 14 }),
  note('lbl_progress', { fontSize: 22, right: 22, y: 18 }),
  rewardRow('rewards', { x: 166, y: 58, width: 236, height: 102 }),
  comButton('btn_get', { text: 3000037, state: 'yellow', right: 20, y: 80 }),
]);

export const sample: Sample = { lbl_name: '神圣之路', lbl_progress: '已挑战12/15关' };
