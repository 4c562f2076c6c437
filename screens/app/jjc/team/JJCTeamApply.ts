import { list, popup } from '../../../kit';
import { TEAM } from '../../../kit/teamArena';

export default popup(`${TEAM}JJCTeamApply`, { title: 5000066, width: 640, height: 640 }, [
  list('list', {
    emptyKind: 'people',
    cell: `${TEAM}JJCTeamApplyListItem`,
    gapY: 6,
    left: 30,
    right: 30,
    top: 56,
    bottom: 32,
  }),
]);
