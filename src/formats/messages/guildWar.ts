/** The war between guilds. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { GFactionBase, GLog } from './guild';
import { RoleBase } from './shared';

/** `curHp` is in percent. */
export const FightHeroInfo = record('FightHeroInfo', {
  cardId: [2, 'int32'],
  level: [3, 'int32'],
  curHp: [4, 'int32'],
});
export type FightHeroInfo = Shape<typeof FightHeroInfo>;

/** A member in the current round. */
export const FBattleInfo = record('FBattleInfo', {
  rank: [1, 'int32'],
  role: [2, RoleBase],
  point: [3, 'int32'],
  /** Attacks and defences used. */
  attk: [4, 'int32'],
  guard: [5, 'int32'],
  power: [6, 'int64'],
  hero: [7, FightHeroInfo, 'list'],
  curHpP: [8, 'int32'],
});
export type FBattleInfo = Shape<typeof FBattleInfo>;

const STANDING = { faction: [1, GFactionBase], rank: [2, 'int32'], power: [3, 'int64'] } as const;

export const FBattleRank = record('FBattleRank', { ...STANDING, point: [4, 'int32'] });
export type FBattleRank = Shape<typeof FBattleRank>;

/** One side of a match. */
export const FBattleFaction = record('FBattleFaction', { ...FBattleRank.fields, info: [5, FBattleInfo, 'list'] });
export type FBattleFaction = Shape<typeof FBattleFaction>;

/** `rname` is the president. */
export const FBattleHonour = record('FBattleHonour', { ...STANDING, serverId: [4, 'int32'], rname: [5, 'string'] });
export type FBattleHonour = Shape<typeof FBattleHonour>;

/** An opened box: its row of `SociatyBattleBodCfg`, who opened it, and its place from 1. */
export const FBattleBoxBase = record('FBattleBoxBase', {
  id: [1, 'int32'],
  rid: [2, 'int64'],
  rname: [3, 'string'],
  post: [4, 'int32'],
});
export type FBattleBoxBase = Shape<typeof FBattleBoxBase>;

/** The opened boxes of one league. */
export const FBattleBox = record('FBattleBox', { box: [1, FBattleBoxBase, 'list'], type: [2, 'int32'] });
export type FBattleBox = Shape<typeof FBattleBox>;

export const FBattleGroup = record('FBattleGroup', { groupId: [1, 'int64'], groupNum: [2, 'int32'] });
export type FBattleGroup = Shape<typeof FBattleGroup>;

const guildWar = messages({
  [ProtoDef.BattleApplyReq]: { request: {}, response: { isApply: [1, 'bool'] } },
  [ProtoDef.BattleInfoReq_128033]: {
    request: {},
    response: {
      faction: [1, FBattleFaction, 'list'],
      /** The end of the phase. */
      time: [2, 'int32'],
      /** The guild's league; 0 when it takes no part in this season. */
      grade: [3, 'int32'],
      /** The round. */
      fightCount: [4, 'int32'],
      /** The season. */
      stage: [5, 'int32'],
      /** `GuildBattleState`. */
      status: [6, 'int32'],
      isApply: [7, 'bool'],
      isOpenApply: [8, 'bool'],
      groupGrade: [9, 'int32'],
    },
  },
  /** The reward, the report and a reload push follow the reply. */
  [ProtoDef.BattleFightReq]: { request: { rid: [1, 'int64'] }, response: {} },
  [ProtoDef.BattleBoxReq]: { request: {}, response: { box: [1, FBattleBox, 'list'] } },
  /** The boxes follow the reply. */
  [ProtoDef.BattleBoxOpenReq]: { request: { post: [1, 'int32'], type: [2, 'int32'] }, response: {} },
  /** A `groupId` of 0 or less asks for the player's own group. */
  [ProtoDef.BattleMatchRankReq]: {
    request: { groupId: [1, 'int32'] },
    response: { rank: [1, FBattleRank, 'list'], grade: [2, 'int32'], group: [3, 'int32'] },
  },
  [ProtoDef.BattleRankReq]: {
    request: { getGgrade: [1, 'int32'] },
    response: {
      rank: [1, FBattleRank, 'list'],
      /** The league of the player's guild. */
      grade: [2, 'int32'],
      /** Its rank in the league asked for, or 0. */
      ranking: [3, 'int32'],
      getGgrade: [4, 'int32'],
    },
  },
  [ProtoDef.BattleLogReq]: { request: {}, response: { attk: [1, GLog, 'list'], guard: [2, GLog, 'list'] } },
  /** Season 0 asks for the latest. */
  [ProtoDef.BattleHonourReq]: {
    request: { stage: [1, 'int32'] },
    response: { stage: [1, 'int32'], honour: [2, FBattleHonour, 'list'], maxStage: [3, 'int32'] },
  },
  [ProtoDef.onFBattleAllGroupReq_128056]: {
    request: { grade: [1, 'int32'] },
    response: {
      grade: [1, 'int32'],
      groups: [2, FBattleGroup, 'list'],
      /** The number of the player's group, where it is of this league. */
      groupNum: [3, 'int32'],
    },
  },
});
export default guildWar;

declare module '../messages' {
  interface Messages extends Described<typeof guildWar> {}
}
