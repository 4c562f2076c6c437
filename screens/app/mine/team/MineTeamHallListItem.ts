import { comButton, frame, heading, image, item, label, note, type Part, row, type Sample, swords } from '../../../kit';
import { MINE } from '../../../kit/mine';
import { headOf } from '../../../kit/teamCopy';

const HEAD = 76;
const placeOf = (i: number) => ({ x: 16 + i * (HEAD + 6), y: 20 });
const empty = (i: number): Part =>
  image(`com_empty_${i}`, { src: 'pack/teamArena/free.png', width: HEAD, height: HEAD, ...placeOf(i) });

export default item(`${MINE}team/MIneTeamHallListItem`, { width: 650, height: 120, ground: 'paper' }, [
  frame('row'),
  headOf('com_head_0', HEAD, placeOf(0)),
  headOf('com_head_1', HEAD, placeOf(1)),
  empty(1),
  empty(2),
  heading('lbl_name', { fontSize: 24, x: 272, y: 14 }),
  row({ x: 270, y: 48, gap: 4 }, [swords(26), label('lbl_power', { fontSize: 21, color: 'orange' })]),
  row({ x: 272, y: 80, gap: 0 }, [note({ text: 1093006, fontSize: 18 }), note('lbl_needPower', { fontSize: 18 })]),
  comButton('btn_apply', { text: 1820033, state: 'yellow_small', width: 144, right: 18, centerY: 0 }),
]);

export const sample: Sample = { lbl_name: '迷雾淘金团', lbl_power: '68.62万', lbl_needPower: '18万' };
