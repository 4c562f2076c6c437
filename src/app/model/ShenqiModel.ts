import { ItemData } from '#app/data/ItemData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { Pages } from './Pages';

/** Keeps the artifacts that no hero wears. */
export class ShenqiModel extends AModel {
  private static readonly pages = new Pages(() => {
    ItemData.shenqiData = {};
  });

  static register(): void {
    ShenqiModel.addProto(ProtoDef.onLoadShenqi, ProtoDef.onGetShenqi, ProtoDef.onCostShenqi);
    ShenqiModel.addGuard(ProtoDef.onShenqiSell);
  }

  static onLoadShenqi({ churinga, isEnd }: Reply<ProtoDef.onLoadShenqi>): void {
    ShenqiModel.pages.turn(isEnd);
    ItemData.initShenqiList(churinga);
  }
  static onGetShenqi({ churinga }: Reply<ProtoDef.onGetShenqi>): void {
    ItemData.addShenqi(churinga);
    R.notifyView(EEvent.Bag_UpdateShenqi);
  }
  static onCostShenqi({ churinga }: Reply<ProtoDef.onCostShenqi>): void {
    ItemData.costShenqi(churinga);
    R.notifyView(EEvent.Bag_UpdateShenqi);
  }

  static sell(churingaId: number, num: number): void {
    ShenqiModel.sendMsg(ProtoDef.onShenqiSell, { churinga: { churingaId, num } });
  }
}
