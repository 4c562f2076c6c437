import { MsgTips } from '#app/components/pop/MsgTips';
import { ActBossData } from '#app/data/ActBossData';
import { type ActivityRef, periodRows } from '#app/data/activityRows';
import { ActBossModel } from '#app/model/ActBossModel';
import { C } from '#core/config/C';
import type { Reactions } from '#core/notifications';
import { EGoodsCondition } from '#enums/activityGames';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg, GItem } from '#formats/records';
import { type TokenGoods, TokenShop } from '../trade/TokenShop';

function checkLevel(row: Cfg<'BusActBonusExchangeCfg'>): boolean {
  const unmet = ActBossData.getUnmetCondition(row);
  if (unmet) MsgTips.tipsError(unmet === EGoodsCondition.Vip ? 'VIP等级不足' : '等级不足');
  return !unmet;
}

/** The boss activity's shop. */
export class ActShop6210 extends TokenShop {
  protected readonly events = { update: EEvent.Activity_1213004, select: EEvent.ActSelectShopItem6210 };

  /** It may be opened before the server has told what was bought. */
  protected override reactions(): Reactions {
    return { ...super.reactions(), [EEvent.Activity_1213001]: () => this.onRefresh() };
  }

  protected currencyOf({ actId, actNum }: ActivityRef): GItem | undefined {
    return periodRows(C.BusActBonusExchangeCfg, actId, actNum)[0]?.cost;
  }

  protected listGoods({ actId, actNum }: ActivityRef): TokenGoods[] {
    return periodRows(C.BusActBonusExchangeCfg, actId, actNum).map(row => ({
      shop: 'Act6210',
      item: row.content,
      cost: row.cost,
      limit: row.numLimit,
      bought: ActBossData.getBought(row.id),
      isAllowed: () => checkLevel(row),
      buy: count => ActBossModel.BuyGoodsReq_1213004(actId, row.id, count),
    }));
  }
}
