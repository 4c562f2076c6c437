import { timedTwin } from '../../../kit/timedArena';
import ladderScreen from '../arena/JJCArenaRankUp';

export { sample } from '../arena/JJCArenaRankUp';

export default timedTwin(ladderScreen);
