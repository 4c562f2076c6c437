import { comButton, emptyNotice, frame, group, image, item, type Sample, scroll } from '../../kit';
import { sample as mail } from './MailItem';

const FOOT = { kind: 'ComBigButton', width: 300, bottom: 22 } as const;
const SIZE = { width: 690, height: 1102 };

export default item('app/view/mail/MailBaseView', { ...SIZE, ground: 'paper' }, [
  group('box_main', { x: 0, y: 0, ...SIZE }, [
    frame('paper', { mouseEnabled: true }),
    image('img_desk', { src: 'res/assets/aimages/mail/desk.png', width: 658, height: 430, x: 16, bottom: 16 }),
    image({ src: 'pack/mail/mail_crest.png', width: 180, height: 119, centerX: 0, y: -66, mouseEnabled: true }),
    scroll('panel', { x: 24, y: 36, width: 642, height: 954 }),
    emptyNotice('com_empty', 'mail', { text: 1840001, centerX: 0, centerY: 0, visible: false }),
    comButton('btn_delete', { ...FOOT, text: '删除邮件', state: 'red', left: 24 }),
    comButton('btn_oneKey', { ...FOOT, text: '一键领取', state: 'yellow', right: 24 }),
  ]),
]);

export const sample: Sample = { panel: [{ type: 'app/view/mail/MailItem', ...mail }] };
