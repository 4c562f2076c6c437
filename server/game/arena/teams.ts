import { FORMATION_SIZE, FormationType } from '#enums/formation';
import type { ArenaHeroEntityInfo } from '#formats/messages/shared';
import { Refusal } from '../../tables/errors';
import { type Formation, formationOf } from '../features/formation';
import { heroesOf } from '../features/heroes';
import { shownSkinOf } from '../features/ownSkins';
import { totemsOf } from '../features/totem';
import type { Player } from '../Player';
import { powerOfHero } from '../power';
import { refuse } from '../refuse';

// Formations of more than six heroes, which the cross-server and the timed arena keep by themselves.

/** The three teams of a computer player or the sample player. No hero stands in two of them. */
export const startingTeamsOf = (player: Player): Formation[] =>
  [FormationType.ARENA_3_1_ATK, FormationType.ARENA_3_2_ATK, FormationType.ARENA_3_3_ATK].map(type =>
    formationOf(player, type),
  );

export const powerOfHeroes = (player: Player, heroIds: readonly number[]): number =>
  heroesOf(player)
    .filter(({ id }) => heroIds.includes(id))
    .reduce((sum, hero) => sum + powerOfHero(player, hero), 0);

/** An entry for every slot, numbered from `firstPos`. An empty slot has the card 0. */
export const slotsOf = (player: Player, heroIds: readonly number[], firstPos = 0): ArenaHeroEntityInfo[] =>
  heroIds.map((id, slot) => {
    const hero = heroesOf(player).find(one => one.id === id);
    const { id: heroId = 0, cardId = 0, level = 0 } = hero ?? {};
    return { pos: firstPos + slot, heroId, cardId, level, guiseTemId: hero ? shownSkinOf(hero) : 0 };
  });

function isEachOwnedOnce(ids: readonly number[], owned: readonly { id: number }[]): boolean {
  const used = ids.filter(Boolean);
  return new Set(used).size === used.length && used.every(id => owned.some(one => one.id === id));
}

/** Cuts a request's heroes into rows of six. Refuses heroes and totems that are used twice or not owned. */
export function checkRows(player: Player, count: number, heroIds: number[], totemIds: number[]): number[][] {
  const totems = totemsOf(player).filter(({ activeLv }) => activeLv > 0);
  const isSound = isEachOwnedOnce(heroIds, heroesOf(player)) && isEachOwnedOnce(totemIds, totems);
  if (!isSound || heroIds.length !== count * FORMATION_SIZE) refuse(Refusal.BadRequest);
  return Array.from({ length: count }, (_, row) => heroIds.slice(row * FORMATION_SIZE, (row + 1) * FORMATION_SIZE));
}
