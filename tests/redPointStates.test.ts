import { expect, test } from 'vitest';
import { ActivityData } from '#app/data/ActivityData';
import { ActivityRedPoint } from '#app/data/ActivityRedPoint';
import { RedPointData } from '#app/data/RedPointData';
import { ActLoginModel } from '#app/model/ActLoginModel';
import { FundModel } from '#app/model/FundModel';
import { BuildMgr } from '#app/scene/city/BuildMgr';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { EActivityID, EActivityType } from '#enums/activity';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { TARGET_EVENT_DAYS, TaskState } from '#enums/tasks';
import { DAY } from '#enums/time';
import type { Given, ResponseId, ResponseOf } from '#formats/messages';
import type { Cfg } from '#formats/records';
import { command } from '../server/game/commands';
import { setLevel } from '../server/game/features/purse';
import { tables } from '../server/tables';
import { levelOfFunction } from '../server/tables/functions';
import { diamonds, gold } from '../server/tables/give';
import { showActivity } from './activityKinds/kindCase';
import { CONNECTION_ENDED } from './quiet/errors';
import * as game from './quietGame';
import { entrances } from './tour/entrances';

game.useGame();

const DAILY_GIFTS = 6207001;
const LOGIN_GIFTS = 6001001;

const functions = Object.values(EFuncType).filter(id => typeof id === 'number');
const activities = (): number[] => ActivityData.getActivityList().map(({ activityId }) => activityId);

/** The functions and activities whose rule says red, and the buttons that show it. */
const marked = (): string[] => [
  ...functions.filter(RedPointData.check).map(id => EFuncType[id]),
  ...activities()
    .filter(RedPointData.check)
    .map(id => ActivityData.getBusActCfg(id)!.name),
  ...entrances().flatMap(entrance => (entrance.hasRedPoint() ? `button ${entrance.name}` : [])),
];

/** As the visits of all windows do. */
function seeEverything(): void {
  for (const id of functions) LocalSaveData.setDayLimit(id);
  for (const id of activities()) ActivityRedPoint.setFlog(id);
}

test('the privilege mall is marked until it has been opened, also for a player who has nothing to pay with', async () => {
  const isMarked = () => RedPointData.check(EFuncType.PrivilegeMall) === 1;
  await game.setGoods(gold(0), diamonds(0));
  await game.pass(2000);
  expect(isMarked()).toBe(true);
  await game.openFunction(EFuncType.PrivilegeMall);
  expect(isMarked()).toBe(false);
});

test('two login activities that run at once keep apart what was claimed', async () => {
  command(game.me(), '@activity');
  await game.pass(1000);
  const running = activities().filter(id => ActivityData.getBusActCfg(id)?.type === EActivityType.ContinuousLogin);
  const isRed = () => running.map(RedPointData.check);
  expect(isRed()).toEqual([1, 1]);
  for (const activityId of running) {
    ActLoginModel.ReqTotalLoginData(activityId);
    await game.pass(200);
    const [{ id }] = ActivityData.getActConfigList<Cfg<'ContinuousLoginCfg'>>(activityId, 1)!;
    ActLoginModel.ReqTotalGetAward(activityId, id);
    await game.pass(2000);
  }
  expect(isRed()).toEqual([0, 0]);
});

test('the tab of an activity that was never opened follows the flag of the server', async () => {
  const activityId = EActivityID.Accumulate;
  await showActivity(DAILY_GIFTS);
  const activity = ActivityData.getActivityData(activityId)!;
  const tab = game.findAll('累充好礼').at(-1)!.parent!;
  const marks: boolean[] = [];
  const push = async <Id extends ResponseId>(id: Id, body: Given<ResponseOf<Id>>) => {
    game.me().push(id, body);
    await game.pass(500);
    marks.push(game.sees('ARedPoint', tab));
  };
  await push(ProtoDef.RedPointResp, { activityId, num: 1 });
  await push(ProtoDef.RedPointResp, { activityId, num: 0 });
  await push(ProtoDef.OpenActivityResp, { activity: { ...activity, hasRedPoint: true } });
  expect(marks).toEqual([true, false, true]);
});

/** Each day of a fund pays once, so it marks its button anew at midnight. */
async function buyFunds(): Promise<void> {
  const sale = game.server.game.sales.get(EFuncType.Fund)!;
  for (const { id, type } of tables.LimitedRechargeCfg.values()) {
    sale.offer(game.me(), { menuId: id, actId: 0 }).record();
    FundModel.ReqLimitedFundsReward(type, 1);
    await game.pass(200);
  }
}

test('after midnight, an open game marks what a new login marks, but no activity that was seen', async () => {
  seeEverything();
  await buyFunds();
  await game.enterAs();
  const before = marked();
  await game.setTime('00:00');
  await game.pass(8000);
  const inOpenGame = marked();
  const seen = activities().filter(ActivityRedPoint.getFlog);
  await game.enterAs();
  expect([seen, activities().filter(ActivityRedPoint.getFlog)]).toEqual([activities(), []]);
  for (const id of seen) ActivityRedPoint.setFlog(id);
  expect(inOpenGame).toEqual(marked());
  // Some marks come back each day.
  expect(inOpenGame.length).toBeGreaterThan(before.length + 5);
});

test('an event whose reward was claimed is marked for the next one after a night without a connection', async () => {
  await showActivity(LOGIN_GIFTS);
  await game.tap('领取');
  await game.closeViews();
  expect(RedPointData.check(LOGIN_GIFTS)).toBe(0);
  game.server.game.drop();
  game.server.game.moveClock('00:00');
  await game.until(() => game.me().connection, 30_000);
  await game.pass(8000);
  game.takeErrors(CONNECTION_ENDED);
  expect(RedPointData.check(LOGIN_GIFTS)).toBe(1);
});

test('what opens at a new level is marked at once', async () => {
  await game.setLevel(5);
  const { jobTask, TeamTask, CrazyMoonTab1, MidaTouch } = EFuncType;
  const isMarked = () => [jobTask, TeamTask, CrazyMoonTab1, MidaTouch].map(RedPointData.check);
  expect(isMarked()).toEqual([0, 0, 0, 0]);
  setLevel(game.me(), 99);
  await game.pass(3000);
  expect([...isMarked(), BuildMgr.getBuild(EFuncType.SuperTask)?.red_point?.visible]).toEqual([1, 1, 1, 1, true]);
});

test('the last task or achievement marks the button of tasks until it is claimed, also when the answer comes late', async () => {
  const { dailyTasks, achievements } = game.me().record.kept as Record<string, Record<string, object>>;
  const lists = [
    { func: EFuncType.DailyTasks, rows: tables.ActiveTaskCfg, states: dailyTasks.value },
    { func: EFuncType.Achievement, rows: tables.AchieveCfg, states: achievements },
  ];
  const isMarked = () =>
    entrances()
      .find(({ name }) => name === '任务')!
      .hasRedPoint();
  const marks: boolean[] = [];
  const claimable = lists.map(
    ({ states }) => Object.entries(states).find(([, state]) => Number(state) === TaskState.Claimable)![0],
  );
  for (const { rows, states } of lists)
    for (const id of rows.keys()) Object.assign(states, { [id]: TaskState.Claimed });
  for (const [i, { func, states }] of lists.entries()) {
    Object.assign(states, { [claimable[i]]: TaskState.Claimable });
    await game.enterAs();
    marks.push(isMarked());
    await game.openFunction(func);
    game.delay('all', 1000);
    await game.tap('领取');
    await game.closeViews();
    await game.closeRewards();
    marks.push(isMarked());
    game.delay('all', 0);
  }
  expect(marks).toEqual([true, false, true, false]);
});

test.each([
  ['Shop', EFuncType.Shop],
  ['好友', EFuncType.Friend_Parent],
])('%s is marked at the level that opens it', async (button, func) => {
  const isMarked = () => entrances().some(({ name, hasRedPoint }) => name === button && hasRedPoint());
  const level = levelOfFunction(func);
  await game.setLevel(level - 1);
  // The buildings create their markers.
  await game.pass(3000);
  expect(isMarked()).toBe(false);
  setLevel(game.me(), level);
  await game.pass(3000);
  expect(isMarked()).toBe(true);
});

test('the seven-day targets are not marked when they are over', async () => {
  const marks: number[] = [];
  for (const days of [0, TARGET_EVENT_DAYS]) {
    await game.skipTime(days * DAY);
    marks.push(RedPointData.check(EFuncType.QiriTarget));
  }
  expect(marks).toEqual([1, 0]);
});
