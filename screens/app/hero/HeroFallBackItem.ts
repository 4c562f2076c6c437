import { heroChoiceCell } from '../../kit/heroChoice';

export default heroChoiceCell('app/view/hero/HeroFallBackListItem', 110);
