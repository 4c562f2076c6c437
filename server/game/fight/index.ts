import type { BattleType } from '#enums/battle';
import type { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import type { RewardType } from '#enums/RewardType';
import type { FightReport } from '#formats/messages/fights';
import { tables } from '../../tables';
import { StarRule } from '../../tables/battle/outcomes';
import { Refusal } from '../../tables/errors';
import { type Award, receive, showReward } from '../goods';
import type { Player } from '../Player';
import { recordFight } from '../playerActions';
import { refuse } from '../refuse';
import { campOf } from './camps';
import { type Camp, Fight } from './Fight';
import { isLiving, type SeatAfter } from './Fighter';
import { findReport } from './storedReports';

export { campFrom, campOf, monstersOf, seatOf, teamOf } from './camps';
export type { Camp } from './Fight';
export type { Seat, SeatAfter } from './Fighter';
export { findReport, storeReport } from './storedReports';

export interface Challenge {
  type: BattleType;
  /** Who attacks: one of the player's saved formations, or a camp that the mode has put together. */
  formation: FormationType | Camp;
  enemy: Camp;
  /** Lets an attacker without living heroes lose. By default the fight is refused. */
  canForfeit?: boolean;
  /** The star conditions, as ids of `FightTypeStarCfg`. */
  stars?: readonly number[];
}

export interface Battle {
  report: FightReport;
  isWon: boolean;
  /** All damage that the enemy took. */
  damage: number;
  /** The star conditions that were met. */
  stars: number[];
  /** Every seat with the health and energy that it has left; the dead have `hp` 0. */
  own: SeatAfter[];
  enemy: SeatAfter[];
}

/** What a fight pays: its reward type, and the goods. No goods, no message. */
export type Prize = readonly [type: RewardType, goods: readonly Award[]];

const DEFAULT_ROUNDS = 15;

export const maxRoundsOf = (type: BattleType): number => tables.FightTypeCfg.get(type)?.maxRound || DEFAULT_ROUNDS;

/** Decides a battle. It sends and changes nothing. It refuses when no living hero attacks, unless `canForfeit`. */
export function fight(player: Player, { type, formation, enemy, canForfeit, stars = [] }: Challenge): Battle {
  const own = typeof formation === 'number' ? campOf(player, formation) : formation;
  if (!canForfeit && !own.seats.some(isLiving)) refuse(Refusal.NoHero);
  const simulation = new Fight(own, enemy, player.game.state.nextId());
  const outcome = simulation.run(maxRoundsOf(type));
  const isWon = Boolean(outcome.a.w);
  const ownAfter = simulation.seatsAfter(0);
  const fallen = ownAfter.filter(({ hp }) => !hp).length;
  const met = isWon ? stars.filter(id => isStarMet(id, outcome.r.length, fallen)) : [];
  return {
    report: { c: enemy.group ?? 0, f: type, t: 1, o: 1, s: [...stars], x: met, ...outcome },
    isWon,
    damage: simulation.damageTaken[1],
    stars: met,
    own: ownAfter,
    enemy: simulation.seatsAfter(1),
  };
}

/** Overrules the outcome where the boss cannot be killed and the damage counts. */
export function setOutcome(battle: Battle, isWon: boolean): void {
  battle.isWon = isWon;
  battle.report.a.w = isWon;
  battle.report.b.w = !isWon;
}

function isStarMet(id: number, rounds: number, fallen: number): boolean {
  const { type, value } = tables.FightTypeStarCfg.get(id)!;
  if (type === StarRule.MaxRounds) return rounds <= Number(value);
  if (type === StarRule.MaxFallen) return fallen <= Number(value);
  return type === StarRule.Win;
}

/** Fights the challenges in order, until one side has won most of them. */
export function fightSeries(player: Player, challenges: readonly Challenge[]): { battles: Battle[]; isWon: boolean } {
  const needed = Math.floor(challenges.length / 2) + 1;
  const battles: Battle[] = [];
  const wins = () => battles.filter(({ isWon }) => isWon).length;
  for (const challenge of challenges)
    if (wins() < needed && battles.length - wins() < needed) battles.push(fight(player, challenge));
  // The client waits for as many reports as `t` says, so it counts only those that were fought.
  for (const [i, { report }] of battles.entries()) Object.assign(report, { t: battles.length, o: i + 1 });
  return { battles, isWon: wins() >= needed };
}

/**
 * Pushes the prize to show, the report, and then the goods: a level that they bring is celebrated after the battle.
 * A series pays with its last.
 */
export function sendFight(player: Player, battles: Battle | readonly Battle[], prize?: Prize): void {
  const all = [battles].flat();
  for (const battle of all) {
    if (prize && battle === all.at(-1)) showReward(player, ...prize);
    player.push(ProtoDef.FightResult, battle.report);
    lastReports.set(player, battle.report);
  }
  if (prize) receive(player, prize[1], prize[0]);
  recordFight(player, all[0].report.f, all.at(-1)!.isWon);
}

/** Plays a report as a replay: without a prize, and without a next fight. */
export const sendReplay = (player: Player, report: FightReport): void =>
  player.push(ProtoDef.BattleReport, { result: report });

/** Plays stored reports as one series. All are found first: the client would wait for ever for the rest. */
export function sendSeries(player: Player, reportIds: readonly number[]): void {
  for (const report of reportIds.map(id => findReport(player.game, id))) sendReplay(player, report);
}

const lastReports = new WeakMap<Player, FightReport>();

/** The last report that a player was sent since the server started. */
export const lastReportOf = (player: Player): FightReport => lastReports.get(player) ?? refuse(Refusal.NoReplay);
