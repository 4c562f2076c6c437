import { group, image, item, label, row, type Sample } from '../../kit';

export default item('app/view/chat/ChatTips', { width: 300, height: 46, mouseEnabled: true }, [
  image({ src: 'pack/chat/chat_tip.png', slice: '14,14,14,14', left: 0, right: 0, top: 0, bottom: 0 }),
  row({ x: 18, centerY: -1 }, [
    image('img_back', { src: 'pack/chat/chat_down.png', width: 28, height: 30 }),
    label('lbl_text', { fontSize: 22, color: '#fff0b8' }),
  ]),
  group('btn_close', { right: 0, width: 54, height: 46, mouseEnabled: true }, [
    image({ src: 'pack/chat/chat_cross.png', centerX: 0, centerY: 0, width: 30, height: 30 }),
  ]),
]);

export const sample: Sample = { lbl_text: '回到最新消息' };
