import { heroPicker, heroPickerSample } from '../../kit/heroChoice';

export default heroPicker('app/view/heroCompose/HCSelectMaterials');

export const sample = heroPickerSample;
