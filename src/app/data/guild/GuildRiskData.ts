import { sumItemCount } from '#app/data/hero/refunds';
import { C, rowsOf } from '#core/config/C';
import { settingList } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import { GuildRiskBossType } from '#enums/guild';
import { GuildModeSetting, RiskBoxKind, RiskBoxState } from '#enums/guildModes';
import type { FRisk } from '#formats/messages/guildBosses';
import type { Cfg, GItem } from '#formats/records';

type Stage = Cfg<'SociatyRiskCfg'>;

/** The guild adventure: the state of each stage, and what follows from it for the chapters. */
export class GuildRiskData {
  static IGRiskDic = new Map<number, FRisk>();
  static readonly clear = fresh(GuildRiskData);

  static setGuildRiskDic({ risk = [] }: { risk?: FRisk[] }): void {
    GuildRiskData.IGRiskDic = new Map(risk.map(stage => [stage.id, stage]));
  }

  static getRiskInfo(id: number): FRisk | undefined {
    return GuildRiskData.IGRiskDic.get(id);
  }

  static isKilled(id: number): boolean {
    return GuildRiskData.getRiskInfo(id)?.type === GuildRiskBossType.Kill;
  }

  static getBoxState(id: number): RiskBoxState {
    return GuildRiskData.getRiskInfo(id)?.boxType ?? RiskBoxState.Locked;
  }

  /** The diamonds for each of the day's fights; its length is their limit. */
  static get prices(): readonly number[] {
    return settingList(GuildModeSetting.RiskPrices);
  }

  // --- Rewards -----------------------------------------------------------------------------

  static getRankRewardCfgs(id: number): Cfg<'SociatyRewardCfg'>[] {
    return rowsOf(C.SociatyRewardCfg).filter(({ risId }) => risId === id);
  }

  static getReward(id: number, rank: number): GItem[] {
    const bands = GuildRiskData.getRankRewardCfgs(id);
    return bands.find(({ minRanking, maxRanking }) => minRanking <= rank && rank <= maxRanking)?.killerReward ?? [];
  }

  /** A copy of the reward of the stage's lowest band, which is what the make-up claim pays. */
  static getRiskKillRewards(id: number): GItem[] {
    const bands = GuildRiskData.getRankRewardCfgs(id).filter(({ maxRanking }) => maxRanking > 0);
    const [lowest] = bands.sort((a, b) => b.maxRanking - a.maxRanking);
    return lowest?.killerReward ?? [];
  }

  static getRiskRepairState(): boolean {
    return [...GuildRiskData.IGRiskDic.values()].some(({ isRepair }) => isRepair);
  }

  static getRepairRewards(): GItem[] {
    const repairable = [...GuildRiskData.IGRiskDic.values()].filter(({ isRepair }) => isRepair);
    return sumItemCount(repairable.flatMap(({ id }) => GuildRiskData.getRiskKillRewards(id)));
  }

  static getBoxRewards(stage: Stage, kind: number): GItem[] {
    if (kind === RiskBoxKind.Luxury) return stage.boxReward1;
    if (kind === RiskBoxKind.Middle) return stage.boxReward2;
    return kind === RiskBoxKind.Common ? stage.boxReward3 : [];
  }

  // --- Chapters ----------------------------------------------------------------------------

  static getRiskCfgByChapter(chapter: number): Stage[] {
    return rowsOf(C.SociatyRiskCfg).filter(stage => stage.chapter === chapter);
  }

  static getRiskMaxChapter(): number {
    return Math.max(0, ...rowsOf(C.SociatyRiskCfg).map(({ chapter }) => chapter));
  }

  static isChapterFinished(chapter: number): boolean {
    return GuildRiskData.getRiskCfgByChapter(chapter).every(({ riskId }) => GuildRiskData.isKilled(riskId));
  }

  /** The chapter of the boss that can be fought. */
  static getOpenChapter(): number | undefined {
    const isOpen = ({ riskId }: Stage) => GuildRiskData.getRiskInfo(riskId)?.type === GuildRiskBossType.Unlock;
    return rowsOf(C.SociatyRiskCfg).find(isOpen)?.chapter;
  }

  /** The first chapter with a box to claim; the search ends at the first locked box. */
  static getFirstBoxChapter(): number | undefined {
    const stage = rowsOf(C.SociatyRiskCfg).find(row => GuildRiskData.getBoxState(row.riskId) !== RiskBoxState.Claimed);
    return stage && GuildRiskData.getBoxState(stage.riskId) === RiskBoxState.Claimable ? stage.chapter : undefined;
  }

  /** Whether a box waits in these chapters, before their first living boss. */
  static hasWaitingBox(firstChapter: number, lastChapter: number): boolean {
    for (const { riskId, chapter } of rowsOf(C.SociatyRiskCfg)) {
      if (chapter < firstChapter || chapter > lastChapter) continue;
      if (!GuildRiskData.isKilled(riskId)) return false;
      if (GuildRiskData.getBoxState(riskId) === RiskBoxState.Claimable) return true;
    }
    return false;
  }
}
