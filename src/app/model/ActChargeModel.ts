import { ActChargeData } from '#app/data/ActChargeData';
import { ActivityDefinition } from '#app/manager/activity/ActivityDefinition';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EActivityType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { Reply } from '#formats/messages';
import { addRowsRedTest, recheckRed } from './activityRedTests';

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
    ActChargeModel.addClaims(ProtoDef.BATotalChargeRewardResp, ProtoDef.CumuDayChargeReward, ProtoDef.onDepositRew);
    ActChargeModel.addGuard(ProtoDef.onDeposit);

    ActivityDefinition.addKind(EActivityType.DayCharge, {
      baseSkin: SkinEnum.DayChargeView,
      configTable: 'BusActDayChargeCfg',
      requestData: ActChargeModel.ReqDayChargeInfo,
    });
    ActivityDefinition.addKind(EActivityType.AccumulativeCharge, {
      baseSkin: SkinEnum.AccumulativeChargeView,
      configTable: 'BusActTotalChargeCfg',
      requestData: ActChargeModel.InfoReq,
      holdsEach: true,
    });
    ActivityDefinition.addKind(EActivityType.CumulateDayRecharge, {
      baseSkin: SkinEnum.CumulateDayRechargeView,
      configTable: 'CumulativeRewardCfg',
      requestData: ActChargeModel.getCumuDayChargeData,
      holdsEach: true,
    });
    ActivityDefinition.addKind(EActivityType.Deposit, {
      baseSkin: SkinEnum.DepositMainView,
      configTable: 'DepositCfg',
      requestData: ActChargeModel.getDepositData,
      holdsEach: true,
    });

    addRowsRedTest(EActivityType.AccumulativeCharge, ActChargeData.isAccumulateRed);
    addRowsRedTest(EActivityType.CumulateDayRecharge, ActChargeData.isCumuDayRed);
    addRowsRedTest(EActivityType.Deposit, ActChargeData.isDepositRed);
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
    ActChargeData.setDayCharge(body);
    R.notifyView(EEvent.Activity_DayCharge);
  }

  static InfoResp(body: Reply<ProtoDef.InfoResp>): void {
    ActChargeData.setAccumulativeChargeData(body);
    recheckRed(body.aid);
    R.notifyView(EEvent.Activity_UpdateList);
    R.notifyView(EEvent.AccumulativeChargeView);
  }

  static BATotalChargeRewardResp(body: Reply<ProtoDef.BATotalChargeRewardResp>): void {
    ActChargeData.setAccumulativeChargeIdData(body);
    recheckRed(body.aid);
    R.notifyView(EEvent.AccumulativeChargeView);
  }

  static CumuDayChargeDataReq(body: Reply<ProtoDef.CumuDayChargeDataReq>): void {
    ActChargeData.setCumulateDayRechargeData(body);
    recheckRed(body.activityId);
    R.notifyView(EEvent.CumuDayRechargeUpdate);
  }

  static CumuDayChargeReward({ activityId, id }: Reply<ProtoDef.CumuDayChargeReward>): void {
    ActChargeData.updateCumuDayRew(activityId, id);
    R.notifyView(EEvent.CumuDayRechargeUpdate);
  }

  static onDepositData(body: Reply<ProtoDef.onDepositData>): void {
    ActChargeData.setDepositData(body);
    R.notifyView(EEvent.UpdateDeposit);
  }

  static onDeposit({ activityId, isRec }: Reply<ProtoDef.onDeposit>): void {
    ActChargeData.updateDepositStatus(activityId, isRec);
    R.notifyView(EEvent.UpdateDeposit);
  }

  static onDepositRew({ activityId, recs }: Reply<ProtoDef.onDepositRew>): void {
    ActChargeData.updateDepositRew(activityId, recs);
    R.notifyView(EEvent.UpdateDeposit);
  }
}
