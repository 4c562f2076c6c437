import { item, part, type Sample } from '../../kit';

const SCALE = 0.8;
const SIZE = 97;

export default item('app/view/tips/GiftPreviewItem', { width: SIZE, height: SIZE }, [
  part('app/components/extend/ItemIcon', 'icon', { scaleX: SCALE, scaleY: SCALE }),
  part('app/components/extend/HeroIcon', 'hero', { scaleX: SCALE, scaleY: SCALE, visible: false }),
]);

export const sample: Sample = { icon: { setItemJSON: { attr: 7, id: 0, num: 200 } } };
