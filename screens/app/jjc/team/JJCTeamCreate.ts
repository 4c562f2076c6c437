import { createTeamWindow, TEAM } from '../../../kit/teamArena';

export default createTeamWindow(`${TEAM}JJCTeamCreate`);
