import { type RedDotInfo, RedPointData } from '#app/data/RedPointData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';

interface Flags {
  infos?: RedDotInfo[];
}

/** Hears where the server sees something to do: of all functions when asked, of others as they change. */
export class RedPointModel extends AModel {
  static register(): void {
    for (const id of [ProtoDef.onLoadRedDotReq, ProtoDef.onUpdateRedDotSystemResp]) RedPointModel.addProto(id);
  }

  static LoadRedDotReq(): void {
    RedPointModel.sendMsg(ProtoDef.onLoadRedDotReq);
  }

  static onLoadRedDotReq({ infos }: Flags): void {
    RedPointData.setData(infos);
    R.notifyView(EEvent.onUpdateRedDotSystem);
  }

  static onUpdateRedDotSystemResp(flags: Flags): void {
    RedPointModel.onLoadRedDotReq(flags);
  }
}
