import { JJCArenaRewardView } from '../arena/JJCArenaRewardView';
import { TIMED_ARENA } from './timedLadder';

export class JJCTimeRewardView extends JJCArenaRewardView {
  protected override readonly ladder = TIMED_ARENA;
}
