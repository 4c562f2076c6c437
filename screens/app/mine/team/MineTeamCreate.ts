import { MINE } from '../../../kit/mine';
import { createTeamWindow } from '../../../kit/teamArena';

export default createTeamWindow(`${MINE}team/MineTeamCreate`);
