import { timedTwin } from '../../../kit/timedArena';
import ladderScreen from '../arena/JJCArenaBoxReward';

export { sample } from '../arena/JJCArenaBoxReward';

export default timedTwin(ladderScreen);
