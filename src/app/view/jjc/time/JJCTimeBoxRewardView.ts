import { JJCArenaBoxRewardView } from '../arena/JJCArenaBoxRewardView';
import { TIMED_ARENA } from './timedLadder';

export class JJCTimeBoxRewardView extends JJCArenaBoxRewardView {
  protected override readonly ladder = TIMED_ARENA;
}
