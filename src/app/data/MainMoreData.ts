import { GameConst } from '#client/GameConst';
import { C } from '#core/config/C';
import { EFuncType } from '#enums/EFuncType';
import type { ButtonEntry } from './ActivityData';
import { type RedKey, RedPointData } from './RedPointData';

/** The "more" button, and a button that only one partner's build has. */
const MORE_BUTTON = 13;
const PARTNER_BUTTON = 14;
/** So many buttons stay on the left beside the one for more. */
const STAYING_BUTTONS = 4;

/** The buttons that overflow the main screen's left column. */
export class MainMoreData {
  static moreLists: ButtonEntry[] = [];

  /** Its red point shows while any of those functions has one. */
  static init(): void {
    RedPointData.register(EFuncType.More, {}, MainMoreData.isRedPoint);
  }

  static isRedPoint(): boolean {
    return MainMoreData.moreLists.some(({ mainUICfgId }) => {
      const row = C.MainUiBtnTempalte[mainUICfgId];
      return row !== undefined && !row.solo && RedPointData.check(row.funId[0]) === 1;
    });
  }

  /** Whether the button of a function is among them. */
  static holds(func: RedKey): boolean {
    return MainMoreData.moreLists.some(({ mainUICfgId }) =>
      C.MainUiBtnTempalte[mainUICfgId]?.funId.includes(Number(func)),
    );
  }

  static clear(): void {
    MainMoreData.moreLists = [];
  }

  /** Returns the buttons that fit, and keeps the others. */
  static takeOverflow(buttons: readonly ButtonEntry[]): ButtonEntry[] {
    const isPartner = GameConst.isClient(GameConst.ClientEnum.Wx) && GameConst.platform === 'moravel';
    const overflows = buttons.length > (isPartner ? 6 : 7);
    const offered = buttons.filter(
      ({ mainUICfgId: id }) => (id !== PARTNER_BUTTON || isPartner) && (id !== MORE_BUTTON || overflows),
    );
    if (!overflows) return offered;
    const others = offered.filter(({ mainUICfgId }) => mainUICfgId !== MORE_BUTTON);
    const moved = others.slice(0, -STAYING_BUTTONS);
    MainMoreData.moreLists = moved.reverse();
    return offered.filter(button => !moved.includes(button));
  }
}
