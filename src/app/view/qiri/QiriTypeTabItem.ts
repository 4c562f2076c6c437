import { type QiriTab, QiriTabItem } from './QiriTabItem';

export interface TypeTab extends QiriTab {
  /** A `SevenTargetTabCfg` id, or `SHOP_TAB`. */
  tabIndex: number;
}

export const SHOP_TAB = -1;

export class QiriTypeTabItem extends QiriTabItem<TypeTab> {}
