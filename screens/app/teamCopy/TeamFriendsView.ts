import { list, type Sample } from '../../kit';
import { playersPage } from '../../kit/teamCopy';
import { sample as friend } from './TeamFriendItem';

export default playersPage('TeamFriendsView', [
  list('list', {
    cell: 'app/view/teamCopy/TeamFriendItem',
    emptyText: 1140050,
    emptyKind: 'people',
    gapY: 8,
    width: 610,
    centerX: 0,
    top: 32,
    bottom: 32,
  }),
]);

export const sample: Sample = { list: [friend, friend, friend] };
