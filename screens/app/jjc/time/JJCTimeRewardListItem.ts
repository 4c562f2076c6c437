import { timedTwin } from '../../../kit/timedArena';
import ladderScreen from '../arena/JJCArenaRewardListItem';

export { sample } from '../arena/JJCArenaRewardListItem';

export default timedTwin(ladderScreen);
