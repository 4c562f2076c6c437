import { ItemData } from '#app/data/ItemData';
import type { GProp } from '#app/data/props';
import { AModel } from '#core/base/Model';
import { alog } from '#core/common/log';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';

/** Keeps the player's props as the server tells of them. */
export class ItemModel extends AModel {
  /** Posted at each change; what was gained comes along. */
  static readonly ItemChange = 'ItemModel.ItemChange';

  /** The last page of a load has come: what comes next is another load. */
  private static isLoaded = false;

  static register(): void {
    for (const id of [ProtoDef.onLoadProp, ProtoDef.onAddProp, ProtoDef.onSubProp]) ItemModel.addProto(id);
  }

  static onLoadProp({ list = [], isEnd = false }: { list?: GProp[]; isEnd?: boolean }): void {
    if (ItemModel.isLoaded) ItemData.propData = {};
    ItemData.initPropList(list);
    ItemModel.isLoaded = isEnd;
    if (isEnd) alog('道具加载完成');
  }

  static onAddProp({ list = [] }: { list?: GProp[] }): void {
    ItemData.addProp(list);
    const gained = { list, isAdd: true };
    R.notifyView(EEvent.Bag_UpdateProp);
    R.notifyView(ItemModel.ItemChange, gained);
    R.notifyView(EEvent.Bag_AddProp, gained);
  }

  static onSubProp({ list = [] }: { list?: GProp[] }): void {
    if (!list.length) return;
    ItemData.subProp(list);
    R.notifyView(EEvent.Bag_UpdateProp);
    R.notifyView(ItemModel.ItemChange);
    R.notifyView(EEvent.Bag_SubProp);
  }
}
