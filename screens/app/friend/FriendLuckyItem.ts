import { friendButton, headRow, part, rich, SAMPLE_ROW, type Sample } from '../../kit';

export default headRow('FriendLuckyItem', [
  rich('lbl_line', { fontSize: 22, x: 126, y: 20, width: 320, leading: 4 }),
  friendButton('btn_gift', 'gift_closed', { right: 16, y: 13, width: 96, height: 96 }),
  part('app/components/extend/ItemIcon', 'com_share', { x: 454, y: 25, scaleX: 0.62, scaleY: 0.62, visible: false }),
]);

export const sample: Sample = {
  com_head: SAMPLE_ROW.com_head,
  lbl_line: '提灯的旅人在高级召唤中召唤出烬羽，送来一份欧气！',
};
