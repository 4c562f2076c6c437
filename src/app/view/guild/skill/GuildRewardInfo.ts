import { whenGoodsChange } from '#app/components/base/whenGoodsChange';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { numberFormat } from '#app/utils/numbers';
import { AComponent } from '#core/component/AComponent';
import type { Reactions } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface GuildRewardInfo extends Nodes<'guild/skill/GuildRewardInfo'> {}

const ENOUGH = '#533926';
const SHORT = '#f42b2b';

/** A cost of the next level: the amount needed, and the amount owned. */
export class GuildRewardInfo extends AComponent {
  private cost: GItem | null = null;

  protected override reactions(): Reactions {
    return whenGoodsChange(() => this.cost && this.show(this.cost));
  }

  show(cost: GItem): void {
    const { attr, id, num } = cost;
    this.cost = cost;
    const { img_icon, lbl_needed, lbl_owned } = this;
    const owned = MoneyMgr.getMoneyNum(attr, id);
    img_icon.src = PathMgr.getIconJSON(attr, id);
    lbl_needed.text = numberFormat(num);
    lbl_needed.color = owned >= num ? ENOUGH : SHORT;
    lbl_owned.text = `/${numberFormat(owned)}`;
    lbl_owned.x = lbl_needed.x + lbl_needed.width;
    this.width = lbl_owned.x + lbl_owned.width + 10;
  }
}
