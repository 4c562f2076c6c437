import { C, rowsOf } from '#app/config/C';
import { L } from '#app/config/L';
import { FuncDefinition } from '#app/view/activity/FuncDefinition';
import { FunctionOpen } from '#app/view/activity/FunctionOpen';
import { GameConst } from '#client/GameConst';
import { askFeature, callFeature } from '#core/features';
import type { List } from '#engine';
import { EAcButtonPos } from '#enums/activity';
import { EFuncType } from '#enums/EFuncType';
import type { Cfg } from '#formats/records';
import { RedPointData } from './RedPointData';
import { RoleData } from './RoleData';

type Row = Cfg<'MainUiBtnTempalte'>;

/** A button of the main screen, as its list shows it. */
export interface ButtonEntry {
  /** The activity whose countdown it shows; 0 for a function's button. */
  activityId: number;
  redPoint: boolean;
  /** Its row in the table of buttons. */
  mainUICfgId: number;
  order: number;
}

/** In these lists the highest order comes first. */
const DESCENDING: ReadonlySet<EAcButtonPos> = new Set([
  EAcButtonPos.Left,
  EAcButtonPos.Top2,
  EAcButtonPos.Top2Two,
  EAcButtonPos.Top2Three,
  EAcButtonPos.BattleTop,
]);

/** Buttons with a second face: once a first purchase is made, and where nobody can pay. */
const FIRST_CHARGE = 6;
const CHARGE = 7;
const ALWAYS_SHINES = 407;

export class ActivityData {
  // --- Buttons of the main screen ----------------------------------------------------------

  static getButtonsByPos(position: EAcButtonPos): ButtonEntry[] {
    const buttons: ButtonEntry[] = [];
    for (const row of rowsOf(C.MainUiBtnTempalte)) {
      if (row.pos !== position || row.showLv > RoleData.level || !isShown(row)) continue;
      const redPoint = row.funId.some(id => RedPointData.check(id) === 1);
      buttons.push({ activityId: 0, redPoint, mainUICfgId: row.id, order: row.order });
    }
    const sign = DESCENDING.has(position) ? -1 : 1;
    return buttons.sort((a, b) => sign * (a.order - b.order));
  }

  /** Gives a list of buttons the room that so many need. */
  static updateListWH(list: List, position: EAcButtonPos, count: number): void {
    const room = (cell: number, gap: number, extra: number, most: number): number =>
      Math.max(0, Math.min(count * cell + (count - 1) * gap + extra, most));
    if (position === EAcButtonPos.Left) list.height = room(82, list.gapY, 20, 650);
    else if (position === EAcButtonPos.Top) list.width = room(95, list.gapX, 10, 210);
    else if (DESCENDING.has(position)) {
      list.width = room(100, list.gapX, 0, 620);
      list.right = 115;
    }
  }

  static getIconStr({ id, btn, btn2 }: Row): string {
    return hasSecondFace(id) ? btn2 : btn;
  }

  static getIconName({ id, name, name1 }: Row): string {
    const text = hasSecondFace(id) ? name1 : name;
    return text ? L.getLan(text) : '';
  }

  /** Whether a button shines to be seen. */
  static isShowBtnEff(id: number): boolean {
    if (id === ALWAYS_SHINES) return true;
    let shines = false;
    for (const func of C.MainUiBtnTempalte[id]?.funId ?? []) shines = EFFECTS[func as EFuncType]?.() ?? shines;
    return shines;
  }

  /** The first button that carries a function, or -1. */
  static getMainUIidByFuncId(func: number): number {
    return rowsOf(C.MainUiBtnTempalte).find(({ funId }) => funId.includes(func))?.id ?? -1;
  }

  /** The same, or 0. */
  static getMainBtnId(func: number): number {
    return Math.max(0, ActivityData.getMainUIidByFuncId(func));
  }
}

/** The last function that is open decides: a window of tabs shows any, a single button needs something to do. */
function isShown({ solo, funId }: Row): boolean {
  const last = funId.findLast(id => FunctionOpen.checkFuncIsOpen(id));
  return last !== undefined && (Boolean(solo) || FuncDefinition.getFuncCfgByType(last) !== null);
}

const hasSecondFace = (row: number): boolean =>
  (row === FIRST_CHARGE && askFeature('ChargeData.isFirstCharge') === false) || (row === CHARGE && !GameConst.isPay());

const EFFECTS: Partial<Record<EFuncType, () => boolean>> = {
  [EFuncType.FirstCharge]() {
    if (askFeature('ChargeData.isFirstInit')) return Boolean(askFeature('ChargeData.checkEffect'));
    callFeature('ChargeModel.FirstChargeInfoReq');
    return false;
  },
  [EFuncType.TriggerGift]: () => Boolean(askFeature('TriggerGiftData.isShowActEff')),
};
