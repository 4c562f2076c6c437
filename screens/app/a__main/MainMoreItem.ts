import { activityButton } from './MainActItem';

export { sample } from './MainActItem';
export default activityButton('MainMoreItem', 80, 100);
