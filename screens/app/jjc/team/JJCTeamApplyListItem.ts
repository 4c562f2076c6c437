import { arenaPlayer, frame, image, item, type Sample } from '../../../kit';
import { TEAM } from '../../../kit/teamArena';

const ANSWER = { width: 68, height: 68, centerY: -2, pressed: true };

export default item(`${TEAM}JJCTeamApplyListItem`, { width: 580, height: 104, ground: 'paper' }, [
  frame('row'),
  ...arenaPlayer(18),
  image('btn_refuse', { src: 'pack/teamArena/refuse.png', ...ANSWER, right: 112 }),
  image('btn_accept', { src: 'pack/teamArena/accept.png', ...ANSWER, right: 22 }),
]);

export const sample: Sample = { lbl_name: '芝士就是力量', lbl_power: '38.62万' };
