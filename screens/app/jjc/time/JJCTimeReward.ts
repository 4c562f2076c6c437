import { timedTwin } from '../../../kit/timedArena';
import ladderScreen from '../arena/JJCArenaReward';

export { sample } from '../arena/JJCArenaReward';

export default timedTwin(ladderScreen);
