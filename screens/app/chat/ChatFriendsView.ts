import { frame, item, list, type Sample } from '../../kit';
import { sample as friend } from './ChatFriendListItem';

const CELL = 'app/view/chat/ChatFriendListItem';

export default item('app/view/chat/ChatFriendsView', { width: 640, height: 760, ground: 'paper' }, [
  frame('paper', 'img_bg', { mouseEnabled: true }),
  list('list', {
    cell: CELL,
    emptyText: 1820067,
    emptyKind: 'people',
    width: 583,
    centerX: 0,
    top: 24,
    bottom: 24,
    gapY: 8,
  }),
]);

export const sample: Sample = { list: [friend, friend] };
