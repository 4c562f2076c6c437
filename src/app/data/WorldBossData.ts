import { MsgTips } from '#app/components/pop/MsgTips';
import { FuncUtils } from '#app/utils/FuncUtils';
import { sayError } from '#core/common/log';
import { C, rowsOf } from '#core/config/C';
import { TimeUtils } from '#core/utils/TimeUtils';
import { clamp } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { BossInfo } from '#formats/messages/worldBoss';
import type { Cfg } from '#formats/records';
import { RoleData } from './RoleData';

export const TEXT_BOSS_CLOSED = 1190001;
/** The health that one hundredth of the bar stands for. */
const HEALTH_STEP = 100_000_000;

/** The world bosses, and when they can be fought. */
export class WorldBossData {
  /** In server seconds. While a period is open, `nextOpenTime` is already that of the following one. */
  static nextOpenTime = 0;
  static closeTime = 0;

  /** By boss id. Bosses of earlier periods stay. */
  private static mapData = new Map<number, BossInfo>();
  /** The bosses of the last reply. */
  private static currentIds: number[] = [];
  private static openType = 0;

  /** At logout. The times stay: they are the same for everybody. */
  static clear(): void {
    WorldBossData.mapData.clear();
    WorldBossData.currentIds = [];
    WorldBossData.openType = 0;
  }

  static setData({ bossInfos, openTimeType }: Reply<ProtoDef.onBossInfoReq>): void {
    for (const boss of bossInfos) WorldBossData.mapData.set(boss.bossId, boss);
    WorldBossData.currentIds = bossInfos.map(({ bossId }) => bossId);
    WorldBossData.openType = openTimeType;
  }

  static updateData({ bossId, curHp, leftTimes, bossRanks, rid }: Reply<ProtoDef.onAttackBossReq>): void {
    const boss = WorldBossData.getDataById(bossId);
    if (!boss) {
      sayError('bossInfo == null,bossId', bossId);
      return;
    }
    boss.curHp = curHp;
    boss.bossRanks = bossRanks;
    if (rid === RoleData.rid) boss.leftTimes = leftTimes;
  }

  static getDataById(bossId: number): BossInfo | undefined {
    return WorldBossData.mapData.get(bossId);
  }

  static getCurrentBosses(): BossInfo[] {
    return WorldBossData.currentIds.map(id => WorldBossData.mapData.get(id)!);
  }

  /** The ranking rewards of the server's schedule, from the first place down. */
  static getRewardList(): Cfg<'BossRewardCfg'>[] {
    return rowsOf(C.BossRewardCfg)
      .filter(({ openTimeType }) => openTimeType === WorldBossData.openType)
      .sort((a, b) => a.rankingMin - b.rankingMin);
  }

  /** Whether a period is open now. A locked function always says so. */
  static checkOpen(showTips = true): boolean {
    if (!FuncUtils.FuncOpen(EFuncType.WorldBoss, true)) return false;
    const { nextOpenTime, closeTime } = WorldBossData;
    const isOpen = nextOpenTime >= closeTime && TimeUtils.getServerTime() < closeTime;
    if (!isOpen && showTips) MsgTips.tipsError2Tag(TEXT_BOSS_CLOSED);
    return isOpen;
  }

  /** The filled part of a health bar, from 0.01 to 1. */
  static getBlood(curHp: number): number {
    return clamp(1, 100, Math.ceil(curHp / HEALTH_STEP)) / 100;
  }
}
