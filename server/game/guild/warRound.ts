/** One round of the guild war: two guilds whose members attack each other. */

import { EFuncType } from '#enums/EFuncType';
import { GuildModeSetting } from '#enums/guildModes';
import type { GLog } from '#formats/messages/guild';
import { WarLogText } from '../../tables/guildWar';
import { GUILD_WAR } from '../../tables/rules';
import type { SeatAfter } from '../fight';
import { chance } from '../fight/chance';
import { isOpen } from '../functions';
import type { Game } from '../Game';
import { roleOf } from '../role';
import { setting } from '../setting';
import type { Guild } from './guilds';
import { membersOf } from './members';

export interface Fighter {
  rid: number;
  point: number;
  attacks: number;
  defences: number;
  isBeaten: boolean;
  /** The heroes as the last attack of a person left them. From then on a change of formation has no effect. */
  seats?: SeatAfter[];
}

export interface Team {
  guildId: number;
  name: string;
  fighters: Fighter[];
  /** The attacks of its computer players that were due so far, also those that found no target. */
  computerTurns: number;
}

/** Two teams, or one that has no opponent in this round. */
export type Match = Team[];

export type WarLogs = Record<number, { attk: GLog[]; guard: GLog[] }>;

const LOG_LENGTH = 40;

/** The members who are in the guild when the round begins. */
export const makeTeam = (game: Game, guild: Guild): Team => ({
  guildId: guild.id,
  name: guild.name,
  computerTurns: 0,
  fighters: membersOf(game, guild)
    .filter(member => isOpen(member, EFuncType.GuildBattle))
    .map(({ rid }) => ({ rid, point: 0, attacks: 0, defences: 0, isBeaten: false })),
});

export const pointsOf = (team?: Team): number => team?.fighters.reduce((sum, { point }) => sum + point, 0) ?? 0;

export const attacksLeft = ({ attacks }: Fighter): number => setting(GuildModeSetting.WarAttacks) - attacks;

export const canDefend = ({ isBeaten, defences }: Fighter): boolean =>
  !isBeaten && defences < setting(GuildModeSetting.WarDefences);

export interface Attack {
  own: Team;
  enemy: Team;
  attacker: Fighter;
  defender: Fighter;
  isWon: boolean;
  time: number;
}

/** Counts an attack, and writes it into the logs of both guilds, newest first. */
export function recordAttack(game: Game, logs: WarLogs, { own, enemy, attacker, defender, isWon, time }: Attack): void {
  const points = isWon ? GUILD_WAR.pointsForWin : GUILD_WAR.pointsForLoss;
  attacker.attacks++;
  attacker.point += points;
  defender.defences++;
  defender.isBeaten = isWon;

  const nickOf = ({ rid }: Fighter) => roleOf(game.find(rid)!).nick;
  const write = (team: Team, kind: 'attk' | 'guard', tid: WarLogText, other: Team) => {
    logs[team.guildId] ??= { attk: [], guard: [] };
    const line = { tid, createTime: time, fiters: [nickOf(attacker), other.name, nickOf(defender), String(points)] };
    const lines = [line, ...logs[team.guildId][kind]];
    logs[team.guildId][kind] = lines.sort((a, b) => b.createTime - a.createTime).slice(0, LOG_LENGTH);
  };
  write(own, 'attk', isWon ? WarLogText.AttackWon : WarLogText.AttackLost, enemy);
  write(enemy, 'guard', isWon ? WarLogText.DefenceLost : WarLogText.DefenceHeld, own);
}

/**
 * Makes the attacks of computer players that are due at `now`. They are spread over the round and decided by level,
 * without a battle. Until the round's last tenth they leave one target for each attack that the people of their team
 * still have.
 */
export function attackByComputers(
  game: Game,
  logs: WarLogs,
  match: Match,
  round: { begins: number; ends: number },
  now: number,
): void {
  if (match.length < 2) return;
  const playerOf = ({ rid }: Fighter) => game.find(rid)!;
  for (const [own, enemy] of [match, [match[1], match[0]]]) {
    const computers = own.fighters.filter(fighter => playerOf(fighter).isComputer);
    const people = own.fighters.filter(fighter => !computers.includes(fighter));
    const reserved = people.reduce((sum, person) => sum + attacksLeft(person), 0);
    const turns = computers.length * setting(GuildModeSetting.WarAttacks);
    const lastTurns = turns * 0.9;
    for (; own.computerTurns < turns; own.computerTurns++) {
      const time = round.begins + Math.floor(((own.computerTurns + 0.5) / turns) * (round.ends - round.begins));
      if (time > now) break;
      const targets = enemy.fighters.filter(canDefend);
      const left = own.computerTurns < lastTurns ? Math.min(reserved, enemy.fighters.length / 2) : 0;
      if (targets.length <= left) continue;
      const random = chance(time + own.guildId);
      const attacker = computers[own.computerTurns % computers.length];
      const defender = targets[Math.floor(random() * targets.length)];
      const lead = roleOf(playerOf(attacker)).level - roleOf(playerOf(defender)).level;
      recordAttack(game, logs, { own, enemy, attacker, defender, isWon: random() < 0.3 + lead / 100, time });
    }
  }
}
