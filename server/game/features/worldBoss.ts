import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { BOSS_TICKET, FREE_ATTACKS } from '#enums/worldBoss';
import type { BossRank } from '#formats/messages/worldBoss';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { prop } from '../../tables/give';
import { bossRefusals, OPEN_TIME_TYPE, RANK_MAIL } from '../../tables/worldBoss';
import type { Feature } from '../feature';
import { type Battle, fight, findReport, monstersOf, sendFight, sendReplay, setOutcome, storeReport } from '../fight';
import { checkOpen, isOpen } from '../functions';
import type { Game } from '../Game';
import { pay } from '../goods';
import { sendMail } from '../mail';
import { type Player, share } from '../Player';
import { roleBaseOf } from '../playerBrief';
import { type Ranked, rankPlayers } from '../ranking';
import { refuse } from '../refuse';
import { anyOf } from '../summonDraws';
import { hasPassed } from '../time/calendar';
import { timesOf, WORLD_BOSS } from './clocks';
import { powerOf } from './heroes';

const { codes } = bossRefusals;

const MAX_HP = 10_000_000_000;
/** Sixty players hardly scratch such a boss, so the clock takes this share of its health over a period. */
const WORN_BY_TIME = 0.8;
const ROOM_PLACES = 5;
const LISTED_PLACES = 50;
/** While somebody watches, a computer player attacks this often. */
const COMPUTER_ATTACK_SECONDS = 30;
/** An attack pays in full from this much damage for each point of recommended power, and never less than a fifth. */
const FULL_PRIZE_DAMAGE = 10;
const LEAST_PRIZE = 0.2;

interface Attacker {
  bossId: number;
  attacks: number;
  hurt: number;
  /** The last fight. Those of computer players are not kept. */
  reportId?: number;
}

/** `closes` is 0 from a period's settlement until somebody enters the next one. Till then its ranking can be read. */
const periodOf = share('worldBoss', () => ({ closes: 0, attackers: {} as Record<number, Attacker | undefined> }));

/** The players on the boss's screens. Every attack is pushed to them. */
const watchers = new WeakSet<Player>();

const bosses = (): Cfg<'BossCfg'>[] => [...tables.BossCfg.values()];
const bossAt = (bossId: number): Cfg<'BossCfg'> => tables.BossCfg.get(bossId) ?? refuse(Refusal.BadRequest);

/** Nobody while no period runs. */
function attackerOf({ game, rid }: Player): Attacker | undefined {
  const { closes, attackers } = periodOf(game);
  return closes ? attackers[rid] : undefined;
}

const attacksLeft = (player: Player): number => Math.max(0, FREE_ATTACKS - (attackerOf(player)?.attacks ?? 0));

// --- The period ----------------------------------------------------------------------------------

/** Refuses while no period is open. The first visitor starts it. */
function enterPeriod(player: Player): void {
  const { game } = player;
  const times = timesOf(WORLD_BOSS, game.now);
  checkOpen(player, EFuncType.WorldBoss);
  if (!times.isOpen) refuse(codes.Closed);
  settle(game);
  const period = periodOf(game);
  if (period.closes) return;
  Object.assign(period, { closes: times.closes, attackers: {} });
  for (const computer of game.computers.filter(one => isOpen(one, EFuncType.WorldBoss))) {
    const { id } = bosses().findLast(({ commend }) => commend <= powerOf(computer)) ?? bosses()[0];
    const attacker = { bossId: id, attacks: 0, hurt: 0 };
    period.attackers[computer.rid] = attacker;
    count(attacker, fightBoss(computer, id));
  }
}

/** Mails the ranking rewards of a period that is over. */
function settle(game: Game): void {
  const period = periodOf(game);
  if (!period.closes || game.now < period.closes) return;
  for (const player of game.everybody().filter(one => !one.isComputer && attackerOf(one)?.hurt)) {
    const { id, difficulty } = bossAt(attackerOf(player)!.bossId);
    const { rank } = rankingOf(player, id).find(entry => entry.player === player)!;
    const band = [...tables.BossRewardCfg.values()].find(row => row.rankingMin <= rank && rank <= row.rankingMax);
    if (band)
      sendMail(player, {
        tid: RANK_MAIL,
        params: [rank],
        awards: [band.reward1, band.reward2, band.reward3][difficulty - 1],
      });
  }
  period.closes = 0;
  game.state.changed();
}

// --- Rankings ------------------------------------------------------------------------------------

function hurtOf({ game, rid }: Player, bossId: number): number {
  const attacker = periodOf(game).attackers[rid];
  return attacker?.bossId === bossId ? attacker.hurt : 0;
}

const rankingOf = ({ game, record }: Player, bossId: number): Ranked[] =>
  rankPlayers(game.everybody(record.serverId), player => hurtOf(player, bossId));

function entryOf({ player, rank, score }: Ranked): BossRank {
  const base = roleBaseOf(player);
  return { ...base, showModelId: base.head, power: powerOf(player), rank, hurt: score };
}

/**
 * The first places. A viewer outside them stands before the last one, with rank 0: the room names every place, and shows
 * the figures of the first five entries.
 */
function placesOf(viewer: Player, bossId: number, places: number): BossRank[] {
  const top = rankingOf(viewer, bossId).slice(0, places);
  if (top.length && !top.some(({ player }) => player === viewer))
    top.splice(places - 1, 0, { player: viewer, rank: 0, score: hurtOf(viewer, bossId) });
  return top.map(entryOf);
}

function stateOf(viewer: Player, bossId: number) {
  const { game } = viewer;
  const elapsed = 1 - (periodOf(game).closes - game.now) / WORLD_BOSS.open;
  const hurt = rankingOf(viewer, bossId).reduce((sum, { score }) => sum + score, 0);
  const curHp = Math.max(1, Math.round(MAX_HP * (1 - WORN_BY_TIME * elapsed)) - hurt);
  return { bossId, curHp, bossRanks: placesOf(viewer, bossId, ROOM_PLACES) };
}

// --- Attacks -------------------------------------------------------------------------------------

function fightBoss(player: Player, bossId: number): Battle {
  const camp = monstersOf(bossAt(bossId).bossId);
  const enemy = { ...camp, seats: camp.seats.map(seat => ({ ...seat, maxHp: MAX_HP })) };
  const battle = fight(player, { type: BattleType.WORLD_BOSS, formation: FormationType.WORLD_BOSS_ATK, enemy });
  // Nobody kills the boss in one fight: a team that outlasts the rounds has won.
  setOutcome(
    battle,
    battle.own.some(({ hp }) => hp > 0),
  );
  return battle;
}

function count(attacker: Attacker, { damage }: Battle): void {
  attacker.attacks++;
  attacker.hurt += damage;
}

function broadcast(attacker: Player, bossId: number): void {
  const { game, record, rid, isComputer } = attacker;
  const leftTimes = attacksLeft(attacker);
  for (const viewer of game.everybody(isComputer ? undefined : record.serverId))
    if (viewer === attacker ? !isComputer : watchers.has(viewer))
      viewer.push(ProtoDef.onAttackBossReq, { ...stateOf(viewer, bossId), leftTimes, rid });
}

function attack(player: Player, bossId: number): null {
  enterPeriod(player);
  const { commend, rewardShow } = bossAt(bossId);
  const attacker = attackerOf(player) ?? refuse(codes.NotChosen);
  if (attacker.bossId !== bossId) refuse(codes.OtherBoss);
  const battle = fightBoss(player, bossId);
  if (!attacksLeft(player)) pay(player, [prop(BOSS_TICKET)]);
  count(attacker, battle);
  attacker.reportId = storeReport(player.game, battle.report);
  broadcast(player, bossId);
  const part = Math.min(1, Math.max(LEAST_PRIZE, battle.damage / (commend * FULL_PRIZE_DAMAGE)));
  const prize = rewardShow.map(item => ({ ...item, num: Math.ceil(item.num * part) }));
  sendFight(player, battle, [RewardType.WORLDBOSS_1, prize]);
  return null;
}

function letComputerAttack(game: Game): void {
  const ready = game.computers.filter(computer => attackerOf(computer) && attacksLeft(computer));
  if (!ready.length || !game.everybody().some(player => watchers.has(player))) return;
  const computer = anyOf(ready);
  const attacker = attackerOf(computer)!;
  count(attacker, fightBoss(computer, attacker.bossId));
  game.state.changed();
  broadcast(computer, attacker.bossId);
}

function select(player: Player, bossId: number) {
  enterPeriod(player);
  bossAt(bossId);
  if ((attackerOf(player)?.bossId ?? bossId) !== bossId) refuse(codes.OtherBoss);
  periodOf(player.game).attackers[player.rid] ??= { bossId, attacks: 0, hurt: 0 };
  return { bossId };
}

/** A computer player fights again for whoever wants to watch. */
function watch(viewer: Player, bossId: number, rid: number): null {
  const { player } = rankingOf(viewer, bossId).find(entry => entry.player.rid === rid) ?? refuse(Refusal.Gone);
  const { reportId } = periodOf(viewer.game).attackers[rid]!;
  sendReplay(viewer, reportId ? findReport(viewer.game, reportId) : fightBoss(player, bossId).report);
  return null;
}

export default {
  answers: {
    [ProtoDef.onBossInfoReq]: player => {
      enterPeriod(player);
      watchers.add(player);
      const bossInfos = bosses().map(({ id }) => ({
        ...stateOf(player, id),
        maxHp: MAX_HP,
        leftTimes: attacksLeft(player),
        isSelect: attackerOf(player)?.bossId === id,
      }));
      return { bossInfos, openTimeType: OPEN_TIME_TYPE };
    },
    [ProtoDef.onSelectBossReq_1201005]: (player, { bossId }) => select(player, bossId),
    [ProtoDef.onAttackBossReq]: (player, { bossId }) => attack(player, bossId),
    [ProtoDef.onRankReq]: (player, { bossId }) => ({ bossRanks: placesOf(player, bossAt(bossId).id, LISTED_PLACES) }),
    [ProtoDef.onWatchBattleReq]: (player, { bossId, rid }) => watch(player, bossId, rid),
    [ProtoDef.onQuitBossReq_1201006]: player => {
      watchers.delete(player);
      return {};
    },
  },
  /** After a login no boss screen is open. */
  enter(player, isReconnect) {
    if (!isReconnect) watchers.delete(player);
  },
  tick(game, now, before) {
    settle(game);
    if (hasPassed(COMPUTER_ATTACK_SECONDS, now, before)) letComputerAttack(game);
  },
  redPoints: {
    [EFuncType.WorldBoss]: player =>
      isOpen(player, EFuncType.WorldBoss) && timesOf(WORLD_BOSS, player.game.now).isOpen && attacksLeft(player) > 0,
  },
} satisfies Feature;
