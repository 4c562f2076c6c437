import { BountySetting, BountyState, BountyUseType } from '#enums/bounty';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { bountyStateAt, type HeroTraits, meetAll, speedUpPrice } from '#formats/bounty';
import type { MsgPubTask } from '#formats/messages/bounty';
import type { Hero } from '#formats/messages/heroes';
import { tables } from '../../tables';
import { refusals, STAR_WEIGHTS } from '../../tables/bounty';
import { Refusal } from '../../tables/errors';
import { diamonds, prop } from '../../tables/give';
import type { Feature } from '../feature';
import { checkOpen, isOpen } from '../functions';
import { drawOther } from '../gifts';
import { pay, reward, sum } from '../goods';
import { keep, type Player } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { setting } from '../setting';
import { anyOf, drawByWeight } from '../summonDraws';
import { MINUTE } from '../time/calendar';
import { keepDaily } from '../time/periodic';
import { cardDaysLeft } from './cards';
import { findHero } from './heroes';

const { codes } = refusals;

const keptOf = keep('bounties', () => ({ tasks: [] as MsgPubTask[] }));
const todayOf = keepDaily('bountiesToday', () => ({ isPosted: false }));

const rowOf = ({ taskId }: MsgPubTask) => tables.BouMisCfg.get(taskId)!;
const isOffered = ({ locking }: MsgPubTask): boolean => !locking;

/** Draws a star by its weight, and then one of its tasks, if possible none of those that are replaced. */
function drawTask(player: Player, useType = 0, replaced: readonly MsgPubTask[] = []): MsgPubTask {
  const { star } = drawByWeight(STAR_WEIGHTS[useType].map((weight, i) => ({ star: i + 1, weight })));
  const rows = [...tables.BouMisCfg.values()].filter(row => row.star === star);
  const taskId = drawOther(
    () => anyOf(rows).id,
    id => replaced.some(task => task.taskId === id),
  );
  const { game, rid } = player;
  return { id: game.state.nextId(), rid, taskId, msgPartakeHero: [], locking: false, endTime: 0 };
}

function boardOf(player: Player): MsgPubTask[] {
  checkOpen(player, EFuncType.XuanShang);
  return keptOf(player).tasks;
}

/** Once a day, tops the offered tasks up to the daily count. Only for replies that carry the whole board. */
function postDaily(player: Player): MsgPubTask[] {
  const tasks = boardOf(player);
  const today = todayOf(player);
  if (today.isPosted) return tasks;
  today.isPosted = true;
  const dailyCount = setting(BountySetting.DailyCount) + (tables.VIPCfg.get(roleOf(player).vipLevel)?.BMNum ?? 0);
  const missing = dailyCount - tasks.filter(isOffered).length;
  // Each month card, by its id, makes one of the new tasks as good as those of an item.
  const cards = [BountyUseType.Advanced, BountyUseType.Normal].filter(tid => cardDaysLeft(player, tid) >= 0);
  for (let i = 0; i < missing; i++) tasks.push(drawTask(player, cards[i]));
  return tasks;
}

const findTask = (player: Player, id: number): MsgPubTask =>
  boardOf(player).find(task => task.id === id) ?? refuse(codes.NoTask);

function findWaiting(player: Player, id: number): MsgPubTask {
  const task = findTask(player, id);
  return task.endTime ? refuse(codes.Started) : task;
}

const tasksIn = (player: Player, state: BountyState): MsgPubTask[] =>
  boardOf(player).filter(task => bountyStateAt(task, player.game.now) === state);

function lock(player: Player, task: MsgPubTask): void {
  const others = boardOf(player).filter(each => each.locking && each !== task);
  if (others.length >= setting(BountySetting.MaxLocked)) refuse(codes.TooManyLocked);
  task.locking = true;
}

function traitsOf({ cardId }: Hero): HeroTraits {
  const { star, heroId } = tables.HeroCfg.get(cardId)!;
  const { team, job } = tables.HeroBaseCfg.get(heroId)!;
  return { star, team, job };
}

function start(player: Player, task: MsgPubTask, heroIds: readonly number[]): void {
  const { con, star } = rowOf(task);
  if (heroIds.length !== con.length || new Set(heroIds).size !== con.length) refuse(codes.Unfit);
  const heroes = heroIds.map(id => findHero(player, id));
  const busy = boardOf(player).flatMap(({ msgPartakeHero }) => msgPartakeHero);
  if (busy.some(({ heroId }) => heroIds.includes(heroId))) refuse(codes.HeroBusy);
  if (!meetAll(heroes.map(traitsOf), con)) refuse(codes.Unfit);
  lock(player, task);
  task.msgPartakeHero = heroes.map(({ id, cardId, level }) => ({ heroId: id, cardId, lv: level }));
  task.endTime = player.game.now + tables.BouMisStarCfg.get(star)!.time * MINUTE;
}

function addByItem(player: Player, useType: BountyUseType, count: number): MsgPubTask[] {
  const board = boardOf(player);
  if (!(useType in BountyUseType) || count < 1) refuse(Refusal.BadRequest);
  if (board.filter(isOffered).length + count > setting(BountySetting.MaxUnlocked)) refuse(codes.TooManyOffered);
  const item = useType === BountyUseType.Normal ? BountySetting.NormalItem : BountySetting.AdvancedItem;
  pay(player, [prop(setting(item), count)]);
  const added = Array.from({ length: count }, () => drawTask(player, useType));
  board.push(...added);
  return added;
}

/** Replaces the offered tasks by as many new ones. */
function refresh(player: Player): MsgPubTask[] {
  // A board that was open over midnight gets the new day's tasks instead, for nothing.
  if (!todayOf(player).isPosted) return postDaily(player);
  const board = boardOf(player);
  const replaced = board.filter(isOffered);
  pay(player, [diamonds(replaced.length * setting(BountySetting.RefreshPrice))]);
  const drawn = replaced.map(() => drawTask(player, 0, replaced));
  keptOf(player).tasks = [...board.filter(task => task.locking), ...drawn];
  return keptOf(player).tasks;
}

/** Takes started tasks off the board and pays their rewards. The time that they have left costs diamonds. */
function complete(player: Player, done: readonly MsgPubTask[]): number[] {
  const prices = [...tables.BouMisAccCfg.values()];
  const price = done.reduce((total, { endTime }) => total + speedUpPrice(prices, endTime - player.game.now), 0);
  if (price) pay(player, [diamonds(price)]);
  keptOf(player).tasks = keptOf(player).tasks.filter(task => !done.includes(task));
  reward(player, RewardType.XSTask, sum(done.map(task => rowOf(task).reward)));
  for (const task of done) recordAction(player, PlayerAction.Bounty, { detail: rowOf(task).star });
  return done.map(({ id }) => id);
}

export default {
  answers: {
    [ProtoDef.onXSTask]: player => ({ msgPubTask: postDaily(player) }),
    [ProtoDef.onXSTaskUpdate]: player => ({ msgPubTask: refresh(player) }),
    [ProtoDef.onXSTaskAdd]: (player, { useType, number }) => ({ msgPubTask: addByItem(player, useType, number) }),
    [ProtoDef.onXSAccept]: (player, { id, hero }) => {
      const task = findWaiting(player, id);
      start(player, task, hero);
      return { msgPubTask: task };
    },
    [ProtoDef.onXSTaskLock]: (player, { id }) => {
      lock(player, findWaiting(player, id));
      return { id };
    },
    [ProtoDef.onXSTaskOpen]: (player, { id }) => {
      findWaiting(player, id).locking = false;
      return { id };
    },
    // A task that ends while the player confirms is submitted for nothing.
    [ProtoDef.onXSTaskSpeedOne]: (player, { id }) => {
      const task = findTask(player, id);
      if (!task.endTime) refuse(codes.NoneRunning);
      complete(player, [task]);
      return { id };
    },
    [ProtoDef.onXSTaskSpeedAll]: player => {
      if (!tasksIn(player, BountyState.Running).length) refuse(codes.NoneRunning);
      const started = boardOf(player).filter(task => task.endTime);
      return { id: complete(player, started) };
    },
    [ProtoDef.onXSTaskSubOne]: (player, { id }) => {
      const task = findTask(player, id);
      if (!tasksIn(player, BountyState.Finished).includes(task)) refuse(Refusal.NotReached);
      complete(player, [task]);
      return { id };
    },
    [ProtoDef.onXSTaskSubAll]: player => {
      const finished = tasksIn(player, BountyState.Finished);
      return { id: finished.length ? complete(player, finished) : refuse(codes.NoneFinished) };
    },
  },
  redPoints: {
    [EFuncType.XuanShang]: player =>
      isOpen(player, EFuncType.XuanShang) && (!todayOf(player).isPosted || keptOf(player).tasks.some(isOffered)),
  },
} satisfies Feature;
