import { list, part, popup } from '../../../kit';
import { TEAM } from '../../../kit/teamArena';

export default popup(`${TEAM}JJCTeamRecord`, { title: 1091085, width: 690, height: 860 }, [
  list('list', {
    cell: `${TEAM}JJCTeamRecordListItem`,
    emptyText: '还没有战斗记录',
    emptyKind: 'records',
    gapY: 6,
    left: 30,
    right: 30,
    top: 56,
    bottom: 86,
  }),
  part(`${TEAM}JJCTeamChallenges`, { x: 44, bottom: 34 }),
]);
