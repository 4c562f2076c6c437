import { storage } from '#engine';
import { TimeUtils } from './TimeUtils';

/** Device storage: strings by key. */
export const LocalData = {
  /** Separates the parts of a value. */
  SIGN_1: '|',

  getData: (key: string): string => storage.get(key),
  setData: (key: string, value: string | number | boolean): void => storage.set(key, value),
  removeData: (key: string): void => storage.remove(key),

  /** Today's date, "20240131", which begins the values that are valid for one day. */
  getTimeHead: (): string => String(TimeUtils.getServerTimeYmd()),
};
