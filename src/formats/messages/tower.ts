/** The endless tower and the eternity tower. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { FightReport } from './fights';
import { RoleBase } from './shared';

/** `state` is a `ClearanceState`. */
export const MsgTowerClearancesRew = record('MsgTowerClearancesRew', { id: [1, 'int32'], state: [2, 'int32'] });
export type MsgTowerClearancesRew = Shape<typeof MsgTowerClearancesRew>;

export const MsgFriendClearances = record('MsgFriendClearances', {
  /** A `ClimberType`. */
  type: [1, 'int32'],
  roleBase: [2, RoleBase],
  checkpoint: [3, 'int32'],
});
export type MsgFriendClearances = Shape<typeof MsgFriendClearances>;

/** A player whose victory on a floor can be watched. */
export const MsgClearances = record('MsgClearances', {
  rid: [1, 'int64'],
  name: [2, 'string'],
  head: [3, 'int32'],
  level: [4, 'int32', 'optional'],
});
export type MsgClearances = Shape<typeof MsgClearances>;

/** `star` lists the ids of the conditions met. */
export const MsgEternalLevelStar = record('MsgEternalLevelStar', { level: [1, 'int32'], star: [2, 'int32', 'list'] });
export type MsgEternalLevelStar = Shape<typeof MsgEternalLevelStar>;

const MsgTowerRank = record('MsgTowerRank', {
  ranking: [1, 'int32'],
  checkpoint: [2, 'int32'],
  roleBase: [3, RoleBase],
});
const MsgEternalRank = record('MsgEternalRank', {
  ranking: [1, 'int32'],
  level: [2, 'int32'],
  roleBase: [3, RoleBase],
});

/** The energy, and when its next point comes back: 0 while it is full. */
const ENERGY = { spirit: [1, 'int32'], spiritRecoverTime: [2, 'int32'] } as const;

const tower = messages({
  [ProtoDef.TowerDataReq]: {
    request: {},
    response: {
      ...ENERGY,
      /** The highest cleared floor. */
      checkpoint: [3, 'int32'],
      msgTowerClearancesRew: [4, MsgTowerClearancesRew, 'list'],
      friendClearances: [5, MsgFriendClearances, 'list'],
    },
  },
  /** The reward and the report follow the reply. */
  [ProtoDef.TowerBattle]: {
    request: {},
    response: { ...ENERGY, checkpoint: [3, 'int32'], msgTowerClearancesRew: [4, MsgTowerClearancesRew, 'optional'] },
  },
  [ProtoDef.TowerBuyEnergy]: { request: { spirit: [1, 'int32'] }, response: ENERGY },
  [ProtoDef.TowerRankReq]: { request: {}, response: { msgRank: [1, MsgTowerRank, 'list'] } },
  [ProtoDef.TowerBattleLog]: {
    request: { checkpoint: [1, 'int32'] },
    response: { msgClearances: [1, MsgClearances, 'list'] },
  },
  [ProtoDef.TowerLogPlay]: {
    request: { checkpoint: [1, 'int32'], rid: [2, 'int64'] },
    response: { fightResult_106101: [1, FightReport] },
  },
  [ProtoDef.TowerEnergyRecover]: { request: {}, response: ENERGY },
  [ProtoDef.TowerGetReward]: {
    request: { id: [1, 'int32'] },
    response: { msgTowerClearancesRew: [1, MsgTowerClearancesRew] },
  },

  [ProtoDef.TowerEternityData]: {
    request: {},
    response: {
      /** The highest cleared level. */
      level: [1, 'int32'],
      surplusBattleNum: [2, 'int32'],
      buyNum: [3, 'int32'],
      msgEternalLevelStar: [4, MsgEternalLevelStar, 'list'],
      /** The claimed star rewards. */
      starRew: [5, 'int32', 'list'],
    },
  },
  /** The reward and the report follow the reply. */
  [ProtoDef.TowerEternityFight]: {
    request: { level: [1, 'int32'] },
    response: {
      level: [1, 'int32'],
      surplusBattleNum: [2, 'int32'],
      msgEternalLevelStar: [3, MsgEternalLevelStar, 'optional'],
    },
  },
  [ProtoDef.TowerEternitySweep]: { request: { level: [1, 'int32'] }, response: { surplusBattleNum: [1, 'int32'] } },
  [ProtoDef.TowerEternityBuy]: { request: {}, response: { surplusBattleNum: [1, 'int32'], buyNum: [2, 'int32'] } },
  [ProtoDef.TowerEternityRewGet]: { request: { id: [1, 'int32'] }, response: { id: [1, 'int32'] } },
  [ProtoDef.TowerEternityRank]: { request: {}, response: { msgEternalRank: [1, MsgEternalRank, 'list'] } },
});
export default tower;

declare module '../messages' {
  interface Messages extends Described<typeof tower> {}
}
