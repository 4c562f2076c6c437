import { comButton, frame, heading, item, label, note, row, type Sample } from '../../kit';
import { headOf } from '../../kit/teamCopy';

export default item('app/view/teamCopy/TeamFriendItem', { width: 610, height: 130, ground: 'paper' }, [
  frame('row'),
  headOf('com_head', 96, { x: 18, y: 17 }),
  heading('lbl_name', { x: 132, y: 26 }),
  row({ x: 132, y: 72 }, [note({ text: '战力:', fontSize: 22 }), label('lbl_power', { color: 'orange' })]),
  comButton('btn_invite', { text: 1140042, state: 'yellow_small', right: 20, centerY: 0 }),
]);

export const sample: Sample = { com_head: { setHead: 10005 }, lbl_name: '芝士就是力量', lbl_power: '33.7万' };
