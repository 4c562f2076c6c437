import { RedPointData } from '#app/data/RedPointData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

/** Receives the server's red point flags: all on request, and each change as a push. */
export class RedPointModel extends AModel {
  static register(): void {
    RedPointModel.addProto(ProtoDef.onLoadRedDotReq, ProtoDef.onUpdateRedDotSystemResp);
  }

  static LoadRedDotReq(): void {
    RedPointModel.sendMsg(ProtoDef.onLoadRedDotReq);
  }

  static onLoadRedDotReq({ infos }: Reply<ProtoDef.onLoadRedDotReq>): void {
    RedPointData.saveLoginRedDot(infos);
    RedPointData.setData(infos);
    R.notifyView(EEvent.onUpdateRedDotSystem);
  }

  static onUpdateRedDotSystemResp(flags: Reply<ProtoDef.onUpdateRedDotSystemResp>): void {
    RedPointModel.onLoadRedDotReq(flags);
  }
}
