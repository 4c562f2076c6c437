import { whenGoodsChange } from '#app/components/base/whenGoodsChange';
import { AComponent } from '#core/component/AComponent';
import type { Reactions } from '#core/notifications';
import { Column } from '#engine';
import type { Nodes } from '#generated/nodes';
import { type CoinEntry, coinOf } from './coins';
import { type Coin, MainCoinItem } from './MainCoinItem';

export interface VerticalCoinList extends Nodes<'components/VerticalCoinList'> {}

/** What the player owns of several currencies, one below the other. */
export class VerticalCoinList extends AComponent {
  private readonly column = new Column();

  constructor() {
    super();
    this.column.gap = 10;
  }

  protected override onCreate(): void {
    this.m_CoinPanel.addChild(this.column);
  }

  protected override reactions(): Reactions {
    return whenGoodsChange(() => {
      for (const cell of this.cells) cell.doRefresh();
    });
  }

  private get cells(): readonly MainCoinItem[] {
    return this.column.children as MainCoinItem[];
  }

  setCfgCoins(entries: readonly CoinEntry[]): void {
    this.setCoinList(entries.map(entry => coinOf(entry)));
  }

  setCoinList(coins: readonly Coin[]): void {
    while (this.cells.length < coins.length) this.column.addChild(new MainCoinItem());
    for (const [i, cell] of this.cells.entries()) {
      cell.visible = i < coins.length;
      if (cell.visible) cell.setCoin(coins[i]);
    }
  }
}
