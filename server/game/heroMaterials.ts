import { FormationType } from '#enums/formation';
import type { Hero } from '#formats/messages/heroes';
import type { Need } from '#formats/records';
import { Refusal } from '../tables/errors';
import { NeedType, refusals } from '../tables/stars';
import { formationOf } from './features/formation';
import { findHero } from './features/heroes';
import type { Player } from './Player';
import { refuse } from './refuse';
import { baseOf, starOf } from './startingHeroes';

// Checks for requests that spend heroes. They change nothing: `removeHeroes` does, after the last refusal.

/** The named heroes. Refuses one that is not owned, named twice, locked or defending the arena. */
export function checkSpendable(player: Player, ids: readonly number[]): Hero[] {
  if (new Set(ids).size !== ids.length) refuse(Refusal.BadRequest);
  const heroes = ids.map(id => findHero(player, id));
  if (heroes.some(({ lock }) => lock)) refuse(Refusal.Locked);
  const defenders = formationOf(player, FormationType.ARENA_DEF).heroIds;
  if (ids.some(id => defenders.includes(id))) refuse(refusals.codes.Defending);
  return heroes;
}

/** Whether a card meets a need. `subject` is the card that is raised or made. */
export function meetsNeed(cardId: number, { type, value }: Need, subject: number): boolean {
  if (type === NeedType.Card) return cardId === value;
  if (starOf(cardId) !== value) return false;
  if (type === NeedType.SameHero) return baseOf(cardId) === baseOf(subject);
  return type === NeedType.Camp ? baseOf(cardId)?.team === baseOf(subject)?.team : type === NeedType.Star;
}

/** The materials for a hero's needs. `ids` names them need by need, and must not name the hero itself. */
export function checkMaterials(player: Player, hero: Hero, ids: readonly number[], needs: readonly Need[]): Hero[] {
  if (ids.includes(hero.id)) refuse(Refusal.BadRequest);
  const materials = checkSpendable(player, ids);
  const places = needs.flatMap(need => Array<Need>(need.num).fill(need));
  const fit =
    places.length === materials.length && places.every((need, i) => meetsNeed(materials[i].cardId, need, hero.cardId));
  if (!fit) refuse(refusals.codes.WrongMaterials);
  return materials;
}
