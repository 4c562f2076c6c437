/** The world boss. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

export const BossRank = record('BossRank', {
  rid: [1, 'int64'],
  name: [2, 'string'],
  hurt: [3, 'int64'],
  /** 0 for the player's own entry when it is outside the listed places. */
  rank: [4, 'int32'],
  head: [5, 'int32'],
  power: [6, 'int64'],
  /** A row of `CharIconCfg`. */
  showModelId: [7, 'int32'],
  level: [8, 'int32'],
  headFrame: [9, 'int32', 'optional'],
});
export type BossRank = Shape<typeof BossRank>;

export const BossInfo = record('BossInfo', {
  bossId: [1, 'int32'],
  maxHp: [2, 'int64'],
  curHp: [3, 'int64'],
  leftTimes: [4, 'int32'],
  /** The boss that the player chose for this period. */
  isSelect: [5, 'bool', 'optional'],
  /** At most four entries, the player's own included. */
  bossRanks: [6, BossRank, 'list'],
});
export type BossInfo = Shape<typeof BossInfo>;

const ONE_BOSS = { bossId: [1, 'int32'] } as const;

const worldBoss = messages({
  [ProtoDef.onBossInfoReq]: {
    request: {},
    response: { bossInfos: [1, BossInfo, 'list'], openTimeType: [2, 'int32'] },
  },
  /** The reply goes to everybody on the boss's screens. `rid` and `leftTimes` are the attacker's. */
  [ProtoDef.onAttackBossReq]: {
    request: ONE_BOSS,
    response: {
      bossId: [1, 'int32'],
      curHp: [2, 'int64'],
      leftTimes: [3, 'int32'],
      bossRanks: [4, BossRank, 'list'],
      rid: [5, 'int64'],
    },
  },
  [ProtoDef.onRankReq]: { request: ONE_BOSS, response: { bossRanks: [1, BossRank, 'list'] } },
  /** Answered by a battle report. */
  [ProtoDef.onWatchBattleReq]: { request: { bossId: [1, 'int32'], rid: [2, 'int64'] } },
  [ProtoDef.onSelectBossReq_1201005]: { request: ONE_BOSS, response: ONE_BOSS },
  /** Ends the broadcasts of other players' attacks. */
  [ProtoDef.onQuitBossReq_1201006]: { request: {}, response: {} },
  /** In seconds. */
  [ProtoDef.onWorldBossTimeResp_1201007]: {
    response: { nextOpenTime: [1, 'int32'], closeTime: [2, 'int32'], awardTime: [3, 'int32', 'optional'] },
  },
});
export default worldBoss;

declare module '../messages' {
  interface Messages extends Described<typeof worldBoss> {}
}
