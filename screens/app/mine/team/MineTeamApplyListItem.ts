import { frame, heading, image, item, label, row, type Sample, swords } from '../../../kit';
import { MINE } from '../../../kit/mine';
import { headOf } from '../../../kit/teamCopy';

const ANSWER = { width: 68, height: 68, centerY: -2, pressed: true };

export default item(`${MINE}team/MineTeamApplyListItem`, { width: 620, height: 120, ground: 'paper' }, [
  frame('row'),
  headOf('com_head', 88, { x: 18, y: 14 }),
  heading('lbl_name', { x: 124, y: 22 }),
  row({ x: 122, y: 64, gap: 4 }, [swords(28), label('lbl_power', { color: 'orange' })]),
  image('btn_refuse', { src: 'pack/teamArena/refuse.png', ...ANSWER, right: 112 }),
  image('btn_accept', { src: 'pack/teamArena/accept.png', ...ANSWER, right: 22 }),
]);

export const sample: Sample = { lbl_name: '芝士就是力量', lbl_power: '386240' };
