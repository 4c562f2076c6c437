import { heroPicker, heroPickerSample } from '../../../kit/heroChoice';

export default heroPicker('app/view/equip/spirit/SpiritSelectMaterial');

export const sample = heroPickerSample;
