import { comButton, frame, input, item, label, note, row } from '../../kit';

export default item('app/view/share/ShareInputCodeComp', { width: 580, height: 140, ground: 'paper' }, [
  frame('row'),
  row({ centerX: 0, y: 14, gap: 14 }, [
    label({ text: '好友的邀请码' }),
    input('input_code', { prompt: '_ _ _ _ _ _', width: 220, maxChars: 16 }),
  ]),
  row({ centerX: 0, y: 70, height: 60, gap: 30 }, [
    comButton('btn_link', { text: '使用邀请链接', state: 'blue', width: 200, visible: false }),
    comButton('btn_bind', { text: 1210022, state: 'yellow' }),
    label('lbl_bound', { text: 1210055, color: 'good', fontSize: 28, visible: false }),
    note('lbl_tip', { text: 1210060, visible: false }),
  ]),
]);
