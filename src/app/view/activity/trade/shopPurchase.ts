import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { purchaseText } from '#app/components/pop/purchase';
import { ActExchangeData } from '#app/data/ActExchangeData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { ActExchangeModel } from '#app/model/ActExchangeModel';
import { TipsType } from '#enums/common';
import type { Cfg } from '#formats/records';

export type ShopGoods = Cfg<'ActivityStoresCfg'>;

export const isCapped = ({ exTimes }: ShopGoods): boolean => exTimes !== -1;

/** The last steps of a purchase in either layout of the activity shop. */
export function buyShopGoods(goods: ShopGoods, count: number): void {
  const { id, busActId, reward, cost } = goods;
  if (isCapped(goods) && count > (ActExchangeData.getActShopData(id)?.surplus ?? 0)) {
    MsgTips.tipsError('限购次数不足');
    return;
  }
  askToConfirm(purchaseText(reward, cost, count, String), () => {
    if (MoneyMgr.checkMoneyJSON({ ...cost, num: cost.num * count }, TipsType.TIPS))
      ActExchangeModel.ReqBuyShopAct(busActId, id, count);
  });
}
