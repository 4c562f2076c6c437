import { MsgTips } from '#app/components/pop/MsgTips';
import { DailyData } from '#app/data/DailyData';
import { RoleData } from '#app/data/RoleData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { DailyModel } from '#app/model/DailyModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { subjects } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import { TipsType } from '#enums/common';
import type { DailyType } from '#enums/daily';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';

export interface DailyBuyView extends Nodes<'daily/DailyBuy'> {}

const TEXT_SOLD_OUT = 1111004;
const TEXT_NEXT_VIP = 1111024;
const TEXT_TOP_VIP = 1111025;
const TOP_VIP_LEVEL = 15;

/** Purchase dialog for one attempt. */
export class DailyBuyView extends AView<{ type: DailyType }> {
  private get type(): DailyType {
    return this.data.type;
  }

  protected override onCreate(): void {
    this.lbl_cost.text = DailyData.attemptCost.num;
    this.lbl_vip.text = vipHint();
    this.btn_buy.on('click', this, this.onBuy);
    this.dimWhileWaiting(this.btn_buy, ProtoDef.onDailyBuyReq);
    this.showCount();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.Daily_onDailyBuyReqSucc];
  }

  override handleMessage(): void {
    if (DailyData.getBuyTimes(this.type) > 0) this.showCount();
    else this.close();
  }

  private showCount(): void {
    const count = DailyData.getBuyTimes(this.type);
    this.lbl_count.text = count;
    this.lbl_count.color = count > 0 ? '#008409' : '#f43d29';
    subjects.set(this.btn_buy, count, 'plain');
    this.btn_buy.currentState = count > 0 ? ButtonState.Yellow : ButtonState.Gray;
  }

  private onBuy(): void {
    if (DailyData.getBuyTimes(this.type) === 0) MsgTips.tipsError2Tag(TEXT_SOLD_OUT);
    else if (MoneyMgr.checkMoneyJSON(DailyData.attemptCost, TipsType.TIPS)) DailyModel.DailyBuyReq(this.type, 1);
  }
}

function vipHint(): string {
  if (RoleData.vipLv >= TOP_VIP_LEVEL) return L.getLan(TEXT_TOP_VIP);
  const { nextVip } = DailyData;
  return nextVip ? L.getLanFM(TEXT_NEXT_VIP, nextVip.level, nextVip.buyLimit) : '';
}
