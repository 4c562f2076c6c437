import { JJCArenaRecordListItemView } from '../arena/JJCArenaRecordListItemView';
import { TIMED_ARENA } from './timedLadder';

export class JJCTimeRecordListItemView extends JJCArenaRecordListItemView {
  protected override readonly ladder = TIMED_ARENA;
}
