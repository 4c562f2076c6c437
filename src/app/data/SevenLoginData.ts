import { C, rowsOf } from '#core/config/C';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { EFuncType } from '#enums/EFuncType';
import type { ProtoDef } from '#enums/ProtoDef';
import { DarkWalkMission } from '#enums/tasks';
import type { Reply } from '#formats/messages';
import type { Cfg } from '#formats/records';
import { RedPointData } from './RedPointData';

type Row = Cfg<'SevenDaysLoadingCfg'>;

const rows = (): readonly Row[] => rowsOf(C.SevenDaysLoadingCfg);

/** The rewards for a new player's first seven days of login. */
export class SevenLoginData {
  /** The claimed days. */
  static IGGetList: readonly number[] = [];
  static loginDay = 0;
  /** The window has opened by itself. It does so once in the life of the page, also across logouts. */
  static popPanel = false;
  /** The server's flag is set when a new day begins while the player is online. */
  static isUsePush = false;

  static clear(): void {
    SevenLoginData.setData({ rewardDays: [], day: 0 });
  }

  static init(): void {
    RedPointData.register(EFuncType.SevenLogin, SevenLoginData, SevenLoginData.isRedPoint);
  }

  static setData({ rewardDays, day }: Reply<ProtoDef.SDRewardInfoResp>): void {
    Object.assign(SevenLoginData, { IGGetList: rewardDays, loginDay: day, isUsePush: false });
    if (rewardDays.includes(DarkWalkMission.loginDay)) LocalSaveData.setItem('DarkWalk-1', true);
  }

  static get maxDay(): number {
    return rows().length;
  }

  static getCfgByDay(day: number): Row | undefined {
    return rows().find(({ days }) => days === day);
  }

  static getDayIsGet(day: number): boolean {
    return SevenLoginData.IGGetList.includes(day);
  }

  static getIsGetAll(): boolean {
    return rows().every(({ days }) => SevenLoginData.getDayIsGet(days));
  }

  static getCanGetDays(): number[] {
    return rows()
      .map(({ days }) => days)
      .filter(day => day <= SevenLoginData.loginDay && !SevenLoginData.getDayIsGet(day));
  }

  static getDayCanGet(day: number): boolean {
    return SevenLoginData.getCanGetDays().includes(day);
  }

  static get canGetDay(): number | undefined {
    return SevenLoginData.getCanGetDays()[0];
  }

  /** The day to claim, or else the next to come. */
  static get selectDay(): number {
    return SevenLoginData.canGetDay ?? Math.min(SevenLoginData.maxDay, SevenLoginData.loginDay + 1);
  }

  /** The next big reward; after the last day, that day's. */
  static get showCfg(): Row | undefined {
    const { maxDay, loginDay, getDayIsGet } = SevenLoginData;
    const next = rows().find(({ showModel, days }) => showModel && !getDayIsGet(days));
    return next ?? (loginDay >= maxDay && getDayIsGet(maxDay) ? SevenLoginData.getCfgByDay(maxDay) : undefined);
  }

  static isRedPoint(): boolean {
    return SevenLoginData.canGetDay !== undefined;
  }
}
