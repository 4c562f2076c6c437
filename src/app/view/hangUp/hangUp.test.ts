import { MsgTips } from '#app/components/pop/MsgTips';
import '#generated/views';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Battle3DMgr } from '#app/battle/scene/Battle3DMgr';
import { HangUpCtrl } from '#app/controllers/HangUpCtrl';
import { HangUpData, PassState } from '#app/data/HangUpData';
import { RoleData } from '#app/data/RoleData';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import { HangUpModel } from '#app/model/HangUpModel';
import { LoginModel } from '#app/model/LoginModel';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock, Skeleton } from '#engine';
import { serve, until } from '#engine/three/fixture';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { PanelType } from '#enums/view';
import { click } from '../../../../tests/click';
import { tap } from '../../../../tests/stage';
import { EHangUpFight, fightState } from './fightState';
import type { HangUpMap } from './HangUpMap';
import { HangUpPassTips } from './HangUpPassTips';
import type { HangUpReward } from './HangUpReward';
import { HangUpView } from './HangUpView';

const NOW = 1e12;
const sent: [ProtoDef, number?][] = [];
const shownToasts: string[] = [];
vi.spyOn(console, 'error').mockImplementation(() => {});
// No idle time passes while a test runs.
vi.spyOn(Date, 'now').mockReturnValue(NOW);
vi.spyOn(Battle3DMgr.getIns(), 'loadScene3d').mockImplementation(() => {});
vi.spyOn(ServiceBuilder, 'newClazz').mockImplementation(protocol => ({ protocol }));
vi.spyOn(ServiceBuilder, 'sendMessage').mockImplementation(({ protocol, mainLineId }) => {
  sent.push(mainLineId ? [protocol as ProtoDef, mainLineId as number] : [protocol as ProtoDef]);
  return true;
});
vi.spyOn(MsgTips, 'tipsError').mockImplementation(text => shownToasts.push(text));
vi.spyOn(MsgTips, 'tipsInfo').mockImplementation(text => shownToasts.push(text));
// Pictures are not there.
serve({});
HangUpCtrl.register();
HangUpModel.register();

beforeEach(() => {
  HangUpData.clear();
  RoleData.level = 60;
  TimeUtils.sync(NOW);
  sent.length = shownToasts.length = 0;
});
afterEach(() => {
  ViewMgr.close(true);
  R.app.menuLayer.destroyChildren();
});

interface Progress {
  frontier: number;
  idle?: number;
  most?: number;
  isPass?: boolean;
  seconds?: number;
}

function push({ frontier, idle = frontier, most = idle, isPass = false, seconds = 0 }: Progress): void {
  const stages = { mainLineId: frontier, hangUpId: idle, maxHangId: most, isPass };
  const earned = { rewardExpTime: NOW, accumulateSeconds: seconds, accumulateRewards: [] };
  HangUpModel.onHangUpInfo({ ...stages, ...earned, thresholdRewState: [] });
}

const { Fight, Next, Hanging, HangUp, Go, Lock } = EHangUpFight;

test.each<[string, Progress, number, EHangUpFight]>([
  ['the frontier is to be won', { frontier: 10_103 }, 10_103, Fight],
  ['the heroes follow to a new frontier', { frontier: 10_104, idle: 10_103 }, 10_103, Next],
  ['behind a lord the player chooses the next chapter', { frontier: 10_201, idle: 10_110 }, 10_110, Go],
  ['or has chosen it on the map already', { frontier: 10_201, idle: 10_110 }, 10_201, Next],
  ['heroes stay where they are', { frontier: 10_205, idle: 10_103, most: 10_205 }, 10_103, Hanging],
  ['and go wherever they were', { frontier: 10_205, idle: 10_103, most: 10_205 }, 10_108, HangUp],
  ['also back to a frontier that is to be won', { frontier: 10_205, idle: 10_103, most: 10_205 }, 10_205, Fight],
  ['a frontier may ask for a level', { frontier: 10_510 }, 10_510, Lock],
  ['all is won', { frontier: 10_510, isPass: true }, 10_510, Hanging],
])('%s', (_, state, selected, expected) => {
  RoleData.level = expected === Lock ? 1 : 60;
  push(state);
  HangUpData.selectId = selected;
  expect(EHangUpFight[fightState().state]).toBe(EHangUpFight[expected]);
});

test('after a victory the idle heroes move on automatically, with one request', () => {
  push({ frontier: 10_103 });
  const page = R.app.menuLayer.addChild(new HangUpView());
  clock.tick(50);
  sent.length = 0;
  push({ frontier: 10_104, idle: 10_103 });
  // A tap before the answer no longer offers the stage that is won.
  expect(page.fightButton.action).toBe(Next);
  R.notifyView(EEvent.refreshHu, { isReset: true });
  R.notifyView(EEvent.refreshHu);
  expect(sent.filter(([id]) => id === ProtoDef.onHangUp)).toEqual([[ProtoDef.onHangUp, 10_104]]);
  push({ frontier: 10_104 });
  expect(page.item3.myId).toBe(10_104);
  // The head goes there later, and then for good.
  expect(page.item3.icon.visible).toBe(false);
  clock.tick(5000);
  clock.tick(5000);
  expect([page.item2.icon.visible, page.item3.icon.visible]).toEqual([false, true]);
});

test('a figure also walks to the first stage of another chapter, before the head springs up there', () => {
  push({ frontier: 10_201, idle: 10_110 });
  const page = R.app.menuLayer.addChild(new HangUpView());
  clock.tick(5000);
  clock.tick(5000);
  const notify = vi.spyOn(R, 'notifyView');
  push({ frontier: 10_201 });
  clock.tick(1000);
  expect(notify).toHaveBeenCalledWith(EEvent.WalkMan, page.item9);
  expect([page.item0.icon.visible, page.item9.icon.visible]).toEqual([false, false]);
  clock.tick(5000);
  expect(page.item0.icon.visible).toBe(true);
  notify.mockRestore();
});

test('a server that declines the automatic move is asked once, and again by the button or after a reconnect', () => {
  const page = R.app.menuLayer.addChild(new HangUpView());
  const decline = () => {
    for (const seconds of [0, 0, 60]) push({ frontier: 10_104, idle: 10_103, seconds });
    return sent.filter(([id]) => id === ProtoDef.onHangUp).length;
  };
  expect(decline()).toBe(1);
  // Its picture, without which it does not rise, is not there.
  click(page.fightButton.btn_fight);
  expect(sent.at(-1)).toEqual([ProtoDef.onHangUp, 10_104]);
  expect(decline()).toBe(2);
  LoginModel.entries++;
  expect(decline()).toBe(3);
});

test.each([
  ['nothing is there yet', 0, []],
  ['a moment is too short', 4, []],
  ['from one unit on', 5, [[ProtoDef.onHangUpGiveCoin]]],
  ['a clock that runs ahead is no reason to refuse', -20, [[ProtoDef.onHangUpGiveCoin]]],
])('the idle chest gives: %s', (_, seconds, asked) => {
  push({ frontier: 10_103, seconds });
  const page = R.app.menuLayer.addChild(new HangUpView());
  clock.tick(50);
  PopUpMgr.addPopPanel(PanelType.HangUpPop);
  sent.length = 0;
  tap(page.rewardBox);
  expect(sent).toEqual(asked);
  expect(shownToasts).toHaveLength(seconds === 4 ? 1 : 0);
});

test('in a window that has grown the player sees the same stages as in a new one', () => {
  push({ frontier: 10_105 });
  const { stage, menuLayer } = R.app;
  const openPage = () => menuLayer.addChild(new HangUpView());
  const shownStages = (page: HangUpView) => {
    clock.tick(500);
    return Array.from({ length: 10 }, (_, i) => page[`item${i}` as 'item0'].alpha);
  };
  const page = openPage();
  const before = shownStages(page);
  stage.resize(750, 1747);
  page.onResize();
  const after = shownStages(page);
  expect(after).not.toEqual(before);
  expect(after).toEqual(shownStages(openPage()));
  stage.resize(750, 1334);
});

test.each([
  ['back to the stage that has left sight', 1820, true],
  ['nowhere for a player who looks elsewhere', 1334, false],
])('in a window that becomes lower the map scrolls %s', (_, height, scrolls) => {
  push({ frontier: 10_101 });
  const { stage, menuLayer } = R.app;
  stage.resize(750, height);
  const page = menuLayer.addChild(new HangUpView());
  clock.tick(500);
  // The upper end of the map. Only the higher window shows the first stage there.
  page.panMap.scrollBar.value = 0;
  stage.resize(750, 1170);
  page.fitStage();
  page.onResize();
  expect(page.panMap.scrollBar.value > 0).toBe(scrolls);
  stage.resize(750, 1334);
});

test('a full chest is announced once', () => {
  const queued = vi.spyOn(PopUpMgr, 'addPopPanel').mockImplementation(() => {});
  push({ frontier: 10_103, seconds: 43_200 });
  R.notifyView(EEvent.CheckHangUpReward);
  expect(queued).not.toHaveBeenCalled();
  push({ frontier: 10_103, seconds: 43_201 });
  HangUpData.isLimitByFirstCharge = false;
  for (let times = 0; times < 2; times++) R.notifyView(EEvent.CheckHangUpReward);
  expect(queued.mock.calls).toEqual([[PanelType.HangUpPop]]);
  queued.mockRestore();
});

test('a victory shows the new idle income if it has changed', () => {
  for (const frontier of [10_103, 10_104]) push({ frontier });
  const tips = R.app.menuLayer.addChild(new HangUpPassTips());
  tips.visible = false;
  clock.tick(50);
  const before = HangUpData.lastMainLine;
  const now = HangUpData.maxMainLine;
  const former = now.dropExp;
  now.dropExp = before.dropExp;
  R.notifyView(EEvent.HangUpPassTips);
  expect(tips.visible).toBe(false);
  now.dropExp = before.dropExp.map((entry, i) => (i === 1 ? { ...entry, num: 77_000 } : entry));
  R.notifyView(EEvent.HangUpPassTips);
  expect([tips.visible, tips.now2.text]).toEqual([true, '77000']);
  const arrows = () => [tips.arrow1, tips.arrow2, tips.arrow3].map(({ alpha }) => alpha);
  expect(arrows()).toEqual([0, 1, 0]);
  // Of what the new stage does not yield, there is only the former rate.
  now.dropExp = before.dropExp.slice(0, 2);
  R.notifyView(EEvent.HangUpPassTips);
  expect([tips.money33.visible, tips.now3.visible, arrows()]).toEqual([true, false, [0, 0, 0]]);
  clock.tick(4000);
  clock.tick(1000);
  expect(tips.visible).toBe(false);
  R.notifyView(EEvent.HangUpPassTips);
  R.notifyView(EEvent.IsGuiding, { isShow: false });
  expect(tips.visible).toBe(false);
  now.dropExp = former;
});

test('stage rewards are sorted: claimable ones first, claimed ones last', () => {
  push({ frontier: 10_201 });
  const rewards = HangUpData.passRewards;
  R.notifyView(EEvent.HangUpReward);
  clock.tick(1000);
  const view = ViewMgr.view as HangUpReward;
  const rows = () => (view.list.array as { id: number; state: PassState }[]).map(({ id, state }) => [id, state]);
  const [[first, state], [second]] = rows();
  expect(state).toBe(PassState.Ready);
  expect(view.canGetNode!.lbl_progress.text).toContain('1-10');
  sent.length = 0;
  tap(view.canGetNode!.getBtnNode);
  expect(sent).toEqual([[ProtoDef.ThresholdRewRecResp]]);
  HangUpModel.ThresholdRewRecResp({ thresholdRewState: { id: first, state: PassState.Claimed } });
  expect([rows()[0][0], rows().at(-1)]).toEqual([second, [first, PassState.Claimed]]);
  expect(rewards).toHaveLength(1);
  // The very last stage counts once it is won.
  push({ frontier: 10_510, isPass: true });
  clock.tick(1000);
  expect(view.canGetNode!.lbl_progress.text).toContain('5-10/');
});

test('the light round a stage reward that a battle has earned shows when the page returns', () => {
  push({ frontier: 10_103 });
  const page = R.app.menuLayer.addChild(new HangUpView());
  clock.tick(50);
  page.removeSelf();
  push({ frontier: 10_205 });
  R.notifyView(EEvent.refreshHu);
  R.app.menuLayer.addChild(page);
  clock.tick(50);
  const [icon] = page.HUReward.passIcons.children;
  expect(icon.children.some(child => child instanceof Skeleton)).toBe(true);
});

test('on the map only unlocked chapters can be selected, and a change of chapter asks first', async () => {
  push({ frontier: 10_204, idle: 10_110, most: 10_110 });
  R.notifyView(EEvent.HangUpMap, { hangUp: true });
  clock.tick(50);
  const map = (ViewMgr.view as unknown as { view: HangUpMap }).view;
  await until(() => map.world.visible);
  clock.tick(2000);
  const asked = vi.spyOn(R, 'notifyView');
  tap(map.clickBox_3.children[0]);
  expect([shownToasts, asked.mock.calls]).toEqual([['请通过上一个章节'], []]);
  tap(map.clickBox_2.children[0]);
  const [[name, question]] = asked.mock.calls as [string, { confirmHandler: () => void }][];
  expect([name, HangUpData.selectId]).toEqual([EEvent.Tips, 10_110]);
  question.confirmHandler();
  expect(HangUpData.selectId).toBe(10_204);
  expect(sent.at(-1)).toEqual([ProtoDef.onHangUp, 10_204]);
});
