import { caption, frame, item, type Sample } from '../../kit';

export default item('app/view/friend/FriendTabItem', { width: 220, height: 60 }, [
  frame('stripEnd', 'img_bg', { x: 0, y: 0, width: 220, height: 60 }),
  caption('lbl_text', { centerX: 0, centerY: 0 }),
]);

export const sample: Sample = { lbl_text: '查找好友' };
