import { storage } from '#engine';
import { GameConst } from '../GameConst';

/** What the launcher stores on the device. The game uses the same keys. */
export class ALocalData {
  static readonly OPEN_ID = 'h5sdk.openid';
  static readonly SERVER_ID = 'h5sdk.serverid';
  static readonly IsDeal = 'h5sdk.isDeal';
  static readonly IS_DEBUG = 'h5sdk.isDebug';

  /** The account of this run; the page's address may set it without storing it. */
  static m_sOpenId = '';

  static setData(key: string, value: string | number): void {
    storage.set(key, value);
  }
  static getData(key: string): string {
    return storage.get(key);
  }
  static removeData(key: string): void {
    storage.remove(key);
  }

  static setOpenId(id: string | number): void {
    ALocalData.m_sOpenId = String(id);
    ALocalData.setData(ALocalData.OPEN_ID, id);
  }
  static removeOpenId(): void {
    ALocalData.m_sOpenId = '';
    ALocalData.removeData(ALocalData.OPEN_ID);
  }
  /** A browser generates an account on first use; a native shell supplies one. */
  static getOpenId(): string {
    const known = ALocalData.m_sOpenId || ALocalData.getData(ALocalData.OPEN_ID);
    if (known || GameConst.isNative) return known;
    const made = String(ALocalData.getRandomId());
    ALocalData.setData(ALocalData.OPEN_ID, made);
    return made;
  }

  static setServerId(id: number): void {
    ALocalData.setData(ALocalData.SERVER_ID, id);
  }
  static getServerId(): number {
    return ALocalData.readNumber(ALocalData.SERVER_ID, 9998, true);
  }

  static setIsDeal(agreed: 0 | 1): void {
    ALocalData.setData(ALocalData.IsDeal, agreed);
  }
  static getIsDeal(): number {
    return ALocalData.readNumber(ALocalData.IsDeal, 1, false);
  }

  static getIsDebug(): boolean {
    return ALocalData.readNumber(ALocalData.IS_DEBUG, 0, true) === 1;
  }

  /** The clock in whole seconds. */
  static getRandomId(): number {
    return Math.floor(Date.now() / 1000);
  }

  /** `keep` writes the default back, so that the key can be found and changed by hand. */
  private static readNumber(key: string, absent: number, keep: boolean): number {
    const text = ALocalData.getData(key);
    if (text) return Number(text);
    if (keep) ALocalData.setData(key, absent);
    return absent;
  }
}
