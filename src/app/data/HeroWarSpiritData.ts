import { C } from '#app/config/C';
import { L } from '#app/config/L';
import { sayError } from '#core/common/log';
import { fresh } from '#core/utils/fresh';
import type { WarSpiritInfo } from '#formats/messages/warSpirits';
import type { Cfg } from '#formats/records';

const NAMELESS = '战灵装备';

/** The player's war spirits: each is a piece of its own. */
export class HeroWarSpiritData {
  static data: Record<number, WarSpiritInfo | undefined> = {};

  static readonly clear = fresh(HeroWarSpiritData);

  static initWarSpirit(list: readonly WarSpiritInfo[] = []): void {
    HeroWarSpiritData.addWarSpirit(list);
  }
  static addWarSpirit(list: readonly WarSpiritInfo[] = []): void {
    for (const piece of list) {
      const id = Number(piece.id);
      HeroWarSpiritData.data[id] = { ...piece, id, extraAttr: piece.extraAttr ?? [] };
    }
  }
  /** Changes only what is there. */
  static updateWarSpirit(list: readonly WarSpiritInfo[] = []): void {
    HeroWarSpiritData.addWarSpirit(list.filter(({ id }) => HeroWarSpiritData.data[id]));
  }
  static removeWarSpirit(list: readonly WarSpiritInfo[] = []): void {
    for (const { id } of list) delete HeroWarSpiritData.data[id];
  }

  static getCfg(tid: number): Cfg<'WarSpiritEquipCfg'> | undefined {
    const row = C.WarSpiritEquipCfg[tid];
    if (!row) sayError('warSpiritEquipCfg == null,equipId=', tid);
    return row;
  }
  static getEquipName(tid: number): string {
    const row = HeroWarSpiritData.getCfg(tid);
    return row ? L.getLan(row.equipName) : NAMELESS;
  }
}
