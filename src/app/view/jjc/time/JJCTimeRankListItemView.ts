import { JJCArenaRankListItemView2 } from '../arena/JJCArenaRankListItemView2';
import { TIMED_ARENA } from './timedLadder';

export class JJCTimeRankListItemView extends JJCArenaRankListItemView2 {
  protected override readonly ladder = TIMED_ARENA;
}
