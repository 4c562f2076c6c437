import { caption, frame, image, item, type Sample } from '../../kit';

export default item('app/view/chat/ChatFriendItem', { width: 150, height: 65, mouseEnabled: true }, [
  frame('navTab', 'img_off'),
  frame('navTabOn', 'img_on', { visible: false }),
  caption('lbl_text', { fontSize: 23, centerX: 0, centerY: -2 }),
  image('img_red', { src: 'pack/a__com_main/com_red.png', right: -2, top: -6, visible: false }),
]);

export const sample: Sample = { lbl_text: '我的公会' };
