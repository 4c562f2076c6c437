import { comButton, frame, heading, image, list, note, part, popup } from '../../../kit';

export default popup('app/view/activity/gifts/ActSelect6254', { title: '私人定制', height: 760 }, [
  ...[0, 1, 2].map(slot =>
    part('app/view/activity/gifts/PackSlot', `slot${slot}`, { centerX: (slot - 1) * 160, y: 76 }),
  ),
  frame('insetPaper', { left: 40, right: 40, y: 226, height: 136 }, [
    heading('lbl_name', { x: 20, y: 14 }),
    note('lbl_des', { fontSize: 22, wrap: true, maxLines: 2, x: 20, y: 56, width: 450 }),
    image('img_look', {
      src: 'pack/activity/option6254/look.png',
      width: 52,
      height: 52,
      right: 16,
      centerY: 0,
      pressed: true,
      mouseEnabled: true,
    }),
  ]),
  heading({ text: '可选道具', centerX: 0, y: 384 }),
  list('list', {
    cell: 'app/view/activity/gifts/ActSelectListItem6254',
    columns: 4,
    gapX: 25,
    gapY: 10,
    left: 40,
    right: 40,
    top: 440,
    bottom: 130,
    headroom: 8,
  }),
  comButton('btn_cancel', { text: '取消', kind: 'ComBigButton', state: 'blue', centerX: -140, bottom: 40 }),
  comButton('btn_sure', { text: '确定', kind: 'ComBigButton', state: 'yellow', centerX: 140, bottom: 40 }),
]);
