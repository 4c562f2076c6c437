import { JJCArenaMatchListItemView2 } from '../arena/JJCArenaMatchListItemView2';
import { TIMED_ARENA } from './timedLadder';

export class JJCTimeMatchListItemView extends JJCArenaMatchListItemView2 {
  protected override readonly ladder = TIMED_ARENA;
}
