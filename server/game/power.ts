import type { Hero } from '#formats/messages/heroes';
import type { Gain } from '#formats/records';
import { tables } from '../tables';
import { type Attributes, gainsOfSkill, powerOfAttributes, skillGains, sumAttributes } from '../tables/attributes';
import { skillIdsOf } from './castSkills';
import type { Player } from './Player';

/** What one thing (gear, a guild skill, a relic) adds to a hero. A feature names its own in `attributeSources`. */
export type AttributeSource = (hero: Hero, player: Player) => readonly Gain[];

/** A hero's attributes, with everything that strengthens it. */
export function attributesOf(player: Player, hero: Hero, more: readonly Gain[] = []): Attributes {
  const { cardId, level } = hero;
  const others = player.game.attributeSources.map(source => source(hero, player));
  const skills = skillIdsOf(hero).flatMap(id => gainsOfSkill(tables, id));
  return sumAttributes(tables, cardId, level, [skills, ...others, more]);
}

/** As screens list them. */
export const attributeListOf = (player: Player, hero: Hero): { attr: number; value: number }[] =>
  Object.entries(attributesOf(player, hero)).map(([attr, value]) => ({ attr: Number(attr), value: Math.floor(value) }));

/** Talents act in fights only: no screen counts them among a hero's attributes or in its power. */
export function fightingAttributesOf(player: Player, hero: Hero): Attributes {
  const talents = hero.skillIds.flatMap(id => tables.HeroAddSkillCfg.get(id) ?? []);
  const gains = talents.flatMap(({ skillId }) => gainsOfSkill(tables, skillId));
  return attributesOf(player, hero, gains);
}

export const powerOfHero = (player: Player, hero: Hero): number =>
  powerOfAttributes(tables, attributesOf(player, hero));

/** The power of a hero who has only its level and its own skills. */
export const powerOfCard = (cardId: number, level: number): number =>
  powerOfAttributes(tables, sumAttributes(tables, cardId, level, [skillGains(tables, cardId, level)]));
