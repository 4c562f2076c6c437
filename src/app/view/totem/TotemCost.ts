import { whenGoodsChange } from '#app/components/base/whenGoodsChange';
import { MsgTips } from '#app/components/pop/MsgTips';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { AUtils } from '#app/utils/AUtils';
import { AComponent } from '#core/component/AComponent';
import type { Reactions } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import type { Image, Label } from '#engine';
import { TipsType } from '#enums/common';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface TotemCost extends Nodes<'totem/TotemCost'> {}

/** The price of one step: gold, and one material. */
export class TotemCost extends AComponent {
  /** Gold first. */
  private costs: GItem[] | null = null;

  /** Undefined until a price has been shown. */
  get isShort(): boolean | undefined {
    return this.costs ? !MoneyMgr.checkJsonList(this.costs) : undefined;
  }

  protected override reactions(): Reactions {
    return whenGoodsChange(() => this.costs && this.show(this.costs));
  }

  show(costs: readonly GItem[]): void {
    const { img_cost1, img_cost2, lbl_cost1, lbl_cost2 } = this;
    const gold = costs.find(({ attr }) => attr === RoleAttrEnum.Gold);
    const material = costs.find(({ attr }) => attr !== RoleAttrEnum.Gold);
    this.costs = [gold, material].filter(cost => cost !== undefined);
    fill(img_cost1, lbl_cost1, gold);
    fill(img_cost2, lbl_cost2, material);
  }

  /** Sends the request, or shows where to get the first thing that is short. */
  payOrTip(request: () => void): void {
    if (!this.costs) MsgTips.tipsError('材料不足');
    else if (MoneyMgr.checkJsonList(this.costs, TipsType.TIPS)) request();
  }
}

function fill(icon: Image, amount: Label, cost?: GItem): void {
  icon.visible = amount.visible = cost !== undefined;
  if (!cost) return;
  icon.src = PathMgr.getIconJSON(cost.attr, cost.id);
  amount.text = AUtils.numberFormat(cost.num);
  amount.color = MoneyMgr.checkMoneyJSON(cost) ? '#008409' : '#E01b06';
}
