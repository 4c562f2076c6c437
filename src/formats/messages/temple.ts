/** The blood temple. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { GItem } from './shared';

/** A hero or a monster, with what earlier fights left of it. */
export const RetainHero = record('RetainHero', {
  grid: [1, 'int32'],
  cardId: [2, 'int32'],
  level: [3, 'int32'],
  power: [4, 'int32'],
  /** In percent; 0 is dead. */
  curHp: [5, 'int32'],
  curEnergy: [6, 'int32'],
  skin: [7, 'int32', 'optional'],
});
export type RetainHero = Shape<typeof RetainHero>;

/** `property` is the buff's prop id, `value` its stacks. */
export const TempleBuff = record('TempleBuff', { property: [1, 'int32'], value: [2, 'int64'] });
export type TempleBuff = Shape<typeof TempleBuff>;

export const TempleGoods = record('TempleGoods', {
  goodsCode: [1, 'int64'],
  goodsId: [2, 'int32'],
  hasBuyTimes: [3, 'int32', 'optional'],
});
export type TempleGoods = Shape<typeof TempleGoods>;

export const TempleRank = record('TempleRank', {
  rid: [1, 'int64'],
  name: [2, 'string'],
  rank: [3, 'int32'],
  head: [4, 'int32'],
  level: [5, 'int32'],
  power: [6, 'int32'],
  maxLevel: [7, 'int32'],
});
export type TempleRank = Shape<typeof TempleRank>;

const temple = messages({
  /** Also pushed after the party is saved. */
  [ProtoDef.DungeonEnterInfoReq]: {
    request: {},
    response: {
      power: [1, 'int64'],
      /** Empty until a party is chosen. */
      retainHeros: [2, RetainHero, 'list'],
      /** The grid of the hero who fights next; -1 when all are dead. */
      useGrid: [3, 'int32'],
      curLevel: [4, 'int32'],
      /** Empty once the last level is passed. */
      monsterHeros: [5, RetainHero, 'list'],
      merchantType: [6, 'int32'],
      templeBuffs: [7, TempleBuff, 'list'],
      /** Fights that were not skipped, and the counts whose target reward is claimed. */
      handTimes: [8, 'int32'],
      hasGotTimes: [9, 'int32', 'list'],
      endTime: [10, 'int32'],
    },
  },
  /** A code of 0 is an empty slot. */
  [ProtoDef.DungeonSaveSelectHerosReq]: {
    request: { heroCodes: [1, 'int64', 'list'] },
    response: { retainHeros: [1, RetainHero, 'list'], curLevel: [2, 'int32'], monsterHeros: [3, RetainHero, 'list'] },
  },
  [ProtoDef.DungeonUPHeroReq]: { request: { grid: [1, 'int32'] }, response: { grid: [1, 'int32'] } },
  /** The reward and the report follow the reply. */
  [ProtoDef.DungeonFightReq]: {
    request: { isAuto: [1, 'bool'] },
    response: {
      isAuto: [1, 'bool'],
      useGrid: [2, 'int32'],
      event: [3, 'int32', 'list'],
      /** The hero who fought. */
      retainHero: [4, RetainHero, 'optional'],
      curLevel: [5, 'int32'],
      monsterHero: [6, RetainHero, 'list'],
      handTimes: [7, 'int32'],
      templeBuffs: [8, TempleBuff, 'list'],
      pokers: [9, GItem, 'list'],
      isWin: [10, 'bool'],
    },
  },
  /** The merchant of an event, or else the temple shop. The reply also answers the use of merchant tokens. */
  [ProtoDef.DungeonMerchantReq]: {
    request: { isMerchant: [1, 'bool'] },
    response: { isMerchant: [1, 'bool'], goods: [2, TempleGoods, 'list'] },
  },
  /** `pos` is -1 with `isAll`. */
  [ProtoDef.DungeonTurnCardReq]: {
    request: { isAll: [1, 'bool'], pos: [2, 'int32'] },
    response: { isAll: [1, 'bool'], pos: [2, 'int32'], awards: [3, GItem, 'list'] },
  },
  [ProtoDef.DungeonSweepReq]: {
    request: {},
    response: { curLevel: [1, 'int32'], monsterHeros: [2, RetainHero, 'list'] },
  },
  [ProtoDef.DungeonHandAwardReq]: { request: { times: [1, 'int32'] }, response: { times: [1, 'int32'] } },
  [ProtoDef.DungeonRankReq]: { request: {}, response: { cells: [1, TempleRank, 'list'] } },
  /** What a supply did: to the monsters with `isEnermy`, else to the party. */
  [ProtoDef.DungeonUpdateRetainHeroResp]: {
    response: {
      isEnermy: [1, 'bool'],
      useGrid: [2, 'int32'],
      retainHero: [3, RetainHero, 'optional'],
      curLevel: [4, 'int32'],
      monsterHero: [5, RetainHero, 'list'],
      event: [6, 'int32', 'list'],
      /** All buffs, if they have changed. */
      templeBuffs: [7, TempleBuff, 'optional list'],
      pokers: [8, GItem, 'list'],
    },
  },
  [ProtoDef.DungeonBuyTempleShopReq]: { request: { goodsCode: [1, 'int64'] }, response: { goodsCode: [1, 'int64'] } },
  /** In seconds. Only the time of the present phase is not 0. */
  [ProtoDef.BloodTempleTimeResp]: { response: { openEndTime: [1, 'int32'], closeEndTime: [2, 'int32'] } },
});
export default temple;

declare module '../messages' {
  interface Messages extends Described<typeof temple> {}
}
