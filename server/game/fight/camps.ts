import { BattleAttrType as Key } from '#enums/battle';
import type { FormationType } from '#enums/formation';
import type { Hero } from '#formats/messages/heroes';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { skillIdsOf } from '../castSkills';
import { type Formation, formationOf } from '../features/formation';
import { heroesOf } from '../features/heroes';
import { shownSkinOf } from '../features/ownSkins';
import { totemsOf } from '../features/totem';
import type { Player } from '../Player';
import { fightingAttributesOf, powerOfHero } from '../power';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { suitSkillsOf } from '../warSpirits/suits';
import type { Camp } from './Fight';
import type { Seat } from './Fighter';

/** A player's saved formation. */
export const campOf = (player: Player, formation: FormationType): Camp =>
  campFrom(player, formationOf(player, formation));

/** A formation that a mode keeps by itself. Heroes who are no longer owned are left out. */
export function campFrom(player: Player, { heroIds, totemId }: Formation): Camp {
  const seats = heroIds.flatMap((id, slot) => {
    const hero = heroesOf(player).find(one => one.id === id);
    return hero ? [seatOf(player, hero, slot)] : [];
  });
  return { ...teamOf([player], seats), totem: totemsOf(player).find(({ id }) => id === totemId) };
}

/** A camp of seats that the mode chose, for one player or several. The first player leads it. */
export function teamOf(members: readonly Player[], seats: readonly Seat[]): Camp {
  const [leader] = members;
  const { nick, level, vipLevel, showHead } = roleOf(leader);
  const team = members.length > 1 ? { m: members.map(({ rid }) => rid) } : {};
  return { player: { r: leader.rid, n: nick, h: showHead, l: level, v: vipLevel, ...team }, seats };
}

/** A hero in a slot, with its owner's gear and other sources of power. */
export function seatOf(owner: Player, hero: Hero, slot: number): Seat {
  const { id: heroId, cardId, level } = hero;
  const shown = { [Key.SHOW_POWER]: powerOfHero(owner, hero), ...wornBy(hero) };
  const attributes = fightingAttributesOf(owner, hero);
  return { slot, heroId, cardId, level, attributes, skillIds: [...skillIdsOf(hero), ...suitSkillsOf(hero)], shown };
}

/** What the statistics screen shows of a hero's gear, by the report's attribute keys. */
function wornBy(hero: Hero): Record<number, number> {
  const worn: Record<number, number> = {
    [Key.HeroSkin]: shownSkinOf(hero),
    [Key.SHOW_CRIS_ATTR]: hero.crisAttrId,
    [Key.SHOW_CHURINGA]: hero.churingaId,
  };
  const put = (firstKey: Key, part: number | undefined, value: number): void => {
    if (part) worn[firstKey + part - 1] = value;
  };
  for (const id of hero.equipId) put(Key.SHOW_EQUIP_PART1, tables.EquipCfg.get(id)?.equipPart, id);
  for (const { id, num } of hero.equipSpirits) put(Key.SHOW_EQUIP_SPIRIT_PART1, id, num);
  for (const id of hero.epigraphId) put(Key.SHOW_EPIGRAP_PART1, tables.MingCfg.get(id)?.type, id);
  for (const { tid } of hero.warSpirits)
    put(Key.SHOW_WAR_SPIRIT_PART1, tables.WarSpiritEquipCfg.get(tid)?.equipPart, tid);
  return worn;
}

/** The monsters of a `MonsterGroupCfg` row. */
export function monstersOf(group: number): Camp {
  const { m1, m2, m3, m4, m5, m6 } = tables.MonsterGroupCfg.get(group) ?? refuse(Refusal.BadRequest);
  const seats = [m1, m2, m3, m4, m5, m6].flatMap((id, slot): Seat[] => {
    const monster = tables.MonsterCfg.get(id);
    return monster ? [{ slot, cardId: monster.cardId, level: monster.lel }] : [];
  });
  return { group, seats };
}
