import { ALL_CAMPS, CAMPS } from '#enums/camps';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RELIC_PRIVILEGE, RelicLevelState, relicFormation, TrialSetting, WEEKDAYS, Week } from '#enums/trials';
import type { MsgRelicLevelOpen, MsgRelicLevelState } from '#formats/messages/trials';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { RANK_MAIL, refusals } from '../../tables/campRelics';
import { Refusal } from '../../tables/errors';
import { refusals as trialRefusals } from '../../tables/trials';
import type { Feature } from '../feature';
import { sendFight } from '../fight';
import { checkOpen, isOpen } from '../functions';
import type { Game } from '../Game';
import { multiply, pay, reward } from '../goods';
import { sendMail } from '../mail';
import { keep, type Player } from '../Player';
import { recordFight } from '../playerActions';
import { roleBaseOf } from '../playerBrief';
import { type Ranked, topPlayers } from '../ranking';
import { refuse } from '../refuse';
import { goodsOf, setting } from '../setting';
import { weekdayOf } from '../time/calendar';
import { keepDaily, keepWeekly } from '../time/periodic';
import { Schedule } from '../time/Schedule';
import { trialFight, trialFightType } from '../trialFight';
import { powerOf } from './heroes';
import { holdsPrivilege } from './privilegeMall';

type Level = Cfg<'HalidomChallengeCfg'>;

/** Empty until the player has chosen. */
interface Schedules {
  thisWeek: MsgRelicLevelOpen[];
  nextWeek: MsgRelicLevelOpen[];
}

const RANK_PAYMENTS = new Schedule({ 'mon 00:00': 'pay' });
/** The power for which a computer player has cleared one level in each camp. */
const POWER_PER_LEVEL = 30_000;

const levelsOf = (camp: number): Level[] => [...tables.HalidomChallengeCfg.values()].filter(row => row.type === camp);

function firstCleared(player: Player, camp: number): number {
  if (!player.isComputer || !isOpen(player, EFuncType.ShengqiTask)) return 0;
  return Math.min(levelsOf(camp).length, Math.floor(powerOf(player) / POWER_PER_LEVEL) + ((player.rid * camp) % 3));
}

/** Levels cleared, by camp index. */
const clearedOf = keep('relicChallenge', player => CAMPS.map(camp => firstCleared(player, camp)));
const todayOf = keepDaily('relicFights', () => ({ used: 0, bought: 0 }));
/** A week for which nothing was chosen repeats the one before. */
const schedulesOf = keepWeekly<Schedules>('relicSchedules', (_, last) => ({
  thisWeek: last?.nextWeek.length ? last.nextWeek : (last?.thisWeek ?? []),
  nextWeek: [],
}));

function countsOf(player: Player) {
  const { used, bought } = todayOf(player);
  const limit = holdsPrivilege(player, RELIC_PRIVILEGE)
    ? TrialSetting.RelicFightsToBuyWithPrivilege
    : TrialSetting.RelicFightsToBuy;
  return {
    surplusBuyNum: Math.max(0, setting(limit) - bought),
    surplusBattleNum: setting(TrialSetting.RelicFreeFights) + bought - used,
  };
}

function stateOf(player: Player, { type, number }: Level): RelicLevelState {
  const cleared = clearedOf(player)[type - 1];
  if (number <= cleared) return RelicLevelState.Sweepable;
  return number === cleared + 1 ? RelicLevelState.Open : RelicLevelState.Locked;
}

const statesOf = (player: Player, levels: Iterable<Level>): MsgRelicLevelState[] =>
  [...levels]
    .map(level => ({ level: level.id, state: stateOf(player, level) }))
    .filter(({ state }) => state !== RelicLevelState.Locked);

/** Refuses unless the level's camp is open today and a fight is left. */
function playableLevel(player: Player, id: number): Level {
  checkOpen(player, EFuncType.ShengqiTask);
  const level = tables.HalidomChallengeCfg.get(id) ?? refuse(Refusal.BadRequest);
  const today = schedulesOf(player).thisWeek.find(({ week }) => week === weekdayOf(player.game.now) + 1);
  if (today?.type !== ALL_CAMPS && today?.type !== level.type) refuse(refusals.codes.CampClosed);
  if (countsOf(player).surplusBattleNum < 1) refuse(Refusal.Times);
  return level;
}

/** A lost fight counts too. */
function challenge(player: Player, id: number): void {
  const level = playableLevel(player, id);
  const state = stateOf(player, level);
  if (state === RelicLevelState.Locked) refuse(trialRefusals.codes.CheckLocked);
  if (state === RelicLevelState.Sweepable) refuse(trialRefusals.codes.CheckCleared);
  const battle = trialFight(player, relicFormation(level.type), level.mon);

  todayOf(player).used++;
  if (battle.isWon) clearedOf(player)[level.type - 1] = level.number;
  player.push(ProtoDef.onShengqiTaskFight, {
    surplusBattleNum: countsOf(player).surplusBattleNum,
    msgRelicLevelState: statesOf(player, levelsOf(level.type).slice(level.number - 1)),
  });
  sendFight(player, battle, [RewardType.ShengqiTaskFight, battle.isWon ? level.reward : []]);
}

function sweep(player: Player, id: number): void {
  const level = playableLevel(player, id);
  if (stateOf(player, level) !== RelicLevelState.Sweepable) refuse(Refusal.NotReached);
  todayOf(player).used++;
  reward(player, RewardType.GET_ITEM, level.secondReward);
  recordFight(player, trialFightType(relicFormation(level.type)));
}

function buyFights(player: Player, count: number): void {
  checkOpen(player, EFuncType.ShengqiTask);
  if (count < 1) refuse(Refusal.BadRequest);
  if (count > countsOf(player).surplusBuyNum) refuse(Refusal.Times);
  pay(player, multiply(goodsOf(TrialSetting.RelicFightPrice), count));
  todayOf(player).bought += count;
}

/** Every weekday in order, and every type once. */
const isComplete = (days: readonly MsgRelicLevelOpen[]): boolean =>
  days.length === WEEKDAYS.length &&
  days.every(({ week }, i) => week === WEEKDAYS[i]) &&
  [ALL_CAMPS, ...CAMPS].every(camp => days.some(({ type }) => type === camp));

function setSchedule(player: Player, which: number, days: MsgRelicLevelOpen[]): void {
  checkOpen(player, EFuncType.ShengqiTask);
  if (!(which in Week) || !isComplete(days)) refuse(Refusal.BadRequest);
  const schedules = schedulesOf(player);
  if (which === Week.This && schedules.thisWeek.length) refuse(refusals.codes.WeekIsSet);
  schedules[which === Week.This ? 'thisWeek' : 'nextWeek'] = days;
}

const totalCleared = (player: Player): number => clearedOf(player).reduce((total, count) => total + count, 0);

const entryOf = ({ player, rank, score }: Ranked) => ({
  ranking: rank,
  clearanceNum: score,
  roleBase: roleBaseOf(player),
});

const placeOf = (player: Player, ranked: readonly Ranked[]): Ranked =>
  ranked.find(entry => entry.player === player) ?? { player, rank: -1, score: totalCleared(player) };

function payRankRewards(game: Game): void {
  for (const player of game.everybody()) {
    if (player.isComputer || !totalCleared(player)) continue;
    const { rank, score } = placeOf(player, topPlayers(player, totalCleared));
    const band = [...tables.HalidomRankCfg.values()].find(row => row.maxRank >= rank && row.minimum <= score);
    if (rank > 0 && band) sendMail(player, { tid: RANK_MAIL, params: [rank], awards: band.reward });
  }
  game.state.changed();
}

export default {
  answers: {
    [ProtoDef.onShengqiTaskData]: player => ({
      msgRelicData: {
        ...countsOf(player),
        ...schedulesOf(player),
        msgRelicLevelState: statesOf(player, tables.HalidomChallengeCfg.values()),
      },
    }),
    [ProtoDef.onShengqiTaskBuyNum]: (player, { num }) => {
      buyFights(player, num);
      return countsOf(player);
    },
    [ProtoDef.onShengqiTaskFight]: (player, { level }) => {
      challenge(player, level);
      return null;
    },
    [ProtoDef.onShengqiTaskSweep]: (player, { level }) => {
      sweep(player, level);
      return { surplusBattleNum: countsOf(player).surplusBattleNum };
    },
    [ProtoDef.onShengqiTaskSet]: (player, { type, week }) => {
      setSchedule(player, type, week);
      return { type, week };
    },
    [ProtoDef.onShengqiTaskRank]: player => {
      const ranked = topPlayers(player, totalCleared);
      return { roleRank: entryOf(placeOf(player, ranked)), playerRank: ranked.map(entryOf) };
    },
  },
  redPoints: {
    [EFuncType.ShengqiTask]: player => isOpen(player, EFuncType.ShengqiTask) && countsOf(player).surplusBattleNum > 0,
  },
  tick(game, now, before) {
    for (const _ of RANK_PAYMENTS.begun(before, now)) payRankRewards(game);
  },
} satisfies Feature;
