import { caption, group, item, part, type Sample } from '../../../kit';

export default item('app/view/jjc/arena/JJCArenaBoxView', { width: 76, height: 108, mouseEnabled: true }, [
  group('box_light', { x: 38, y: 38, scaleX: 0.6, scaleY: 0.6 }),
  part('app/components/extend/ItemIcon', 'icon', { scaleX: 0.62, scaleY: 0.62, mouseEnabled: false }),
  caption('lbl_count', { fontSize: 22, centerX: 0, y: 78 }),
]);

export const sample: Sample = { icon: { setItemJSON: { attr: 7, id: 0, num: 100 } }, lbl_count: '10' };
