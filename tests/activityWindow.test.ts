import { beforeEach, expect, test } from 'vitest';
import type { BaseList } from '#app/components/base/BaseList';
import { ActivityCtrl } from '#app/controllers/ActivityCtrl';
import { ActivityData } from '#app/data/ActivityData';
import { ActivityRedHandler } from '#app/data/ActivityRedHandler';
import { ActivityRedPoint } from '#app/data/ActivityRedPoint';
import { ActivityTimer } from '#app/data/ActivityTimer';
import { RedPointData } from '#app/data/RedPointData';
import { ActivityDefinition } from '#app/manager/activity/ActivityDefinition';
import { ServerMgr } from '#app/manager/ServerMgr';
import { ActivityBase } from '#app/view/activity/ActivityBase';
import type { AView } from '#core/base/AView';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { classes, files, Label } from '#engine';
import { EAcButtonPos, EActivityType, EActRedType, EActTimeType } from '#enums/activity';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { BusinessActivity } from '#formats/messages/activities';
import { type Cfg, records } from '#formats/records';
import { addTestRow } from '../server/game/addTestRow';
import { DAY } from '../server/game/time/calendar';
import { tables } from '../server/tables';
import * as game from './quietGame';
import { rows } from './rows';

game.useGame();

// --- Two made-up kinds: one with a page, one with a pop-up -----------------------------------

const PAGE_KIND = EActivityType.LimitGift;
const POP_KIND = EActivityType.CrazyMoon;
const PAGE = 'test/Page' as SkinEnum;
const BUTTON = 900;

const requested: number[] = [];

/** Like most real pages, it reads its activity only when it is created. */
class TestPage extends ActivityBase {
  private readonly clock = new Label();

  protected override onCreate(): void {
    this.addChild(Object.assign(new Label(), { text: `page ${this.activityId}` }));
    this.addChild(this.clock);
    this.runTimer();
  }

  protected override getTimeLabel(): Label {
    return this.clock;
  }
}

beforeEach(() => {
  requested.length = 0;
  classes.add('TestPage', TestPage);
  files.addScenes({ [PathMgr.getAppSkin(PAGE)]: { type: 'TestPage', props: { width: 750, height: 1037 } } });
  const configTable = 'LoadRewardsCfg';
  ActivityDefinition.addKind(PAGE_KIND, { baseSkin: PAGE, configTable, requestData: id => requested.push(id) });
  ActivityDefinition.addKind(POP_KIND, { baseSkin: SkinEnum.VipLog, configTable, popPanel: true });
  ActivityRedHandler.addHandler(POP_KIND, () => false);
});

interface Setup extends Partial<Cfg<'BusActCfg'>> {
  id: number;
  /** Seconds from now. */
  starts?: number;
  ends?: number;
  hasRedPoint?: boolean;
}

function recordOf({ id, starts = -10, ends = DAY, hasRedPoint = false }: Setup): BusinessActivity {
  const now = TimeUtils.getServerTime();
  return { activityId: id, num: 1, startTime: now + starts, endTime: now + ends, hasRedPoint };
}

/** Sends activities as templates under one button, and lists them. */
async function list(...setups: Setup[]): Promise<void> {
  const row = (table: 'BusActCfg' | 'LoadRewardsCfg', cells: object) =>
    JSON.stringify(Object.values({ ...records[table], ...cells }));
  const activities = setups.map(({ starts, ends, hasRedPoint, ...cells }) =>
    row('BusActCfg', { name: `act ${cells.id}`, type: PAGE_KIND, showType: 1, funType: BUTTON, ...cells }),
  );
  rows('BusActShowTypeCfg', ...[PAGE_KIND, POP_KIND].map(type => ({ id: type, type, showType: 1 })));
  rows('MainUiBtnTempalte', { id: BUTTON, pos: EAcButtonPos.Top2, solo: 1, btn: 'gift.png' });
  game.me().push(ProtoDef.ActivityTemplateReq, {
    data: [
      { name: 'BusActCfg', data: [...activities, 'no JSON'] },
      { name: 'LoadRewardsCfg', data: setups.map(({ id }) => row('LoadRewardsCfg', { id, busActId: id, num: 1 })) },
    ],
  });
  for (const { activityId } of ActivityData.getActivityList().filter(each => each.activityId > 6_000_000))
    game.me().push(ProtoDef.CloseActivityResp, { activityId });
  for (const setup of setups) game.me().push(ProtoDef.OpenActivityResp, { activity: recordOf(setup) });
  await game.pass(300);
}

async function openWindow(): Promise<void> {
  await game.tap('box', 'list_top2');
  await game.see('TestPage');
  await game.pass(300);
}

const tabNames = () => game.findAll('m_lblName').map(node => (node as Label).text);

// --- Buttons ---------------------------------------------------------------------------------

test.each<[string, Setup[], number[]]>([
  [
    'the later end',
    [
      { id: 1, ends: 100 },
      { id: 2, ends: 200 },
    ],
    [2],
  ],
  ['the lower id on equal ends', [{ id: 1 }, { id: 2 }], [1]],
  [
    'a later one that has not started',
    [
      { id: 1, ends: 100 },
      { id: 2, starts: 50, ends: 200 },
    ],
    [2],
  ],
  [
    'not an earlier one that has not started',
    [
      { id: 1, starts: 50, ends: 200 },
      { id: 2, ends: 100 },
    ],
    [2],
  ],
  ['nothing for a kind that nobody added', [{ id: 100_001 }], []],
  ['nothing after the end', [{ id: 1, ends: -1 }], []],
])('the button of several activities stands for %s', async (_, setups, ids) => {
  await list(...setups);
  expect(ActivityData.getButtonsByPos(EAcButtonPos.Top2).map(({ activityId }) => activityId)).toEqual(ids);
});

test('a button takes its red point from open functions only', async () => {
  const isRed = () => ActivityData.getButtonsByPos(EAcButtonPos.Top2)[0].redPoint;
  rows('MainUiBtnTempalte', { id: BUTTON, pos: EAcButtonPos.Top2, solo: 1, funId: [EFuncType.Charge, EFuncType.Vip] });
  expect(isRed()).toBe(true);
  rows('FunctionOpenCfg', { functionId: EFuncType.Charge, defaultBtn: 1 }, { functionId: EFuncType.Vip });
  expect(isRed()).toBe(false);
});

test('a button takes no red point from an activity that has not started: its tab is not there yet', async () => {
  const red = EActRedType.LogicAndLogin;
  for (const starts of [50, -10]) {
    await list({ id: 1 }, { id: 2, starts, red });
    expect(ActivityData.getButtonsByPos(EAcButtonPos.Top2)[0].redPoint).toBe(starts < 0);
  }
});

test('the guide to strength can be a tab', async () => {
  rows('MainUiBtnTempalte', { id: BUTTON, pos: EAcButtonPos.Top2, solo: 1, funId: [EFuncType.Stronger] });
  R.notifyView(EEvent.Activity_OpenView, ActivityData.getButtonsByPos(EAcButtonPos.Top2)[0]);
  await game.see('StrongerView');
});

// --- The window ------------------------------------------------------------------------------

test('a template may write its numbers as text', async () => {
  const asText = { type: `${PAGE_KIND}`, funType: `${BUTTON}` } as object;
  await list({ id: 1, ...asText }, { id: 2, ...asText });
  await openWindow();
  ActivityCtrl.openActViewByActId(2);
  await game.see('page 2');
  expect(game.findAll('ActivityMainView').length).toBe(1);
});

test('a red button opens on the first red tab, asks once, and the tab stays seen for the day', async () => {
  await list({ id: 1, order: 5 }, { id: 2, order: 9, red: EActRedType.LogicAndLogin }, { id: 3, order: 2 });
  expect(RedPointData.check(EFuncType.ThresHold)).toBe(1);
  await openWindow();
  expect([tabNames(), game.sees('page 2'), requested]).toEqual([['act 3', 'act 1', 'act 2'], true, [2]]);
  expect([RedPointData.check(2), RedPointData.check(EFuncType.ThresHold)]).toEqual([0, 0]);

  const account = game.me().record.openId;
  await game.enterAs('somebody else');
  expect(ActivityRedPoint.getFlog(2)).toBe(false);
  await game.enterAs(account);
  expect(ActivityRedPoint.getFlog(2)).toBe(true);
  await game.skipTime(DAY);
  await game.enterAs(account);
  expect(ActivityRedPoint.getFlog(2)).toBe(false);
});

test("the server's flag lights an activity until its tab is shown", async () => {
  await list({ id: 1, red: EActRedType.FristLogin });
  expect(RedPointData.check(1)).toBe(0);
  game.me().push(ProtoDef.RedPointResp, { activityId: 1, num: 1 });
  await game.until(() => RedPointData.check(1) === 1);
  await openWindow();
  expect(RedPointData.check(1)).toBe(0);
});

test('two activities of one kind never share a page, and a jump reuses the open window', async () => {
  await list({ id: 1 }, { id: 2 });
  await openWindow();
  await game.tap('act 2');
  await game.see('page 2');
  ActivityCtrl.openActViewByIdAndType([77, 1], PAGE_KIND);
  await game.see('page 1');
  expect([game.findAll('ActivityMainView').length, ViewMgr.panels.length, requested]).toEqual([1, 0, [1, 2, 1]]);
});

test('a pop-up tab opens at each selection and jump, and the window returns to the tab before', async () => {
  await list({ id: 1 }, { id: 2 }, { id: 3, type: POP_KIND });
  await openWindow();
  const tap = () => game.tap('act 3');
  for (const choose of [tap, tap, () => ActivityCtrl.openActViewByActId(3)]) {
    await choose();
    await game.see('VipLog');
    ViewMgr.history();
    await game.pass(300);
    expect([game.sees('page 1'), requested.at(-1)]).toEqual([true, 1]);
  }
  await game.tap('act 3');
  await game.see('VipLog');
  ActivityCtrl.openActViewByActId(3);
  await game.pass(600);
  expect([game.topView(), ViewMgr.panels.length]).toEqual(['VipLog', 1]);
});

test('the selected tab is in sight again when a window above has closed', async () => {
  await list(...Array.from({ length: 9 }, (_, i) => ({ id: i + 1, order: i })));
  await openWindow();
  const { scrollBar } = await game.see<BaseList>('list_tab');
  scrollBar.value = scrollBar.max;
  await game.miss('act 1');
  R.notifyView(EEvent.Tips, {});
  await game.see('InfoDialog');
  ViewMgr.history();
  await game.see('act 1');
});

test('a tab is removed when its time ends or the server closes it, and the last one closes the window', async () => {
  await list({ id: 1, ends: 5 }, { id: 2, ends: DAY + 3661 });
  await openWindow();
  await game.see('page 2');
  expect([tabNames(), game.sees(/^1天 01:00:5\d$/)]).toEqual([['act 2'], true]);
  game.me().push(ProtoDef.CloseActivityResp, { activityId: 2 });
  await game.miss('ActivityMainView');
});

test('selecting a tab whose activity has ended returns to the running ones', async () => {
  await list({ id: 1, order: 1 }, { id: 2, order: 2 });
  await openWindow();
  game.me().push(ProtoDef.CloseActivityResp, { activityId: 2 });
  await game.pass(300);
  await game.tap('act 2');
  await game.miss('act 2');
  expect([game.toasts, tabNames(), game.sees('page 1')]).toEqual([['活动已结束'], ['act 1'], true]);
});

test('an activity that begins gets its tab when the open window builds its tabs anew', async () => {
  await list({ id: 1, order: 2 });
  await openWindow();
  await list({ id: 1, order: 2 }, { id: 2, order: 1 });
  expect([tabNames(), game.sees('page 1')]).toEqual([['act 1'], true]);
  R.notifyView(EEvent.UpdateActivityMainTab);
  await game.see('page 2');
  expect(tabNames()).toEqual(['act 2', 'act 1']);
});

test('a jump to a locked function shows the reason and opens nothing', async () => {
  await list({ id: 1, starts: 100 });
  expect([ActivityCtrl.openActViewByActId(1), ActivityCtrl.openActViewByIdAndType([], POP_KIND)]).toEqual([
    false,
    false,
  ]);
  expect([game.toasts.length, game.topView()]).toEqual([2, undefined]);
});

test("a jump by interface posts the jump row's notification for the first open activity", async () => {
  await list({ id: 1, starts: 100 }, { id: 2 });
  const tasks = Number(EEvent.VipTaskView);
  rows('InterfaceIdCfg', { id: 5, interfaceId: tasks });
  const params = { type: 2 };
  // Without a row of that id, the id itself is the notification.
  for (const interfaceId of [5, tasks]) {
    expect(ActivityCtrl.openActViewByInterfaceId([1, 2], interfaceId, params)).toBe(true);
    const view = (await game.see('VipTaskView')) as AView;
    expect([view.viewInfo?.data, params]).toEqual([{ type: 2, activityId: 2 }, { type: 2 }]);
    await game.closeViews();
  }
  expect(ActivityCtrl.openActViewByInterfaceId([1], 5)).toBe(false);
});

// --- Time ------------------------------------------------------------------------------------

test('the client opens and closes an activity of the first days, and follows a prolongation', async () => {
  const first: Setup = { id: 1, time: { type: EActTimeType.FromCreation }, starts: 3, ends: 6 };
  await list(first);
  expect(game.sees('box', 'list_top2')).toBe(false);
  await game.see('box', 'list_top2');
  game.me().push(ProtoDef.OpenActivityResp, { activity: recordOf({ ...first, starts: 0, ends: 8 }) });
  await game.pass(6000);
  expect(ActivityData.getActivityData(1)).not.toBeNull();
  await game.miss('box', 'list_top2');
  expect([ActivityData.getActivityData(1), ActivityTimer.TimerRuning]).toEqual([null, false]);
});

test("an activity of the first days outlasts a device's date that was set back", async () => {
  await list({ id: 1, time: { type: EActTimeType.FromCreation } });
  await game.see('box', 'list_top2');
  // Until the next heartbeat, the server's time follows the device.
  TimeUtils.ServerTimeStamp += DAY * 1000;
  await game.pass(2000);
  ServerMgr.beat();
  await game.pass(2000);
  expect(game.sees('box', 'list_top2')).toBe(true);
});

test('the server closes a period and opens the next one', async () => {
  const id = 6_001_900;
  const periodNow = () => ActivityData.getActivityData(id)?.num;
  addTestRow('BusActCfg', { id, time: { type: EActTimeType.Repeating, days: 1, every: 2, periods: 2 } });
  const seen = [];
  for (const days of [0, 1, 1, 2]) {
    await game.skipTime(days * DAY);
    await game.pass(2000);
    seen.push(periodNow());
  }
  (tables.BusActCfg as Map<unknown, unknown>).delete(id);
  expect(seen).toEqual([1, undefined, 2, 1]);
});

test('the calendar lists running events first, and only those lead somewhere', async () => {
  await game.setTime('20:30');
  R.notifyView(EEvent.ActivityNoticeView);
  await game.see('ActivityNoticeItem');
  await game.pass(500);
  expect(game.findAll('openTime').map(node => (node as Label).text)).toEqual([
    '20:00~22:00',
    '12:00~12:06',
    '00:00~02:00',
  ]);
  expect(game.findAll('stateBtn').map(button => button.mouseEnabled)).toEqual([true, false, false]);
  await game.tap('checkBtn');
  await game.see(/讨伐首领/);
});
