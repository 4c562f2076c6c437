import { MoonCardData } from '#app/data/MoonCardData';
import { FuncDefinition } from '#app/manager/activity/FuncDefinition';
import { AModel } from '#core/base/Model';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { Reply } from '#formats/messages';

/** The message of the month cards. */
export class MoonCardModel extends AModel {
  static register(): void {
    MoonCardModel.addProto(ProtoDef.MonthCardInfoResp);
    MoonCardData.init();
    FuncDefinition.addFuncTabCfg(EFuncType.MoonCard, SkinEnum.MoonCardView);
  }

  static MonthCardInfoReq(): void {
    MoonCardModel.sendMsg(ProtoDef.MonthCardInfoResp);
  }

  static MonthCardInfoResp(reply: Reply<ProtoDef.MonthCardInfoResp>): void {
    MoonCardData.setData(reply);
    R.notifyView(EEvent.MoonCardData);
  }
}

ports.requests.monthCards = MoonCardModel.MonthCardInfoReq;
