import { C, rowsOf } from '#app/config/C';
import { askFeature } from '#core/features';
import { fresh } from '#core/utils/fresh';
import { EFuncType } from '#enums/EFuncType';
import { DEFAULT_FREE_FIGHTS, FREE_FIGHTS_SETTING, type RankRewardType } from '#enums/ladder';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { ArenaFightRecordInfo, ArenaOpponentInfo, GAreanPoint } from '#formats/messages/ladder';
import type { Cfg } from '#formats/records';
import { RedPointData } from './RedPointData';

type LadderReply = Reply<ProtoDef.onArenaGetInfoReq_110001>;

/** State and rules of the ladder arena, and the red point of the arena building. */
export class JJCData {
  /** The arena ticket. */
  static readonly ITEM_ID = 11021;

  static arenaData: Required<LadderReply> | null = null;
  static arenaRanks: ArenaOpponentInfo[] = [];
  /** Null until they were asked for. */
  static arenaRecords: ArenaFightRecordInfo[] | null = null;
  /** The next four describe the last fight, until the result screen and the rank-rise popup have shown them. */
  static points: GAreanPoint[] = [];
  static oldRank = 0;
  static newRank = 0;
  static gold = 0;
  /** The power of the defence as last shown. */
  static myPower = 0;
  /** Set by `RedPointData`: the server's own flag counts until the record arrives or the hub opens. */
  static isUsePush = false;

  static readonly clear = fresh(JJCData);

  static init(): void {
    RedPointData.register(EFuncType.JJC, JJCData, JJCData.checkBuildShowRed);
  }

  static setArenaData({ pkCountBoxIds = [], opponents = [], ...record }: LadderReply): void {
    JJCData.arenaData = { ...record, pkCountBoxIds, opponents };
    JJCData.isUsePush = false;
  }

  static updateArenaRanks({ ranks = [] }: Reply<ProtoDef.onArenaGetInfoReq_110002>): void {
    JJCData.arenaRanks = ranks;
  }

  static updateArenaOpponents({ opponents = [] }: Reply<ProtoDef.onArenaRefreshOpponentInfoReq_110003>): void {
    if (JJCData.arenaData) JJCData.arenaData.opponents = opponents;
  }

  static updateArenaRecords({ records = [] }: Reply<ProtoDef.onArenaGetFightReportReq_110007>): void {
    JJCData.arenaRecords = records;
  }

  static updateArenaBoxReward({ pkCountBoxIds = [] }: Reply<ProtoDef.onArenaGetPkCountRewardsReq_110005>): void {
    if (JJCData.arenaData) JJCData.arenaData.pkCountBoxIds = pkCountBoxIds;
  }

  static getBoxConfig(): Cfg<'ArenaBoxCfg'>[] {
    return rowsOf(C.ArenaBoxCfg).sort((a, b) => a.count - b.count);
  }

  static getRewardConfig(type: RankRewardType): Cfg<'PvpRewardCfg'>[] {
    return rowsOf(C.PvpRewardCfg)
      .filter(({ rewardType }) => rewardType === type)
      .sort((a, b) => a.rankingMin - b.rankingMin);
  }

  /** 0 until the record has arrived. */
  static get freeFightsLeft(): number {
    const free = C.GlobalCfg[FREE_FIGHTS_SETTING]?.intValue || DEFAULT_FREE_FIGHTS;
    return Math.max(0, free - (JJCData.arenaData?.pkCountToday ?? free));
  }

  static getBoxState({ boxId, count }: Cfg<'ArenaBoxCfg'>): 'unreached' | 'ready' | 'claimed' {
    const record = JJCData.arenaData;
    if (!record || record.pkCount < count) return 'unreached';
    return record.pkCountBoxIds.includes(boxId) ? 'claimed' : 'ready';
  }

  // --- Red points --------------------------------------------------------------------------

  static checkFightShowRed(): boolean {
    return JJCData.freeFightsLeft > 0;
  }

  static checkBoxShowRed(): boolean {
    if (!JJCData.arenaData?.pkCount) return false;
    return JJCData.getBoxConfig().some(box => JJCData.getBoxState(box) === 'ready');
  }

  static checkJJCShowRed(): boolean {
    return JJCData.checkFightShowRed() || JJCData.checkBoxShowRed();
  }

  /** The team arena takes no part in it. */
  static checkBuildShowRed(): boolean {
    if (!JJCData.arenaData && !askFeature('JJCCrossData.matchState')) return RedPointData.getLoginRedDot(EFuncType.JJC);
    return (
      JJCData.checkJJCShowRed() ||
      Boolean(askFeature('JJCCrossData.checkJJCCrossShowRed') || askFeature('JJCTimeData.checkJJCTimeShowRed'))
    );
  }
}
