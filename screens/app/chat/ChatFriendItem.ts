import { caption, frame, item, redDot, type Sample } from '../../kit';

export default item('app/view/chat/ChatFriendItem', { width: 150, height: 65, mouseEnabled: true }, [
  frame('navTab', 'img_off'),
  frame('navTabOn', 'img_on', { visible: false }),
  caption('lbl_text', { fontSize: 23, centerX: 0, centerY: -2, maxWidth: 132 }),
  redDot('img_red', { right: -2, top: -6 }),
]);

export const sample: Sample = { lbl_text: '芝士就是力量' };
