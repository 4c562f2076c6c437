import { whenGoodsChange } from '#app/components/base/whenGoodsChange';
import { MineConfig } from '#app/data/MineConfig';
import { MineTeamData } from '#app/data/MineTeamData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { MineModel } from '#app/model/MineModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import { TipsType } from '#enums/common';
import type { GItem } from '#formats/messages/shared';
import type { Nodes } from '#generated/nodes';

export interface MineBuyTimesView extends Nodes<'mine/MineBuyTimesView'> {}

/** Sells rob attempts. */
export class MineBuyTimesView extends AView {
  private get cost(): GItem {
    const price = MineConfig.buyCountCost;
    return { ...price, num: price.num * this.com_count.value };
  }

  protected override onCreate(): void {
    this.com_count.ignoreMax(true);
    this.com_count.init(1, 1, 1, () => this.showCost());
    this.showCost();
    this.btn_close.on('click', this, this.close);
    this.btn_buy.on('click', this, this.onBuy);
  }

  protected override reactions(): Reactions {
    return whenGoodsChange(() => this.showCost());
  }

  private showCost(): void {
    const { cost } = this;
    this.img_cost.src = PathMgr.getIconJSON(cost.attr, cost.id);
    this.lbl_cost.text = cost.num;
    this.lbl_cost.color = MoneyMgr.checkMoneyJSON(cost) ? '#000000' : '#EC2C18';
  }

  private onBuy(): void {
    if (!MoneyMgr.checkMoneyJSON(this.cost, TipsType.TIPS)) return;
    if (MineTeamData.isTeamMine()) MineModel.ReqMineTeamBuyRobNum(this.com_count.value);
    else MineModel.ReqMineBuyRobNum(this.com_count.value);
    this.close();
  }
}
