import { comButton, friendPage, label, list, row, type Sample, sprite } from '../../kit';
import { sample as friend } from './FriendInfoListItem';

const FOOT = { kind: 'ComBigButton', width: 300, bottom: 0 } as const;

export default friendPage('FriendInfoView', [
  row({ x: 8, y: 10, gap: 0 }, [label({ text: 1820021 }), label('lbl_count')]),
  label('lbl_heartsLeft', { right: 62, y: 10 }),
  sprite('help', 'img_help', { right: 4, y: 0, pressed: true }),
  list('list', {
    cell: 'app/view/friend/FriendInfoListItemView',
    left: 0,
    right: 0,
    top: 56,
    bottom: 92,
    gapY: 8,
    emptyText: 1820067,
    emptyKind: 'people',
  }),
  comButton('btn_delete', { ...FOOT, text: 1820026, state: 'red', left: 0 }),
  comButton('btn_all', { ...FOOT, text: 1820028, state: 'yellow', right: 0 }),
  comButton('btn_cancel', { ...FOOT, text: 1820027, state: 'blue', centerX: 0, visible: false }),
]);

export const sample: Sample = {
  lbl_count: ':48/50',
  lbl_heartsLeft: '今日还可领取爱心： 20',
  list: [friend, friend, friend],
};
