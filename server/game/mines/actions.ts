import { BattleType } from '#enums/battle';
import { EMineLogType } from '#enums/MineEnums';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { GItem } from '#formats/messages/shared';
import { Refusal } from '../../tables/errors';
import { diamonds } from '../../tables/give';
import { mineRefusals } from '../../tables/mine';
import { type Battle, fight, findReport, monstersOf, sendFight, sendReplay, storeReport } from '../fight';
import { pay, reward } from '../goods';
import { sendMail } from '../mail';
import type { Player } from '../Player';
import { recordFight } from '../playerActions';
import { briefOf } from '../playerBrief';
import { refuse } from '../refuse';
import { setting } from '../setting';
import {
  detailsOf,
  fieldOf,
  type Holding,
  holdingAt,
  holdingsOf,
  mapOf,
  outputOf,
  scaled,
  singleHeld,
  stockOf,
  teamHeld,
  vacate,
  visitOf,
} from './field';
import { campOfSquad, type Squad } from './guards';
import { findRow, type MineRow, type Mode, rowsOf, TEAM } from './modes';
import {
  addLog,
  attemptsLeft,
  capacityOf,
  findSide,
  type Log,
  logsOf,
  peopleOf,
  type Side,
  todayOf,
  useAttempts,
} from './sides';

// What a side does on the map, in either mode. The caller replies, and then pushes the changed mine.

const { codes } = mineRefusals;
/** The first victory of a day over a mine's monsters pays the output of this time. */
const MONSTER_PRIZE_MINUTES = 30;
const MAX_BOUGHT_AT_ONCE = 99;

const ownHolding = (side: Side, temId: number): Holding =>
  holdingsOf(side).find(holding => holding.temId === temId) ?? refuse(codes.NotHeld);

/** Every person of a side gets all of the goods. */
function payOut(side: Side, goods: readonly GItem[]): void {
  if (goods.length) for (const player of peopleOf(side)) reward(player, RewardType.GET_ITEM, goods);
}

export function mailOut(side: Side, title: string, content: string, awards: readonly GItem[]): void {
  if (awards.length) for (const player of peopleOf(side)) sendMail(player, { title, content, awards });
}

/** It also heals the guards. */
export function collect(side: Side, temId: number): Holding {
  const { game, mode } = side;
  const holding = ownHolding(side, temId);
  if (game.now - holding.collectedAt < 60) refuse(codes.TooSoon);
  payOut(side, stockOf(game, mode, holding));
  holding.collectedAt = game.now;
  for (const guard of holding.guards) delete guard.health;
  return holding;
}

export function giveUp(side: Side, temId: number): void {
  const holding = ownHolding(side, temId);
  payOut(side, stockOf(side.game, side.mode, holding));
  vacate(side.game, side.mode, holding);
}

export function buyRobs(buyer: Player, side: Side, count: number): { surplusRobNum: number } {
  if (count < 1 || count > MAX_BOUGHT_AT_ONCE) refuse(Refusal.BadRequest);
  pay(buyer, [diamonds(setting(side.mode.settings.price) * count)]);
  useAttempts(side, 'robs', -count);
  return { surplusRobNum: attemptsLeft(side, 'robs') };
}

// --- Looking around --------------------------------------------------------------------------

export function showMap(player: Player, mode: Mode, mapId: number) {
  visitOf(player, mode).mapId = mapId;
  return { msgMapData: mapOf(player, mode) };
}

/** Moves on to the next map. */
export function refreshMap(player: Player, mode: Mode) {
  const visit = visitOf(player, mode);
  if (player.game.now < visit.refreshAt) refuse(codes.Fog);
  visit.refreshAt = player.game.now + setting(mode.settings.refresh);
  const next = rowsOf(mode).find(({ mapId }) => mapId > visit.mapId)?.mapId ?? 1;
  return { ...showMap(player, mode, next), updateMapTime: visit.refreshAt };
}

export function query({ game, mode }: Side, temId: number) {
  return { msgMineDetails: detailsOf(game, mode, holdingAt(game, mode, temId) ?? refuse(Refusal.Gone)) };
}

export function replay(player: Player, side: Side, logId: number): void {
  if (!logsOf(side).some(log => log.logId === logId)) refuse(Refusal.NoReplay);
  sendReplay(player, findReport(side.game, logId));
}

export function findGrudge(side: Side, logId: number): Log {
  const log = logsOf(side).find(log => log.logId === logId);
  return log?.revenge === EMineLogType.Revenge ? log : refuse(Refusal.Gone);
}

export function revengeTargets(side: Side, logId: number) {
  const { game, mode } = side;
  const { attRid } = findGrudge(side, logId);
  const holdings = fieldOf(game, mode).filter(({ sideId }) => sideId === attRid);
  return { msgMineDetails: holdings.map(holding => detailsOf(game, mode, holding)) };
}

// --- Attacks ---------------------------------------------------------------------------------

/** A revenge needs no attempt, and goes through a new holder's protection. */
export function checkAttack(side: Side, temId: number, squad: Squad, grudge?: Log): void {
  const { game, mode } = side;
  const target = holdingAt(game, mode, findRow(mode, temId).id);
  const own = holdingsOf(side);
  const guarding = own.flatMap(({ guards }) => guards.map(({ heroId }) => heroId));
  const isTotemBusy = own.some(({ totemRid, totemId }) => totemRid === squad.totemRid && totemId === squad.totemId);
  if (target?.sideId === side.id) refuse(codes.OwnMine);
  if (grudge && target?.sideId !== grudge.attRid) refuse(Refusal.Gone);
  if (target && game.now < Math.max(target.coolDownUntil, grudge ? 0 : target.protectedUntil)) refuse(codes.Protected);
  if (own.length >= capacityOf(side)) refuse(codes.SlotsFull);
  if (target && !grudge && !attemptsLeft(side, 'robs')) refuse(Refusal.Times);
  if (squad.guards.some(({ heroId }) => guarding.includes(heroId)) || (squad.totemId && isTotemBusy))
    refuse(codes.Guarding);
}

/** Fights for a mine, and sends the leader the fight. Returns whether the side now holds the mine. */
export function attack(side: Side, temId: number, squad: Squad, grudge?: Log): boolean {
  const { game, mode, members } = side;
  const row = findRow(mode, temId);
  const target = holdingAt(game, mode, temId);
  const victim = target && findSide(game, mode, target.sideId);
  const battle = fight(members[0], {
    type: BattleType.MINE_WAR,
    formation: campOfSquad(members, squad),
    enemy: victim ? campOfSquad(victim.members, target) : monstersOf(row.npcId),
  });

  let prize: GItem[] = [];
  if (victim && !grudge) useAttempts(side, 'robs');
  if (battle.isWon) {
    prize = victim ? plunder(side, victim, target, grudge) : monsterPrize(side, row);
    const protectedUntil = game.now + setting(mode.settings.protection);
    const times = { collectedAt: game.now, protectedUntil, coolDownUntil: 0 };
    fieldOf(game, mode).push({ ...squad, ...times, temId, sideId: side.id });
    if (grudge) grudge.revenge = EMineLogType.Revenged;
  } else if (target) {
    target.coolDownUntil = game.now + setting(mode.settings.coolDown);
    for (const { slot, hp, maxHp } of battle.enemy)
      target.guards.find(one => one.slot === slot)!.health = { hp, maxHp };
  }
  if (victim) record(side, victim, temId, battle, battle.isWon && !grudge);
  if (!members[0].isComputer) sendFight(members[0], battle, [RewardType.MINE_OCCUPY, prize]);
  const mates = { ...side, members: members.slice(1) };
  payOut(mates, prize);
  for (const player of peopleOf(mates)) recordFight(player, BattleType.MINE_WAR, battle.isWon);
  return battle.isWon;
}

function monsterPrize(side: Side, row: MineRow): GItem[] {
  const days = peopleOf(side).map(player => todayOf(player, side.mode));
  if (days.some(({ clearedMines }) => clearedMines.includes(row.id))) return [];
  for (const { clearedMines } of days) clearedMines.push(row.id);
  return outputOf(row, MONSTER_PRIZE_MINUTES);
}

/** Drives the victim out. Returns the robber's share of the stock; the victim gets the rest by mail. */
function plunder(side: Side, victim: Side, target: Holding, grudge?: Log): GItem[] {
  const { game, mode } = side;
  const kind = grudge ? 'paidRevenges' : 'paidRobs';
  const stock = stockOf(game, mode, target);
  const share = setting(mode.settings.crystalShare + findRow(mode, target.temId).type - 1) / 10_000;
  const loot = attemptsLeft(side, kind) ? scaled(stock, share) : [];
  if (loot.length) useAttempts(side, kind);
  const rest = stock.map(item => ({ ...item, num: item.num - (loot.length ? Math.floor(item.num * share) : 0) }));
  mailOut(victim, '矿脉失守', '矿脉被人抢走了，这是矿工们带回来的存货。', rest);
  vacate(game, mode, target);
  return loot;
}

function record(attacker: Side, victim: Side, temId: number, battle: Battle, allowsRevenge: boolean): void {
  const { game, mode } = attacker;
  const logId = storeReport(game, battle.report);
  const against = ({ members }: Side, revenge: EMineLogType): Log => {
    const { head: enemyHead, level: enemyLevel, nick: enemyName } = briefOf(members[0]);
    const outcome = { attRid: attacker.id, win: battle.isWon, battleTime: game.now };
    return { logId, temId, revenge, enemyHead, enemyLevel, enemyName, ...outcome };
  };
  const log = against(attacker, allowsRevenge ? EMineLogType.Revenge : EMineLogType.UnRevenge);
  addLog(attacker, against(victim, EMineLogType.UnRevenge));
  addLog(victim, log);
  for (const player of victim.members)
    if (mode === TEAM) player.push(ProtoDef.MineTeamSendBeRobbedResp, { ...teamHeld(victim), log });
    else player.push(ProtoDef.MineSendMineBeRobbedResp, { ...singleHeld(victim), log });
}
