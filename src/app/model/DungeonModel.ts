import { MsgTips } from '#app/components/pop/MsgTips';
import { DungeonData } from '#app/data/DungeonData';
import { MsgPushData } from '#app/data/MsgPushData';
import { BuildMgr } from '#app/scene/city/BuildMgr';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { EComViewName, EItemId } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.DungeonUpHero_Update]: Reply<ProtoDef.DungeonUPHeroReq>['grid'];
    [EEvent.DungeonFight_Update]: { fightData: Reply<ProtoDef.DungeonFightReq>; lastPos: number };
    [EEvent.DungeonPoker_Update]: Reply<ProtoDef.DungeonTurnCardReq>;
    [EEvent.DungeonRank_Update]: Reply<ProtoDef.DungeonRankReq>['cells'];
    [EEvent.DungeonView_Update]: Reply<ProtoDef.DungeonUpdateRetainHeroResp>;
    [EEvent.DungeonUseItem_Sk]: number;
  }
}

export const TEXT_TEMPLE_CLOSED = 1170015;

const checkShopRed = (): void => R.notifyView(EEvent.RedCheck, { key: DungeonData.shopRedKey, isAll: false });

/** The blood temple's messages. */
export class DungeonModel extends AModel {
  private static isEntering = false;

  static register(): void {
    DungeonModel.addProto(
      ProtoDef.DungeonEnterInfoReq,
      ProtoDef.DungeonSaveSelectHerosReq,
      ProtoDef.DungeonUPHeroReq,
      ProtoDef.DungeonFightReq,
      ProtoDef.DungeonMerchantReq,
      ProtoDef.DungeonTurnCardReq,
      ProtoDef.DungeonHandAwardReq,
      ProtoDef.DungeonRankReq,
      ProtoDef.DungeonUpdateRetainHeroResp,
      ProtoDef.DungeonBuyTempleShopReq,
      ProtoDef.BloodTempleTimeResp,
    );
    DungeonModel.addGuard(ProtoDef.DungeonSaveSelectHerosReq);
    DungeonModel.addGuard(ProtoDef.DungeonFightReq);
    DungeonModel.addGuard(ProtoDef.DungeonTurnCardReq);
    DungeonModel.addGuard(ProtoDef.DungeonHandAwardReq);
    DungeonModel.addGuard(ProtoDef.DungeonBuyTempleShopReq);
    // These two pay nothing. The guard only notifies the main screen when no reply comes.
    DungeonModel.addGuard(ProtoDef.DungeonUPHeroReq, { repeats: true });
    DungeonModel.addGuard(ProtoDef.DungeonMerchantReq, { repeats: true, isQuery: true });
    DungeonData.init();
  }

  // --- Requests ----------------------------------------------------------------------------

  /** Opens the temple as soon as the server has described it. */
  static enter(): void {
    DungeonModel.isEntering = true;
    DungeonModel.ReqDungeonEnterInfo();
  }
  static ReqDungeonEnterInfo(): void {
    DungeonModel.sendMsg(ProtoDef.DungeonEnterInfoReq);
  }
  static ReqDungeonSaveSelectHeros(heroCodes: readonly number[]): void {
    DungeonModel.sendMsg(ProtoDef.DungeonSaveSelectHerosReq, { heroCodes });
  }
  static ReqDungeonUPHero(grid: number): void {
    DungeonModel.sendMsg(ProtoDef.DungeonUPHeroReq, { grid });
  }
  static ReqDungeonFight(isAuto: boolean): void {
    DungeonModel.sendMsg(ProtoDef.DungeonFightReq, { isAuto });
  }
  /** The merchant of an event, or else the goods of the temple shop. */
  static ReqDungeonMerchant(isMerchant: boolean): void {
    DungeonModel.sendMsg(ProtoDef.DungeonMerchantReq, { isMerchant });
  }
  static ReqDungeonTurnCard(isAll: boolean, pos: number): void {
    DungeonModel.sendMsg(ProtoDef.DungeonTurnCardReq, { isAll, pos });
  }
  static ReqDungeonSweep(): void {
    DungeonModel.sendMsg(ProtoDef.DungeonSweepReq);
  }
  static ReqDungeonHandAward(times: number): void {
    DungeonModel.sendMsg(ProtoDef.DungeonHandAwardReq, { times });
  }
  static ReqDungeonRank(): void {
    DungeonModel.sendMsg(ProtoDef.DungeonRankReq);
  }
  static ReqDungeonBuyTempleShop(goodsCode: number): void {
    DungeonModel.sendMsg(ProtoDef.DungeonBuyTempleShopReq, { goodsCode });
  }

  // --- Handlers ----------------------------------------------------------------------------

  static DungeonEnterInfoReq(reply: Reply<ProtoDef.DungeonEnterInfoReq>): void {
    const isOpen = ViewMgr.isHaveView(EComViewName.DungeonView);
    // The screen that wanted an update may have been closed since.
    if (!isOpen && !DungeonModel.isEntering) return;
    DungeonModel.isEntering = false;
    if (reply.endTime <= TimeUtils.getServerTime()) {
      MsgTips.tipsError2Tag(TEXT_TEMPLE_CLOSED);
      return;
    }
    DungeonData.setDungeonInfo(reply);
    if (!reply.retainHeros.length) R.notifyView(EEvent.DungeonSelect_Open);
    else if (isOpen) R.notifyView(EEvent.Dungeon_Update);
    else R.notifyView(EEvent.DungeonMainView_Open);
  }

  static DungeonSaveSelectHerosReq(reply: Reply<ProtoDef.DungeonSaveSelectHerosReq>): void {
    DungeonData.updateSaveHero(reply);
    DungeonModel.enter();
  }

  static DungeonUPHeroReq({ grid }: Reply<ProtoDef.DungeonUPHeroReq>): void {
    DungeonData.updateUseGrid(grid);
    R.notifyView(EEvent.DungeonUpHero_Update, grid);
  }

  static DungeonFightReq(fightData: Reply<ProtoDef.DungeonFightReq>): void {
    const lastPos = DungeonData.getCurHeroPos();
    DungeonData.updateFightInfo(fightData);
    R.notifyView(EEvent.DungeonFight_Update, { fightData, lastPos });
  }

  static DungeonMerchantReq({ isMerchant, goods }: Reply<ProtoDef.DungeonMerchantReq>): void {
    if (!isMerchant) {
      DungeonData.setGoodsDic(goods);
      R.notifyView(EEvent.DungeonShop_Update);
      checkShopRed();
      return;
    }
    DungeonData.resetLastBusType();
    if (DungeonData.isITEM_11037) R.notifyView(EEvent.DungeonUseItem_Sk, EItemId.ITEM_11037);
    else R.notifyView(EEvent.DungeonSingleShop_Open, goods[0] ?? null);
    DungeonData.isITEM_11037 = false;
    R.notifyView(EEvent.DungeonBuissEvent_Reset);
  }

  static DungeonTurnCardReq(reply: Reply<ProtoDef.DungeonTurnCardReq>): void {
    R.notifyView(EEvent.DungeonPoker_Update, reply);
  }

  static DungeonHandAwardReq({ times }: Reply<ProtoDef.DungeonHandAwardReq>): void {
    DungeonData.updateRewardTimes(times);
    R.notifyView(EEvent.DungeonReward_Update);
  }

  static DungeonRankReq({ cells }: Reply<ProtoDef.DungeonRankReq>): void {
    R.notifyView(EEvent.DungeonRank_Update, cells);
  }

  static DungeonUpdateRetainHeroResp(push: Reply<ProtoDef.DungeonUpdateRetainHeroResp>): void {
    DungeonData.updateHeroInfo(push);
    R.notifyView(EEvent.DungeonView_Update, push);
  }

  static DungeonBuyTempleShopReq({ goodsCode }: Reply<ProtoDef.DungeonBuyTempleShopReq>): void {
    DungeonData.updateGoods(goodsCode);
    R.notifyView(EEvent.DungeonShopSucc_Update);
    checkShopRed();
  }

  static BloodTempleTimeResp(times: Reply<ProtoDef.BloodTempleTimeResp>): void {
    DungeonData.setDungeonTimes(times);
    MsgPushData.checkDungeon();
    BuildMgr.onRefreshBuild(EFuncType.Dungeon);
  }
}
