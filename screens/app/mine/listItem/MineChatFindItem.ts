import { comButton, frame, heading, item } from '../../../kit';
import { MINE, minePicture } from '../../../kit/mine';
import { headOf } from '../../../kit/teamCopy';

export default item(`${MINE}listItem/MineChatFindItem`, { width: 410, height: 112, ground: 'paper' }, [
  frame('row'),
  headOf('com_head', 80, { x: 14, y: 14 }),
  heading('lbl_name', { fontSize: 23, x: 106, y: 20 }),
  minePicture('team_mark_2', 'img_mark', { x: 106, y: 58 }),
  comButton('btn_find', { text: 1150081, state: 'blue_small', width: 110, right: 14, centerY: 0 }),
]);
