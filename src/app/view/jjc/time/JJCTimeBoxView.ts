import { JJCArenaBoxView } from '../arena/JJCArenaBoxView';
import { TIMED_ARENA } from './timedLadder';

export class JJCTimeBoxView extends JJCArenaBoxView {
  protected override readonly ladder = TIMED_ARENA;
}
