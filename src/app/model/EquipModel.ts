import { ItemData } from '#app/data/ItemData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { Pages } from './Pages';

/** Keeps the equipment that no hero wears. */
export class EquipModel extends AModel {
  private static readonly pages = new Pages(() => {
    ItemData.equipData = {};
  });

  static register(): void {
    EquipModel.addProto(ProtoDef.onLoadEquip, ProtoDef.onGetEquip, ProtoDef.onCostEquip);
    EquipModel.addGuard(ProtoDef.onEquipSell);
  }

  static onLoadEquip({ equip, isEnd }: Reply<ProtoDef.onLoadEquip>): void {
    EquipModel.pages.turn(isEnd);
    ItemData.initEquipList(equip);
  }
  static onGetEquip({ equip }: Reply<ProtoDef.onGetEquip>): void {
    ItemData.addEquip(equip);
    R.notifyView(EEvent.Bag_UpdateEquip);
  }
  static onCostEquip({ equip }: Reply<ProtoDef.onCostEquip>): void {
    ItemData.costEquip(equip);
    R.notifyView(EEvent.Bag_UpdateEquip);
  }

  static sell(equipId: number, num: number): void {
    EquipModel.sendMsg(ProtoDef.onEquipSell, { equip: { equipId, num } });
  }
}
