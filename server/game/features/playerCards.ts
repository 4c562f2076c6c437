import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import { lineUpOf } from '../others';
import { attributesOf, powerOfHero } from '../power';
import { refuse } from '../refuse';
import { formationOf } from './formation';
import { findHero } from './heroes';

export default {
  answers: {
    [ProtoDef.onArenaGetFormationReq_110009]: ({ game }, { rid }) => ({
      rid,
      formationInfo: [lineUpOf(game.find(rid) ?? refuse(Refusal.Gone), FormationType.ARENA_DEF)],
    }),
    [ProtoDef.onArenaGetHeroInfoReq_110010]({ game }, { rid, pos }) {
      const owner = game.find(rid) ?? refuse(Refusal.Gone);
      const hero = findHero(owner, formationOf(owner, FormationType.ARENA_DEF).heroIds[pos]);
      const { equipId, epigraphId, crisAttrId, churingaId, equipSpirits, warSpirits } = hero;
      const attributes = Object.entries(attributesOf(owner, hero));
      return {
        rid,
        pos,
        properties: attributes.map(([attr, value]) => ({ attr: Number(attr), value: Math.floor(value) })),
        power: powerOfHero(owner, hero),
        equips: equipId,
        epigraphs: epigraphId,
        crisAttrId,
        churingaId,
        equipSpirits,
        warSpirits,
      };
    },
  },
} satisfies Feature;
