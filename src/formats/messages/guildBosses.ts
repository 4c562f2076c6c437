/** The bosses that a guild fights together: adventure, treasure hunt and mission. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { RoleBase } from './shared';

export const FMemberRank = record('FMemberRank', {
  role: [1, RoleBase],
  rank: [2, 'int32'],
  hurt: [3, 'int64'],
  power: [4, 'int64'],
});
export type FMemberRank = Shape<typeof FMemberRank>;

/** An adventure stage, as one player sees it. */
export const FRisk = record('FRisk', {
  id: [1, 'int32'],
  /** `GuildRiskBossType`, or 0 while it is locked. */
  type: [2, 'int32'],
  /** Its kill reward can still be bought. */
  isRepair: [3, 'bool'],
  /** `RiskBoxState`. */
  boxType: [4, 'int32'],
});
export type FRisk = Shape<typeof FRisk>;

/** An opened adventure box; `boxId` is a `RiskBoxKind`. */
export const FBBodBox = record('FBBodBox', { rname: [1, 'string'], boxId: [2, 'int32'] });
export type FBBodBox = Shape<typeof FBBodBox>;

/** A boss of the treasure hunt, with the member who found it. */
export const FTreasure = record('FTreasure', {
  rid: [1, 'int64'],
  bossId: [2, 'int32'],
  name: [3, 'string'],
  /** In percent. */
  hp: [4, 'int32'],
});
export type FTreasure = Shape<typeof FTreasure>;

export const FTreasureRank = record('FTreasureRank', { rank: [1, 'int32'], role: [2, RoleBase], point: [3, 'int64'] });
export type FTreasureRank = Shape<typeof FTreasureRank>;

const STAGE = { id: [1, 'int32'] } as const;

const guildBosses = messages({
  [ProtoDef.RiskInfoReq_128023]: {
    request: {},
    response: { risk: [1, FRisk, 'list'], time: [2, 'int32'], count: [4, 'int32'] },
  },
  [ProtoDef.RiskBossRankReq]: { request: STAGE, response: { member: [1, FMemberRank, 'list'] } },
  /** Buys all missed kill rewards. */
  [ProtoDef.RiskBossFastReq]: { request: {}, response: {} },
  [ProtoDef.RiskBossReq]: {
    request: STAGE,
    response: {
      id: [1, 'int32'],
      /** In percent; at least 1 while the boss lives. */
      hp: [2, 'int32'],
      member: [3, FMemberRank, 'list'],
      /** When `count` is reset. */
      time: [4, 'int32'],
      /** The player's fights today. */
      count: [5, 'int32'],
    },
  },
  /** The reward and the report follow the reply. */
  [ProtoDef.RiskBossFightReq]: { request: STAGE, response: {} },
  [ProtoDef.onRiskBossBoxReq_128054]: {
    request: { riskId: [1, 'int32'] },
    response: {
      boxs: [1, FBBodBox, 'list'],
      /** The number of boxes that are still closed. */
      showOpenBox: [2, 'int32'],
      riskId: [3, 'int32'],
    },
  },
  /** The stage's boxes follow the reply. */
  [ProtoDef.onRewardRiskBossBoxReq_128055]: { request: { riskId: [1, 'int32'] }, response: { rs: [1, 'bool'] } },

  [ProtoDef.TreasureInfoReq]: {
    request: {},
    response: {
      fatigue: [1, 'int32'],
      /** The recovery of the missing points counts from here. */
      fatigueTime: [2, 'int32'],
      /** The end of the search's cool-down. */
      searchTime: [3, 'int32'],
      /** The player's own living boss, or 0. */
      bossId: [4, 'int32'],
      treasure: [5, FTreasure, 'list'],
    },
  },
  /** `rid` is the finder. A sweep's reward comes before the reply, a fight's after it. */
  [ProtoDef.TreasureBossFightReq]: {
    request: { rid: [1, 'int64'], isSweep: [2, 'bool'], sweepCount: [3, 'int32'] },
    response: { isSweep: [1, 'bool'], sumHit: [2, 'int64'] },
  },
  [ProtoDef.TreasureSearchReq]: { request: {}, response: {} },
  [ProtoDef.TreasureRankReq]: {
    request: {},
    response: { rank: [1, FTreasureRank, 'list'], my: [2, FTreasureRank, 'optional'] },
  },
  [ProtoDef.PushFTreasureResp]: { response: { treasure: [1, FTreasure, 'optional'] } },

  [ProtoDef.MissionInfoReq]: {
    request: {},
    response: { tid: [1, 'int32'], hp: [2, 'int32'], fightCount: [3, 'int32'], member: [4, FMemberRank, 'list'] },
  },
  [ProtoDef.MissionBossFightReq]: { request: {}, response: { fightCount: [1, 'int32'] } },
  /** Tells an open screen to ask again; `type` is a `GuildLoadType`. */
  [ProtoDef.PushLoadInfoResp]: { response: { type: [1, 'int32'] } },
});
export default guildBosses;

declare module '../messages' {
  interface Messages extends Described<typeof guildBosses> {}
}
