import { ports } from '#core/ports';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { TimeUtils } from '#core/utils/TimeUtils';

type Key = string | number;

/** The day counters of `LocalSaveData`, which it can also overwrite. A day or role of 0 is today, or the own role. */
export class DayLimitData {
  static setDayLimit(key: Key, amount = 1, day = 0, rid = 0, overwrite = false): void {
    const change = overwrite ? amount - DayLimitData.getDayLimit(key, day, rid) : amount;
    LocalSaveData.setDayLimit(key, change, day || TimeUtils.getServerTimeYmd(), rid || ports.role.rid);
  }

  static getDayLimit(key: Key, day = 0, rid = 0): number {
    return LocalSaveData.getDayLimit(key, day || TimeUtils.getServerTimeYmd(), rid || ports.role.rid);
  }
}
