import { group, image, item, part, type Sample, sprite } from '../../kit';
import { strengthBars } from '../../kit/fighter';

export default item('app/view/dungeon/DungeonHeroItem', { width: 121, height: 150, mouseEnabled: true }, [
  part('app/components/extend/HeroIcon', 'icon', { mouseEnabled: false }),
  group('box_select', { width: 121, height: 121, visible: false }, [
    sprite('black', { x: 7, y: 7, width: 107, height: 107, alpha: 0.55 }),
    image({ src: 'pack/battleSet/bs_g.png', centerX: 0, centerY: 0 }),
  ]),
  strengthBars({ centerX: 0, y: 124 }),
]);

export const sample: Sample = { icon: { setHeroCardId: 1160105 }, box_bars: { visible: true } };
