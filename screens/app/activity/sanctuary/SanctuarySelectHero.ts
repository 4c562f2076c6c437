import { heroPicker } from '../../../kit/heroChoice';

export default heroPicker('app/view/activity/sanctuary/SanctuarySelectHero');

export { heroPickerSample as sample } from '../../../kit/heroChoice';
