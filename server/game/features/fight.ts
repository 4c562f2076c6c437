import { BattleType, BattleAttrType as Key } from '#enums/battle';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { GItem } from '#formats/records';
import type { FightReport } from '#formats/report';
import { tables } from '../../tables';
import { TRAINING } from '../../tables/battle/fights';
import { Refusal } from '../../tables/errors';
import { gold, prop } from '../../tables/give';
import { Item } from '../../tables/items';
import { withNumbers } from '../commands';
import { asks, type Feature } from '../feature';
import { type Camp, Fight } from '../fight/Fight';
import type { Seat } from '../fight/Fighter';
import { reward } from '../goods';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { formationOf } from './formation';
import { type Hero, heroesOf } from './heroes';
import { totemsOf } from './totem';

/** What a fight is about, and whom the player meets in it. */
export interface Challenge {
  type: BattleType;
  enemy: Camp;
  /** The group of monsters. */
  group?: number;
  formation?: number;
  /** What the player wins, and what for. */
  prize?: [RewardType, readonly GItem[]];
  /** The battles of its series, and which one it is. */
  series?: [total: number, order: number];
}

/** Lets the player's heroes fight. The client hears first what was won, then how. */
export function fight(player: Player, { type, enemy, group, formation, prize, series }: Challenge): boolean {
  const own = campOf(player, formation ?? type);
  if (!own.seats.length) refuse(Refusal.NoHero);
  const most = tables.FightTypeCfg.get(type)?.maxRound || 15;
  const outcome = new Fight(own, enemy, player.game.state.nextId()).run(most);
  const isWon = Boolean(outcome.a.w);
  if (isWon && prize) reward(player, ...prize);
  const [t, o] = series ?? [1, 1];
  const report: FightReport = { c: group ?? 0, f: type, t, o, s: [], x: [], ...outcome };
  player.push(ProtoDef.FightResult, report);
  lastFights.set(player, report);
  return isWon;
}

/** As long as the server runs. */
const lastFights = new WeakMap<Player, FightReport>();

/** Shows the player's last fight again. */
export function replay(player: Player): void {
  player.push(ProtoDef.BattleReport, { result: lastFights.get(player) ?? refuse(Refusal.Gone) });
}

/** A player's camp, as a formation of his stands. */
export function campOf(player: Player, formation: number): Camp {
  const { heroIds, totemId } = formationOf(player, formation);
  const { nick, level, vipLevel, showHead } = roleOf(player);
  const seats = heroIds.flatMap((id, slot): Seat[] => {
    const hero = heroesOf(player).find(one => one.id === id);
    return hero ? [{ slot, cardId: hero.cardId, level: hero.level, shown: shown(hero) }] : [];
  });
  const totem = totemsOf(player).find(({ id }) => id === totemId);
  return { player: { r: player.rid, n: nick, h: showHead, l: level, v: vipLevel }, seats, totem };
}

/** What can be looked at after the fight. */
function shown({ power, guiseTemId, crisAttrId, churingaId, equipId }: Hero): Record<number, number> {
  const pieces = equipId.map(id => [Key.SHOW_EQUIP_PART1 + (tables.EquipCfg.get(id)?.equipPart ?? 1) - 1, id]);
  const worn = { [Key.HeroSkin]: guiseTemId, [Key.SHOW_CRIS_ATTR]: crisAttrId, [Key.SHOW_CHURINGA]: churingaId };
  return { [Key.SHOW_POWER]: power, ...worn, ...Object.fromEntries(pieces) };
}

/** The monsters of a group, each in its place. */
export function monstersOf(group: number): Camp {
  const { m1, m2, m3, m4, m5, m6 } = tables.MonsterGroupCfg.get(group) ?? refuse(Refusal.BadRequest);
  const seats = [m1, m2, m3, m4, m5, m6].flatMap((id, slot): Seat[] => {
    const monster = tables.MonsterCfg.get(id);
    return monster ? [{ slot, cardId: monster.cardId, level: monster.lel }] : [];
  });
  return { seats };
}

/** Battles against groups of monsters to train with; the higher the group, the stronger they are. */
export function train(player: Player, step = 0, battles = 1): void {
  const group = TRAINING + step;
  const enemy = monstersOf(group);
  for (let order = 1; order <= battles; order++) {
    const prize: Challenge['prize'] = [RewardType.THRESHOLD_Pass, [gold(10_000), prop(Item.Spirit, 500)]];
    fight(player, {
      type: BattleType.FRIEND_FRIGHT,
      formation: FormationType.THRESHOLD_ATK,
      enemy,
      group,
      prize: order === battles ? prize : undefined,
      series: [battles, order],
    });
  }
}

export const fights: Feature = {
  commands: { fight: withNumbers(train), replay: withNumbers(replay) },
  answers: {
    [ProtoDef.FightResult]: asks({ t: 0 }, (player, { t }) => {
      const other = player.game.find(t);
      const formation = FormationType.THRESHOLD_ATK;
      if (!other) train(player);
      else fight(player, { type: BattleType.FRIEND_FRIGHT, formation, enemy: campOf(other, FormationType.ARENA_DEF) });
      return null;
    }),
  },
};

export default fights;
