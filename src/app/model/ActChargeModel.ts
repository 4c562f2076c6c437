import { ActChargeData } from '#app/data/ActChargeData';
import { ActivityRedHandler, byState } from '#app/data/ActivityRedHandler';
import { ActivityDefinition } from '#app/view/activity/ActivityDefinition';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EActivityType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { Reply } from '#formats/messages';

/** The activities that reward payments, and the deposit. */
export class ActChargeModel extends AModel {
  static register(): void {
    ActChargeModel.addProto(
      ProtoDef.DayChargeInfoReq,
      ProtoDef.InfoResp,
      ProtoDef.BATotalChargeRewardResp,
      ProtoDef.CumuDayChargeDataReq,
      ProtoDef.CumuDayChargeReward,
      ProtoDef.onDepositData,
      ProtoDef.onDeposit,
      ProtoDef.onDepositRew,
    );
    ActChargeModel.addGuard(ProtoDef.BATotalChargeRewardResp);
    ActChargeModel.addGuard(ProtoDef.CumuDayChargeReward);
    ActChargeModel.addGuard(ProtoDef.onDeposit);
    ActChargeModel.addGuard(ProtoDef.onDepositRew);

    ActivityDefinition.addKind(EActivityType.DayCharge, {
      baseSkin: SkinEnum.DayChargeView,
      configTable: 'BusActDayChargeCfg',
      requestData: ActChargeModel.ReqDayChargeInfo,
    });
    ActivityDefinition.addKind(EActivityType.AccumulativeCharge, {
      baseSkin: SkinEnum.AccumulativeChargeView,
      configTable: 'BusActTotalChargeCfg',
      requestData: ActChargeModel.InfoReq,
    });
    ActivityDefinition.addKind(EActivityType.CumulateDayRecharge, {
      baseSkin: SkinEnum.CumulateDayRechargeView,
      configTable: 'CumulativeRewardCfg',
      requestData: ActChargeModel.getCumuDayChargeData,
    });
    ActivityDefinition.addKind(EActivityType.Deposit, {
      baseSkin: SkinEnum.DepositMainView,
      configTable: 'DepositCfg',
      requestData: ActChargeModel.getDepositData,
    });

    ActivityRedHandler.addHandler(EActivityType.AccumulativeCharge, byState(ActChargeData.isAccumulateRed));
    ActivityRedHandler.addHandler(EActivityType.CumulateDayRecharge, byState(ActChargeData.isCumuDayRed));
    ActivityRedHandler.addHandler(EActivityType.Deposit, byState(ActChargeData.isDepositRed));
  }

  // --- Requests ----------------------------------------------------------------------------

  static ReqDayChargeInfo(aid: number): void {
    ActChargeModel.sendMsg(ProtoDef.DayChargeInfoReq, { aid });
  }

  static InfoReq(aid: number): void {
    ActChargeModel.sendMsg(ProtoDef.InfoResp, { aid });
  }

  static BATotalChargeRewardReq(tid: number, aid: number): void {
    ActChargeModel.sendMsg(ProtoDef.BATotalChargeRewardResp, { tid, aid });
  }

  static getCumuDayChargeData(activityId: number): void {
    ActChargeModel.sendMsg(ProtoDef.CumuDayChargeDataReq, { activityId });
  }

  static getCumuDayChargeRew(activityId: number, id: number): void {
    ActChargeModel.sendMsg(ProtoDef.CumuDayChargeReward, { activityId, id });
  }

  static getDepositData(activityId: number): void {
    ActChargeModel.sendMsg(ProtoDef.onDepositData, { activityId });
  }

  static deposit(activityId: number): void {
    ActChargeModel.sendMsg(ProtoDef.onDeposit, { activityId });
  }

  static getDepositRew(activityId: number, temId: number): void {
    ActChargeModel.sendMsg(ProtoDef.onDepositRew, { activityId, temId });
  }

  // --- Handlers ----------------------------------------------------------------------------

  static DayChargeInfoReq(body: Reply<ProtoDef.DayChargeInfoReq>): void {
    ActChargeData.dayCharge = body;
    R.notifyView(EEvent.Activity_DayCharge);
  }

  static InfoResp(body: Reply<ProtoDef.InfoResp>): void {
    ActChargeData.setAccumulativeChargeData(body);
    R.notifyView(EEvent.RedCheck, { key: body.aid, isAll: false });
    R.notifyView(EEvent.Activity_UpdateList);
    R.notifyView(EEvent.AccumulativeChargeView);
  }

  static BATotalChargeRewardResp({ tid, aid, fiag }: Reply<ProtoDef.BATotalChargeRewardResp>): void {
    if (fiag) ActChargeData.claimed.add(tid);
    R.notifyView(EEvent.RedCheck, { key: aid, isAll: false });
    R.notifyView(EEvent.AccumulativeChargeView);
  }

  static CumuDayChargeDataReq(body: Reply<ProtoDef.CumuDayChargeDataReq>): void {
    ActChargeData.chargeDays[body.activityId] = body;
    R.notifyView(EEvent.RedCheck, { key: body.activityId, isAll: false });
    R.notifyView(EEvent.CumuDayRechargeUpdate);
  }

  static CumuDayChargeReward({ activityId, id }: Reply<ProtoDef.CumuDayChargeReward>): void {
    ActChargeData.updateCumuDayRew(activityId, id);
    R.notifyView(EEvent.CumuDayRechargeUpdate);
  }

  static onDepositData({ activityId, isRec, recs = [] }: Reply<ProtoDef.onDepositData>): void {
    ActChargeData.deposits[activityId] = { isRec, recs };
    R.notifyView(EEvent.UpdateDeposit);
  }

  static onDeposit({ activityId, isRec }: Reply<ProtoDef.onDeposit>): void {
    const deposit = ActChargeData.deposits[activityId];
    if (deposit) deposit.isRec = isRec;
    R.notifyView(EEvent.UpdateDeposit);
  }

  static onDepositRew({ activityId, recs = [] }: Reply<ProtoDef.onDepositRew>): void {
    const deposit = ActChargeData.deposits[activityId];
    if (deposit) deposit.recs = recs;
    R.notifyView(EEvent.UpdateDeposit);
  }
}
