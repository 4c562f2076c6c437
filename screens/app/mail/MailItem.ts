import { frame, group, heading, image, item, note, type Sample } from '../../kit';

const HEADER = { width: 642, height: 121 };

export default item('app/view/mail/MailItem', { ...HEADER, ground: 'paper' }, [
  frame('row', 'img_sheet', { x: 0, y: 0, ...HEADER, visible: false }),
  group('box_body', { x: 0, y: HEADER.height, width: HEADER.width, height: 566, visible: false }),
  group('box_header', { x: 0, y: 0, ...HEADER, mouseEnabled: true }, [
    image('img_bg', { src: 'pack/mail/mail_bg1.png', slice: '0,93,0,10', ...HEADER }),
    image('img_iconBg', { src: 'pack/mail/mail_iconBg0.png', x: 14, y: 14, width: 92, height: 92 }),
    image('img_icon', { src: 'pack/mail/mail_icon1_0.png', x: 20, y: 20, width: 80, height: 80 }),
    heading('lbl_title', { fontSize: 27, x: 126, y: 24, maxWidth: 500 }),
    note('lbl_time', { fontSize: 21, x: 126, y: 68 }),
    image('img_line', { x: 24, y: 111, width: 594, height: 20, visible: false }),
  ]),
]);

export const sample: Sample = { lbl_title: '竞技场排名奖励', lbl_time: '12月24日-20:00' };
