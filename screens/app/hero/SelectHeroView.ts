import { heroPicker, heroPickerSample } from '../../kit/heroChoice';

export default heroPicker('app/view/hero/SelectHeroView');

export const sample = heroPickerSample;
