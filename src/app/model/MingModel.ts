import { ItemData } from '#app/data/ItemData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { Pages } from './Pages';

/** Keeps the inscriptions that no hero wears. */
export class MingModel extends AModel {
  private static readonly pages = new Pages(() => {
    ItemData.mingData = {};
  });

  static register(): void {
    MingModel.addProto(ProtoDef.onEpigraphPackReq_1320000, ProtoDef.onEpigraphUpdateResp_1320050);
  }

  static onEpigraphPackReq_1320000({ epigraphData, isEnd }: Reply<ProtoDef.onEpigraphPackReq_1320000>): void {
    MingModel.pages.turn(isEnd);
    ItemData.initMingList(epigraphData);
  }
  static onEpigraphUpdateResp_1320050({ epigraphData }: Reply<ProtoDef.onEpigraphUpdateResp_1320050>): void {
    ItemData.updateMingList(epigraphData);
    R.notifyView(EEvent.Ming_1320050);
  }
}
