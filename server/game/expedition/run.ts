import { BattleAttrType } from '#enums/battle';
import { CHEST_FLOORS, ExpeditionSetting, FLOORS, FULL_POINTS } from '#enums/expedition';
import { FormationType } from '#enums/formation';
import type { ProtoDef } from '#enums/ProtoDef';
import type { ResponseOf } from '#formats/messages';
import type { ExploreRoleInfo, HeroEntityInfo } from '#formats/messages/expedition';
import { tables } from '../../tables';
import { heroesOf, powerOf } from '../features/heroes';
import { shownSkinOf } from '../features/ownSkins';
import { type Camp, campOf, type Seat, type SeatAfter } from '../fight';
import { keep, type Player } from '../Player';
import { briefOf } from '../playerBrief';
import { rankPlayers } from '../ranking';
import { roleOf } from '../role';
import { setting } from '../setting';
import { Schedule } from '../time/Schedule';

/** Three runs a week, with a short rest after each. */
export const WINDOWS = new Schedule({
  'mon 02:00': 'open',
  'wed 00:00': 'rest',
  'wed 02:00': 'open',
  'fri 00:00': 'rest',
  'fri 02:00': 'open',
  'sun 22:00': 'rest',
});

/** By difficulty: the opponents' power on the first and the last floor, as shares of the player's own. */
const POWER_SHARES = [
  [0.25, 0.6],
  [0.3, 0.72],
  [0.4, 0.85],
];
/** How far an opponent's power may lie above the wanted one, as a factor. */
const POWER_TOLERANCE = 1.2;

/** `hp` is in points of 100. `maxHp` is that of the hero's last fight, with the camp bonus. */
export interface Condition {
  hp: number;
  energy: number;
  maxHp?: number;
}

export interface Run {
  /** The start of its window. */
  begins: number;
  degree: number;
  floor: number;
  /** The player's power when the difficulty was chosen. */
  power: number;
  /** Own and assist heroes that have fought, by id. */
  conditions: Record<number, Condition | undefined>;
  formation: number[];
  totemId: number;
  openedChests: number[];
  /** A copy of the next opponent, whose wounds stay too. */
  enemy: { role: ExploreRoleInfo; camp: Camp } | null;
  /** Copies of the chosen assist heroes. */
  assists: { rid: number; seat: Seat }[];
  lent: number[];
  rebirths: number;
}

const UNHURT: Condition = { hp: FULL_POINTS, energy: 0 };
const slotOf = keep('expedition', (): { run?: Run } => ({}));

/** The running window, or the next one. */
export function windowAt(now: number) {
  const phase = WINDOWS.at(now);
  const { begins, ends } = phase.name === 'open' ? phase : WINDOWS.next('open', now);
  return { beginTime: begins, endTime: ends };
}

/** Each window begins a new run. */
export function runOf(player: Player): Run {
  const slot = slotOf(player);
  const begins = windowAt(player.game.now).beginTime;
  if (slot.run?.begins !== begins)
    slot.run = {
      begins,
      degree: 0,
      floor: 0,
      power: 0,
      conditions: {},
      formation: [],
      totemId: 0,
      openedChests: [],
      enemy: null,
      assists: [],
      lent: [],
      rebirths: 0,
    };
  return slot.run;
}

export const conditionOf = (run: Run, heroId = 0): Condition => run.conditions[heroId] ?? UNHURT;

/** A living hero keeps at least one point. */
export const conditionAfter = ({ hp, maxHp, energy }: SeatAfter): Condition => ({
  hp: Math.ceil((hp / maxHp) * FULL_POINTS),
  energy: Math.min(Math.floor(energy), FULL_POINTS),
  maxHp,
});

/** A seat with the wounds and the energy of its hero. */
export function inCondition(run: Run, seat: Seat): Seat {
  const { hp, energy, maxHp } = conditionOf(run, seat.heroId);
  return { ...seat, energy, ...(maxHp && hp < FULL_POINTS && { maxHp, hp: Math.ceil((maxHp * hp) / FULL_POINTS) }) };
}

const powerOfSeats = (seats: readonly Seat[]): number =>
  seats.reduce((sum, { shown }) => sum + (shown?.[BattleAttrType.SHOW_POWER] ?? 0), 0);

/**
 * Takes the player nearest to the next floor's power, but not the same one twice in a row.
 * Where even that one is too strong, as for the server's weakest player, only some of their heroes defend.
 */
export function chooseEnemy(player: Player, run: Run): void {
  const [first, last] = POWER_SHARES[run.degree - 1];
  const wanted = run.power * (first + ((last - first) * run.floor) / (FLOORS - 1));
  const opponent = rankPlayers(player.game.everybody(player.record.serverId), powerOf)
    .filter(other => other.player !== player && other.player.rid !== run.enemy?.role.rid)
    .sort((a, b) => Math.abs(a.score - wanted) - Math.abs(b.score - wanted))
    .find(other => campOf(other.player, FormationType.ARENA_DEF).seats.length)!.player;
  const brief = briefOf(opponent);
  const camp = structuredClone(campOf(opponent, FormationType.ARENA_DEF));
  while (camp.seats.length > 1 && powerOfSeats(camp.seats) > wanted * POWER_TOLERANCE)
    camp.seats = camp.seats.slice(0, -1);
  run.enemy = { role: { ...brief, vipLv: brief.vipLevel, power: powerOfSeats(camp.seats) }, camp };
}

// --- As the client sees it ---------------------------------------------------------------------

const entityOf = ({ slot, heroId = 0, cardId, level, shown }: Seat, { hp, energy }: Condition): HeroEntityInfo => ({
  pos: slot,
  heroId,
  cardId,
  level,
  guiseTemId: shown?.[BattleAttrType.HeroSkin] ?? 0,
  hp,
  energy,
});

export const ownEntitiesOf = (player: Player, run: Run): HeroEntityInfo[] =>
  heroesOf(player).flatMap(hero => {
    const { id: heroId, cardId, level } = hero;
    const condition = run.conditions[heroId];
    if (!condition) return [];
    const { hp, energy } = condition;
    return { pos: 0, heroId, cardId, level, guiseTemId: shownSkinOf(hero), hp, energy };
  });

export const assistEntitiesOf = (run: Run): HeroEntityInfo[] =>
  run.assists.map(({ seat }) => entityOf(seat, conditionOf(run, seat.heroId)));

export const claimableChestsOf = (run: Run): number[] =>
  CHEST_FLOORS.filter(floor => floor <= run.floor && !run.openedChests.includes(floor));

export const rebirthsLeft = (player: Player, run: Run): number =>
  setting(ExpeditionSetting.Rebirths) + (tables.VIPCfg.get(roleOf(player).vipLevel)?.yzfhcs ?? 0) - run.rebirths;

export function stateOf(player: Player): ResponseOf<ProtoDef.onExploreGetInfoReq> {
  const run = runOf(player);
  const { floor, degree, formation, totemId, enemy, lent } = run;
  return {
    floor,
    degree,
    formation,
    totemId,
    heroEntities: ownEntitiesOf(player, run),
    rewardsFloor: claimableChestsOf(run),
    nextEnemyEntities: (enemy?.camp.seats ?? []).map(seat =>
      entityOf(seat, seat.maxHp ? conditionAfter(seat as SeatAfter) : UNHURT),
    ),
    roleInfo: enemy?.role,
    helpHeroEntities: assistEntitiesOf(run),
    rebirthCount: rebirthsLeft(player, run),
    myHelpHeroId: lent,
  };
}
