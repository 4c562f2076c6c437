import { ActExchangeData } from '#app/data/ActExchangeData';
import { ActivityData } from '#app/data/ActivityData';
import { type ActivityRef, kindRows } from '#app/data/activityRows';
import { ActExchangeModel } from '#app/model/ActExchangeModel';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg, GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { countDownInText } from '../countdowns';
import { type TokenGoods, TokenShop } from '../trade/TokenShop';

export interface ActShop6018 extends Nodes<'activity/drop6018/ActShop6018'> {}

type Goods = Cfg<'ActivityDropCfg'>;

const TEXT_TIME_LEFT = 6018002;

/** The drop exchange's shop. It stays open until the activity ends. */
export class ActShop6018 extends TokenShop {
  protected readonly events = { update: EEvent.Activity_1358001, select: EEvent.ActSelectShopItem6018 };

  protected override onCreate(): void {
    super.onCreate();
    const endTime = ActivityData.getActivityData(this.data.actId)?.endTime ?? 0;
    countDownInText(this.lbl_time, endTime, TEXT_TIME_LEFT);
  }

  protected currencyOf({ actId, actNum }: ActivityRef): GItem | undefined {
    return kindRows<Goods>(actId, actNum)[0]?.cost;
  }

  protected listGoods({ actId, actNum }: ActivityRef): TokenGoods[] {
    return kindRows<Goods>(actId, actNum)
      .sort((a, b) => a.order - b.order)
      .map(({ id, reward, cost, exTimes }) => ({
        shop: 'Act6018',
        item: reward,
        cost,
        limit: exTimes,
        bought: ActExchangeData.getDropBought(id),
        buy: count => ActExchangeModel.BAActivityDropBuyReq_1358002(actId, id, count),
      }));
  }
}
