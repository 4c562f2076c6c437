import { BattleType } from '#enums/battle';
import { FORMATION_SIZE } from '#enums/formation';
import type { ArenaFormation3v3WrapInfo, AthleteInfo, CrossArenaChallengeLog } from '#formats/messages/crossArena';
import type { Formation } from '../../features/formation';
import { campFrom, fight, storeReport } from '../../fight';
import { guildOf } from '../../guild';
import type { Player } from '../../Player';
import { briefOf } from '../../playerBrief';
import { startingPoints } from '../points';
import { powerOfHeroes, slotsOf } from '../teams';

/** A player who has signed up for the season. */
export interface Entry {
  /** The defence, which also fights in the brackets. */
  teams: Formation[];
  point: number;
  winNum: number;
  lostNum: number;
  opponents: number[];
  /** Newest first. */
  logs: (CrossArenaChallengeLog & { reportIds: number[] })[];
}

/** A player with the three teams that fight. */
export type Side = readonly [player: Player, teams: readonly Formation[]];

const heroIdsOf = (teams: readonly Formation[]): number[] => teams.flatMap(({ heroIds }) => heroIds);

export function newEntry(player: Player, teams: Formation[]): Entry {
  const point = startingPoints(powerOfHeroes(player, heroIdsOf(teams)));
  return { teams, point, winNum: 0, lostNum: 0, opponents: [], logs: [] };
}

export function athleteOf(player: Player, { teams, point }: Entry): AthleteInfo {
  const { rid, nick: name, level, head, serverId } = briefOf(player);
  const power = powerOfHeroes(player, heroIdsOf(teams));
  const factionName = guildOf(player)?.name ?? '';
  return { rid, name, level, head, power, serverId: String(serverId), modelId: head, point, factionName };
}

export const shownTeamsOf = (player: Player, teams: readonly Formation[]): ArenaFormation3v3WrapInfo => ({
  formations: teams.map(({ heroIds, totemId }, i) => ({
    entities: slotsOf(player, heroIds, i * FORMATION_SIZE),
    totemId,
  })),
});

/** The arguments of `fight` for the teams of one number. */
export const challengeOf = ([attacker, own]: Side, [defender, other]: Side, team: number) => ({
  type: BattleType.ARENA_DEFENCE3,
  formation: campFrom(attacker, own[team]),
  enemy: campFrom(defender, other[team]),
});

/** One fight of a bracket match. A team whose heroes are all gone loses without a report. */
export function fightTeams(a: Side, b: Side, team: number): { winner: number; reportId: number } {
  const challenge = challengeOf(a, b, team);
  if (!challenge.formation.seats.length) return { winner: b[0].rid, reportId: 0 };
  const battle = fight(a[0], challenge);
  return { winner: (battle.isWon ? a : b)[0].rid, reportId: storeReport(a[0].game, battle.report) };
}
