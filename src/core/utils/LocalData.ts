import { ALocalData } from '#client/tools/ALocalData';
import { TimeUtils } from './TimeUtils';

/** Device storage: strings by key. A list can hold for one day: "20240131|a&b". */
export class LocalData extends ALocalData {
  /** Separates the parts of a value. */
  static readonly SIGN_1 = '|';
  /** Separates the items of a list. */
  static readonly SIGN_2 = '&';

  /** Today's date, "20240131", which begins the values that are valid for one day. */
  static getTimeHead(): string {
    return String(TimeUtils.getServerTimeYmd());
  }

  /** Empties the list of another day. */
  static setTimeHeadData(key: string): void {
    const today = LocalData.getTimeHead();
    if (LocalData.getData(key).split(LocalData.SIGN_1)[0] !== today) LocalData.setData(key, today);
  }

  static getTimeHeadValue(key: string): string[] {
    LocalData.setTimeHeadData(key);
    return LocalData.getData(key).split(LocalData.SIGN_1)[1]?.split(LocalData.SIGN_2) ?? [];
  }

  /** Takes the items as one text. */
  static setTimeHeadValue(key: string, items: string): boolean {
    LocalData.setData(key, LocalData.getTimeHead() + LocalData.SIGN_1 + items);
    return true;
  }

  /** Removes one item, whatever the day. False if the list is empty. */
  static removeTimeHeadValue(key: string, item: string | number): boolean {
    const [day, items] = LocalData.getData(key).split(LocalData.SIGN_1);
    if (!items) return false;
    const left = items.split(LocalData.SIGN_2);
    const index = left.indexOf(String(item));
    if (index >= 0) left.splice(index, 1);
    LocalData.setData(key, day + LocalData.SIGN_1 + left.join(LocalData.SIGN_2));
    return true;
  }
}
