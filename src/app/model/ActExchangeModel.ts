import { ActExchangeData } from '#app/data/ActExchangeData';
import { ActivityDefinition } from '#app/manager/activity/ActivityDefinition';
import { AModel } from '#core/base/Model';
import { alog } from '#core/common/log';
import type { Relayed } from '#core/notifications';
import { R } from '#core/R';
import { EActivityType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { Reply } from '#formats/messages';
import { addRedTest, recheckRed } from './activityRedTests';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof ActExchangeModel> {}
}

/** Messages of the activity shop, the holiday exchange, the drop exchange and the forge. */
export class ActExchangeModel extends AModel {
  static override readonly relays = {
    [ProtoDef.onBAActivityDropInfoReq_1358001]: EEvent.Activity_1358001,
    [ProtoDef.onBAActivityDropBuyReq_1358002]: EEvent.Activity_1358002,
  } as const;

  static register(): void {
    ActExchangeModel.addProto(
      ProtoDef.ShopActiDataReq,
      ProtoDef.BuyShopActiReq,
      ProtoDef.ConvertActiDataReq,
      ProtoDef.BuyConvertActiReq,
      ProtoDef.onBAActivityDropInfoReq_1358001,
      ProtoDef.GrayDwarfInfoReq,
      ProtoDef.GrayDwarfExchangeReq,
    );
    ActExchangeModel.addRelays();
    ActExchangeModel.addGuard(ProtoDef.BuyShopActiReq, { about: 'id' });
    ActExchangeModel.addGuard(ProtoDef.BuyConvertActiReq, { about: 'id' });
    ActExchangeModel.addGuard(ProtoDef.onBAActivityDropBuyReq_1358002, { about: 'tid' });
    ActExchangeModel.addGuard(ProtoDef.GrayDwarfExchangeReq);

    ActivityDefinition.addKind(EActivityType.ActivityShop, {
      baseSkin: SkinEnum.ActivityShopView,
      uiTypeSkin: [{ type: 2, skin: SkinEnum.ActivityView6011_2 }],
      configTable: 'ActivityStoresCfg',
      requestData: ActExchangeModel.ReqShopActiData,
    });
    ActivityDefinition.addKind(EActivityType.Exchange, {
      baseSkin: SkinEnum.ExchangeActivityView,
      configTable: 'HolidayForCfg',
      requestData: ActExchangeModel.ReqConvertActiData,
    });
    ActivityDefinition.addKind(EActivityType.Drop, {
      baseSkin: SkinEnum.ActView6018,
      configTable: 'ActivityDropCfg',
      requestData: ActExchangeModel.BAActivityDropInfoReq_1358001,
    });
    ActivityDefinition.addKind(EActivityType.GrayDwarf, {
      baseSkin: SkinEnum.GrayDwarfView,
      configTable: 'BusActEquipCfg',
      requestData: ActExchangeModel.ReqGrayDwarfInfo,
    });
    addRedTest(EActivityType.Exchange, ActExchangeData.checkExchangeRed);
    addRedTest(
      EActivityType.Drop,
      (id, num) => ActExchangeData.IData_6018 && ActExchangeData.check6018ShopRed(id, num),
    );
  }

  static ReqShopActiData(activityId: number): void {
    ActExchangeModel.sendMsg(ProtoDef.ShopActiDataReq, { activityId });
  }

  static ReqBuyShopAct(activityId: number, id: number, num: number): void {
    ActExchangeModel.sendMsg(ProtoDef.BuyShopActiReq, { activityId, id, num });
  }

  static ReqConvertActiData(activityId: number): void {
    ActExchangeModel.sendMsg(ProtoDef.ConvertActiDataReq, { activityId });
  }

  static ReqBuyConvertActi(activityId: number, id: number, num: number): void {
    ActExchangeModel.sendMsg(ProtoDef.BuyConvertActiReq, { activityId, id, num });
  }

  static BAActivityDropInfoReq_1358001(aid: number): void {
    ActExchangeModel.sendMsg(ProtoDef.onBAActivityDropInfoReq_1358001, { aid });
  }

  static BAActivityDropBuyReq_1358002(aid: number, tid: number, count: number): void {
    ActExchangeModel.sendMsg(ProtoDef.onBAActivityDropBuyReq_1358002, { aid, tid, count });
  }

  static ReqGrayDwarfInfo(activityId: number): void {
    ActExchangeModel.sendMsg(ProtoDef.GrayDwarfInfoReq, { activityId });
  }

  /** `select` is the suit, from 0; -1 for a plain recipe. */
  static ReqGrayDwarfExchange(activityId: number, id: number, select: number): void {
    ActExchangeModel.sendMsg(ProtoDef.GrayDwarfExchangeReq, { activityId, id, select });
  }

  // --- Handlers ----------------------------------------------------------------------------

  static ShopActiDataReq({ msgShopActiGoods }: Reply<ProtoDef.ShopActiDataReq>): void {
    ActExchangeData.setActShopDic(msgShopActiGoods);
    R.notifyView(EEvent.Activity_ShopUpdate);
  }

  static BuyShopActiReq({ msgShopActiGoods }: Reply<ProtoDef.BuyShopActiReq>): void {
    if (msgShopActiGoods) ActExchangeData.updateActShop(msgShopActiGoods);
    R.notifyView(EEvent.Activity_ShopUpdate);
  }

  static ConvertActiDataReq({ msgConvertActiGoods }: Reply<ProtoDef.ConvertActiDataReq>): void {
    ActExchangeData.setExchangeData(msgConvertActiGoods);
    R.notifyView(EEvent.Activity_Exchange);
  }

  static BuyConvertActiReq({ msgConvertActiGoods }: Reply<ProtoDef.BuyConvertActiReq>): void {
    if (!msgConvertActiGoods) {
      alog('节日兑换活动返回数据空');
      return;
    }
    ActExchangeData.updateExchangeData(msgConvertActiGoods);
    R.notifyView(EEvent.Activity_Exchange);
  }

  static onBAActivityDropInfoReq_1358001(body: Reply<ProtoDef.onBAActivityDropInfoReq_1358001>): void {
    ActExchangeData.update1358001(body);
    recheckRed(body.aid);
  }

  static GrayDwarfInfoReq({ cells }: Reply<ProtoDef.GrayDwarfInfoReq>): void {
    ActExchangeData.setGrayDwarfDic(cells);
    R.notifyView(EEvent.Activity_GrayDwarf);
  }

  static GrayDwarfExchangeReq({ id, leftTimes }: Reply<ProtoDef.GrayDwarfExchangeReq>): void {
    ActExchangeData.updateGrayDwarfData(id, leftTimes);
    R.notifyView(EEvent.Activity_GrayDwarf);
  }
}
