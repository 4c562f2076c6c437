import { ProtoDef } from '#enums/ProtoDef';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import { attributeListOf, powerOfHero } from '../power';
import { refuse } from '../refuse';
import { findHero } from './heroes';

/** Shows the hero behind a chat link, as it is now. */
export default {
  answers: {
    [ProtoDef.onSeeHeroReq_1241028]: ({ game }, { rid, heroId }) => {
      const owner = game.find(rid) ?? refuse(Refusal.Gone);
      const hero = findHero(owner, heroId);
      const { level, cardId, skillIds, equipId, churingaId, crisAttrId, guiseId } = hero;
      const { epigraphId, equipSpirits, warSpirits } = hero;
      const properties = attributeListOf(owner, hero);
      const worn = { equipId, churingaId, crisAttrId, guiseId, epigraphId, equipSpirits, warSpirits };
      return { power: powerOfHero(owner, hero), level, cardId, skillIds, properties, ...worn };
    },
  },
} satisfies Feature;
