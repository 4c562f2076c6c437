import { friendButton, heading, headRow, SAMPLE_ROW, type Sample } from '../../kit';

const SIZE = { width: 84, height: 64, centerY: 0 };

export default headRow('FriendAddListItemView', [
  heading('lbl_name', { x: 126, centerY: 0 }),
  friendButton('btn_refuse', 'friend_refuse', { ...SIZE, right: 120 }),
  friendButton('btn_accept', 'friend_accept', { ...SIZE, right: 20 }),
]);

export const sample: Sample = SAMPLE_ROW;
