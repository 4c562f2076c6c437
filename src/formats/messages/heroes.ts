/** The player's heroes: owning, growing, dressing and giving them away. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { ArenaHeroProperty, Data, GItem } from './shared';
import { WarSpiritInfo } from './warSpirits';

export const Hero = record('HeroInfo', {
  id: [1, 'int64'],
  /** The hero at its present star: another star is another card. */
  cardId: [2, 'int32'],
  level: [3, 'int32'],
  /** Locked heroes are never spent. */
  lock: [5, 'bool'],
  crisId: [6, 'int32'],
  /** At most one for each part of the body, 1 to 4. */
  equipId: [7, 'int32', 'list'],
  churingaId: [8, 'int32'],
  crisAttrId: [9, 'int32'],
  /** Chosen talents. */
  skillIds: [10, 'int32', 'list'],
  /** The server's figure. Screens show the power that the client computes. */
  power: [11, 'int64'],
  hp: [12, 'int32', 'optional'],
  /** The skin that is worn, and its row in the table. */
  guiseId: [13, 'int64'],
  guiseTemId: [14, 'int32'],
  guiseShow: [15, 'bool'],
  epigraphId: [16, 'int32', 'list'],
  /** How far the gear of each part was cast. */
  equipSpirits: [17, Data, 'list'],
  warSpirits: [18, WarSpiritInfo, 'list'],
});
export type Hero = Shape<typeof Hero>;

const piece = {
  heroid: [1, 'int64'],
  /** The kind of gear (`RoleAttrEnum`), or -1 for everything. */
  attr: [2, 'int32'],
  id: [3, 'int32'],
} as const;

const heroes = messages({
  [ProtoDef.HeroCancelTenReplaceReq]: { request: {} },
  [ProtoDef.PackageCapacityBuyReq]: { request: { count: [1, 'int32'] }, response: { isBuy: [1, 'bool'] } },
  [ProtoDef.onLoadHero]: {
    response: {
      hero: [1, Hero, 'list'],
      /** How many heroes the player can keep. */
      num: [2, 'int32'],
      isEnd: [3, 'bool'],
      buyCount: [4, 'int32'],
    },
  },
  [ProtoDef.onUpdateHero]: { response: { hero: [1, Hero, 'list'] } },
  [ProtoDef.onGetHero]: { response: { hero: [1, Hero, 'list'] } },
  [ProtoDef.onCostHero]: { response: { hero: [1, Hero, 'list'] } },
  [ProtoDef.onHeroBagChange]: { response: { num: [1, 'int32'], buyCount: [2, 'int32'] } },
  [ProtoDef.SummonHeroReplaceReq]: {
    request: { cardId: [1, 'int32'], oldHeroId: [2, 'int64'], heroIds: [3, 'int64', 'list'] },
    response: { cardId: [1, 'int32'] },
  },
  [ProtoDef.onHeroUpgrade]: {
    request: { heroCode: [1, 'int64'] },
    response: { heroCode: [1, 'int64'], heroLv: [2, 'int32'] },
  },
  [ProtoDef.onHeroWear]: { request: piece, response: { heroid: [1, 'int64'] } },
  [ProtoDef.onHeroTakeOff]: { request: piece, response: { heroid: [1, 'int64'] } },
  [ProtoDef.onHeroDecompose]: { request: { heroIds: [1, 'int64', 'list'] }, response: { result: [1, 'bool'] } },
  [ProtoDef.onHeroCompose]: {
    request: { mainHeroId: [1, 'int64'], cardId: [2, 'int32'], heroIds: [3, 'int64', 'list'] },
    response: { heroInfo: [1, Hero, 'list'], costBack: [2, GItem, 'list'] },
  },
  [ProtoDef.onHeroStarUpReq]: { request: { heroId: [1, 'int64'], costHeroIds: [2, 'int64', 'list'] } },
  [ProtoDef.HeroPutSkillReq]: { request: { heroId: [1, 'int64'], index: [2, 'int32'], skillId: [3, 'int32'] } },
  [ProtoDef.SummonHeroSaveReq]: { request: {} },
  [ProtoDef.HeroBackReq]: { request: { heroId: [1, 'int64'] } },
  [ProtoDef.HeroToggleLockReq]: { request: { heroId: [1, 'int64'] } },
  [ProtoDef.onHeroShareReq_1241027]: {
    request: {
      heroId: [1, 'int64'],
      /** The chat channel. */
      type: [2, 'int32'],
    },
    response: {},
  },
  [ProtoDef.onSeeHeroReq_1241028]: {
    request: { serverId: [1, 'int32'], rid: [2, 'int64'], heroId: [3, 'int64'] },
    response: {
      power: [1, 'int64'],
      level: [2, 'int32'],
      cardId: [3, 'int32'],
      skillIds: [4, 'int32', 'list'],
      properties: [5, ArenaHeroProperty, 'list'],
      equipId: [6, 'int32', 'list'],
      churingaId: [7, 'int32'],
      crisAttrId: [8, 'int32'],
      guiseId: [9, 'int64'],
      epigraphId: [10, 'int32', 'optional list'],
      equipSpirits: [11, Data, 'optional list'],
      warSpirits: [12, WarSpiritInfo, 'optional list'],
    },
  },
  [ProtoDef.onTakeOffAllReq_1241030]: {
    request: { heroid: [1, 'int64', 'list'], attr: [2, 'int32'] },
    response: { heroid: [1, 'int64', 'list'] },
  },
  [ProtoDef.onHeroAutoResolve]: {
    request: {
      /** 1 on, 0 off. */
      auto: [1, 'int32'],
    },
    response: { auto: [1, 'int32'] },
  },
});
export default heroes;

declare module '../messages' {
  interface Messages extends Described<typeof heroes> {}
}
