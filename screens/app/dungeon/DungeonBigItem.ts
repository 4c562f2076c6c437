import { group, image, item, part, type Sample } from '../../kit';
import { strengthBars } from '../../kit/fighter';

export default item('app/view/dungeon/DungeonBigItem', { width: 134, height: 206, mouseEnabled: true }, [
  part('app/components/extend/HeroBigIcon', 'icon', { mouseEnabled: false }),
  image('img_select', { src: 'pack/dungeon/chosen.png', x: -10, y: -22, visible: false }),
  strengthBars({ centerX: 0, y: 182 }),
  group('box_heal', { x: 67, y: 89, scaleX: 1.2, scaleY: 1.2 }),
  // In the gap before the next hero.
  image('img_line', { src: 'pack/a__com_main/com_line.png', width: 190, height: 4, x: 151, y: 8, rotation: 90 }),
]);

export const sample: Sample = {
  icon: { setHeroCardId: 1160105 },
  img_select: { visible: true },
  box_bars: { visible: true },
};
