import { MsgTips } from '#app/components/pop/MsgTips';
import { GoldMoonData } from '#app/data/GoldMoonData';
import { FuncDefinition } from '#app/manager/activity/FuncDefinition';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { GoldCardNews } from '#enums/offers';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { Reply } from '#formats/messages';

const TEXT_BOUGHT = 1807004;
const TEXT_RENEWED = 1807005;

/** The message of the gold card. */
export class GoldMoonModel extends AModel {
  static register(): void {
    GoldMoonModel.addProto(ProtoDef.onGoldCardReq);
    GoldMoonData.init();
    FuncDefinition.addFuncTabCfg(EFuncType.GoldMoon, SkinEnum.GoldMoonView);
  }

  static GoldCardDataReq(): void {
    GoldMoonModel.sendMsg(ProtoDef.onGoldCardReq);
  }

  static onGoldCardReq(reply: Reply<ProtoDef.onGoldCardReq>): void {
    GoldMoonData.setData(reply);
    if (reply.type === GoldCardNews.Bought) MsgTips.tipsInfo2Tag(TEXT_BOUGHT);
    if (reply.type === GoldCardNews.Renewed) MsgTips.tipsInfo2Tag(TEXT_RENEWED);
    R.notifyView(EEvent.GoldMoonUpdate);
  }
}
