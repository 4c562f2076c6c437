import { timedTwin } from '../../../kit/timedArena';
import ladderScreen from '../arena/JJCArenaRecord';

export default timedTwin(ladderScreen);
