import { askToConfirm } from '#app/components/pop/askToConfirm';
import { purchaseText } from '#app/components/pop/purchase';
import { ActivityData } from '#app/data/ActivityData';
import { ActivityRedHandler } from '#app/data/ActivityRedHandler';
import { CrazyMoonData, DAILY_PACK_KEY } from '#app/data/CrazyMoonData';
import { ActivityDefinition } from '#app/manager/activity/ActivityDefinition';
import { ActivityOpen } from '#app/manager/activity/ActivityOpen';
import { FunctionOpen } from '#app/manager/activity/FunctionOpen';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import { AModel } from '#core/base/Model';
import { C } from '#core/config/C';
import { RequestGuard } from '#core/net/RequestGuard';
import { R } from '#core/R';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { EActivityType } from '#enums/activity';
import type { CarnivalClaim } from '#enums/carnival';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import { PanelType } from '#enums/view';
import type { Reply } from '#formats/messages';

const GUARDED = [ProtoDef.LevelAwardResp, ProtoDef.BuyLevelResp, ProtoDef.GetAdvanceDayGiftResp] as const;

/** A build under review has no pass. */
const isOffered = (): boolean => !GameConst.IsTrial && FuncUtils.FuncOpen(EFuncType.CrazyMoon);

/** Messages of the carnival pass. */
export class CrazyMoonModel extends AModel {
  static register(): void {
    CrazyMoonModel.addProto(ProtoDef.CarnivalMonthResp, ProtoDef.updateTaskProgressResp, ProtoDef.onGetMonthShopData);
    CrazyMoonModel.addProto(ProtoDef.TaskAwardResp, ...GUARDED);
    CrazyMoonModel.addProtoWithoutHandler(ProtoDef.onBuyMonthGood);
    for (const id of GUARDED) CrazyMoonModel.addGuard(id);
    CrazyMoonModel.addClaims(ProtoDef.TaskAwardResp);
    CrazyMoonModel.addGuard(ProtoDef.onBuyMonthGood, { reply: ProtoDef.onGetMonthShopData });
    // Else the offer would follow the next reply, which may be the one that brings a bought privilege's rewards.
    RequestGuard.whenNoReply(ProtoDef.LevelAwardResp, CrazyMoonModel, () => (CrazyMoonData.showRewTips = false));
    CrazyMoonData.init();
    ActivityRedHandler.addHandler(EActivityType.CrazyMoon, CrazyMoonData.isRedPoint);
    FunctionOpen.addTest(EFuncType.CrazyMoon, () => isOffered() && !!ActivityData.getActByFunType(EFuncType.CrazyMoon));
    ActivityDefinition.addKind(EActivityType.CrazyMoon, {
      baseSkin: SkinEnum.CrazyMoonView,
      configTable: 'BusActMonthBuyCfg',
      popPanel: true,
      isOpen: isOffered,
      onListed(activity) {
        if (ActivityOpen.checkActIsOpen(activity)) CrazyMoonModel.CarnivalMonthReq();
      },
    });
  }

  static get activityId(): number {
    return CrazyMoonData.activityId;
  }

  // --- Requests ----------------------------------------------------------------------------

  static CarnivalMonthReq(): void {
    CrazyMoonModel.sendMsg(ProtoDef.CarnivalMonthResp, { activityId: CrazyMoonModel.activityId });
  }

  static TaskAwardReq(taskId: number): void {
    CrazyMoonModel.sendMsg(ProtoDef.TaskAwardResp, { activityId: CrazyMoonModel.activityId, taskId });
  }

  static LevelAwardReq(lv: number, type: CarnivalClaim): void {
    CrazyMoonModel.sendMsg(ProtoDef.LevelAwardResp, { activityId: CrazyMoonModel.activityId, lv, type });
  }

  static BuyLevelReq(lvNum: number): void {
    CrazyMoonModel.sendMsg(ProtoDef.BuyLevelResp, { activityId: CrazyMoonModel.activityId, lvNum });
  }

  static GetAdvanceDayGiftReq(): void {
    CrazyMoonModel.sendMsg(ProtoDef.GetAdvanceDayGiftResp, { activityId: CrazyMoonModel.activityId });
  }

  static getMonthShopData(activityId: number): void {
    CrazyMoonModel.sendMsg(ProtoDef.onGetMonthShopData, { activityId });
  }

  /** Asks first, if the goods' row says so. */
  static buyGood(activityId: number, goodsId: number, buyNum = 1): void {
    const buy = () => CrazyMoonModel.sendMsg(ProtoDef.onBuyMonthGood, { activityId, goodsId, buyNum });
    const row = C.BusActMonthShopCfg[goodsId];
    if (!row?.proBox) {
      buy();
      return;
    }
    askToConfirm(purchaseText(row.content, row.cost, buyNum), buy);
  }

  // --- Handlers ----------------------------------------------------------------------------

  static CarnivalMonthResp(data: Reply<ProtoDef.CarnivalMonthResp>): void {
    CrazyMoonData.setData(data);
    R.notifyView(EEvent.CrazyMoonData);
  }

  static TaskAwardResp(reply: Reply<ProtoDef.TaskAwardResp>): void {
    CrazyMoonData.updataTask(reply);
    R.notifyView(EEvent.CrazyMoonTaskData);
  }

  static LevelAwardResp({ lvAwards }: Reply<ProtoDef.LevelAwardResp>): void {
    CrazyMoonData.updataReward(lvAwards);
    if (CrazyMoonData.showRewTips) PopUpMgr.addPopPanel(PanelType.CrazyMoonRew);
    R.notifyView(EEvent.CrazyMoonRewardData);
  }

  static BuyLevelResp({ level, lvAwards }: Reply<ProtoDef.BuyLevelResp>): void {
    CrazyMoonData.level = level;
    CrazyMoonData.updataReward(lvAwards);
    R.notifyView(EEvent.CrazyMoonBuyData);
  }

  static updateTaskProgressResp(push: Reply<ProtoDef.updateTaskProgressResp>): void {
    CrazyMoonData.updataTask(push);
    R.notifyView(EEvent.CrazyMoonRedData);
  }

  static GetAdvanceDayGiftResp(): void {
    LocalSaveData.setDayLimit(DAILY_PACK_KEY);
    R.notifyView(EEvent.CrazyMoonRedData);
  }

  static onGetMonthShopData({ activityId, goods }: Reply<ProtoDef.onGetMonthShopData>): void {
    CrazyMoonData.setGoodsData(activityId, goods);
    R.notifyView(EEvent.CrazyMoonShopUpdate);
    R.notifyView(EEvent.CrazyMoonRedData);
  }
}
