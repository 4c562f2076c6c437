import { JJCArenaMatchView2 } from '../arena/JJCArenaMatchView2';
import { TIMED_ARENA } from './timedLadder';

export class JJCTimeMatchView extends JJCArenaMatchView2 {
  protected override readonly ladder = TIMED_ARENA;
}
