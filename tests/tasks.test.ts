import { describe, expect, it, onTestFinished } from 'vitest';
import type { ARedPoint } from '#app/components/redPoint/RedPoint';
import { AchievementData } from '#app/data/AchievementData';
import { BootCampData } from '#app/data/BootCampData';
import { DailyTasksData } from '#app/data/DailyTasksData';
import { RedPointData } from '#app/data/RedPointData';
import { TaskFinishData } from '#app/data/TaskFinishData';
import { TaskFinishMgr } from '#app/manager/TaskFinishMgr';
import { GuideControll } from '#app/view/guide/GuideControll';
import type { ItemBox } from '#core/component/ItemBox';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { GuideId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { TaskState } from '#enums/tasks';
import { campaignOf } from '../server/game/features/campaign';
import { PlayerAction, recordAction, recordFight } from '../server/game/playerActions';
import { roleOf } from '../server/game/role';
import { tables } from '../server/tables';
import { Refusal } from '../server/tables/errors';
import { levelOfFunction } from '../server/tables/functions';
import { diamonds } from '../server/tables/give';
import * as game from './quietGame';
import { changeRow } from './rows';

game.useGame();

const idOf = (name: string): number => [...tables.ActiveTaskCfg.values()].find(row => row.name === name)!.id;
const stateOf = (name: string) => DailyTasksData.getTask(idOf(name))?.state;
const listed = (cell: string) => (game.findAll(cell) as ItemBox<{ id: number }>[]).sort((a, b) => a.index - b.index);

async function claim(within?: string): Promise<void> {
  await game.doubleTap('领取', within);
  await game.closeRewards();
}

describe('daily and weekly tasks', () => {
  it('announces a task that was really done, pays it once, and renews it at midnight under the open window', async () => {
    // The login's flag must outlast a check of the function with its tabs.
    R.notifyView(EEvent.RedCheck, { key: EFuncType.DailyTasks, isAll: true });
    await game.pass(3000);
    expect((game.findAll('ARedPoint') as ARedPoint[]).map(({ key }) => key)).toContain(EFuncType.DailyTasks);
    await game.tap('任务');
    await claim();
    await game.tap('前往');
    await game.tap('img_today');
    await game.see('完成今日签到  √', 'TaskFinishTips');
    await game.closeViews();

    await game.setGoods(diamonds(0));
    await game.tap('任务');
    await claim();
    expect([stateOf('登录游戏'), stateOf('完成今日签到')]).toEqual([TaskState.Claimed, TaskState.Claimed]);
    expect(game.sent(ProtoDef.RecActiveTaskRewResp)).toHaveLength(2);
    expect(game.texts('DailyTasksBox')).toEqual(expect.arrayContaining(['2/5', '未完成']));

    await game.setTime('00:00');
    await game.see('0/5', 'DailyTasksBox');
    expect([stateOf('登录游戏'), stateOf('完成今日签到')]).toEqual([TaskState.Claimable, TaskState.Open]);
    expect(DailyTasksData.getTask(idOf('本周登录5天'))?.num).toBe(2);
    await claim();
    expect(game.owned(diamonds(0))).toBe(10);
  });

  it('finishes the all-done task with the fifth claim, and survives a refused one', async () => {
    for (const action of [
      PlayerAction.SignIn,
      PlayerAction.GoldTouch,
      PlayerAction.QuickExplore,
      PlayerAction.SendHeart,
    ])
      recordAction(game.me(), action);
    await game.tap('任务');
    game.refuseNext(ProtoDef.RecActiveTaskRewResp);
    await game.tap('领取');
    for (let i = 0; i < 5; i++) await claim('list');
    await game.setGoods(diamonds(0));
    await claim('DailyTasksBox');
    expect([game.owned(diamonds(0)), game.sees('领取')]).toEqual([100, false]);
  });

  it('leaves the window on the way to the campaign, and nothing of the tasks after a logout', async () => {
    await game.tap('任务');
    await game.see('领取2次挂机奖励');
    await game.tap(
      '前往',
      listed('DailyTasksItem').find(cell => cell.itemData!.id === idOf('领取2次挂机奖励')),
    );
    await game.miss('DailyTasksView');
    await game.see('HangUpView');
    await game.logOut();
    expect([DailyTasksData.activeData, AchievementData.data, BootCampData.data]).toEqual([null, null, null]);
    await game.enterGame();
  });

  it('lists no fights whose button would lead to the finished campaign, but pays those that were fought', async () => {
    campaignOf(game.me()).isPass = true;
    await game.tap('任务');
    await game.see('领取2次挂机奖励');
    expect(game.sees('参加3场战斗')).toBe(false);
    expect(DailyTasksData.getTask(idOf('参加40场战斗'))?.state).toBe(TaskState.Open);
    for (let i = 0; i < 3; i++) recordFight(game.me(), BattleType.ARENA_DEFENCE1, true);
    await game.see('参加3场战斗  √', 'TaskFinishTips');
    await game.see('参加3场战斗', 'DailyTasksItem');
    expect(stateOf('参加3场战斗')).toBe(TaskState.Claimable);
  });

  it('leads whoever has claimed the daily fights on to the next one, from the weekly task', async () => {
    roleOf(game.me()).level = levelOfFunction(EFuncType.WeekTasks);
    for (let i = 0; i < 3; i++) recordFight(game.me(), BattleType.Main, true);
    await game.tap('任务');
    for (let i = 0; i < 2; i++) await claim('list');
    await game.tap('周常任务');
    await game.see('参加40场战斗');
    await game.tap(
      '前往',
      listed('DailyTasksItem').find(cell => cell.itemData!.id === idOf('参加40场战斗')),
    );
    await game.see('挑战', 'HangUpView');
    expect(game.topView()).toBeUndefined();
  });

  it('merges the tasks that one action advances, and ticks only the finished ones', async () => {
    await game.pass(2000);
    recordAction(game.me(), PlayerAction.Summon, { detail: EFuncType.NormalMatrix });
    const banner = game.texts(await game.see('TaskFinishTips')).join();
    expect(banner).toMatch(/进行1次普通召唤 +√.*【训练营】普通召唤5次\(1\/5\)/s);
    const weekly = TaskFinishData.getTaskData({ id: idOf('本周登录5天'), func: EFuncType.DailyTasks, state: 1 });
    expect(weekly.fName).toBe(tables.FunctionOpenCfg.get(EFuncType.WeekTasks)!.name);
  });

  it('holds a banner back while a battle runs', async () => {
    await game.tap('战役');
    await game.tap('挑战');
    await game.tap('挑战', 'HangUpSureView');
    await game.see('btnFight');
    recordAction(game.me(), PlayerAction.GoldTouch);
    await game.see('TaskFinishTips');
    await game.tap('btnFight');
    await game.see('BattleView');
    await game.pass(500);
    expect(game.sees('TaskFinishTips')).toBe(false);
    await game.skipBattle();
    await game.closeViews();
    await game.see('使用1次点金手  √', 'TaskFinishTips');
  });

  it('leaves a banner its time when a lesson begins, and drops the next one', async () => {
    recordAction(game.me(), PlayerAction.GoldTouch);
    await game.see('TaskFinishTips');
    GuideControll.toGuide(GuideId.PSP);
    await game.pass(500);
    expect([game.sees('点击继续'), game.sees('TaskFinishTips')]).toEqual([true, true]);
    await game.miss('TaskFinishTips');
    R.notifyView(EEvent.TaskFinishTips, { id: 1, func: EFuncType.Achievement, state: 1 });
    await game.pass(500);
    expect([game.sees('TaskFinishTips'), TaskFinishMgr.taskQueue]).toEqual([false, []]);
  });

  it('shows and pays the extra reward of the first activity that is open', async () => {
    const row = tables.ActiveTaskCfg.get(idOf('登录游戏'))!;
    const open = [...tables.BusActCfg.keys()].map(Number).filter(id => ports.activities.isOpen(id));
    const actRew = [1, ...open.slice(0, 2)].map((actId, i) => ({ actId, ...diamonds([1000, 200, 3000][i]) }));
    changeRow('ActiveTaskCfg', row.id, { actRew });
    Object.assign(row, { actRew });
    onTestFinished(() => void Object.assign(row, { actRew: [] }));
    await game.setGoods(diamonds(0));
    await game.tap('任务');
    await game.see('200', 'DailyTasksItem');
    await claim();
    expect(game.owned(diamonds(0))).toBe(210);
  });

  it('has a guide', async () => {
    await game.setLevel(4);
    await game.resetGuide(GuideId.DailyTask);
    await game.followGuide(GuideId.DailyTask);
    await game.see('DailyTasksView');
  });
});

it('replaces a claimed achievement by the next of its chain, and removes the last', async () => {
  const wins = () => AchievementData.data!.filter(({ id }) => Math.floor(id / 1000) === 29).map(({ id }) => id);
  recordFight(game.me(), BattleType.Main, true, 60);
  await game.tap('战役');
  await game.tap('成就');
  await game.see('AchievementListItem');
  expect(wins()).toEqual([29001]);
  while (game.sees('领取')) await claim();
  expect([wins(), RedPointData.check(EFuncType.Achievement)]).toEqual([[], 0]);
  const claims = game.sent(ProtoDef.onRecAchieveRewReq_1318001).map(({ id }) => id);
  expect(claims.filter(id => id > 29000)).toEqual([29001, 29002, 29003, 29004, 29005]);
});

it('leads through the claims of the boot camp tab by tab, and hides its button for good', async () => {
  for (const detail of [EFuncType.NormalMatrix, EFuncType.ClassMatrix])
    recordAction(game.me(), PlayerAction.Summon, { detail, amount: 20 });
  recordAction(game.me(), PlayerAction.Wish, { detail: EFuncType.CommonFountain, amount: 10 });
  recordAction(game.me(), PlayerAction.ForgeEquipment, { amount: 30 });
  await game.tap('训练营');
  await game.see('领取');
  while (game.sees('领取')) await claim();
  expect(BootCampData.getAllTasks().filter(({ state }) => state !== TaskState.Claimed)).toEqual([]);
  expect(game.sent(ProtoDef.onRecTrainRewReq_1319001)).toHaveLength(tables.TrainingCampCfg.size);
  await game.closeViews();
  await game.miss('训练营');
  await game.enterAs();
  await game.pass(3000);
  expect(game.sees('训练营')).toBe(false);
});

it('refuses claims that no client sends', async () => {
  const { client, player } = await game.joinAs('cheat');
  recordFight(player, BattleType.Main, true, 60);
  const cases = [
    [ProtoDef.RecActiveTaskRewResp, 7, Refusal.BadRequest],
    [ProtoDef.RecActiveTaskRewResp, idOf('完成5个日常任务'), Refusal.NotReached],
    [ProtoDef.RecActiveTaskRewResp, idOf('登录游戏'), undefined],
    [ProtoDef.RecActiveTaskRewResp, idOf('登录游戏'), Refusal.Received],
    [ProtoDef.onRecAchieveRewReq_1318001, 1001, Refusal.Received],
    [ProtoDef.onRecAchieveRewReq_1318001, 3002, Refusal.NotReached],
    [ProtoDef.onRecAchieveRewReq_1318001, 29005, Refusal.NotReached],
    [ProtoDef.onRecTrainRewReq_1319001, 400, Refusal.NotReached],
    [ProtoDef.onRecTrainRewReq_1319001, 100, undefined],
    [ProtoDef.onRecTrainRewReq_1319001, 100, Refusal.Received],
  ] as const;
  for (const [request, id, error] of cases)
    expect(((await client.ask(request, { id })) as { error?: number }).error, `${request} ${id}`).toBe(error);
});
