import { heroChoiceCell } from '../../kit/heroChoice';

export default heroChoiceCell('app/view/xuanshang/XSTaskHeroItem', 103);
