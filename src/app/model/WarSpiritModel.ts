import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { Pages } from './Pages';

/** Keeps the war spirits, worn or not. */
export class WarSpiritModel extends AModel {
  private static readonly pages = new Pages(() => {
    HeroWarSpiritData.data = {};
  });

  static register(): void {
    WarSpiritModel.addProto(
      ProtoDef.onWarSpiritPackageReq_1362001,
      ProtoDef.onUpdateWarSpiritResp_1362004,
      ProtoDef.onGetWarSpiritResp_1362005,
      ProtoDef.onCostWarSpiritResp_1362006,
    );
  }

  static onWarSpiritPackageReq_1362001(body: Reply<ProtoDef.onWarSpiritPackageReq_1362001>): void {
    WarSpiritModel.pages.turn(body.isEnd);
    HeroWarSpiritData.initWarSpirit(body.warSpirit);
    R.notifyView(EEvent.WarSpirit_1362001, body);
  }
  static onUpdateWarSpiritResp_1362004(body: Reply<ProtoDef.onUpdateWarSpiritResp_1362004>): void {
    HeroWarSpiritData.updateWarSpirit(body.warSpirit);
    R.notifyView(EEvent.WarSpirit_1362004, body);
  }
  static onGetWarSpiritResp_1362005(body: Reply<ProtoDef.onGetWarSpiritResp_1362005>): void {
    HeroWarSpiritData.addWarSpirit(body.warSpirit);
    R.notifyView(EEvent.WarSpirit_1362005, body);
  }
  static onCostWarSpiritResp_1362006(body: Reply<ProtoDef.onCostWarSpiritResp_1362006>): void {
    HeroWarSpiritData.removeWarSpirit(body.warSpirit);
    R.notifyView(EEvent.WarSpirit_1362006, body);
  }
}
