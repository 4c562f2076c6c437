import { list, popup, popupTabs } from '../../../kit';
import { TEAM } from '../../../kit/teamArena';

export default popup(`${TEAM}JJCTeamInvite`, { title: 1093011, width: 640, height: 780 }, [
  popupTabs(),
  list('list', {
    cell: `${TEAM}JJCTeamInviteListItem`,
    emptyText: '没有可以邀请的人',
    emptyKind: 'people',
    gapY: 6,
    left: 30,
    right: 30,
    top: 124,
    bottom: 32,
  }),
]);
