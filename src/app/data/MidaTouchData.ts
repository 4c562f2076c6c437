import { PlatformCheck } from '#client/net/PlatformCheck';
import { C, rowsOf } from '#core/config/C';
import { setting } from '#core/config/setting';
import { R } from '#core/R';
import { fresh } from '#core/utils/fresh';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import { ShopSetting } from '#enums/shop';
import type { Reply } from '#formats/messages';
import type { Cfg } from '#formats/records';
import { RedPointData } from './RedPointData';
import { RoleData } from './RoleData';

type GoldTouch = Reply<ProtoDef.GildingDataResp>;

const checkRedPoint = (): void => R.notifyView(EEvent.RedCheck, { key: EFuncType.MidaTouch, isAll: false });

/** The boxes left of the gold touch. */
export class MidaTouchData {
  static data: GoldTouch | null = null;
  /** The window has been opened since login. */
  static viewVisit = false;

  static readonly clear = fresh(MidaTouchData);

  /** The server's flag never counts by itself: it includes advertisement boxes, which only one host offers. */
  static get isUsePush(): boolean {
    return false;
  }
  static set isUsePush(_isFlagged: boolean) {}

  static init(): void {
    RedPointData.register(EFuncType.MidaTouch, MidaTouchData, MidaTouchData.isRedPoint);
  }

  static setData(data: GoldTouch): void {
    MidaTouchData.data = { ...data };
    checkRedPoint();
  }

  static setFreeNum(count: number): void {
    if (MidaTouchData.data) MidaTouchData.data.surFreeNum = count;
    checkRedPoint();
  }

  static setPayNum(count: number): void {
    if (MidaTouchData.data) MidaTouchData.data.surPayNum = count;
  }

  static updateAdvNum(count: number): void {
    if (MidaTouchData.data) MidaTouchData.data.advertRecNum = count;
  }

  /** The boxes of the player's level. */
  static get boxes(): Cfg<'MidaTouchCfg'> | undefined {
    return rowsOf(C.MidaTouchCfg).find(({ levCap, levUp }) => levCap <= RoleData.level && RoleData.level <= levUp);
  }

  /** Only the mini-game host plays advertisements. */
  static get advertsLeft(): number {
    const allowed = PlatformCheck.isWx() ? setting(ShopSetting.GoldTouchAdverts) : 0;
    return Math.max(0, allowed - (MidaTouchData.data?.advertRecNum ?? 0));
  }

  static isRedPoint(): boolean {
    if (MidaTouchData.data?.surFreeNum) return true;
    return PlatformCheck.isWx() && !MidaTouchData.viewVisit && RedPointData.getLoginRedDot(EFuncType.MidaTouch);
  }
}
