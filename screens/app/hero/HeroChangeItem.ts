import { image } from '../../kit';
import { heroChoiceCell } from '../../kit/heroChoice';

export default heroChoiceCell('app/view/hero/HeroChangeListItem', 110, [
  image('img_light', { src: 'pack/heroGrowth/selected.png', width: 137, height: 137, x: -8, y: -8, visible: false }),
]);
