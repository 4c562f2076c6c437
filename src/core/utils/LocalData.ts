import { ALocalData } from '#client/tools/ALocalData';
import { storage } from '#engine';
import { TimeUtils } from './TimeUtils';

const SIGN_1 = '|';
const SIGN_2 = '&';

/** Device storage: strings by key, and lists that are valid for one day. */
export const LocalData = {
  SIGN_1,
  SIGN_2,
  OPEN_ID: ALocalData.OPEN_ID,
  SERVER_ID: ALocalData.SERVER_ID,

  getData: (key: string): string => storage.get(key),
  setData: (key: string, value: string | number | boolean): void => storage.set(key, value),
  removeData: (key: string): void => storage.remove(key),

  setOpenId: (id: string | number): void => ALocalData.setOpenId(String(id)),
  getOpenId: () => ALocalData.getOpenId(),
  removeOpenId: (): void => ALocalData.removeOpenId(),
  setServerId: (id: string | number): void => ALocalData.setServerId(Number(id)),
  getServerId: () => ALocalData.getServerId(),
  getIsalog: (): boolean => ALocalData.getIsDebug(),
  getRandomId: () => ALocalData.getRandomId(),

  /** Today's prefix: "20240131" in "20240131|a&b". */
  getTimeHead: (): string => String(TimeUtils.getServerTimeYmd()),

  /** Sets the value's prefix to today, dropping the items of another day. */
  setTimeHeadData(key: string): void {
    const head = LocalData.getTimeHead();
    if (storage.get(key).split(SIGN_1)[0] !== head) storage.set(key, head);
  },

  getTimeHeadValue(key: string): string[] {
    LocalData.setTimeHeadData(key);
    return storage.get(key).split(SIGN_1)[1]?.split(SIGN_2) ?? [];
  },

  setTimeHeadValue(key: string, items: string): boolean {
    LocalData.setTimeHeadData(key);
    storage.set(key, LocalData.getTimeHead() + SIGN_1 + items);
    return true;
  },

  /** Removes the first such item, and keeps the prefix. */
  removeTimeHeadValue(key: string, item: string | number): boolean {
    const [head, items] = storage.get(key).split(SIGN_1);
    if (!items) return false;
    const list = items.split(SIGN_2);
    const at = list.indexOf(String(item));
    if (at >= 0) list.splice(at, 1);
    storage.set(key, head + SIGN_1 + list.join(SIGN_2));
    return true;
  },
};
