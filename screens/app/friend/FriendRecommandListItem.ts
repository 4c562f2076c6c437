import { comButton, headRow, nameAndState, SAMPLE_ROW, type Sample } from '../../kit';

export default headRow('FriendRecommandListItemView', [
  ...nameAndState(),
  comButton('btn_apply', { text: 1820033, state: 'blue_small', right: 20, centerY: 0 }),
]);

export const sample: Sample = { ...SAMPLE_ROW, lbl_state: '离线' };
