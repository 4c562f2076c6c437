import { coinItem } from './MainCoinItem';

export { sample } from './MainCoinItem';
export default coinItem('MainCoinItem2', 180, 'main_add1');
