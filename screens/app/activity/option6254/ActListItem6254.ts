import { comButton, frame, heading, item, label, part, type Sample } from '../../../kit';

const SMALL = { y: 66, scaleX: 0.8, scaleY: 0.8 };

export default item('app/view/activity/gifts/ActListItem6254', { width: 730, height: 186, ground: 'paper' }, [
  frame('row'),
  heading('lbl_title', { x: 24, y: 18 }),
  part('app/components/extend/ItemIcon', 'icon_fixed', { x: 24, ...SMALL }),
  heading({ text: '+', fontSize: 36, x: 132, y: 90 }),
  ...[0, 1, 2].map(slot => part('app/view/activity/gifts/PackSlot', `slot${slot}`, { x: 164 + slot * 108, ...SMALL })),
  label('lbl_limit', { fontSize: 22, align: 'center', width: 220, right: 4, y: 40 }),
  comButton('btn_buy', { text: '前往自选', state: 'blue_small', right: 34, y: 84 }),
]);

export const sample: Sample = { lbl_title: '328元定制礼包', lbl_limit: '限购2次（0/2）' };
