import { column, frame, group, image, input, item, label, note, redDot, type Sample, scroll } from '../../kit';

/** The lines leave the right end free for the icon of private messages. */
const WIDTH = 654;
const FRIEND = { width: 64, height: 64, pressed: true };

const sendBox = group('box_send', { left: 10, right: 10, bottom: 8, height: 52 }, [
  image('img_em', { src: 'pack/chat/chat_em.png', x: 0, y: 3, width: 46, height: 46, pressed: true }),
  input('m_pInput', { color: 'note', promptColor: '#605a56', left: 54, right: 124, height: 50 }),
  image('m_pSend', { src: 'pack/chat/chat_send.png', right: 0, width: 116, height: 52, pressed: true }, [
    label('sendText', { text: '发送', fontSize: 24, stroke: 3, strokeColor: '#052a61', centerX: 0, centerY: -3 }),
  ]),
  frame('gray', 'm_pSendMask', { right: 0, width: 116, height: 52, mouseEnabled: true }, [
    image({ src: 'pack/a__com_ui/com_lock.png', centerX: 0, centerY: -3, scaleX: 0.7, scaleY: 0.7 }),
  ]),
]);

export default item('app/components/chat/ChatComp', { width: 750, height: 200, mouseThrough: true }, [
  // It takes presses, so that one beside the low panel reaches that, and not the city.
  frame('inset', 'img_bg', { left: 6, right: 6, bottom: 0, height: 184, alpha: 0.84, mouseEnabled: true }, [
    redDot('img_red', { right: 0, top: -12 }),
    image('chat_friend', { src: 'pack/chat/chat_friend.png', right: 8, top: 10, ...FRIEND, visible: false }),
  ]),
  scroll('m_pContent', { x: 14, bottom: 64, width: WIDTH, height: 110 }, [
    column('m_pChatContent', { gap: 0, width: WIDTH }),
    note('lbl_hint', { text: '点这里和大家聊聊', y: 2 }),
  ]),
  group('m_pSpMsg', { x: 14, bottom: 64, width: WIDTH, height: 0 }),
  sendBox,
]);

export const sample: Sample = { m_pSendMask: { visible: false } };
