import type { GameRuleType } from '#app/config/GameRulesConfig';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { ItemModel } from '#app/model/ItemModel';
import { AUtils } from '#app/utils/AUtils';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { R } from '#core/R';
import type { Image, Node } from '#engine';
import type { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import type { GItem } from '#formats/records';

const NOTCH_HEIGHT = 60;
const SHORT = '#F43D29';

/** Markup for "owned/needed". Too little is red. */
export function amountText(owned: number, needed: number): string {
  const text = AUtils.numberFormat(owned);
  return `${owned < needed ? `<color=${SHORT}>${text}</color>` : text}/${AUtils.numberFormat(needed)}`;
}

export const priceText = ({ attr, id, num }: GItem): string => amountText(MoneyMgr.getMoneyNum(attr, id), num);

/** Base of the tabs resolve, swap and rollback. Each redraws itself from its data class. */
export abstract class AltarPage extends AView {
  declare box_top: Node;
  declare btn_help: Image;

  protected abstract readonly funType: EFuncType;
  protected abstract readonly rules: GameRuleType;
  /** The page's own notifications. It is redrawn after each. */
  protected abstract readonly reactions: Record<string, ((body: never) => void) | null>;

  protected abstract redraw(): void;

  protected override onCreate(): void {
    if (GameConst.isIphoneX) this.box_top.y += NOTCH_HEIGHT;
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, this.rules));
  }

  override onRefresh(): void {
    this.tabView?.showCoins(this.funType);
  }

  override getObservers(): string[] {
    const heroChanges = [HeroNav.onLoadHero, HeroNav.onGetHero, HeroNav.HeroCostHeroUpdate];
    return [...heroChanges, ItemModel.ItemChange, ...Object.keys(this.reactions)];
  }

  override handleMessage(name: string, body: unknown): void {
    this.reactions[name]?.(body as never);
    this.redraw();
  }
}
