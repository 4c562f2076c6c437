import { MidaTouchData } from '#app/data/MidaTouchData';
import { AdvModel } from '#app/model/AdvModel';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.MidaGetFreeSuc]: Reply<ProtoDef.FreeRecResp>;
    [EEvent.MidaGetPaySuc]: Reply<ProtoDef.PayRecResp>;
  }
}

/** Messages of the gold touch. */
export class MidaTouchModel extends AModel {
  static register(): void {
    MidaTouchModel.addProto(ProtoDef.GildingDataResp, ProtoDef.FreeRecResp, ProtoDef.PayRecResp, ProtoDef.AdvMidaRew);
    MidaTouchModel.addProtoWithoutHandler(ProtoDef.SendGildingDataResp);
    MidaTouchModel.addGuard(ProtoDef.FreeRecResp);
    MidaTouchModel.addGuard(ProtoDef.PayRecResp);
    MidaTouchData.init();
  }

  static GildingDataReq(): void {
    MidaTouchModel.sendMsg(ProtoDef.GildingDataResp);
  }

  static FreeRecReq(): void {
    MidaTouchModel.sendMsg(ProtoDef.FreeRecResp);
  }

  static PayRecReq(): void {
    MidaTouchModel.sendMsg(ProtoDef.PayRecResp);
  }

  static advRew(): void {
    AdvModel.claim(ProtoDef.AdvMidaRew);
  }

  static GildingDataResp(reply: Reply<ProtoDef.GildingDataResp>): void {
    MidaTouchData.setData(reply);
    R.notifyView(EEvent.MidaReqSucc);
    R.notifyView(EEvent.onPropertyUpdate, {});
  }

  static FreeRecResp(reply: Reply<ProtoDef.FreeRecResp>): void {
    MidaTouchData.setFreeNum(reply.surFreeNum);
    R.notifyView(EEvent.MidaGetFreeSuc, reply);
  }

  static PayRecResp(reply: Reply<ProtoDef.PayRecResp>): void {
    MidaTouchData.setPayNum(reply.surPayNum);
    R.notifyView(EEvent.MidaGetPaySuc, reply);
  }

  static AdvMidaRew({ advertRecNum }: Reply<ProtoDef.AdvMidaRew>): void {
    MidaTouchData.updateAdvNum(advertRecNum);
    R.notifyView(EEvent.UpdateMidaAdv);
  }
}
