import { SignData } from '#app/data/SignData';
import { FuncDefinition } from '#app/manager/activity/FuncDefinition';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { Reply } from '#formats/messages';

/** Messages of the monthly sign-in, which is a tab of the activity window. */
export class SignModel extends AModel {
  static register(): void {
    SignModel.addProto(ProtoDef.SignInInfoResp, ProtoDef.SignInResp);
    SignModel.addClaims(ProtoDef.SignInResp);
    SignData.init();
    FuncDefinition.addFuncTabCfg(EFuncType.Sign, SkinEnum.SignMain);
  }

  static SignInInfoReq(): void {
    SignModel.sendMsg(ProtoDef.SignInInfoResp);
  }

  /** The server decides whether it is the day's free or paid reward. */
  static SignInReq(day: number): void {
    SignModel.sendMsg(ProtoDef.SignInResp, { day });
  }

  static SignInInfoResp(reply: Reply<ProtoDef.SignInInfoResp>): void {
    SignData.setData(reply);
    R.notifyView(EEvent.SignReqSucc);
  }

  static SignInResp(reply: Reply<ProtoDef.SignInResp>): void {
    SignData.updataSignDay(reply);
    R.notifyView(EEvent.SignSucc);
  }
}
