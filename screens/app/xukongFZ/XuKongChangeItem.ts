import { image, item, part, type Sample, sprite } from '../../kit';

const HIDDEN = { centerX: 0, centerY: 0, visible: false };

export default item('app/view/xukongFZ/XuKongChangeItem', { width: 106, height: 106 }, [
  part('app/components/extend/HeroIcon', 'icon', { scaleX: 106 / 121, scaleY: 106 / 121 }),
  image('img_cover', {
    src: 'pack/itemFrame/item_mask.png',
    width: 106,
    height: 106,
    tint: 0x0b0d20,
    alpha: 0.6,
    ...HIDDEN,
  }),
  image('img_lock', { src: 'pack/a__com_ui/com_lock.png', width: 48, height: 48, ...HIDDEN }),
  sprite('tick', 'img_select', { width: 64, height: 64, ...HIDDEN }),
]);

export const sample: Sample = { icon: { setData: { cardId: 1160105, star: 5, level: 80 } } };
