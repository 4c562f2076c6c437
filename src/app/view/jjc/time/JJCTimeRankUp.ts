import { JJCArenaRankUp } from '../arena/JJCArenaRankUp';
import { TIMED_ARENA } from './timedLadder';

export class JJCTimeRankUp extends JJCArenaRankUp {
  override $viewName = 'JJCTimeRankUp';
  protected override readonly ladder = TIMED_ARENA;
}
