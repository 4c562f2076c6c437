import { DailyData, type DailyInfo } from '#app/data/DailyData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import type { DailyType } from '#enums/daily';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Daily_UpdateView]: DailyInfo;
    [EEvent.Daily_onDailyBuyReqSucc]: DailyInfo;
  }
}

/** Messages of the daily dungeons. */
export class DailyModel extends AModel {
  static register(): void {
    DailyModel.addProto(ProtoDef.onDailyInfoReq);
    DailyModel.addProtoWithoutHandler(ProtoDef.onDailyFightReq, ProtoDef.onDailyBuyReq);
    DailyModel.addGuard(ProtoDef.onDailyFightReq);
    DailyModel.addGuard(ProtoDef.onDailyBuyReq);
    DailyData.initRedPoint();
  }

  static DailyInfoReq(type: DailyType): void {
    DailyModel.sendMsg(ProtoDef.onDailyInfoReq, { type });
  }

  /** `isBuy` pays for the attempt in diamonds. */
  static DailyFightReq(tid: number, isBuy: boolean): void {
    DailyModel.sendMsg(ProtoDef.onDailyFightReq, { tid, isBuy });
  }

  static DailyBuyReq(type: DailyType, count: number): void {
    DailyModel.sendMsg(ProtoDef.onDailyBuyReq, { type, count });
  }

  static onDailyInfoReq(info: DailyInfo): void {
    DailyData.setData(info);
    R.notifyView(EEvent.Daily_UpdateView, info);
    R.notifyView(EEvent.Daily_onDailyBuyReqSucc, info);
  }
}
