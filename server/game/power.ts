import type { Hero } from '#formats/messages/heroes';
import type { Gain } from '#formats/records';
import { tables } from '../tables';
import { type Attributes, gainsOfSkill, powerOfAttributes, skillGains, sumAttributes } from '../tables/attributes';
import { skillIdsOf } from './castSkills';
import type { Player } from './Player';

/** What one thing (gear, a guild skill, a relic) adds to a hero. A feature names its own in `attributeSources`. */
export type AttributeSource = (hero: Hero, player: Player) => readonly Gain[];

/** A hero's attributes, with everything that strengthens it. */
export function attributesOf(player: Player, hero: Hero): Attributes {
  const { cardId, level } = hero;
  const others = player.game.attributeSources.map(source => source(hero, player));
  const skills = skillIdsOf(hero).flatMap(id => gainsOfSkill(tables, id));
  return sumAttributes(tables, cardId, level, [skills, ...others]);
}

export const powerOfHero = (player: Player, hero: Hero): number =>
  powerOfAttributes(tables, attributesOf(player, hero));

/** The power of a hero who has only its level and its own skills. */
export const powerOfCard = (cardId: number, level: number): number =>
  powerOfAttributes(tables, sumAttributes(tables, cardId, level, [skillGains(tables, cardId, level)]));
