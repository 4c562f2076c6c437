import { GameConst } from '#client/GameConst';
import { alog } from '#core/common/log';
import { C, rowsOf } from '#core/config/C';
import { fresh } from '#core/utils/fresh';
import { EFuncType } from '#enums/EFuncType';
import type { ProtoDef } from '#enums/ProtoDef';
import { SignState } from '#enums/tasks';
import type { Reply } from '#formats/messages';
import type { SignInInfo } from '#formats/messages/loginRewards';
import type { GItem } from '#formats/records';
import { RedPointData } from './RedPointData';

/** The current round of the monthly sign-in. */
export class SignData {
  static round = 0;
  /** The ids of the round's rows, by day from 0. */
  static signRoundCfg: number[] = [];
  static mapRewards: SignInInfo[] | null = null;
  static isUsePush = true;
  static readonly clear = fresh(SignData);

  static init(): void {
    RedPointData.register(EFuncType.Sign, SignData, SignData.isRedPoint);
  }

  static setData({ round, info }: Reply<ProtoDef.SignInInfoResp>): void {
    SignData.refreshRoundData(round);
    SignData.mapRewards = info.length ? info : null;
    SignData.isUsePush = false;
  }

  static updataSignDay({ round, info }: Reply<ProtoDef.SignInResp>): void {
    SignData.refreshRoundData(round);
    SignData.mapRewards &&= SignData.mapRewards.map(held => info.find(({ day }) => day === held.day) ?? held);
  }

  static refreshRoundData(round = 0): void {
    SignData.round = round || SignData.round || 1;
    SignData.signRoundCfg = rowsOf(C.SignInCfg)
      .filter(row => row.round === SignData.round)
      .map(({ id }) => id);
  }

  static getReawrdsData(): SignInInfo[] | null {
    return SignData.mapRewards;
  }

  /** The current day: the last one that is unlocked. */
  static get canSignDay(): number {
    const unlocked = (SignData.mapRewards ?? []).filter(({ type }) => type !== SignState.Locked);
    return Math.max(0, ...unlocked.map(({ day }) => day));
  }

  /** A day that its round has no row for takes the row whose id is the day. */
  static getDayReward(day: number): GItem | undefined {
    return C.SignInCfg[SignData.signRoundCfg[day - 1] ?? day]?.rewards[0];
  }

  static isRedPoint(): boolean {
    const { mapRewards, canSignDay } = SignData;
    if (!mapRewards) alog('SignData 无红点数据');
    for (const { day, type, payType } of mapRewards ?? []) {
      if (type === SignState.Claimable) return true;
      if (payType === SignState.Claimable) return GameConst.isPay();
      if (day > canSignDay) break;
    }
    return false;
  }
}
