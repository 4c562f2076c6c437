import { expect, test, vi } from 'vitest';
import { checkHeroBagCapacity } from '#app/data/hero/room';
import { RedPointData } from '#app/data/RedPointData';
import { RoleData } from '#app/data/RoleData';
import { TotemData } from '#app/data/TotemData';
import { VipData } from '#app/data/VipData';
import { RoleModel } from '#app/model/RoleModel';
import { GuideControll } from '#app/view/guide/GuideControll';
import { GameConst } from '#client/GameConst';
import { CSocket } from '#core/net/CSocket';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { GuideId } from '#enums/guide';
import { MainBtnType } from '#enums/MainEnums';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { VipTaskState } from '#enums/vip';
import { heroesOf } from '../server/game/features/heroes';
import { roomOf } from '../server/game/features/heroRoom';
import { totemsOf } from '../server/game/features/totem';
import { addVipExp } from '../server/game/features/vip';
import { pay } from '../server/game/goods';
import { PlayerAction, recordAction } from '../server/game/playerActions';
import { taskRoadOf } from '../server/game/taskRoad';
import { tables } from '../server/tables';
import { Refusal } from '../server/tables/errors';
import { diamonds, give } from '../server/tables/give';
import { skip } from './quiet/time';
import * as game from './quietGame';
import { changeRow } from './rows';

game.useGame();

const cellOf = (taskId: number) =>
  game.findAll('VipTask')[VipData.getTasks().findIndex(task => task.taskId === taskId)];
const stateOf = (taskId: number) => VipData.getTasks().find(task => task.taskId === taskId)?.state;

/** The sample player is VIP 5, has not claimed levels 4 and 5, and lacks two tasks of group 3. */
const GOLD_DUNGEON_TASK = 304;
const IDLE_TASK = 306;

async function openVip(): Promise<void> {
  await game.tap('m_pVipBtn');
  await game.see('VipView');
  await game.pass(500);
}

async function openTasks(): Promise<void> {
  R.notifyView(EEvent.VipTaskView);
  await game.see('VipTaskView');
  await game.pass(500);
}

async function closePrize(): Promise<void> {
  await game.see('AwardTips');
  await game.pass(1500);
  await game.tap('确定');
  await game.miss('AwardTips');
}

test('level rewards are claimed once each, the selection moves on, and the red point goes out', async () => {
  await game.setGoods(diamonds(0));
  expect(game.sees('redPoint', 'm_pVipBtn')).toBe(true);
  await openVip();
  expect([game.sees('1200/2000'), RedPointData.check(EFuncType.Vip)]).toEqual([true, 1]);
  for (const _ of [4, 5]) {
    await game.doubleTap('领取');
    await closePrize();
  }
  expect(game.sent(ProtoDef.DrawVipRew)).toEqual([{ level: 4 }, { level: 5 }]);
  expect([game.owned(diamonds(0)), game.sees('btn_claim'), RedPointData.check(EFuncType.Vip)]).toEqual([900, false, 0]);

  await game.tap('VIP6');
  await game.tap('领取');
  expect([game.toasts.at(-1), game.sent(ProtoDef.DrawVipRew).length]).toEqual(['VIP等级不足', 2]);
});

test('without payments the VIP tab offers neither a recharge nor the month card', async () => {
  const isPay = vi.spyOn(GameConst, 'isPay').mockReturnValue(false);
  await openVip();
  expect([game.sees('btn_charge'), game.sees('box_card'), game.sees('btn_claim')]).toEqual([false, false, true]);
  isPay.mockRestore();
});

test('a rise over two levels opens one window, and the log shows gains and spending', async () => {
  addVipExp(game.me(), 2400);
  await game.see('VipLevelUp');
  expect([game.textOf('lbl_old'), game.textOf('lbl_heading'), RoleData.vipLv]).toEqual(['VIP5', 'VIP7特权', 7]);
  await game.closeViews();
  pay(game.me(), [give(RoleAttrEnum.Vip, 500)]);
  R.notifyView(EEvent.VipExpLogView);
  await game.see('vip商店消耗');
  expect(['-500', '3100', '+2400', '充值'].map(text => game.sees(text))).toEqual([true, true, true, true]);
  expect(RoleData.vipLv).toBe(7);
});

test('a full hero bag points to the VIP levels, and the next one makes room at once', async () => {
  const free = roomOf(game.me()).num - heroesOf(game.me()).length;
  expect([checkHeroBagCapacity(free, false), checkHeroBagCapacity(free + 1)]).toEqual([false, true]);
  await game.tap('提升VIP');
  await game.see(/英雄背包增加\d+个空位/);
  addVipExp(game.me(), 800);
  await game.see('VipLevelUp');
  expect([checkHeroBagCapacity(free + 5, false), checkHeroBagCapacity(free + 6, false)]).toEqual([false, true]);
});

test('a level that falls again before its window opens shows none, and blocks no later one', async () => {
  const pushLevel = (vipLevel: number) =>
    game.me().push(ProtoDef.VipDataUpdate, { vipLevel, vipExp: 0, msgRewardState: [] });
  pushLevel(6);
  pushLevel(4);
  await game.pass(2000);
  expect([game.sees('VipLevelUp'), RoleData.vipLv]).toEqual([false, 4]);
  pushLevel(5);
  await game.see('VipLevelUp');
});

test("the player's actions finish tasks, and the group reward unlocks the next group without losing progress", async () => {
  await game.setGoods(diamonds(0));
  await openTasks();
  await game.tap('btn_group');
  expect(game.sent(ProtoDef.RecTaskGroupRewResp)).toEqual([]);
  await game.doubleTap('领取', cellOf(301));
  await closePrize();
  expect([stateOf(301), RoleData.vipExp, game.owned(diamonds(0))]).toEqual([VipTaskState.Got, 1220, 60]);

  await game.tap('前往', cellOf(GOLD_DUNGEON_TASK));
  await game.see('DailyMainView');
  await game.closeViews();
  recordAction(game.me(), PlayerAction.Win, { detail: 61 });
  recordAction(game.me(), PlayerAction.CollectIdle);
  await game.pass(200);
  expect([stateOf(GOLD_DUNGEON_TASK), stateOf(IDLE_TASK)]).toEqual([VipTaskState.Go, VipTaskState.Get]);
  recordAction(game.me(), PlayerAction.Win, { detail: 60 });

  await openTasks();
  await game.doubleTap('btn_group');
  await closePrize();
  // Three tasks of 60 diamonds, and the group's 300.
  expect([game.textOf('lbl_round'), RoleData.vipExp, game.owned(diamonds(0))]).toEqual(['第4章', 1320, 480]);
  expect(game.sees('提升英雄等级(100/100)/并且 拥有六星英雄(2/2)')).toBe(true);
});

test('the road closes with the last group, and only once everything is claimed', async () => {
  const ids = [601, 602, 603, 604, 605, 606];
  Object.assign(taskRoadOf(game.me()), { group: 6, states: Object.fromEntries(ids.map(id => [id, VipTaskState.Got])) });
  await openTasks();
  expect(VipData.isOpenTask()).toBe(true);
  await game.tap('领取');
  await closePrize();
  await game.tap('领取');
  expect([VipData.isOpenTask(), game.sent(ProtoDef.RecTaskGroupRewResp).length]).toEqual([false, 1]);
});

test.each([
  ['Vip_LvUp', IDLE_TASK, 3, 'HangUpDrop'],
  ['Vip_HangUpPass', 501, 5, 'HangUpSureView'],
  ['Vip_HeroLvUp', 604, 6, 'HeroMainView'],
] as const)('a task without a jump starts the guide %s', async (guide, taskId, group, destination) => {
  taskRoadOf(game.me()).group = group;
  await openTasks();
  await game.tap('前往', cellOf(taskId));
  expect(GuideControll.isGuideStep(GuideId[guide])).toBe(true);
  // A player waits for a screen's entrance before following the finger.
  do await game.pass(1500);
  while (await game.obeyGuide());
  expect([game.topView(), game.sent(ProtoDef.onHeroUpgrade).length]).toEqual([
    destination,
    Number(guide === 'Vip_HeroLvUp'),
  ]);
});

test.each([
  [206, 2, ['MatrixView']],
  [403, 4, ['HeroComposeView', 'HeroMainView']],
  [603, 6, ['HeroBag2']],
])('task %i, for heroes with more stars, leads to where there are some', async (taskId, group, destinations) => {
  taskRoadOf(game.me()).group = group;
  // Without heroes on the server's side, the task is open whatever the sample player owns.
  heroesOf(game.me()).length = 0;
  const seen: unknown[] = [];
  // The go button of a task with two goals takes turns between the ways to them.
  for (const _ of destinations) {
    await openTasks();
    await game.tap('前往', cellOf(taskId));
    do await game.pass(1500);
    while (await game.obeyGuide());
    seen.push(destinations.find(destination => game.sees(destination)));
    await game.closeViews();
  }
  expect(seen.sort()).toEqual(destinations);
});

test('a task may name a guide that opens a text and ends with it', async () => {
  changeRow('VIPTaskCfg', IDLE_TASK, { guideId: [GuideId.Vip_HeroStar] });
  await openTasks();
  await game.tap('前往', cellOf(IDLE_TASK));
  await game.see('GameRulesView');
  expect(GuideControll.isGuideStep(GuideId.Vip_HeroStar)).toBe(true);
  ViewMgr.history();
  await game.miss('GameRulesView');
  expect([GuideControll.isGuideStep(GuideId.Vip_HeroStar), game.topView()]).toEqual([false, 'VipTaskView']);
});

test('the VIP guide leads to the task tab, claims a task and leaves the player there', async () => {
  await game.setLevel(5);
  await game.closeViews();
  await game.resetGuide(GuideId.Vip);
  await game.followGuide(GuideId.Vip);
  expect([game.sent(ProtoDef.DrawVipTaskRew), game.topView()]).toEqual([[{ taskId: 301 }], 'ActivityMainView']);
});

test('the second group of tasks brings the guide to the task road of the campaign', async () => {
  await game.setLevel(5);
  await game.closeViews();
  taskRoadOf(game.me()).group = 2;
  await game.enterAs();
  await game.resetGuide(GuideId.TaskRoad);
  await game.followGuide(GuideId.TaskRoad);
  expect([game.sent(ProtoDef.DrawVipTaskRew), game.sees('VipTaskView')]).toEqual([[{ taskId: 201 }], false]);
});

test('that guide leads past the claim where no task is ready', async () => {
  await game.setLevel(5);
  await game.closeViews();
  const road = taskRoadOf(game.me());
  road.group = 2;
  for (const { id, group } of tables.VIPTaskCfg.values()) if (group === 2) road.states[id] = VipTaskState.Got;
  await game.resetGuide(GuideId.TaskRoad);
  await game.followGuide(GuideId.TaskRoad);
  expect([game.sent(ProtoDef.DrawVipTaskRew), game.sees('VipTaskView')]).toEqual([[], false]);
});

test('a totem that wakes at a new level reaches the client at once', async () => {
  const sleeping = [...tables.TotemUpCfg.values()].filter(({ level, vipCon }) => level === 0 && vipCon < 1);
  const { totem, lvCon } = sleeping.reduce((a, b) => (b.lvCon > a.lvCon ? b : a));
  const isAwake = () => TotemData.data?.some(({ id }) => id === totem);
  await game.setLevel(lvCon - 1);
  totemsOf(game.me()).length = 0;
  await game.enterAs(game.me().record.openId);
  expect(isAwake()).toBeFalsy();
  await game.setLevel(lvCon);
  await game.until(isAwake);
});

test('the reward for time online waits for its time, also across a login, and is paid once', async () => {
  await game.skipTime(20 * 60);
  const onRole = vi.spyOn(RoleModel, 'onRoleInfo');
  await game.enterAs(game.me().record.openId);
  // As after a connection that broke between the role and the login's answer: the role comes twice.
  RoleData.curLoginTime = 0;
  RoleModel.onRoleInfo(onRole.mock.lastCall![0]);
  RoleData.initCurLoginTime();
  R.notifyView(EEvent.VipActMainView);
  await game.see(/^00:(09|10):\d\d$/);
  expect(RedPointData.check(EFuncType.Vip_Act)).toBe(0);
  await game.skipTime(10 * 60);
  await game.pass(1000);
  expect(RedPointData.check(EFuncType.Vip_Act)).toBe(1);
  await game.doubleTap('btn_claim');
  await game.miss('VipActMainView');
  expect([RoleData.vipExp, RedPointData.check(EFuncType.Vip_Act)]).toEqual([1260, 0]);
});

test('the reward for time online does not count the hour that a phone has slept', async () => {
  R.notifyView(EEvent.MeunSelect, { btnType: MainBtnType.Battle });
  R.notifyView(EEvent.VipActMainView);
  await game.see(/^00:29:\d\d$/);
  game.server.game.drop();
  await game.until(() => !CSocket.ins.isConnected());
  skip(3_600_000);
  await game.reconnect();
  expect(game.sees(/^00:29:\d\d$/)).toBe(true);
  // As it woke, the phone had marked the button.
  await game.miss('m_funRedPoint', 'list_top');
});

test('the server refuses invalid requests', async () => {
  const { client } = await game.joinAs('bob');
  await client.ask(ProtoDef.DrawVipTaskRew, { taskId: 301 });
  const answers = [
    await client.ask(ProtoDef.DrawVipRew, { level: 0 }),
    await client.ask(ProtoDef.DrawVipRew, { level: 1 }),
    await client.ask(ProtoDef.DrawVipRew, { level: 6 }),
    await client.ask(ProtoDef.DrawVipTaskRew, { taskId: 101 }),
    await client.ask(ProtoDef.DrawVipTaskRew, { taskId: 301 }),
    await client.ask(ProtoDef.DrawVipTaskRew, { taskId: IDLE_TASK }),
    await client.ask(ProtoDef.RecTaskGroupRewResp, {}),
    await client.ask(ProtoDef.onVipExpGet, {}),
  ];
  const { BadRequest, Received, NotReached } = Refusal;
  const errors = [BadRequest, Received, NotReached, BadRequest, Received, NotReached, NotReached, NotReached];
  expect(answers).toEqual(errors.map(error => ({ error })));
});

test.each([
  ['', 1, true],
  ['', 0, false],
  ['other,HERE', 2, true],
  ['other', 2, false],
  ['other,HERE', 3, false],
  ['other', 3, true],
  ['HERE', 4, false],
])('a table row for the platforms "%s" in mode %i is shown: %s', (place, mode, isShown) => {
  expect(VipData.checkPlace(place.replace('HERE', GameConst.platform), mode)).toBe(isShown);
});
