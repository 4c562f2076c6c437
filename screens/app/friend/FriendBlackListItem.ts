import { comButton, heading, headRow, SAMPLE_ROW, type Sample } from '../../kit';

export default headRow('FriendBlackListItemView', [
  heading('lbl_name', { x: 126, centerY: 0 }),
  comButton('btn_remove', { text: 1820034, state: 'blue_small', right: 20, centerY: 0 }),
]);

export const sample: Sample = SAMPLE_ROW;
