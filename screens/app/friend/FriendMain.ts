import { caption, frame, group, image, item, type Sample } from '../../kit';
import { sample as friends } from './FriendInfo';

export default item('app/view/friend/FriendMainView', { width: 690, height: 1060, ground: 'paper' }, [
  frame('paper', { mouseEnabled: true }),
  frame('inset', { x: 21, y: 21, width: 648, height: 176 }),
  image('img_header', { x: 24, y: 24, width: 642, height: 170 }),
  frame('counter', 'box_hearts', { x: 68, y: 132, width: 140, height: 38, visible: false }, [
    image({ src: 'pack/friend/friend_heart.png', x: -20, centerY: 0 }),
    caption('lbl_hearts', { centerX: 12, centerY: 0 }),
  ]),
  group('box_page', { x: 24, y: 204, width: 642, height: 832 }),
]);

export const sample: Sample = {
  img_header: { src: 'res/assets/aimages/friend/friends.jpg' },
  box_hearts: { visible: true },
  lbl_hearts: '1280',
  box_page: [{ type: 'app/view/friend/FriendInfoView', ...friends }],
};
