import { timedTwin } from '../../../kit/timedArena';
import ladderScreen from '../arena/v2/JJCArenaMatchListItem2';

export { sample } from '../arena/v2/JJCArenaMatchListItem2';

export default timedTwin(ladderScreen);
