import { comButton, frame, heading, item, label, row } from '../../kit';

export default item('app/view/share/ShareCopyComp', { width: 580, height: 140, ground: 'paper' }, [
  frame('insetPaper'),
  row({ centerX: 0, y: 12, height: 44, gap: 14 }, [
    label({ text: '我的邀请码' }),
    heading('lbl_code', { fontSize: 36, color: 'orange' }),
  ]),
  row({ centerX: 0, y: 68, gap: 30 }, [
    comButton('btn_copy', { kind: 'ImageButton', text: 1210007, state: 'blue' }),
    comButton('btn_share', { kind: 'ImageButton', text: 1210008, state: 'yellow' }),
  ]),
]);
