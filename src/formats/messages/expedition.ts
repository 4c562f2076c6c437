/** The void expedition. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

/** A hero in a run. `hp` and `energy` go from 0 to 100; with `hp` 0 the hero has fallen. */
export const HeroEntityInfo = record('HeroEntityInfo', {
  pos: [1, 'int32'],
  heroId: [2, 'int64'],
  cardId: [3, 'int32'],
  hp: [4, 'int32'],
  energy: [5, 'int32'],
  level: [6, 'int32'],
  guiseTemId: [7, 'int32'],
});
export type HeroEntityInfo = Shape<typeof HeroEntityInfo>;

export const ExploreRoleInfo = record('ExploreRoleInfo', {
  rid: [1, 'int64'],
  nick: [2, 'string'],
  head: [3, 'int32'],
  level: [4, 'int32'],
  vipLv: [5, 'int32'],
  power: [6, 'int64'],
  serverId: [7, 'int32'],
});
export type ExploreRoleInfo = Shape<typeof ExploreRoleInfo>;

/** A hero that another player offers. */
export const HelpHeroEntityInfo = record('HelpHeroEntityInfo', {
  rid: [1, 'int64'],
  heroId: [2, 'int64'],
  cardId: [3, 'int32'],
  level: [4, 'int32'],
  guiseTemId: [5, 'int32'],
  power: [6, 'int64'],
  nick: [7, 'string'],
});
export type HelpHeroEntityInfo = Shape<typeof HelpHeroEntityInfo>;

const expedition = messages({
  /** The reply is also pushed after the choice of the difficulty and after each fight. */
  [ProtoDef.onExploreGetInfoReq]: {
    request: {},
    response: {
      /** Floors cleared. */
      floor: [1, 'int32'],
      /** The difficulty; 0 until it is chosen. */
      degree: [2, 'int32'],
      heroEntities: [3, HeroEntityInfo, 'list'],
      formation: [5, 'int64', 'list'],
      totemId: [6, 'int32'],
      /** The floors whose chests can be claimed. */
      rewardsFloor: [7, 'int32', 'list'],
      nextEnemyEntities: [8, HeroEntityInfo, 'list'],
      roleInfo: [9, ExploreRoleInfo, 'optional'],
      helpHeroEntities: [10, HeroEntityInfo, 'list'],
      rebirthCount: [11, 'int32'],
      /** The player's heroes that are lent to others. */
      myHelpHeroId: [12, 'int64', 'list'],
    },
  },
  /** The reward, the report and the new state follow the reply. */
  [ProtoDef.onExploreFightReq]: {
    request: { heroIds: [1, 'int64', 'list'], totemId: [2, 'int32'] },
    response: { isWin: [1, 'bool'] },
  },
  [ProtoDef.onExploreUseItemReq]: {
    request: { itemId: [1, 'int64'], heroId: [2, 'int64'] },
    response: { heroEntities: [1, HeroEntityInfo, 'list'] },
  },
  [ProtoDef.onExploreGetBoxRewardReq]: {
    request: { floor: [1, 'int32'] },
    response: { rewardsFloor: [1, 'int32', 'list'] },
  },
  [ProtoDef.onExploreChooseDegreeReq]: { request: { degree: [1, 'int32'] }, response: {} },
  /** The running window or, while the expedition is closed, the next one. In seconds. */
  [ProtoDef.onExploreOpenTimeResp_260008]: {
    request: {},
    response: { beginTime: [1, 'int32'], endTime: [2, 'int32'] },
  },
  [ProtoDef.onExploreHelpAllReq_260009]: {
    request: {},
    response: { all: [1, HelpHeroEntityInfo, 'list'], seleteHeroIds: [2, 'int64', 'list'] },
  },
  [ProtoDef.onExploreSeleteHelpHeroReq_260010]: {
    request: { heroId: [1, 'int64'], rid: [2, 'int64'] },
    response: { heroId: [1, 'int64'], rid: [2, 'int64'], helpHeroEntities: [10, HeroEntityInfo, 'list'] },
  },
  [ProtoDef.onExploreSetHelpHeroReq_260011]: {
    request: { myHelpHeroId: [12, 'int64'] },
    response: { myHelpHeroId: [12, 'int64'] },
  },
  [ProtoDef.onExploreRebirthReq_260012]: {
    request: { heroIds: [1, 'int64', 'list'] },
    response: { heroEntities: [3, HeroEntityInfo, 'list'], rebirthCount: [11, 'int32'] },
  },
});
export default expedition;

declare module '../messages' {
  interface Messages extends Described<typeof expedition> {}
}
