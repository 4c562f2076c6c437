import { MsgTips } from '#app/components/pop/MsgTips';
import { askForCount } from '#app/components/pop/purchase';
import { ActExchangeData } from '#app/data/ActExchangeData';
import { sumItemCount } from '#app/data/hero/refunds';
import { ItemData } from '#app/data/ItemData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { ActExchangeModel } from '#app/model/ActExchangeModel';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { ButtonState } from '#enums/ComEnums';
import type { MsgConvertActiGoods } from '#formats/messages/activityExchanges';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { markLacking } from './purchase';

export interface ExchangeActivityItem extends Nodes<'activity/exchange/ExchangeActivityItem'> {}

export interface ExchangeOffer {
  data: MsgConvertActiGoods;
  config: Cfg<'HolidayForCfg'>;
}

const TEXT_CONFIRM = 6010004;
const TEXT_TOO_FEW = 6010006;
/** An icon and its gap. */
const ICON_STEP = 105;
/** The room that costs and rewards share; the costs take at most three icons of it. */
const ICONS_WIDTH = 470;

export class ExchangeActivityItem extends ItemBox<ExchangeOffer> {
  protected override onCreate(): void {
    this.btn_exchange.on('click', this, this.onClickExchange);
  }

  protected override dataChanged(): void {
    const { data, config } = this.item;
    this.setReward(config);
    this.box_limit.visible = config.exchageTimes > 0;
    this.lbl_left.text = String(data.surplus);
    this.lbl_left.color = data.surplus > 0 ? '#008409' : '#F43D29';
    const isReady = ActExchangeData.canExchange(data, config);
    this.btn_exchange.currentState = isReady ? ButtonState.YellowSmall : ButtonState.GraySmall;
  }

  private setReward({ cost, reward }: Cfg<'HolidayForCfg'>): void {
    this.costs.width = Math.min(cost.length, 3) * ICON_STEP;
    this.rewards.width = ICONS_WIDTH - this.costs.width;
    this.costs.show(cost);
    this.rewards.show(reward);
    for (const [i, each] of cost.entries()) markLacking(this.costs.icons[i], each);
  }

  private onClickExchange(): void {
    const { data, config } = this.item;
    const left = config.exchageTimes > 0 ? data.surplus : Infinity;
    if (left <= 0) return;
    const costs = sumItemCount(config.cost);
    const maxNum = Math.min(left, ...costs.map(MoneyMgr.affordable));
    if (maxNum < 1) {
      MsgTips.tipsError2Tag(TEXT_TOO_FEW);
      return;
    }
    const [item] = config.reward;
    const question = (count: number) => {
      const paid = costs.map(cost => `${cost.num * count}个${ItemData.getItemNameByJson(cost)}`).join(',');
      return L.getLanFM(TEXT_CONFIRM, paid, item.num * count, ItemData.getItemNameByJson(item));
    };
    askForCount({ item, maxNum, confirmText: '兑换' }, question, count =>
      ActExchangeModel.ReqBuyConvertActi(config.busActId, data.id, count),
    );
  }
}
