import { FundData } from '#app/data/FundData';
import { FunctionOpen } from '#app/manager/activity/FunctionOpen';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

/** Messages of the limited funds. */
export class FundModel extends AModel {
  static register(): void {
    FundModel.addProto(ProtoDef.LimitedFundsInfoReq, ProtoDef.LimitedFundsRewardReq);
    FundModel.addClaims(ProtoDef.LimitedFundsRewardReq);
    FunctionOpen.addTest(EFuncType.Fund, FundData.FundOpen);
  }

  static ReqLimitedFundsInfo(): void {
    FundModel.sendMsg(ProtoDef.LimitedFundsInfoReq);
  }

  static ReqLimitedFundsReward(type: number, day: number): void {
    FundModel.sendMsg(ProtoDef.LimitedFundsRewardReq, { type, day });
  }

  static LimitedFundsInfoReq(reply: Reply<ProtoDef.LimitedFundsInfoReq>): void {
    FundData.init();
    FundData.setFundInfos(reply);
    R.notifyView(EEvent.FundReceive);
    FundModel.checkRedPoints();
  }

  static LimitedFundsRewardReq({ type, day }: Reply<ProtoDef.LimitedFundsRewardReq>): void {
    FundData.updateReceive(type, day);
    R.notifyView(EEvent.FundUpdate);
    FundModel.checkRedPoints();
  }

  /** Not left to the window: it may show another fund by then, or be closed. */
  private static checkRedPoints(): void {
    for (const key of FundData.redKeys) R.notifyView(EEvent.RedCheck, { key, isAll: false });
    R.notifyView(EEvent.UpdateRedPointByFunID, EFuncType.Fund);
  }
}
