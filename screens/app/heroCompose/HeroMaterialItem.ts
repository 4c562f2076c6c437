import { heroChoiceCell, heroChoices } from '../../kit/heroChoice';

export default heroChoiceCell('app/view/heroCompose/HCSelectMaterialItem');

export const [sample] = heroChoices([1160105]);
