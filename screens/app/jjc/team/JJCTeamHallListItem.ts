import { comButton, frame, heading, image, item, label, note, type Part, row, type Sample, swords } from '../../../kit';
import { TEAM, teamHeads } from '../../../kit/teamArena';

const HEAD = 76;

const freePlace = (i: number): Part =>
  image(`img_free_${i}`, { src: 'pack/teamArena/free.png', width: HEAD, height: HEAD, x: 20 + i * (HEAD + 10), y: 54 });

export default item(`${TEAM}JJCTeamHallListItem`, { width: 630, height: 144, ground: 'paper' }, [
  frame('row'),
  heading('lbl_name', { x: 22, y: 12 }),
  teamHeads(HEAD, { x: 20, y: 54 }, 2),
  freePlace(1),
  freePlace(2),
  row({ x: 286, y: 74, gap: 4 }, [swords(32), label('lbl_power')]),
  row({ right: 24, y: 17, gap: 0 }, [note({ text: 1093006 }), note('lbl_needPower')]),
  comButton('btn_apply', { text: 1820033, state: 'blue_small', width: 150, right: 18, y: 62 }),
]);

export const sample: Sample = { lbl_name: '就差你了', lbl_power: '138.62万', lbl_needPower: '18万' };
