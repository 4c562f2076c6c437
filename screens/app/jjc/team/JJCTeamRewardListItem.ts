import { TEAM } from '../../../kit/teamArena';
import ladderRow from '../arena/JJCArenaRewardListItem';

export { sample } from '../arena/JJCArenaRewardListItem';

export default { ...ladderRow, type: `${TEAM}JJCTeamRewardListItem` };
