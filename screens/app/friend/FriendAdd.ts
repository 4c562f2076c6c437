import { comButton, friendPage, label, list, SAMPLE_ROW, type Sample } from '../../kit';

const FOOT = { kind: 'ComBigButton', width: 300, bottom: 0 } as const;

export default friendPage('FriendAddView', [
  label('lbl_count', { x: 8, y: 10 }),
  list('list', {
    cell: 'app/view/friend/FriendAddListItemView',
    left: 0,
    right: 0,
    top: 56,
    bottom: 92,
    gapY: 8,
    emptyText: 1820070,
    emptyKind: 'people',
  }),
  comButton('btn_refuseAll', { ...FOOT, text: 1820040, state: 'red', left: 0 }),
  comButton('btn_acceptAll', { ...FOOT, text: 1820041, state: 'yellow', right: 0 }),
]);

export const sample: Sample = { lbl_count: '好友申请： 2', list: [SAMPLE_ROW, SAMPLE_ROW] };
