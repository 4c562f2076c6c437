import { list, popup, tabList } from '../../../kit';
import { TEAM } from '../../../kit/teamArena';

export default popup(`${TEAM}JJCTeamInvite`, { title: 1093011, width: 640, height: 780 }, [
  tabList({
    cell: 'app/components/extend/TabItem2',
    selectEnable: true,
    gapX: 6,
    x: 36,
    y: 48,
    width: 280,
    height: 74,
  }),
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
