import { MainCoinItem } from './MainCoinItem';

/** The narrower form, on the main screen. */
export class MainCoinItem2 extends MainCoinItem {}
