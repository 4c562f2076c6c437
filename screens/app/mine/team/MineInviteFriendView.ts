import { list, popup, popupTabs } from '../../../kit';
import { MINE } from '../../../kit/mine';

export default popup(`${MINE}team/MineInviteFriendView`, { title: 1150077, width: 660, height: 800 }, [
  popupTabs(),
  list('list', {
    cell: `${MINE}listItem/MineInviteFriendItem`,
    emptyText: '现在没有可以邀请的人',
    emptyKind: 'people',
    gapY: 6,
    left: 30,
    right: 30,
    top: 124,
    bottom: 32,
  }),
]);
