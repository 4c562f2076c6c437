import { askToConfirm } from '#app/components/pop/askToConfirm';
import { purchaseText } from '#app/components/pop/purchase';
import { ShopData } from '#app/data/ShopData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { AModel } from '#core/base/Model';
import { C } from '#core/config/C';
import { setting } from '#core/config/setting';
import { OpeningRequests } from '#core/net/OpeningRequests';
import { RequestGuard } from '#core/net/RequestGuard';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { ALL_SHOPS, ShopSetting } from '#enums/shop';
import type { Reply } from '#formats/messages';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.ShopBuyGoodsSucc]: Reply<ProtoDef.onShopBuyGoodsReq>;
    [EEvent.ShopUpgradeSucc]: Reply<ProtoDef.onShopUpgradeShopReq>;
    [EEvent.ShopPayUpShopReqSucc]: Reply<ProtoDef.onShopPayUpShopReq>;
  }
}

/** Messages of the shops. */
export class ShopModel extends AModel {
  /** The type of the outstanding data request: its reply does not name it. */
  private static loadShopTypeId = ALL_SHOPS;

  static register(): void {
    ShopModel.addProto(
      ProtoDef.onShopDataReq,
      ProtoDef.onShopBuyGoodsReq,
      ProtoDef.onShopFreeUpShopReq,
      ProtoDef.onShopAddFreeNumReq,
      ProtoDef.onShopUpgradeShopReq,
      ProtoDef.onShopPayUpShopReq,
      ProtoDef.onShopMarketLvReq,
    );
    ShopModel.addGuard(ProtoDef.onShopDataReq, { isQuery: true });
    ShopModel.addGuard(ProtoDef.onShopBuyGoodsReq);
    ShopModel.addGuard(ProtoDef.onShopFreeUpShopReq);
    ShopModel.addGuard(ProtoDef.onShopPayUpShopReq);
    ShopModel.addGuard(ProtoDef.onShopUpgradeShopReq);
    ShopModel.addGuard(ProtoDef.onShopMarketLvReq, { isQuery: true });
    RequestGuard.watch(ProtoDef.onShopDataReq, ShopModel, state => {
      // After a timeout, the reply may still come.
      if (state === 'refused' || state === 'disconnected') ShopModel.loadShopTypeId = ALL_SHOPS;
    });
    ShopData.initRedPoint(ShopModel.ShopMarketLvReq);
  }

  // --- Requests ----------------------------------------------------------------------------

  static ShopDataReq(type: number = ALL_SHOPS): void {
    if (RequestGuard.isWaiting(ProtoDef.onShopDataReq)) return;
    ShopModel.loadShopTypeId = type;
    const send = () => ShopModel.sendMsg(ProtoDef.onShopDataReq, { type });
    // An open window needs all shops again.
    if (type === ALL_SHOPS) send();
    else OpeningRequests.sendOnce(send);
  }

  /** Checks the price of one unit (the quantity picker has checked the total), and asks where the goods says so. */
  static ShopBuyGoodsReq(id: number, num: number): void {
    const goods = C.ShopGoodsCfg[id];
    if (!goods || RequestGuard.isWaiting(ProtoDef.onShopBuyGoodsReq)) return;
    const { cost, content, proBox } = goods;
    const send = () => ShopModel.sendMsg(ProtoDef.onShopBuyGoodsReq, { id, num });
    const isGuideGift = proBox && ports.guide.isGuiding && id === setting(ShopSetting.GuideGoods);
    if (!isGuideGift && !MoneyMgr.checkMoneyJSON(cost, TipsType.TIPS)) return;
    if (isGuideGift || !proBox) {
      send();
      return;
    }
    askToConfirm(purchaseText(content, cost, num), send);
  }

  static ShopFreeUpShopReq(type: number): void {
    ShopModel.sendMsg(ProtoDef.onShopFreeUpShopReq, { type });
  }

  static ShopAddFreeNumReq(type: number): void {
    ShopModel.sendMsg(ProtoDef.onShopAddFreeNumReq, { type });
  }

  static ShopUpgradeShopReq(): void {
    ShopModel.sendMsg(ProtoDef.onShopUpgradeShopReq);
  }

  static ShopPayUpShopReq(type: number): void {
    ShopModel.sendMsg(ProtoDef.onShopPayUpShopReq, { type });
  }

  static ShopMarketLvReq(): void {
    ShopModel.sendMsg(ProtoDef.onShopMarketLvReq);
  }

  // --- Replies -----------------------------------------------------------------------------

  static onShopDataReq({ marketLv, msgShop }: Reply<ProtoDef.onShopDataReq>): void {
    const type = ShopModel.loadShopTypeId;
    ShopModel.loadShopTypeId = ALL_SHOPS;
    ShopData.marketLv = marketLv || 1;
    ShopData.setData(msgShop, type);
    R.notifyView(type === ALL_SHOPS ? EEvent.ShopDataReqSucc : EEvent.ShopGoodsByTypeId);
  }

  static onShopBuyGoodsReq(reply: Reply<ProtoDef.onShopBuyGoodsReq>): void {
    R.notifyView(EEvent.ShopBuyGoodsSucc, reply);
  }

  static onShopFreeUpShopReq({ msgShop }: Reply<ProtoDef.onShopFreeUpShopReq>): void {
    ShopData.setData([msgShop], msgShop.type);
    R.notifyView(EEvent.ShopFreeUpShopReqSucc);
  }

  static onShopAddFreeNumReq(reply: Reply<ProtoDef.onShopAddFreeNumReq>): void {
    ShopData.updateFreeNum(reply);
    R.notifyView(EEvent.ShopAddFreeNumReqSucc);
  }

  static onShopUpgradeShopReq(reply: Reply<ProtoDef.onShopUpgradeShopReq>): void {
    ShopData.marketLv = reply.marketLv || 1;
    R.notifyView(EEvent.ShopUpgradeSucc, reply);
    ShopData.updateRedPoint();
  }

  static onShopPayUpShopReq(reply: Reply<ProtoDef.onShopPayUpShopReq>): void {
    ShopData.setData([reply.msgShop], reply.msgShop.type);
    R.notifyView(EEvent.ShopPayUpShopReqSucc, reply);
  }

  static onShopMarketLvReq({ marketLv }: Reply<ProtoDef.onShopMarketLvReq>): void {
    ShopData.marketLv = marketLv || 1;
  }
}
