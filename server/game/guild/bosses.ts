/** Bosses whose health all members of a guild wear down together. */
import type { BattleType } from '#enums/battle';
import type { FormationType } from '#enums/formation';
import type { FMemberRank } from '#formats/messages/guildBosses';
import { powerOf } from '../features/heroes';
import { type Battle, fight, monstersOf } from '../fight';
import { chance } from '../fight/chance';
import type { Game } from '../Game';
import type { Player } from '../Player';
import { roleBaseOf } from '../playerBrief';
import { type Ranked, rankPlayers } from '../ranking';
import { HOUR } from '../time/calendar';
import { type Guild, guildsOf } from './guilds';
import { membersOf } from './members';

export interface SharedBoss {
  maxHp: number;
  hp: number;
  /** By role id. */
  damage: Record<number, number>;
}

const BOSS_SLOT = 1;
/** After a long gap the computer players make up for this many hours at most. */
const MAX_CAUGHT_UP_HOURS = 24;

/** It has at least 1 health: a player without heroes has no power to set it by. */
export function newBoss(health: number): SharedBoss {
  const maxHp = Math.max(1, Math.ceil(health));
  return { maxHp, hp: maxHp, damage: {} };
}

/** At least 1 while the boss lives. */
export const percentOf = ({ hp, maxHp }: SharedBoss): number => Math.ceil((hp / maxHp) * 100);

/** About what the player's best team deals to a boss in one fight, as measured. Very weak teams deal less. */
export const usualDamage = (player: Player): number => 0.6 * powerOf(player) ** 1.25;

/** Computer players do not fight the battles out: they deal their usual damage, give or take a quarter. */
export const computerDamage = (player: Player, seed: number): number =>
  Math.round(usualDamage(player) * (0.75 + chance(seed + player.rid)() / 2));

export const computersOf = (game: Game, guild: Guild): Player[] =>
  membersOf(game, guild).filter(({ isComputer }) => isComputer);

/** Damage beyond the boss's health does not count. Returns what counted. */
export function strike(boss: SharedBoss, { rid }: Player, damage: number): number {
  const dealt = Math.min(damage, boss.hp);
  boss.hp -= dealt;
  boss.damage[rid] = (boss.damage[rid] ?? 0) + dealt;
  return dealt;
}

/** Decides a battle against the boss as it stands; it changes nothing. The guild's battles and formations share ids. */
export function fightBoss(player: Player, formation: FormationType, group: number, boss: SharedBoss): Battle {
  const enemy = monstersOf(group);
  const { hp, maxHp } = boss;
  const seats = enemy.seats.map(seat => (seat.slot === BOSS_SLOT ? { ...seat, hp, maxHp } : seat));
  return fight(player, { type: formation as number as BattleType, formation, enemy: { ...enemy, seats } });
}

/** Ranks the guild's present members by a score for each role id. */
export const rankMembers = (game: Game, guild: Guild, scores: Record<number, number>): Ranked[] =>
  rankPlayers(membersOf(game, guild), ({ rid }) => scores[rid] ?? 0);

export const damageRanksOf = (game: Game, guild: Guild, boss: SharedBoss): FMemberRank[] =>
  rankMembers(game, guild, boss.damage).map(({ player, rank, score }) => {
    const role = roleBaseOf(player);
    return { role: { ...role, showModelId: role.head }, rank, hurt: score, power: powerOf(player) };
  });

export const hourOf = (time: number): number => Math.floor(time / HOUR);

/** The hours that have begun since the state's last call, for which the computer players still have to act. */
export function takeDueHours(state: { hour: number }, now: number): number[] {
  const last = hourOf(now);
  const count = Math.min(last - state.hour, MAX_CAUGHT_UP_HOURS);
  state.hour = last;
  return Array.from({ length: count }, (_, i) => last - count + 1 + i);
}

/** Makes a `tick` that runs once an hour for each guild with a member online. Other guilds catch up at their next use. */
export const hourlyForOnlineGuilds =
  (act: (game: Game, guild: Guild) => void) =>
  (game: Game, now: number, before: number): void => {
    if (hourOf(now) === hourOf(before)) return;
    for (const guild of guildsOf(game))
      if (membersOf(game, guild).some(({ connection }) => connection)) act(game, guild);
    game.state.changed();
  };
