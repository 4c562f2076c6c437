import { type FuncTab, StripPlace } from '#app/components/extend/ListFuncTabItem';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { WarSpiritModel } from '#app/model/WarSpiritModel';
import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import { EEvent } from '#enums/event/EEvent';
import type { MsgExchangeGoods } from '#formats/messages/warSpirits';
import type { Nodes } from '#generated/nodes';
import { showBuyTips } from './exchange';

export interface WarSpiritShop extends Nodes<'warSpirit/WarSpiritShop'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.WarSpiritSelectShopItem]: MsgExchangeGoods;
  }
}

/** The exchange shop. Each selection of a tab asks the server for the purchases left. */
export class WarSpiritShop extends AView {
  /** By tab index. */
  private readonly goods: MsgExchangeGoods[][] = [];

  protected override onCreate(): void {
    const names: string[] = [];
    for (const { goodId, type, languageId, numLimit } of rowsOf(C.WarSpiritExchangeCfg)) {
      names[type - 1] ??= L.getLan(languageId);
      this.goods[type - 1] ??= [];
      this.goods[type - 1].push({ id: goodId, surBuyNum: numLimit });
    }
    const placeOf = (i: number) =>
      i === names.length - 1 ? StripPlace.Last : i ? StripPlace.Middle : StripPlace.First;
    this.list_tab.array = names.map((funcName, i): FuncTab => ({ funcName, type: placeOf(i) }));
    this.list_tab.selectHandler = index => WarSpiritModel.ExchangeDataReq_1334000(index + 1);
    this.list_tab.selectedIndex = 0;
    this.showCurrency();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.WarSpiritSelectShopItem]: showBuyTips,
      [EEvent.WarSpirit_1334000]: ({ tab, msgExchangeGoods }) => {
        this.updateStock(msgExchangeGoods);
        // After quick taps, the answer about the former tab comes first.
        if (tab === this.list_tab.selectedIndex + 1) this.list.array = this.goods[tab - 1] ?? [];
      },
      [EEvent.WarSpirit_1334001]: ({ msgExchangeGoods }) => {
        this.updateStock(msgExchangeGoods ? [msgExchangeGoods] : []);
        this.list.redraw();
        this.showCurrency();
      },
    };
  }

  override onRefresh(): void {
    this.showCurrency();
  }

  private updateStock(changes: readonly MsgExchangeGoods[]): void {
    for (const entry of this.goods.flat())
      Object.assign(
        entry,
        changes.find(({ id }) => id === entry.id),
      );
  }

  private showCurrency(): void {
    const cost = C.WarSpiritExchangeCfg[1]?.cost;
    if (!cost) return;
    this.img_money.src = PathMgr.getIconJSON(cost.attr, cost.id);
    this.lbl_money.text = MoneyMgr.getMoneyNum(cost.attr, cost.id);
  }
}
