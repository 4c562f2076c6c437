import { expect, test, vi } from 'vitest';
import { HeroData } from '#app/data/HeroData';
import { RedPointData } from '#app/data/RedPointData';
import { durationOf, starOf, XSTaskData } from '#app/data/XSTaskData';
import { XuanShangModel } from '#app/model/XuanShangModel';
import { autoFill } from '#app/view/xuanshang/autoFill';
import type { XSTaskItem } from '#app/view/xuanshang/XSTaskItem';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { speedUpPrice } from '#formats/bounty';
import type { MsgPubTask } from '#formats/messages/bounty';
import { heroesOf } from '../server/game/features/heroes';
import { actionTotal, PlayerAction } from '../server/game/playerActions';
import { deliverOrder } from '../server/game/sales';
import { DAY } from '../server/game/time/calendar';
import type { Order } from '../server/State';
import { tables } from '../server/tables';
import { refusals } from '../server/tables/bounty';
import { Refusal } from '../server/tables/errors';
import { diamonds, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import * as game from './quietGame';

game.useGame();

/** With the sample player's VIP level. */
const DAILY_COUNT = 9;

async function openBoard(): Promise<void> {
  await game.openFunction(EFuncType.XuanShang);
  await game.see('XSTaskItem');
}

const cellAt = (index: number) => (game.findAll('XSTaskItem') as XSTaskItem[]).find(cell => cell.index === index)!;

async function startTask(index: number) {
  const task = cellAt(index).itemData!;
  await game.tap('img_bg', cellAt(index));
  await game.tap('一键上阵');
  await game.tap('出发');
  await game.until(() => task.endTime > 0);
  return task;
}

test('heroes set out, the time passes on the open board, and the reward is paid once', async () => {
  await openBoard();
  const task = await startTask(2);
  const { reward } = tables.BouMisCfg.get(task.taskId)!;
  const before = game.owned(reward);
  // A server may leave out what the start has not changed.
  game.me().push(ProtoDef.onXSAccept, { msgPubTask: { ...task, taskId: 0, msgPartakeHero: [] } });
  await game.pass(100);
  expect(game.sees('提交')).toBe(false);
  await game.skipTime(durationOf(task) + 7);
  await game.see('完成');
  await game.doubleTap('提交');
  await game.until(() => !XSTaskData.getTaskInfo(task.id));
  expect(game.owned(reward)).toBe(before + reward.num);
  expect(actionTotal(game.me(), PlayerAction.Bounty, starOf(task))).toBe(1);
  expect(XSTaskData.checkHeroUp(task.msgPartakeHero[0].heroId)).toBe(false);
});

test('on a slow line, a second task waits for the answer about the first, whose heroes are then no longer offered', async () => {
  await openBoard();
  game.delay(ProtoDef.onXSAccept, 3000);
  for (const index of [1, 2]) {
    await game.tap('img_bg', cellAt(index));
    await game.tap('一键上阵');
    await game.tap('出发');
  }
  await game.until(() => XSTaskData.getLockNum() === 1);
  await game.tap('一键上阵', 'XSTaskInfoView');
  await game.tap('出发');
  // The board still shows it as not started.
  await game.tap('img_bg', cellAt(2));
  await game.until(() => XSTaskData.getLockNum() === 2);
  await game.miss('XSTaskInfoView');
  expect(game.toasts).toEqual([]);
});

test('on a slow line, each tap submits its task, also before the answer about another one', async () => {
  await openBoard();
  const tasks = [await startTask(1), await startTask(2)];
  await game.skipTime(Math.max(...tasks.map(durationOf)) + 7);
  game.delay(ProtoDef.onXSTaskSubOne, 3000);
  for (const button of game.findAll('btn_submit')) await game.doubleTap(button);
  expect(game.sent(ProtoDef.onXSTaskSubOne)).toHaveLength(2);
  await game.until(() => XSTaskData.getLockNum() === 0);
});

test('on a slow line, a second task is sped up at the price of the first, before the answer about that', async () => {
  await game.setGoods(diamonds(1000));
  await openBoard();
  const tasks = [await startTask(1), await startTask(2)];
  tasks[1].endTime = tasks[0].endTime;
  game.delay(ProtoDef.onXSTaskSpeedOne, 3000);
  const buttons = game.findAll('btn_speed');
  for (const button of buttons) {
    await game.tap(button);
    await game.tap('确定');
  }
  expect(game.sent(ProtoDef.onXSTaskSpeedOne)).toHaveLength(2);
  await game.tap(buttons[1]);
  expect(game.topView()).toBe('XuanShangView');
});

test('speeding up all tasks costs the shown price, and no hero is sent twice', async () => {
  await game.setGoods(diamonds(1000));
  await openBoard();
  const tasks = [await startTask(1), await startTask(2)];
  const heroes = tasks.flatMap(task => task.msgPartakeHero.map(({ heroId }) => heroId));
  expect(new Set(heroes).size).toBe(heroes.length);
  await game.tap('一键加速');
  await game.see(/立即完成全部/);
  const price = Number(/花费(\d+)钻石/.exec(game.texts().join())![1]);
  await game.tap('确定');
  await game.until(() => XSTaskData.tasks.length === DAILY_COUNT - 2);
  expect(actionTotal(game.me(), PlayerAction.Spend, diamonds(0).attr)).toBe(price);
});

test('a refresh keeps the pinned task, and a second tap before the reply pays nothing', async () => {
  await game.setGoods(diamonds(100));
  await openBoard();
  XSTaskData.updateNoTips = true;
  const old = XSTaskData.tasks.map(({ id }) => id);
  const pinned = cellAt(0).itemData!;
  await game.tap('btn_lock', cellAt(0));
  game.delay(ProtoDef.onXSTaskUpdate, 2000);
  await game.tap('btn_refresh');
  await game.pass(600);
  await game.tap('btn_refresh');
  await game.pass(4000);
  expect(game.owned(diamonds(0))).toBe(100 - 5 * (DAILY_COUNT - 1));
  expect(XSTaskData.tasks.filter(({ id }) => old.includes(id))).toEqual([pinned]);
});

test('on a slow line, a refresh does not discard the task that an item is about to add', async () => {
  await game.setGoods(diamonds(100), prop(Item.BountySeal, 1));
  await openBoard();
  XSTaskData.updateNoTips = true;
  game.delay('all', 1500);
  for (const target of ['btn_use2', '确定', 'btn_refresh']) await game.tap(target);
  await game.pass(4000);
  expect([XSTaskData.tasks.length, game.owned(diamonds(0))]).toEqual([DAILY_COUNT + 1, 100]);
  await game.tap('btn_refresh');
  await game.until(() => game.owned(diamonds(0)) === 100 - 5 * (DAILY_COUNT + 1));
});

test('on a slow line, neither a refresh nor a speed-up costs more than shown because of the tap before it', async () => {
  await openBoard();
  XSTaskData.updateNoTips = true;
  await startTask(1);
  await game.tap('btn_lock', cellAt(0));
  game.delay('all', 1500);
  await game.tap('btn_lock', cellAt(0));
  await game.tap('btn_refresh');
  await game.pass(2000);
  expect(game.sent(ProtoDef.onXSTaskUpdate)).toEqual([]);
  for (const target of [cellAt(2), '一键上阵', '出发', '一键加速']) await game.tap(target);
  expect(game.sees(/立即完成全部/)).toBe(false);
  await game.pass(2000);
  await game.tap('一键加速');
  await game.see(/立即完成全部/);
});

test('before the board has come, no refresh is sent unasked, and no speed-up refused for lack of tasks', async () => {
  game.delay(ProtoDef.onXSTask, 3000);
  await game.openFunction(EFuncType.XuanShang);
  for (const button of ['btn_refresh', 'btn_speedAll']) await game.tap(button);
  await game.see('XSTaskItem');
  expect([game.sent(ProtoDef.onXSTaskUpdate), game.toasts]).toEqual([[], []]);
});

test('holding an item button uses as many as the board has room for, the newest on top', async () => {
  await game.setGoods(prop(Item.BountySeal, 30));
  await openBoard();
  await game.hold('btn_use2', 600);
  await game.tap('使用', 'XSAddMoreTask');
  await game.until(() => XSTaskData.getUnLockNum() === 20);
  await game.pass(500);
  expect(game.owned(prop(Item.BountySeal))).toBe(30 - (20 - DAILY_COUNT));
  expect(cellAt(0).itemData).toBe(XSTaskData.tasks.at(-1));
  XuanShangModel.getTask();
  await game.pass(500);
  expect(starOf(cellAt(0).itemData!)).toBe(Math.max(...XSTaskData.tasks.map(starOf)));
  await game.tap('btn_use1');
  expect([game.toasts.at(-1), game.sent(ProtoDef.onXSTaskAdd).length]).toEqual(['可接的悬赏最多20个', 1]);
});

test('a pinned task starts at the lock limit; the red point is hidden after the last offer; the next day adds tasks', async () => {
  expect(RedPointData.check(EFuncType.XuanShang)).toBe(1);
  await game.setGoods(prop(Item.BountyScroll, 1));
  await openBoard();
  await game.tap('btn_use1');
  await game.until(() => XSTaskData.tasks.length === 10);
  for (const { id } of XSTaskData.tasks) XuanShangModel.tasklock(id);
  await game.until(() => XSTaskData.getLockNum() === 10);
  await startTask(1);
  expect(RedPointData.check(EFuncType.XuanShang)).toBe(0);
  await game.closeViews();
  await game.skipTime(DAY);
  await openBoard();
  await game.until(() => XSTaskData.getUnLockNum() === DAILY_COUNT);
});

test('the board is marked while a task is neither locked nor started, also when none can be started', async () => {
  const isRed = () => [RedPointData.check(EFuncType.XuanShang), Number(isFlagged(game.me()))];
  const isFlagged = game.server.game.redPoints.get(EFuncType.XuanShang)!;
  await game.setGoods(prop(Item.BountyScroll, 2));
  await openBoard();
  for (const { id } of XSTaskData.tasks) XuanShangModel.tasklock(id);
  await game.until(() => XSTaskData.getUnLockNum() === 0);
  expect(isRed()).toEqual([0, 0]);
  for (const _ of [1, 2]) {
    await game.tap('btn_use1');
    await game.pass(500);
  }
  XuanShangModel.tasklock(XSTaskData.tasks.at(-1)!.id);
  // Now the board has no room for another locked task, and nobody is left to be sent.
  await game.until(() => XSTaskData.getLockNum() === 10);
  for (const hero of heroesOf(game.me()).splice(0)) delete HeroData.heroData[hero.id];
  expect([XSTaskData.getUnLockNum(), isRed()]).toEqual([1, [1, 1]]);
});

test('a board that stays open over midnight never pays for tasks that it does not show', async () => {
  await game.setGoods(diamonds(1000));
  await openBoard();
  XSTaskData.updateNoTips = true;
  const [first, ...others] = XSTaskData.tasks;
  for (const { id } of others) XuanShangModel.tasklock(id);
  await game.until(() => XSTaskData.getUnLockNum() === 1);
  await game.skipTime(DAY);
  XuanShangModel.tasklock(first.id);
  await game.until(() => XSTaskData.getUnLockNum() === 0);
  await game.tap('btn_refresh');
  await game.until(() => XSTaskData.getUnLockNum() === DAILY_COUNT);
  expect(game.owned(diamonds(0))).toBe(1000);
});

test('the month cards bring a task of three stars and one of five, however bad the luck', async () => {
  const { client, player } = await game.joinAs('subscriber');
  for (const { id, firstShopId } of tables.MonthCfg.values()) {
    const order = { rid: player.rid, goods_id: firstShopId, fun_id: EFuncType.MoonCard, menu_id: id };
    deliverOrder(game.server.game, order as unknown as Order);
  }
  const random = vi.spyOn(Math, 'random').mockReturnValue(0.001);
  const { msgPubTask } = (await client.ask(ProtoDef.onXSTask, {})) as { msgPubTask: MsgPubTask[] };
  random.mockRestore();
  expect(msgPubTask.map(starOf).filter(star => star > 1)).toEqual([5, 3]);
});

test('the server refuses invalid requests', async () => {
  const { client, player } = await game.joinAs('cheat');
  const { msgPubTask } = (await client.ask(ProtoDef.onXSTask, {})) as { msgPubTask: MsgPubTask[] };
  const [first, second] = msgPubTask.filter(({ taskId }) => taskId > 200);
  const owned = heroesOf(player).map(({ id, cardId, level }) => {
    const card = tables.HeroCfg.get(cardId)!;
    return { ...tables.HeroBaseCfg.get(card.heroId)!, id, level, star: card.star };
  });
  const hero = autoFill(owned, tables.BouMisCfg.get(first.taskId)!.con).map(({ id }) => id);
  const { codes } = refusals;
  const ask = client.ask.bind(client);
  expect(await ask(ProtoDef.onXSAccept, { id: first.id, hero: hero.map(() => hero[0]) })).toEqual({
    error: codes.Unfit,
  });
  expect(await ask(ProtoDef.onXSTaskSpeedOne, { id: first.id })).toEqual({ error: codes.NoneRunning });
  await ask(ProtoDef.onXSAccept, { id: first.id, hero });
  const others = owned.map(({ id }) => id).filter(id => !hero.includes(id));
  const withBusy = [hero[0], ...others].slice(0, tables.BouMisCfg.get(second.taskId)!.con.length);
  expect([
    await ask(ProtoDef.onXSAccept, { id: second.id, hero: withBusy }),
    await ask(ProtoDef.onXSTaskOpen, { id: first.id }),
    await ask(ProtoDef.onXSTaskSubOne, { id: first.id }),
    await ask(ProtoDef.onXSTaskAdd, { useType: 1, number: -1 }),
    await ask(ProtoDef.onXSTaskAdd, { useType: 3, number: 1 }),
  ]).toEqual(
    [codes.HeroBusy, codes.Started, Refusal.NotReached, Refusal.BadRequest, Refusal.BadRequest].map(error => ({
      error,
    })),
  );
});

const hero = (star: number, team: number, job = 1) => ({ star, team, job, level: 1 });
const STAR_5 = { type: 1, value: 5 };
const CAMP_2 = { type: 2, value: 2 };
const JOB_3 = { type: 3, value: 3 };

test.each([
  ['the weakest for each condition', [hero(6, 1), hero(5, 1), hero(4, 2), hero(3, 2)], [STAR_5, CAMP_2], [1, 3]],
  ['anybody once all hold', [hero(5, 2), hero(3, 2), hero(2, 1)], [STAR_5, CAMP_2], [0, 2]],
  ['nobody for what nobody meets', [hero(5, 1), hero(2, 1)], [STAR_5, CAMP_2], [0]],
  [
    'a slot that an earlier pick left free',
    [hero(5, 2), hero(3, 1, 3), hero(2, 1)],
    [STAR_5, CAMP_2, JOB_3],
    [0, 1, 2],
  ],
])('automatic filling takes %s', (_, heroes, conditions, picks) => {
  expect(autoFill(heroes, conditions).map(each => heroes.indexOf(each))).toEqual(picks);
});

test('a speed-up is priced by the unrounded minutes left', () => {
  const rows = [...tables.BouMisAccCfg.values()];
  expect([0, 300, 301, 1800, 1801, DAY].map(seconds => speedUpPrice(rows, seconds))).toEqual([0, 0, 10, 10, 20, 160]);
});
