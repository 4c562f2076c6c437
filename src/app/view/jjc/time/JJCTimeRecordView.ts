import { JJCArenaRecordView } from '../arena/JJCArenaRecordView';
import { TIMED_ARENA } from './timedLadder';

export class JJCTimeRecordView extends JJCArenaRecordView {
  protected override readonly ladder = TIMED_ARENA;
}
