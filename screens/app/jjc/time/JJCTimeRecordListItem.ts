import { timedTwin } from '../../../kit/timedArena';
import ladderScreen from '../arena/JJCArenaRecordListItem';

export { sample } from '../arena/JJCArenaRecordListItem';

export default timedTwin(ladderScreen);
