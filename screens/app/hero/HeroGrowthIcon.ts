import { image, item, itemRed, part } from '../../kit';

export default item('app/view/hero/growth/HeroGrowthIcon', { width: 121, height: 121, mouseEnabled: true }, [
  part('app/components/extend/HeroIcon', 'icon', { mouseEnabled: false }),
  image('img_selected', { src: 'pack/heroGrowth/selected.png', width: 137, height: 137, x: -8, y: -8, visible: false }),
  itemRed(),
]);
