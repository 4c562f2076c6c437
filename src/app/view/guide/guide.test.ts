import '#generated/views';
import { beforeEach, expect, test, vi } from 'vitest';
import { GuideData } from '#app/data/GuideData';
import { RoleData } from '#app/data/RoleData';
import { GuideModel } from '#app/model/GuideModel';
import { AView } from '#core/base/AView';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { R } from '#core/R';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock, downloads, Node } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { GuideId, GuideStartType, GuideStepBeginId, GuideType, GuideTypeEunm } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { PopEnum } from '#enums/view';
import { rows } from '../../../../tests/rows';
import { stage, tap, tapAt } from '../../../../tests/stage';
import { GuideConfig } from './GuideConfig';
import { GuideControll } from './GuideControll';
import type { Draft } from './GuideStep';
import { GuideStepMaker } from './GuideStepMaker';
import { GuideView } from './GuideView';
import type { ViewName } from './viewNames';

const { checkGuideCondi, closeView, openView, returnView, talk, touchUnPopView, touchView } = GuideStepMaker;

/** What the client sent: "+5" a step begun, "5" one finished, "?" a progress request. */
const sent: string[] = [];
vi.spyOn(ServiceBuilder, 'sendMessage').mockImplementation(({ protocol, smallGuide, type, largeGuide }) => {
  if (protocol === ProtoDef.onGuideStep) sent.push('?');
  else if (protocol === ProtoDef.SkipLargeGuide) sent.push(`skip ${largeGuide}`);
  else if (protocol === ProtoDef.GuideUploadStep) sent.push(`${type === 1 ? '+' : ''}${Number(smallGuide) - FIRST}`);
  return true;
});
GuideModel.register();
/** No picture arrives here, and a guide is patient while files load. */
const loading = vi.spyOn(downloads, 'count', 'get').mockReturnValue(0);

/** The guide under test bears a real name, and has steps of its own. */
const GUIDE = GuideId.Guild;
const FIRST = GuideStepBeginId.Guild;
const row = (offset: number, look: object) => ({ id: FIRST + offset, guideId: GUIDE, guideNum: 1, shade: 1, ...look });
const POINTS = { showFinger: 1, effect: 1 };

function start(steps: Draft[], looks: Record<number, object> = {}, guideType = GuideType.Force): void {
  GuideConfig.stepDatas = new Map();
  for (const step of steps) GuideConfig.setStep('Guild', step);
  rows('GuideCfg', { id: GUIDE, guideType, startType: GuideStartType.Level, end: 999, show: 1 });
  const offsets = steps.flatMap(({ offset, type }) => (offset === undefined ? [] : [{ offset, type }]));
  const look = (type: GuideTypeEunm) => (type === GuideTypeEunm.Talk ? { showStory: 1 } : POINTS);
  rows('GuideStepCfg', ...offsets.map(({ offset, type }) => row(offset, looks[offset] ?? look(type))));
  GuideControll.toGuide(GUIDE);
}

/** A view with one button, which may open the next view. */
class Room extends AView {
  readonly door = this.addChild(new Node().resize(100, 80).moveTo(300, 600));
  taps = 0;
  constructor(override $viewName: ViewName) {
    super();
    this.resize(750, 1334);
    this.door.on('click', this, () => this.taps++);
  }
}
function open(name: ViewName): Room {
  const room = new Room(name);
  room.open(new ViewInfo('', undefined, PopEnum.Full, 0));
  return room;
}
const BESIDE = [60, 200] as const;
const current = () => GuideControll.getCurrStep()?.offset;
const rest = () => clock.tick(2000);

beforeEach(() => {
  GuideControll.clear();
  GuideData.clear();
  ViewMgr.close(true);
  stage.resize(750, 1334);
  sent.length = 0;
  RoleData.level = 1;
});

test('guides through a dialogue and several views to the next guide, and reports each step', () => {
  start([closeView(), talk(0), touchView(5, 'ItemTips', 'door'), touchUnPopView(10, 'AwardTips', 'door')]);
  rest();
  tapAt(...BESIDE);
  // Nothing is pointed at yet: another touch must not pass over the step.
  tapAt(...BESIDE);
  expect(current()).toBe(5);
  const first = open('ItemTips');
  rest();
  tapAt(...BESIDE);
  tap(first.door);
  expect([first.taps, current()]).toEqual([1, 5]);
  const second = open('AwardTips');
  rest();
  expect(current()).toBe(10);
  ViewMgr.history(second);
  expect(GuideControll.isGuiding).toBe(false);
  expect(sent).toEqual(['+0', '0', '+5', '5', '+10', '10', '?']);
});

test('a forced guide blocks every touch outside its target, also after a resize', () => {
  const room = open('ItemTips');
  const other = room.addChild(new Node().resize(750, 200).moveTo(0, 900));
  let touched = 0;
  other.on('click', other, () => touched++);
  start([touchUnPopView(0, 'ItemTips', 'door')]);
  rest();
  tap(other);
  room.door.y = 1150;
  stage.resize(750, 1500);
  tap(room.door);
  expect([touched, room.taps]).toEqual([0, 1]);
});

test('a forced touch may miss a small target by a little, also below the figure that speaks', () => {
  const room = open('ItemTips');
  room.door.resize(60, 40).moveTo(300, 1100);
  start([touchUnPopView(0, 'ItemTips', 'door')], { 0: { ...POINTS, showStory: 1 } });
  rest();
  tapAt(330, 1145);
  expect(room.taps).toBe(1);
});

test.each([
  ['the target', 100, 80],
  ['a corner of a large target', 240, 160],
])('a floating button over %s moves aside until the target is touched', (_, width, height) => {
  const room = open('ItemTips');
  room.door.resize(width, height);
  const floating = R.app.topLayer.addChild(new Node().resize(90, 90).moveTo(310, 600));
  floating.mouseEnabled = true;
  start([touchUnPopView(0, 'ItemTips', 'door'), talk(5)]);
  rest();
  tap(room.door);
  expect([room.taps, floating.active]).toEqual([1, false]);
  room.doGuideStep('next');
  expect([current(), floating.active]).toEqual([5, true]);
  floating.destroy();
});

test.each<[string, readonly [x: number, y: number], number | undefined]>([
  ['on', [330, 610], 5],
  // It reaches from 600 to 640.
  ['that only just misses', [330, 645], 5],
  ['beside', BESIDE, undefined],
])('an optional guide continues after a touch %s its small target, and ends otherwise', (_, place, step) => {
  const room = open('ItemTips');
  room.door.resize(60, 40);
  start([touchUnPopView(0, 'ItemTips', 'door'), talk(5)], {}, GuideType.UnForce);
  rest();
  tapAt(...place);
  room.doGuideStep('next');
  expect(current()).toBe(step);
});

test('pauses while another view is on top, and restarts the step', () => {
  open('ItemTips');
  start([talk(0), touchView(5, 'ItemTips', 'door'), talk(10, 'AwardTips')]);
  rest();
  tapAt(...BESIDE);
  const other = open('HeroMainView');
  expect([GuideControll.isPauseGuide(), GuideView.guideView?.visible]).toEqual([true, false]);
  ViewMgr.history(other);
  expect([GuideControll.isPauseGuide(), current()]).toEqual([false, 5]);
  expect(sent).toEqual(['0', '+5', '0', '+5']);
});

test('after a window above it has closed, the naming window is not opened once more', () => {
  const post = vi.spyOn(R, 'notifyView');
  start([openView(0, EEvent.NameRole, 'NameRoleView'), talk(5)]);
  const naming = open('NameRoleView');
  ViewMgr.history(open('HeroMainView'));
  expect(post.mock.calls.filter(([name]) => name === EEvent.NameRole)).toHaveLength(1);
  post.mockRestore();
  ViewMgr.history(naming);
  expect(current()).toBe(5);
});

test('skips optional steps and steps that are already done', () => {
  start([talk(0), talk(5), { ...openView(10, EEvent.NameRole, 'NameRoleView'), isDone: () => true }, talk(15)]);
  GuideControll.jumpGuideStep(GUIDE, FIRST + 5);
  expect([current(), ViewMgr.isNoPopView]).toEqual([15, true]);
  expect(sent).toEqual(['0', '+5', '5', '+10', '10', '+15']);
  GuideControll.clear();
  expect(GuideConfig.getStepsByGuideId(GUIDE)!.some(({ isJump }) => isJump)).toBe(false);
});

test('a guide that needs an empty screen waits until the last view has closed', () => {
  const room = open('ItemTips');
  start([checkGuideCondi(), talk(0)]);
  expect([GuideControll.isGuiding, sent]).toEqual([false, []]);
  ViewMgr.history(room);
  expect(sent).toEqual(['?']);
});

test('messages that a battle delays are sent at its end at the latest', () => {
  const held = GuideStepBeginId.BattleHandle + 45;
  const battle = open('BattleView');
  start([{ ...talk(held - FIRST), uiView: 'BattleView' }]);
  rest();
  tapAt(...BESIDE);
  expect(current()).toBe(held - FIRST);
  ViewMgr.history(battle);
  rest();
  tapAt(...BESIDE);
  expect(current()).toBe(undefined);
});

test.each([
  ['the target goes away', (room: Room) => room.door.resize(0, 0)],
  ['a touch on it has no effect', (room: Room) => tap(room.door)],
])('a forced guide ends when %s, starts once more, and then lets the player be', (_, breakOff) => {
  const room = open('ItemTips');
  start([touchUnPopView(0, 'ItemTips', 'door')]);
  clock.tick(20_000);
  expect(current()).toBe(0);
  breakOff(room);
  clock.tick(7000);
  expect(GuideControll.isGuiding).toBe(false);
  sent.length = 0;
  ViewMgr.history(room);
  expect([sent, GuideData.isGuideIdFinsh(GUIDE)]).toEqual([['?'], false]);
  GuideControll.toGuide(GUIDE);
  clock.tick(7000);
  expect([GuideControll.isGuiding, GuideData.isGuideIdFinsh(GUIDE)]).toEqual([false, true]);
});

test.each([
  { what: 'target', step: touchUnPopView(0, 'ItemTips', 'door') },
  { what: 'back button', step: returnView(0, 'ItemTips') },
])('a guide whose $what is missing waits for slow files, but not for good', ({ step }) => {
  open('ItemTips').door.resize(0, 0);
  loading.mockReturnValue(1);
  start([step]);
  clock.tick(30_000);
  expect(GuideControll.isGuiding).toBe(true);
  clock.tick(40_000);
  expect(GuideControll.isGuiding).toBe(false);
  loading.mockReturnValue(0);
});

test('the finger stays on a target that is hidden for a moment, and leaves one that its view takes back', () => {
  const room = open('ItemTips');
  start([touchUnPopView(0, 'ItemTips', 'door')]);
  rest();
  tap(room.door);
  room.door.visible = false;
  rest();
  expect(GuideView.isPointing).toBe(true);
  Object.assign(room, { door: null });
  // What the touch has bought is about to open.
  ViewMgr.preViewUrl.set('', room.viewInfo!);
  rest();
  expect(GuideView.isPointing).toBe(true);
  ViewMgr.preViewUrl.clear();
  rest();
  expect(GuideView.isPointing).toBe(false);
});

test('the skip button ends the whole guide', () => {
  start([talk(0), talk(5)]);
  clock.tick(3100);
  tap(stage.find('lab_skip')!);
  expect(sent).toEqual([`skip ${GUIDE}`, '?']);
  expect(GuideData.isGuideIdFinsh(GUIDE)).toBe(true);
});

test('progress lost with the connection is sent again, and input is unlocked in any case', () => {
  GuideControll.limitHandle(true);
  GuideControll.checkGuide();
  ServiceBuilder.notifyModel(ProtoDef.onTryLine, {});
  const room = open('ItemTips');
  tap(room.door);
  clock.tick(5100);
  tap(room.door);
  ServiceBuilder.notifyModel(ProtoDef.onGuideStep, { largeGuide: [], smallGuide: [] });
  ServiceBuilder.notifyModel(ProtoDef.onTryLine, {});
  expect([sent, room.taps]).toEqual([['?', '?'], 1]);
});
