import { ItemData } from '#app/data/ItemData';
import type { EpigraphData } from '#app/data/item/counted';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { Pages } from './Pages';

interface Change {
  epigraphData?: EpigraphData[];
}

/** Keeps the inscriptions that no hero wears. */
export class MingModel extends AModel {
  private static readonly pages = new Pages(() => {
    ItemData.mingData = {};
  });

  static register(): void {
    MingModel.addProto(ProtoDef.onEpigraphPackReq_1320000);
    MingModel.addProto(ProtoDef.onEpigraphUpdateResp_1320050);
  }

  static onEpigraphPackReq_1320000({ epigraphData, isEnd }: Change & { isEnd?: boolean }): void {
    MingModel.pages.turn(isEnd);
    ItemData.initMingList(epigraphData);
  }
  static onEpigraphUpdateResp_1320050({ epigraphData }: Change): void {
    ItemData.updateMingList(epigraphData);
    R.notifyView(EEvent.Ming_1320050);
  }
}
