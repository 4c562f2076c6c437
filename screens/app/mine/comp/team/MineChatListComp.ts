import { comButton, image, input, item, note, scroll } from '../../../../kit';
import { MINE } from '../../../../kit/mine';

export default item(`${MINE}comp/team/MineChatListComp`, { width: 410, height: 416, ground: 'paper' }, [
  scroll('panel_lines', { width: 410, height: 350 }),
  note('lbl_empty', { text: '和队友打个招呼吧', fontSize: 22, centerX: 0, y: 150 }),
  image('btn_emoticons', { src: 'pack/chat/chat_em.png', width: 52, height: 52, x: 0, y: 360, pressed: true }),
  input('input_text', { x: 58, y: 360, width: 244, height: 52 }),
  comButton('btn_send', { text: 1150087, state: 'yellow_small', width: 102, height: 54, right: 0, y: 360 }),
]);
