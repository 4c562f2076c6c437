import { image, item, label, redDot, type Sample } from '../../kit';

export default item('app/view/chat/ChatBtnItem', { width: 84, height: 171, mouseEnabled: true }, [
  image('img_off', { src: 'pack/chat/chat_tab1.png', x: 6, width: 62, height: 165 }),
  image('img_on', { src: 'pack/chat/chat_tab2.png', width: 84, height: 165, visible: false }),
  label('lbl_text', { fontSize: 28, leading: 4, wrap: true, align: 'center', width: 40, x: 19, centerY: -3 }),
  redDot('img_red', { x: 6, y: 0 }),
]);

export const sample: Sample = { lbl_text: '世界' };
