import { timedTwin } from '../../../kit/timedArena';
import ladderScreen from '../arena/JJCArenaBox';

export { sample } from '../arena/JJCArenaBox';

export default timedTwin(ladderScreen);
