import type { Hero } from '#formats/messages/heroes';
import type { Gain } from '#formats/records';
import { tables } from '../tables';
import { type Attributes, powerOfAttributes, skillGains, sumAttributes } from '../tables/attributes';
import type { Player } from './Player';

/** What one thing (gear, a guild skill, a relic) adds to a hero. A feature names its own in `attributeSources`. */
export type AttributeSource = (hero: Hero, player: Player) => readonly Gain[];

/** A hero's attributes, with everything that strengthens it. */
export function attributesOf(player: Player, hero: Hero): Attributes {
  const { cardId, level } = hero;
  const others = player.game.attributeSources.map(source => source(hero, player));
  return sumAttributes(tables, cardId, level, [skillGains(tables, cardId, level), ...others]);
}

export const powerOfHero = (player: Player, hero: Hero): number =>
  powerOfAttributes(tables, attributesOf(player, hero));

/** The power of a hero who has only its level and its own skills. */
export const powerOfCard = (cardId: number, level: number): number =>
  powerOfAttributes(tables, sumAttributes(tables, cardId, level, [skillGains(tables, cardId, level)]));
