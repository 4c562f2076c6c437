import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { Hero } from '#formats/messages/heroes';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { FIRST_STAR_UP, refusals } from '../../tables/stars';
import type { Feature } from '../feature';
import { checkOpen } from '../functions';
import { pay, reward, sum } from '../goods';
import { checkMaterials, meetsNeed } from '../heroMaterials';
import { materialRefund } from '../heroRefunds';
import type { Player } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { refuse } from '../refuse';
import { starOf } from '../startingHeroes';
import { collect } from './album';
import { findHero, pushHeroes, removeHeroes } from './heroes';

function raise(player: Player, hero: Hero, cardId: number, materials: readonly Hero[]): void {
  removeHeroes(player, materials);
  hero.cardId = cardId;
  collect(player, [cardId]);
  pushHeroes(player, [hero]);
  recordAction(player, PlayerAction.HeroStarUp, { detail: starOf(cardId), id: cardId });
}

/** Compose, star-up, and the talents that star-ups open. */
export default {
  answers: {
    [ProtoDef.onHeroCompose]: (player, { mainHeroId, cardId, heroIds = [] }) => {
      checkOpen(player, EFuncType.FZ_HeCheng);
      const hero = findHero(player, mainHeroId);
      const recipe = tables.HeroComCfg.get(cardId);
      if (!recipe?.isShow) refuse(Refusal.BadRequest);
      if (!meetsNeed(hero.cardId, recipe.needCard1, cardId)) refuse(refusals.codes.WrongMaterials);
      const materials = checkMaterials(player, hero, heroIds, [recipe.needCard2, recipe.needCard3, recipe.needCard4]);
      const costBack = sum(materials.flatMap(materialRefund));
      raise(player, hero, cardId, materials);
      reward(player, RewardType.COMPOSE_HERO, costBack);
      return { heroInfo: [hero], costBack };
    },
    [ProtoDef.onHeroStarUpReq]: (player, { heroId, costHeroIds = [] }) => {
      checkOpen(player, EFuncType.HeroUpStar);
      const hero = findHero(player, heroId);
      const { star, nestCardId } = tables.HeroCfg.get(hero.cardId)!;
      const step = tables.HeroUpStarCfg.get(star);
      if (!step || !nestCardId || star < FIRST_STAR_UP) refuse(Refusal.BadRequest);
      if (hero.level < step.level) refuse(refusals.codes.HeroLevel);
      const materials = checkMaterials(player, hero, costHeroIds, step.needCard);
      // Only the first cost is shown, so only that is taken.
      pay(player, step.cost.slice(0, 1));
      if (step.skillSlot) hero.skillIds.push(0);
      raise(player, hero, nestCardId, materials);
      reward(player, RewardType.DECOMPOSE_HERO, materials.flatMap(materialRefund));
    },
    [ProtoDef.HeroPutSkillReq]: (player, { heroId, index, skillId }) => {
      const hero = findHero(player, heroId);
      const talent = tables.HeroAddSkillCfg.get(skillId);
      if (!talent || !(index in hero.skillIds) || hero.skillIds.includes(skillId)) refuse(Refusal.BadRequest);
      if (starOf(hero.cardId) < talent.star) refuse(Refusal.NotReached);
      hero.skillIds[index] = skillId;
      pushHeroes(player, [hero]);
    },
  },
} satisfies Feature;
