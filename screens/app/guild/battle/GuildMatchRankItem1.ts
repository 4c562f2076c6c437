import { comButton, frame, heading, item, note, type Sample } from '../../../kit';

export default item('app/view/guild/battle/GuildMatchRankItem1', { width: 627, height: 90, ground: 'paper' }, [
  frame('row'),
  heading('lbl_name', { fontSize: 30, x: 36, centerY: -2 }),
  note('lbl_own', { text: '我的公会在这一组', color: 'good', x: 140, centerY: -2, visible: false }),
  comButton('btn_enter', { text: '进入', state: 'yellow', right: 20, centerY: -1 }),
]);

export const sample: Sample = { lbl_name: '12组', lbl_own: { visible: true } };
