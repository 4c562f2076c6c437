import { MoneyMgr } from '#app/manager/MoneyMgr';
import { HeroModel } from '#app/model/HeroModel';
import { ItemModel } from '#app/model/ItemModel';
import { AUtils } from '#app/utils/AUtils';
import { TextUtils } from '#app/utils/TextUtils';
import { AView } from '#core/base/AView';
import type { GameRuleType } from '#core/config/GameRulesConfig';
import type { NotificationName } from '#core/notifications';
import type { EFuncType } from '#enums/EFuncType';
import { HeroNav } from '#enums/event/HeroNav';
import type { GItem } from '#formats/records';

const SHORT = '#F43D29';

/** Markup for "owned/needed". Too little is red. */
export function amountText(owned: number, needed: number): string {
  const text = AUtils.numberFormat(owned);
  return `${owned < needed ? TextUtils.setColorString(text, SHORT) : text}/${AUtils.numberFormat(needed)}`;
}

export const priceText = ({ attr, id, num }: GItem): string => amountText(MoneyMgr.getMoneyNum(attr, id), num);

/** Base of the tabs resolve, swap and rollback. Each redraws itself from its data class. */
export abstract class AltarPage extends AView {
  protected abstract readonly funType: EFuncType;
  protected abstract readonly rules: GameRuleType;
  /** Posted by the cells of the page's list. */
  protected abstract readonly selection: NotificationName;

  protected abstract redraw(): void;

  /** Heroes may have been placed in a line-up under another window. */
  override onRefresh(): void {
    this.tabView?.showCoins(this.funType, this.rules);
    HeroModel.dropGoneHeroes();
    this.redraw();
  }

  override getObservers(): NotificationName[] {
    return [
      HeroNav.onLoadHero,
      HeroNav.onGetHero,
      HeroNav.HeroCostHeroUpdate,
      ItemModel.ItemChange,
      this.selection,
      ...super.getObservers(),
    ];
  }

  /** The page is redrawn after each notification. */
  override handleMessage(name: NotificationName, body: unknown): void {
    super.handleMessage(name, body);
    this.redraw();
  }
}
