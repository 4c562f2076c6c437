import { DarkWalkerData } from '#app/data/DarkWalkerData';
import { FunctionOpen } from '#app/manager/activity/FunctionOpen';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AModel } from '#core/base/Model';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

const ACTIVITY_ID = 123;

/** Messages of the dark walker's event. */
export class DarkWalkModel extends AModel {
  static register(): void {
    DarkWalkModel.addProto(ProtoDef.DarkActInfoResp, ProtoDef.DarkActRewardResp);
    DarkWalkModel.addGuard(ProtoDef.DarkActRewardResp);
    DarkWalkerData.init();
    FunctionOpen.addTest(EFuncType.DarkWalk, () => FuncUtils.FuncOpen(EFuncType.DarkWalk) && DarkWalkerData.isOpen());
  }

  static DarkActInfoReq(aid = ACTIVITY_ID): void {
    DarkWalkModel.sendMsg(ProtoDef.DarkActInfoResp, { aid });
  }

  static DarkActRewardReq(): void {
    DarkWalkModel.sendMsg(ProtoDef.DarkActRewardResp);
  }

  static DarkActInfoResp(reply: Reply<ProtoDef.DarkActInfoResp>): void {
    DarkWalkerData.setData(reply);
    R.notifyView(EEvent.DarkWalkResp);
  }

  static DarkActRewardResp(): void {
    R.notifyView(EEvent.DarkWalkRewardResp);
    LocalSaveData.setItem('DarkWalk-3', true);
  }
}

ports.requests.darkWalk = DarkWalkModel.DarkActInfoReq;
