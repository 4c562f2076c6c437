import { C, rowsOf } from '#app/config/C';
import { FuncUtils } from '#app/utils/FuncUtils';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';

const WEEK = ['SUN', 'MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT'];
/** The functions of the two modes, by their row. */
const MODES: Record<number, EFuncType> = { 1: EFuncType.SingleMine, 2: EFuncType.TeamMine };

const today = (): Date => new Date(TimeUtils.getServerTimeMill());

/** On which days the mines are fought for. Schedules read "second minute hour day month weekdays". */
export class MineData {
  static getInCronWeek(weekday: number, cron: string): boolean {
    return TimeUtils.getTimeByStrValue(cron).week?.includes(WEEK[weekday]) ?? false;
  }

  static getOpenByGameType(gameType: number): boolean {
    const row = C.MineZoneCfg[gameType];
    return Boolean(row) && MineData.isToday(row!.actBeginCron) && FuncUtils.FuncOpen(MODES[gameType]);
  }

  private static isToday(cron: string): boolean {
    return MineData.getInCronWeek(today().getDay(), cron);
  }

  /** Whether today is a day of fighting, and by which schedule; without one nothing is known of today. */
  static getDayCron(): { isopen: boolean; cron: string } {
    for (const { actBeginCron, actEndCron } of rowsOf(C.MineZoneCfg)) {
      if (MineData.isToday(actBeginCron)) return { isopen: true, cron: actBeginCron };
      if (MineData.isToday(actEndCron)) return { isopen: false, cron: actEndCron };
    }
    return { isopen: false, cron: '' };
  }

  /** The schedule's time today, in seconds. On a day that it names, so many milliseconds are added. */
  static getCronTime(cron: string, addMs = 0): number {
    const { second, minute, hour } = TimeUtils.getTimeByStrValue(cron);
    const time = today().setHours(hour, minute, second, 0);
    return (time + (MineData.isToday(cron) ? addMs : 0)) / 1000;
  }
}
