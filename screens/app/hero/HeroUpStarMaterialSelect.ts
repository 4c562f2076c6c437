import { heroPicker, heroPickerSample } from '../../kit/heroChoice';

export default heroPicker('app/view/hero/upStar/HeroUpStarMaterialSelectView');

export const sample = heroPickerSample;
