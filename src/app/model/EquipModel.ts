import { type EquipInfo, ItemData } from '#app/data/ItemData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { Pages } from './Pages';

interface Change {
  equip?: EquipInfo[];
}

/** Keeps the equipment that no hero wears. */
export class EquipModel extends AModel {
  private static readonly pages = new Pages(() => {
    ItemData.equipData = {};
  });

  static register(): void {
    for (const id of [ProtoDef.onLoadEquip, ProtoDef.onGetEquip, ProtoDef.onCostEquip]) EquipModel.addProto(id);
    EquipModel.addGuard(ProtoDef.onEquipSell);
  }

  static onLoadEquip({ equip, isEnd }: Change & { isEnd?: boolean }): void {
    EquipModel.pages.turn(isEnd);
    ItemData.initEquipList(equip);
  }
  static onGetEquip({ equip }: Change): void {
    ItemData.addEquip(equip);
    R.notifyView(EEvent.Bag_UpdateEquip);
  }
  static onCostEquip({ equip }: Change): void {
    ItemData.costEquip(equip);
    R.notifyView(EEvent.Bag_UpdateEquip);
  }

  static sell(equipId: number, num: number): void {
    EquipModel.sendMsg(ProtoDef.onEquipSell, { equip: { equipId, num } });
  }
}
