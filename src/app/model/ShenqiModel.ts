import { type ChuringaInfo, ItemData } from '#app/data/ItemData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { Pages } from './Pages';

interface Change {
  churinga?: ChuringaInfo[];
}

/** Keeps the artifacts that no hero wears. */
export class ShenqiModel extends AModel {
  private static readonly pages = new Pages(() => {
    ItemData.shenqiData = {};
  });

  static register(): void {
    for (const id of [ProtoDef.onLoadShenqi, ProtoDef.onGetShenqi, ProtoDef.onCostShenqi]) ShenqiModel.addProto(id);
    ShenqiModel.addGuard(ProtoDef.onShenqiSell);
  }

  static onLoadShenqi({ churinga, isEnd }: Change & { isEnd?: boolean }): void {
    ShenqiModel.pages.turn(isEnd);
    ItemData.initShenqiList(churinga);
  }
  static onGetShenqi({ churinga }: Change): void {
    ItemData.addShenqi(churinga);
    R.notifyView(EEvent.Bag_UpdateShenqi);
  }
  static onCostShenqi({ churinga }: Change): void {
    ItemData.costShenqi(churinga);
    R.notifyView(EEvent.Bag_UpdateShenqi);
  }

  static sell(churingaId: number, num: number): void {
    ShenqiModel.sendMsg(ProtoDef.onShenqiSell, { churinga: { churingaId, num } });
  }
}
