import { ItemData } from '#app/data/ItemData';
import { RoleData } from '#app/data/RoleData';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';

/** What is counted in the item store, and what its error log calls the id. */
const STORED: Partial<Record<RoleAttrEnum, [count: (id: number) => number, idName: string]>> = {
  [RoleAttrEnum.Prop]: [id => ItemData.getPropNum(id), '道具id'],
  [RoleAttrEnum.Equip]: [id => ItemData.getEquipNum(id), '装备ID'],
  [RoleAttrEnum.Shenqi]: [id => ItemData.getShenqiNum(id), '神器ID'],
};

/** Checks whether the player can pay, and offers help when not. */
export class MoneyMgr {
  static getMoneyNum(attr: RoleAttrEnum, id = 0): number {
    const stored = STORED[attr];
    if (!stored) return RoleData.getProperty(attr);
    if (id) return stored[0](id);
    sayError(`${stored[1]} == 0`);
    return 0;
  }

  /** How many times the player can pay a cost; without end if it is nothing. */
  static affordable({ attr, id, num }: GItem): number {
    return num ? Math.floor(MoneyMgr.getMoneyNum(attr, id) / num) : Infinity;
  }

  /** With tips, a shortage opens the item's purchase window or its sources. */
  static checkMoneyJSON({ attr, id, num }: GItem, tips = TipsType.NONE, funcId?: number): boolean {
    if (MoneyMgr.getMoneyNum(attr, id) >= num) return true;
    const isSold = attr === RoleAttrEnum.Prop && Boolean(C.PropCfg[id]?.buyPrice?.num);
    if (tips === TipsType.PANEL || (tips === TipsType.TIPS && isSold)) ItemData.QuickBuy(id, funcId);
    else if (tips === TipsType.TIPS) R.notifyView(EEvent.ResItemTips, { attr, id });
    return false;
  }

  /** Of several costs only the first that is missing opens a tip. */
  static checkJsonList(costs: readonly GItem[], tips = TipsType.NONE): boolean {
    return costs.every(cost => MoneyMgr.checkMoneyJSON(cost, tips));
  }
}
