import { PkType, type RankRewardType } from '#enums/ladder';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { ArenaFightRecordInfo, ArenaOpponentInfo, GAreanPoint } from '#formats/messages/ladder';
import type { Cfg } from '#formats/records';

type InfoReply = Reply<ProtoDef.onArenaGetInfoReq_110001>;
export type WeekBox = Cfg<'ArenaBoxCfg'>;
type RankBand = Cfg<'PvpRewardCfg'>;

/** What a ladder reads from the tables. */
interface LadderTables {
  boxes: WeekBox[];
  bands: RankBand[];
  freeFights: number;
}

/** Makes the base of a ladder's data class, with state of its own: the ladder arena and the timed arena have one each. */
export function ladderData(tables: () => LadderTables) {
  return class LadderData {
    static arenaData: Required<InfoReply> | null = null;
    static arenaRanks: ArenaOpponentInfo[] = [];
    /** Null until they were requested. */
    static arenaRecords: ArenaFightRecordInfo[] | null = null;
    /** The next four describe the last fight, until the result screen and the rank-rise popup have shown them. */
    static points: GAreanPoint[] = [];
    static oldRank = 0;
    static newRank = 0;
    static gold = 0;
    /** The power of the defence as last shown. */
    static myPower = 0;

    static setArenaData(record: InfoReply): void {
      this.arenaData = record;
    }

    static updateArenaRanks({ ranks }: Reply<ProtoDef.onArenaGetInfoReq_110002>): void {
      this.arenaRanks = ranks;
    }

    static updateArenaOpponents({ opponents }: Reply<ProtoDef.onArenaRefreshOpponentInfoReq_110003>): void {
      if (this.arenaData) this.arenaData.opponents = opponents;
    }

    static updateArenaRecords({ records }: Reply<ProtoDef.onArenaGetFightReportReq_110007>): void {
      this.arenaRecords = records;
    }

    static updateArenaBoxReward({ pkCountBoxIds }: Reply<ProtoDef.onArenaGetPkCountRewardsReq_110005>): void {
      if (this.arenaData) this.arenaData.pkCountBoxIds = pkCountBoxIds;
    }

    static saveFight({ type, points, oldRank = 0, newRank = 0, gold = 0 }: Reply<ProtoDef.onArenaPkReq_110004>): void {
      Object.assign(this, { points, oldRank, newRank, gold });
      // The next fight may cost a ticket, and can be chosen before the new record comes.
      if (type === PkType.Fight && this.arenaData) this.arenaData.pkCountToday++;
    }

    /** Whether the last fight set a new best rank. */
    static get hasRisen(): boolean {
      return Boolean(this.oldRank && this.newRank && this.gold);
    }

    static getBoxConfig(): WeekBox[] {
      return tables().boxes.sort((a, b) => a.count - b.count);
    }

    static getRewardConfig(type: RankRewardType): RankBand[] {
      return tables()
        .bands.filter(({ rewardType }) => rewardType === type)
        .sort((a, b) => a.rankingMin - b.rankingMin);
    }

    static get freeFightsPerDay(): number {
      return tables().freeFights;
    }

    /** 0 until the record has arrived. */
    static get freeFightsLeft(): number {
      return this.arenaData ? Math.max(0, this.freeFightsPerDay - this.arenaData.pkCountToday) : 0;
    }

    static getBoxState({ boxId, count }: WeekBox): 'unreached' | 'ready' | 'claimed' {
      const record = this.arenaData;
      if (!record || record.pkCount < count) return 'unreached';
      return record.pkCountBoxIds.includes(boxId) ? 'claimed' : 'ready';
    }

    static checkFightShowRed(): boolean {
      return this.freeFightsLeft > 0;
    }

    static checkBoxShowRed(): boolean {
      return Boolean(this.arenaData?.pkCount) && this.getBoxConfig().some(box => this.getBoxState(box) === 'ready');
    }
  };
}

export type LadderData = ReturnType<typeof ladderData>;
