import { C, rowsOf } from '#core/config/C';
import type { Nodes } from '#generated/nodes';
import { FoldList } from './FoldList';
import { StrongerShopItem } from './StrongerShopItem';

export interface StrongerShopView extends Nodes<'stronger/StrongerShopView'> {}

/** Advice on what to buy. */
export class StrongerShopView extends FoldList {
  protected override onCreate(): void {
    this.showRows(rowsOf(C.StrengshopCfg), StrongerShopItem);
  }
}
