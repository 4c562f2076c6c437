import { FastExpData } from '#app/data/FastExpData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

/** Messages of quick exploration. */
export class FastExpModel extends AModel {
  static register(): void {
    FastExpModel.addProto(ProtoDef.AdventureDataResp, ProtoDef.AdventureBuyResp);
    FastExpModel.addGuard(ProtoDef.AdventureBuyResp);
    FastExpData.init();
  }

  static AdventureDataReq(): void {
    FastExpModel.sendMsg(ProtoDef.AdventureDataResp, {});
  }

  static AdventureBuyReq(): void {
    FastExpModel.sendMsg(ProtoDef.AdventureBuyResp, {});
  }

  static AdventureDataResp(counts: Reply<ProtoDef.AdventureDataResp>): void {
    FastExpData.refreshFastExp(counts);
    R.notifyView(EEvent.FastExp);
  }

  static AdventureBuyResp(counts: Reply<ProtoDef.AdventureBuyResp>): void {
    FastExpModel.AdventureDataResp(counts);
  }
}
