import { frame, item, label, part, type Sample } from '../../kit';

export default item(
  'app/view/chat/gifts/SendPropItem',
  { width: 180, height: 200, ground: 'paper', mouseEnabled: true },
  [
    frame('row'),
    part('app/components/extend/ItemIcon', 'icon', { centerX: 0, y: 12, mouseEnabled: false }),
    label('lbl_name', { fontSize: 20, wrap: true, align: 'center', x: 10, y: 136, width: 160 }),
  ],
);

export const sample: Sample = { icon: { setItemJSON: { attr: 7, id: 0, num: 1 } }, lbl_name: '30元减5元券' };
