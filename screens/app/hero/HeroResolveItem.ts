import { heroChoiceCell } from '../../kit/heroChoice';

export default heroChoiceCell('app/view/hero/HeroResolveListItem', 110);
