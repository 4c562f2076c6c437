import { activityButton } from './MainActItem';

export { sample } from './MainActItem';
export default activityButton('MainLeftItem', 120, 82);
