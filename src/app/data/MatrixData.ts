import { MoneyMgr } from '#app/manager/MoneyMgr';
import { setting } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import { EFuncType } from '#enums/EFuncType';
import type { ProtoDef } from '#enums/ProtoDef';
import { FREE_DRAWS, SUMMON_PRICES, SummonHeroTimes, SummonHeroType, SummonSetting } from '#enums/summon';
import type { Reply } from '#formats/messages';
import type { GSummonHeroBadLuckRank } from '#formats/messages/summon';
import type { GItem } from '#formats/records';
import { canPay, priceOf } from './drawPrices';
import { RedPointData } from './RedPointData';
import { RoleData } from './RoleData';
import { ShopData } from './ShopData';

const HOUR_MS = 3_600_000;

/** The state of the summon and of the void array. */
export class MatrixData {
  static nFreeCount = 0;
  /** The start of the wait for the next free draw, in milliseconds. */
  static nTimeStamp = 0;
  /** -1 until the first reply. */
  static hFreeCount = -1;
  static hTimeStamp = 0;
  static hPoint = 0;
  /** High draws ever made; -1 until the first reply. */
  static totalHight = -1;
  static tenHightNum = 0;
  // Today's draws: normal, high, love and directed.
  static nCount = 0;
  static hCount = 0;
  static lCount = 0;
  static dCount = 0;
  /** Null until the first reply. */
  static unfortunateRankData: GSummonHeroBadLuckRank[] | null = null;
  static unfortunateRankTimes = 0;
  // The player's choices: skip the animations, and pay diamonds without a question.
  static noAniSummon = false;
  static noAniXuKong = false;
  static NoDiaTips = false;
  /** The server's red points count while this is true. */
  static isUsePush = true;

  static readonly clear = fresh(MatrixData);

  static init(): void {
    RedPointData.register(EFuncType.FZ_ZhaoHuan, MatrixData, () => MatrixData.isRedPoint().includes(true));
    RedPointData.register(EFuncType.NormalMatrix, MatrixData, () => MatrixData.isRedPoint()[0]);
    RedPointData.register(EFuncType.ClassMatrix, MatrixData, () => MatrixData.isRedPoint()[1]);
    // A check of the whole city looks only at the functions below the summon.
    RedPointData.register(EFuncType.Sum_Shop, MatrixData, () => MatrixData.isRedPoint()[2]);
  }

  static setData(info: Reply<ProtoDef.SummonHeroGetInfo>): void {
    MatrixData.nFreeCount = info.nFreeCount;
    MatrixData.nTimeStamp = info.nTimeStamp;
    MatrixData.hFreeCount = info.hFreeCount;
    MatrixData.hTimeStamp = info.hTimeStamp;
    MatrixData.hPoint = info.hPoint;
    MatrixData.totalHight = info.totalHight;
    MatrixData.tenHightNum = info.tenHightNum;
    MatrixData.nCount = info.normalCount;
    MatrixData.hCount = info.hightCount;
    MatrixData.lCount = info.loveCount;
    MatrixData.isUsePush = false;
  }

  static isRedPoint(): [normal: boolean, high: boolean, shop: boolean] {
    const isBeginner = RoleData.level < setting(SummonSetting.HighRedPointLevel);
    const price = priceOf(SUMMON_PRICES[SummonHeroType.HIGH], SummonHeroTimes.ONCE);
    return [
      MatrixData.hasFree(EFuncType.NormalMatrix, MatrixData.nFreeCount),
      MatrixData.hasFree(EFuncType.ClassMatrix, MatrixData.hFreeCount) ||
        (isBeginner && price !== undefined && MoneyMgr.checkMoneyJSON(price)),
      ShopData.checkSummerShowRed(),
    ];
  }

  /** Until the first reply the server's flags tell. One `isUsePush` can't serve both: the last flag sets it. */
  private static hasFree(func: EFuncType, count: number): boolean {
    return MatrixData.hFreeCount < 0 ? RedPointData.getLoginRedDot(func) : count > 0;
  }

  static freeCount(kind: SummonHeroType): number {
    if (kind === SummonHeroType.COMMON) return MatrixData.nFreeCount;
    return kind === SummonHeroType.HIGH ? Math.max(0, MatrixData.hFreeCount) : 0;
  }

  /** The kind by which a draw on a platform is paid: a high summon falls back to diamonds. */
  static paidKind(kind: SummonHeroType, count: number): SummonHeroType {
    if (kind !== SummonHeroType.HIGH || canPay(priceOf(SUMMON_PRICES[kind], count))) return kind;
    // -1 means that the free draws are not known yet.
    return count === SummonHeroTimes.ONCE && MatrixData.hFreeCount !== 0 ? kind : SummonHeroType.DIAMOND;
  }

  static priceOf(kind: SummonHeroType, count: number): GItem | undefined {
    return priceOf(SUMMON_PRICES[MatrixData.paidKind(kind, count)], count);
  }

  static todayCount(kind: SummonHeroType): number {
    if (kind === SummonHeroType.COMMON) return MatrixData.nCount;
    return kind === SummonHeroType.LOVE ? MatrixData.lCount : MatrixData.hCount;
  }

  /** The server time of the next free draw in seconds; 0 when none is to come. */
  static nextFreeTime(kind: SummonHeroType): number {
    if (kind === SummonHeroType.LOVE) return 0;
    const [count, sinceMs, { hours, most }] =
      kind === SummonHeroType.COMMON
        ? [MatrixData.nFreeCount, MatrixData.nTimeStamp, FREE_DRAWS.normal]
        : [MatrixData.hFreeCount, MatrixData.hTimeStamp, FREE_DRAWS.high];
    if (!sinceMs || count >= setting(most)) return 0;
    return Math.round((sinceMs + setting(hours) * HOUR_MS) / 1000);
  }
}
