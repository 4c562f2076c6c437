import { whenGoodsChange } from '#app/components/base/whenGoodsChange';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { AUtils } from '#app/utils/AUtils';
import { AComponent } from '#core/component/AComponent';
import type { Reactions } from '#core/notifications';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface CostLine extends Nodes<'equip/CostLine'> {}

/** Writes the two amounts as markup. */
export type CostFormat = (owned: string, need: string, isShort: boolean) => string;

/** A cost beside what the player has of it. */
export class CostLine extends AComponent {
  private shown: Parameters<CostLine['show']> = [undefined, () => ''];

  protected override reactions(): Reactions {
    return whenGoodsChange(() => this.show(...this.shown));
  }

  show(cost: GItem | undefined, format: CostFormat): void {
    this.shown = [cost, format];
    this.visible = cost !== undefined;
    if (!cost) return;
    const { icon, lbl_amount } = this;
    const owned = MoneyMgr.getMoneyNum(cost.attr, cost.id);
    icon.setItem(cost.attr, cost.id, 0);
    icon.iconStateOnly();
    lbl_amount.text = format(AUtils.numberFormat(owned), AUtils.numberFormat(cost.num), owned < cost.num);
  }
}
