import { HeroWarSpiritData, type WarSpiritInfo } from '#app/data/HeroWarSpiritData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { Pages } from './Pages';

interface Change {
  warSpirit?: WarSpiritInfo[];
}

/** Keeps the war spirits, worn or not. */
export class WarSpiritModel extends AModel {
  private static readonly pages = new Pages(() => {
    HeroWarSpiritData.data = {};
  });

  static register(): void {
    for (const id of [
      ProtoDef.onWarSpiritPackageReq_1362001,
      ProtoDef.onUpdateWarSpiritResp_1362004,
      ProtoDef.onGetWarSpiritResp_1362005,
      ProtoDef.onCostWarSpiritResp_1362006,
    ])
      WarSpiritModel.addProto(id);
  }

  static onWarSpiritPackageReq_1362001(body: Change & { isEnd?: boolean }): void {
    WarSpiritModel.pages.turn(body.isEnd);
    HeroWarSpiritData.initWarSpirit(body.warSpirit);
    R.notifyView(EEvent.WarSpirit_1362001, body);
  }
  static onUpdateWarSpiritResp_1362004(body: Change): void {
    HeroWarSpiritData.updateWarSpirit(body.warSpirit);
    R.notifyView(EEvent.WarSpirit_1362004, body);
  }
  static onGetWarSpiritResp_1362005(body: Change): void {
    HeroWarSpiritData.addWarSpirit(body.warSpirit);
    R.notifyView(EEvent.WarSpirit_1362005, body);
  }
  static onCostWarSpiritResp_1362006(body: Change): void {
    HeroWarSpiritData.removeWarSpirit(body.warSpirit);
    R.notifyView(EEvent.WarSpirit_1362006, body);
  }
}
