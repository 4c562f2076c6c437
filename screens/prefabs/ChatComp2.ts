import { comButton, image, input, item, type Sample } from '../kit';

export default item('app/components/chat/ChatComp2', { width: 700, height: 62 }, [
  input('m_pInput', { left: 0, right: 170, height: 56 }),
  image('img_em', { src: 'pack/chat/chat_em.png', x: 4, y: 5, width: 46, height: 46, pressed: true, visible: false }),
  comButton('m_pSend', { text: '发送', state: 'yellow_small', right: 0 }),
]);

export const sample: Sample = { init: { showEm: true }, m_pInput: { prompt: '说点什么吧' } };
