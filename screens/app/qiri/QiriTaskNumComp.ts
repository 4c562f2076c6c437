import { caption, group, item, itemRed, part, type Sample } from '../../kit';

export default item('app/view/qiri/QiriTaskNumComp', { width: 120, height: 116 }, [
  group('box_light', { x: 60, y: 39, scaleX: 0.65, scaleY: 0.65 }),
  part('app/components/extend/ItemIcon', 'icon', { x: 21, scaleX: 0.65, scaleY: 0.65 }),
  caption('lbl_count', { fontSize: 22, color: '#ffe08a', centerX: 0, y: 84 }),
  itemRed({ right: 10 }),
]);

export const sample: Sample = { icon: { setItemJSON: { attr: 7, id: 0, num: 200 } }, lbl_count: '10' };
