import { GameConst } from '#client/GameConst';
import { storage } from '#engine';
import { ports } from '../ports';
import { TimeUtils } from './TimeUtils';

const LIMITS = 'limitData';

interface Day {
  day: number;
  func: Record<string, number>;
}

/** The value of a key, by role. A malformed value reads as empty. */
function read<T>(key: string): Record<string, T> {
  try {
    const value = JSON.parse(storage.get(key) || '{}');
    return value && typeof value === 'object' && !Array.isArray(value) ? value : {};
  } catch {
    return {};
  }
}

const write = (key: string, value: unknown): void => storage.set(key, JSON.stringify(value));
const itemsKey = (): string => `roleData-${GameConst.serverId}`;

/** Counters that hold for one day, and values of the role on its server. */
export const LocalSaveData = {
  setDayLimit(key: string | number, amount = 1, day = TimeUtils.getServerTimeYmd(), rid = ports.role.rid): void {
    const roles = read<Day[]>(LIMITS);
    const today = roles[rid]?.[0]?.day === day ? roles[rid][0] : { day, func: {} };
    today.func[key] = (today.func[key] || 0) + amount;
    write(LIMITS, { ...roles, [rid]: [today] });
  },

  getDayLimit(key: string | number, day = TimeUtils.getServerTimeYmd(), rid = ports.role.rid): number {
    const record = read<Day[]>(LIMITS)[rid]?.[0];
    return record?.day === day ? record.func[key] || 0 : 0;
  },

  setItem(key: string, value: unknown): void {
    const roles = read<Record<string, unknown>>(itemsKey());
    const { rid } = ports.role;
    write(itemsKey(), { ...roles, [rid]: { ...roles[rid], [key]: value } });
  },

  /** A stored false, 0 or empty text reads as none. */
  getItem(key: string): unknown {
    return read<Record<string, unknown>>(itemsKey())[ports.role.rid]?.[key] || undefined;
  },
};
