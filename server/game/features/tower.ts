import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { ClearanceState, ClimberType, TowerSetting } from '#enums/tower';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { TOWER } from '../../tables/rules';
import { towerRefusals } from '../../tables/tower';
import { withNumbers } from '../commands';
import type { Feature } from '../feature';
import { type Battle, fight, findReport, monstersOf, sendFight, storeReport } from '../fight';
import { friendsOf } from '../friends';
import { checkOpen } from '../functions';
import { multiply, pay, reward } from '../goods';
import { guildmatesOf } from '../guild';
import { keep, type Player, share } from '../Player';
import { roleBaseOf } from '../playerBrief';
import { topPlayers } from '../ranking';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { goodsOf, setting } from '../setting';

const RECOVER_SECONDS = TOWER.recoveryMinutes * 60;
const REPLAYS_PER_FLOOR = 3;
/** What a floor pays beyond so many entries is its special prize. */
const COMMON_REWARDS = 3;

const goals = (): Cfg<'TowInfAchCfg'>[] => [...tables.TowInfAchCfg.values()];
const floorAt = (level: number) => tables.TowInfCfg.get(level) ?? refuse(Refusal.BadRequest);

/** The sample and computer players have cleared floors to match their level. The last reward is still to claim. */
const towerOf = keep('tower', player => {
  const cleared = player.isBeginner ? 0 : Math.floor(roleOf(player).level ** 1.6 * 0.12) - 1;
  const reached = goals().filter(({ level }) => level <= cleared);
  const claimed = reached.slice(0, -1).map(({ id }) => id);
  return { cleared: Math.max(0, cleared), claimed, energy: setting(TowerSetting.MaxEnergy), recoverTime: 0 };
});

export const clearedFloorOf = (player: Player): number => towerOf(player).cleared;

/** Adds the points that have come back, and starts or stops the clock. Call it around each change of the energy. */
function energyOf(player: Player) {
  const tower = towerOf(player);
  const max = setting(TowerSetting.MaxEnergy);
  tower.recoverTime ||= player.game.now + RECOVER_SECONDS;
  for (; tower.energy < max && tower.recoverTime <= player.game.now; tower.recoverTime += RECOVER_SECONDS)
    tower.energy++;
  if (tower.energy >= max) tower.recoverTime = 0;
  return { spirit: tower.energy, spiritRecoverTime: tower.recoverTime };
}

function buyEnergy(player: Player, points: number) {
  checkOpen(player, EFuncType.Tower);
  if (points < 1) refuse(Refusal.BadRequest);
  if (energyOf(player).spirit + points > setting(TowerSetting.MaxEnergy)) refuse(Refusal.Times);
  pay(player, multiply(goodsOf(TowerSetting.EnergyPrice), points));
  towerOf(player).energy += points;
  return energyOf(player);
}

// --- Clearance rewards ---------------------------------------------------------------------------

function clearancesOf(player: Player) {
  const { cleared, claimed } = towerOf(player);
  return goals()
    .filter(({ level }) => level <= cleared)
    .map(({ id }) => ({ id, state: claimed.includes(id) ? ClearanceState.Claimed : ClearanceState.Claimable }));
}

function claim(player: Player, id: number) {
  const goal = tables.TowInfAchCfg.get(id) ?? refuse(Refusal.BadRequest);
  const { cleared, claimed } = towerOf(player);
  if (goal.level > cleared) refuse(Refusal.NotReached);
  if (claimed.includes(id)) refuse(Refusal.Received);
  claimed.push(id);
  reward(player, RewardType.DEFAULT, goal.rew);
  return { msgTowerClearancesRew: { id, state: ClearanceState.Claimed } };
}

// --- Fights and their replays --------------------------------------------------------------------

const fightFloor = (player: Player, level: number): Battle =>
  fight(player, { type: BattleType.Tower, formation: FormationType.TOWER_ATK, enemy: monstersOf(floorAt(level).mon) });

/** By server and floor. */
const replaysOf = share('towerReplays', (): Record<string, { rid: number; reportId: number }[]> => ({}));

function replaysAt({ game, record }: Player, level: number) {
  const replays = replaysOf(game);
  const key = `${record.serverId}:${level}`;
  replays[key] ??= [];
  return replays[key];
}

function keepReplay(viewer: Player, level: number, { rid }: Player, { isWon, report }: Battle): void {
  const replays = replaysAt(viewer, level);
  if (isWon && replays.length < REPLAYS_PER_FLOOR) replays.push({ rid, reportId: storeReport(viewer.game, report) });
}

/** Computer players fight their past floors only when somebody wants to watch. */
function listReplays(player: Player, level: number) {
  floorAt(level);
  const everybody = player.game.everybody(player.record.serverId);
  const replays = replaysAt(player, level);
  const veterans = everybody.filter(other => other.isComputer && clearedFloorOf(other) >= level);
  for (const other of veterans.slice(0, REPLAYS_PER_FLOOR - 1))
    if (!replays.some(({ rid }) => rid === other.rid)) keepReplay(player, level, other, fightFloor(other, level));
  return { msgClearances: replays.flatMap(({ rid }) => everybody.filter(other => other.rid === rid).map(roleBaseOf)) };
}

/** A lost fight uses its energy too. */
function fightNextFloor(player: Player): null {
  checkOpen(player, EFuncType.Tower);
  const tower = towerOf(player);
  const { level, rew } = floorAt(tower.cleared + 1);
  if (energyOf(player).spirit < 1) refuse(towerRefusals.codes.NoEnergy);
  const battle = fightFloor(player, level);
  tower.energy--;
  if (battle.isWon) tower.cleared = level;
  keepReplay(player, level, player, battle);
  const goal = battle.isWon && goals().find(row => row.level === level);
  // The reply goes first: the result screen reads the new floor.
  player.push(ProtoDef.TowerBattle, {
    ...energyOf(player),
    checkpoint: tower.cleared,
    ...(goal && { msgTowerClearancesRew: { id: goal.id, state: ClearanceState.Claimable } }),
  });
  const prize = rew.map((item, i) => ({ ...item, isSpecial: i >= COMMON_REWARDS }));
  sendFight(player, battle, [RewardType.TOWER_1, battle.isWon ? prize : []]);
  return null;
}

/** A guild member who is also a friend shows as a friend. */
function climbersOf(player: Player) {
  const friends = friendsOf(player);
  return [...new Set([...friends, ...guildmatesOf(player)])].map(other => ({
    type: friends.includes(other) ? ClimberType.Friend : ClimberType.GuildMember,
    roleBase: roleBaseOf(other),
    checkpoint: clearedFloorOf(other),
  }));
}

export default {
  answers: {
    [ProtoDef.TowerDataReq]: player => ({
      ...energyOf(player),
      checkpoint: clearedFloorOf(player),
      msgTowerClearancesRew: clearancesOf(player),
      friendClearances: climbersOf(player),
    }),
    [ProtoDef.TowerBattle]: fightNextFloor,
    [ProtoDef.TowerBuyEnergy]: (player, { spirit }) => buyEnergy(player, spirit),
    [ProtoDef.TowerEnergyRecover]: energyOf,
    [ProtoDef.TowerGetReward]: (player, { id }) => claim(player, id),
    [ProtoDef.TowerRankReq]: viewer => ({
      msgRank: topPlayers(viewer, clearedFloorOf).map(({ player, rank, score }) => ({
        ranking: rank,
        checkpoint: score,
        roleBase: roleBaseOf(player),
      })),
    }),
    [ProtoDef.TowerBattleLog]: (player, { checkpoint }) => listReplays(player, checkpoint),
    [ProtoDef.TowerLogPlay]: (player, { checkpoint, rid }) => {
      const replay =
        replaysAt(player, floorAt(checkpoint).level).find(one => one.rid === rid) ?? refuse(Refusal.NoReplay);
      return { fightResult_106101: findReport(player.game, replay.reportId) };
    },
  },
  commands: {
    tower: withNumbers((player: Player, floor: number) => {
      towerOf(player).cleared = floor && floorAt(floor).level;
    }),
  },
} satisfies Feature;
