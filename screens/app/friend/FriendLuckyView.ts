import { friendPage, label, list, type Sample, sprite } from '../../kit';
import { sample as entry } from './FriendLuckyItem';

export default friendPage('FriendLuckyView', [
  label({ text: '好友召唤到稀有英雄，你也能沾沾欧气', x: 8, y: 10 }),
  sprite('help', 'img_help', { right: 4, y: 0, pressed: true }),
  list('list', {
    cell: 'app/view/friend/FriendLuckyItem',
    left: 0,
    right: 0,
    top: 56,
    bottom: 0,
    gapY: 8,
    emptyText: 1820091,
    emptyKind: 'people',
  }),
]);

export const sample: Sample = { list: [entry, entry] };
