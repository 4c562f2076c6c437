import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import type { ResponseOf } from '#formats/messages';
import type { Hero } from '#formats/messages/heroes';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import type { Player } from '../Player';
import { lineUpOf } from '../playerBrief';
import { attributeListOf, powerOfHero } from '../power';
import { refuse } from '../refuse';
import { formationOf } from './formation';
import { findHero } from './heroes';

/** The attributes and gear of the hero in a slot. */
export function heroCardOf(owner: Player, hero: Hero, pos: number): ResponseOf<ProtoDef.onArenaGetHeroInfoReq_110010> {
  const { equipId, epigraphId, crisAttrId, churingaId, equipSpirits, warSpirits } = hero;
  return {
    rid: owner.rid,
    pos,
    properties: attributeListOf(owner, hero),
    power: powerOfHero(owner, hero),
    equips: equipId,
    epigraphs: epigraphId,
    crisAttrId,
    churingaId,
    equipSpirits,
    warSpirits,
  };
}

export default {
  answers: {
    [ProtoDef.onArenaGetFormationReq_110009]: ({ game }, { rid }) => ({
      rid,
      formationInfo: [lineUpOf(game.find(rid) ?? refuse(Refusal.Gone), FormationType.ARENA_DEF)],
    }),
    [ProtoDef.onArenaGetHeroInfoReq_110010]({ game }, { rid, pos }) {
      const owner = game.find(rid) ?? refuse(Refusal.Gone);
      return heroCardOf(owner, findHero(owner, formationOf(owner, FormationType.ARENA_DEF).heroIds[pos]), pos);
    },
  },
} satisfies Feature;
