import { item, part, type Sample } from '../../../kit';

export default item('app/view/bag/comp/RewardItem', { width: 121, height: 121 }, [
  part('app/components/extend/ItemIcon', 'icon', {
    centerX: 0,
    centerY: 0,
    anchorX: 0.5,
    anchorY: 0.5,
    scaleX: 0.9,
    scaleY: 0.9,
  }),
]);

export const sample: Sample = { icon: { setItemJSON: { attr: 7, id: 0, num: 300 } } };
