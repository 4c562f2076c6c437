import { timedTwin } from '../../../kit/timedArena';
import ladderScreen from '../arena/v2/JJCArenaMain2';

export { sample } from '../arena/v2/JJCArenaMain2';

export default timedTwin(ladderScreen);
