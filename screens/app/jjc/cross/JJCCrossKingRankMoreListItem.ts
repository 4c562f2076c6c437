import { arenaPlayer, frame, item, label, rankMark, type Sample } from '../../../kit';
import { ATHLETE, CROSS } from '../../../kit/crossArena';

export default item(`${CROSS}JJCCrossKingRankMoreListItemView`, { width: 630, height: 100, ground: 'paper' }, [
  frame('row'),
  ...rankMark(6, 3),
  ...arenaPlayer(106),
  label('lbl_server', { color: 'info', right: 32, centerY: -2 }),
]);

export const sample: Sample = { badge: { rank: 1 }, ...ATHLETE };
