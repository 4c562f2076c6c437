import { caption, item, part, type Sample } from '../../kit';

export default item('app/view/reward/AwardItem', { width: 121, height: 152 }, [
  part('app/components/extend/ItemIcon', 'icon', {
    centerX: 0,
    y: 60.5,
    anchorX: 0.5,
    anchorY: 0.5,
    scaleX: 0.9,
    scaleY: 0.9,
  }),
  caption('lbl_name', { fontSize: 20, centerX: 0, bottom: 2, maxWidth: 121 }),
]);

export const sample: Sample = { icon: { setItemJSON: { attr: 7, id: 0, num: 300 } }, lbl_name: '紫晶' };
