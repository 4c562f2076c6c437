import { arenaPlayer, comButton, frame, item, type Sample } from '../../../kit';
import { TEAM } from '../../../kit/teamArena';

export default item(`${TEAM}JJCTeamInviteListItem`, { width: 580, height: 104, ground: 'paper' }, [
  frame('row'),
  ...arenaPlayer(18),
  comButton('btn_invite', { text: 1093007, state: 'blue_small', width: 150, right: 18, centerY: 0 }),
]);

export const sample: Sample = { lbl_name: '芝士就是力量', lbl_power: '38.62万' };
