import { comButton, frame, heading, item, rich } from '../../../kit';
import { MINE } from '../../../kit/mine';
import { headOf } from '../../../kit/teamCopy';

export default item(`${MINE}listItem/MineInviteFriendItem`, { width: 600, height: 120, ground: 'paper' }, [
  frame('row'),
  headOf('com_head', 88, { x: 18, y: 14 }),
  heading('lbl_name', { x: 124, y: 22 }),
  rich('lbl_power', { fontSize: 22, color: 'orange', wrap: false, x: 124, y: 66 }),
  comButton('btn_invite', { text: 1140042, state: 'yellow_small', right: 20, centerY: 0 }),
]);
