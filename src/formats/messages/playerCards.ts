/** The arena defence of any player, as the player card shows it. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages } from './describe';
import { ArenaFormationInfo, ArenaHeroProperty, Data } from './shared';
import { WarSpiritInfo } from './warSpirits';

/**
 * A card is filled in two steps: the first message brings the line-ups of `rid`, the second the
 * details of one hero by slot. The second reply repeats `rid` and `pos`, so it can be matched to
 * the hero asked for. `equips` and `epigraphs` are plain numbers, while `equipSpirits` and
 * `warSpirits` are lists of records.
 */
const playerCards = messages({
  [ProtoDef.onArenaGetFormationReq_110009]: {
    request: { rid: [1, 'int64'] },
    response: { rid: [1, 'int64'], formationInfo: [2, ArenaFormationInfo, 'list'] },
  },
  /** `pos` is the slot, 0 to 5. */
  [ProtoDef.onArenaGetHeroInfoReq_110010]: {
    request: { rid: [1, 'int64'], pos: [2, 'int32'] },
    response: {
      rid: [1, 'int64'],
      pos: [2, 'int32'],
      properties: [3, ArenaHeroProperty, 'list'],
      power: [4, 'int64'],
      equips: [5, 'int32', 'list'],
      crisAttrId: [6, 'int32'],
      churingaId: [7, 'int32'],
      epigraphs: [8, 'int32', 'list'],
      equipSpirits: [9, Data, 'list'],
      warSpirits: [10, WarSpiritInfo, 'list'],
    },
  },
});
export default playerCards;

declare module '../messages' {
  interface Messages extends Described<typeof playerCards> {}
}
