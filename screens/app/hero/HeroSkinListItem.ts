import { item } from '../../kit';
import { wornCard } from '../bag/verson2/HeroSkinItem';

export default item('app/view/hero/skin/HeroSkinListItem', { width: 133, height: 175 }, wornCard());
