import { C } from '#app/config/C';
import { L } from '#app/config/L';
import { fresh } from '#core/utils/fresh';
import { TimeUtils } from '#core/utils/TimeUtils';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { addProps, type GProp, heldOf, type Props, subProps } from './props';

/** What the player owns that is neither a hero nor a currency, and how anything owned is called. */
export class ItemData {
  static propData: Props = {};

  static readonly clear = fresh(ItemData);

  // --- Props -------------------------------------------------------------------------------

  static initPropList(list: readonly GProp[]): void {
    ItemData.addProp(list);
  }
  static addProp(list: readonly GProp[]): void {
    addProps(ItemData.propData, list);
  }
  static subProp(list: readonly GProp[]): void {
    subProps(ItemData.propData, list);
  }

  static getPropNum(id: number, withExpired = true): number {
    const now = TimeUtils.getServerTime();
    const counted = heldOf(ItemData.propData, id).filter(
      ({ overDueTime }) => withExpired || !overDueTime || overDueTime > now,
    );
    return counted.reduce((sum, { num }) => sum + num, 0);
  }

  // --- Names -------------------------------------------------------------------------------

  /** The name of a reward entry; empty where its kind or id has none. */
  static getItemName(kind: RoleAttrEnum, id: number): string {
    const text = nameOf(kind, id);
    return text ? L.getLan(text) : '';
  }
}

function nameOf(kind: RoleAttrEnum, id: number): number | undefined {
  switch (kind) {
    case RoleAttrEnum.Prop:
      return C.PropCfg[id]?.name;
    case RoleAttrEnum.Equip:
      return C.EquipCfg[id]?.equipName;
    case RoleAttrEnum.Shenqi:
      return C.ChuringaCfg[id]?.churName;
    case RoleAttrEnum.WarSpirit:
      return C.WarSpiritEquipCfg[id]?.equipName;
    case RoleAttrEnum.Gold:
    case RoleAttrEnum.Diamond:
    case RoleAttrEnum.Exp:
    case RoleAttrEnum.Ming:
      return C.PropCfg[C.RoleAttributeCfg[kind]?.getPath ?? 0]?.name;
  }
}
