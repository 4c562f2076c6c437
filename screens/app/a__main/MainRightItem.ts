import { activityButton } from './MainActItem';

export { sample } from './MainActItem';
export default activityButton('MainRightItem', 110, 90);
