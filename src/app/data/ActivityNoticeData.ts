import { FuncUtils } from '#app/utils/FuncUtils';
import { alog } from '#core/common/log';
import { C } from '#core/config/C';
import { fresh } from '#core/utils/fresh';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Cfg } from '#formats/records';

/** A regular event with the times that the server sent, in seconds: announced, started, ended. */
export interface CalendarEntry extends Cfg<'RegularActCfg'> {
  rTime: number;
  sTime: number;
  eTime: number;
}

/** The activity calendar. */
export class ActivityNoticeData {
  /** In the server's order. Null before the first reply. */
  static msgActivityNotice: CalendarEntry[] | null = null;

  static readonly clear = fresh(ActivityNoticeData);

  /** An entry without a table row is left out. */
  static setData({ msgActivityNotice }: Reply<ProtoDef.ActivityNoticeDataResp>): void {
    if (!msgActivityNotice.length) alog('msgActivityNotice数据-为空');
    ActivityNoticeData.msgActivityNotice = msgActivityNotice.flatMap(({ id, readytime, starttime, endtime }) => {
      const row = C.RegularActCfg[id];
      return row ? [{ ...structuredClone(row), rTime: readytime, sTime: starttime, eTime: endtime }] : [];
    });
  }

  /** The function to which an event leads, while it is still closed to the player. */
  static closedFunctionOf({ getPath }: CalendarEntry): Cfg<'FunctionOpenCfg'> | undefined {
    const func = FuncUtils.getFunc(C.InterfaceIdCfg[getPath]?.functionId ?? 0);
    return func && !FuncUtils.FuncOpen(func.functionId) ? func : undefined;
  }
}
