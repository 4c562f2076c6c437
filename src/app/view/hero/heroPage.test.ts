import { MsgTips } from '#app/components/pop/MsgTips';
import { CSocket } from '#core/net/CSocket';
import '#generated/views';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { HeroCtrl } from '#app/controllers/HeroCtrl';
import { HeroData } from '#app/data/HeroData';
import { ItemData } from '#app/data/ItemData';
import { RoleData } from '#app/data/RoleData';
import { HeroModel } from '#app/model/HeroModel';
import { ComScene } from '#app/scene/ComScene';
import { GameConst } from '#client/GameConst';
import { RequestGuard } from '#core/net/RequestGuard';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock, DESIGN, middleOf, type Node } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { changeRow } from '../../../../tests/rows';
import { stage, tap, touch } from '../../../../tests/stage';
import { createHeroInfoInstance } from '../../data/hero/HeroInfo';
import { HeroPowerUpComp } from './comp/HeroPowerUpComp';
import type { HeroMainView } from './HeroMainView';

/** Three heroes of five stars. The last one's next level has to be broken through. */
const WARRIOR = 1;
const MAGE = 2;
const READY = 3;
const CARDS = { [WARRIOR]: [1_160_105, 5], [MAGE]: [2_460_105, 3], [READY]: [3_360_105, 20] };
const SPIRIT = 11007;

/** Levels that were requested and not answered yet. */
const asked: number[] = [];
const shownToasts: string[] = [];
const posted = vi.spyOn(R, 'notifyView');
vi.spyOn(console, 'error').mockImplementation(() => {});
vi.spyOn(ServiceBuilder, 'newClazz').mockImplementation(protocol => ({ protocol }));
vi.spyOn(CSocket.ins, 'isConnected').mockReturnValue(true);
vi.spyOn(CSocket.ins, 'sendData').mockImplementation((id, message) => {
  if (id === ProtoDef.onHeroUpgrade) asked.push(message.heroCode as number);
});
vi.spyOn(MsgTips, 'tipsError').mockImplementation(text => shownToasts.push(text));
vi.spyOn(MsgTips, 'tipsInfo').mockImplementation(text => shownToasts.push(text));
HeroCtrl.register();
HeroModel.register();

beforeEach(() => {
  for (const data of [HeroData, RoleData, ItemData]) data.clear();
  RoleData.level = 60;
  setGold(1e9);
  ItemData.addProp([{ propId: SPIRIT, propCode: 1, num: 1e9, overDueTime: 0, isLock: 0, sendRname: '' }]);
  const heroes = Object.entries(CARDS).map(([id, [cardId, level]]) => ({
    ...createHeroInfoInstance(),
    id: Number(id),
    cardId,
    level,
  }));
  HeroData.addHero(heroes);
  HeroData.heroTujianRewardData = {};
  asked.length = shownToasts.length = 0;
});
afterEach(() => {
  touch.leave();
  ServiceBuilder.notifyProtoHandler(ProtoDef.onConnectedClose);
  RequestGuard.onCaughtUp();
  ViewMgr.close(true);
});

const setGold = (num: number) => RoleData.parseProp([{ id: RoleAttrEnum.Gold, num }]);
const shown = () => ViewMgr.view as HeroMainView;
const hero = (id: number) => HeroData.getHeroById(id)!;
const powerGain = () => R.app.topLayer.children.find(each => each instanceof HeroPowerUpComp) as HeroPowerUpComp;
const count = (name: string) => posted.mock.calls.filter(call => call[0] === name).length;

function open(id: number): HeroMainView {
  const arrHeroInfo = [WARRIOR, MAGE, READY].map(hero);
  R.notifyView(EEvent.HeroMainView, { cardIndex: arrHeroInfo.indexOf(hero(id)), teamType: 0, arrHeroInfo });
  clock.tick(1000);
  posted.mockClear();
  return shown();
}

/** The server grants all levels that were requested. It pushes the changed hero before each reply. */
function answer(): void {
  for (const heroCode of asked.splice(0)) {
    const heroLv = hero(heroCode).level + 1;
    ServiceBuilder.notifyProtoHandler(ProtoDef.onUpdateHero, { hero: [{ ...hero(heroCode), level: heroLv }] });
    ServiceBuilder.notifyProtoHandler(ProtoDef.onHeroUpgrade, { heroCode, heroLv });
  }
}

function press(node: Node): void {
  const { x, y } = middleOf(node);
  touch.down(x, y);
}

test('a tap requests one level; a mouse that only moves over the button requests none', () => {
  const { upgradeView, lbl_level } = open(WARRIOR);
  const { x, y } = upgradeView.upBtn.toStage(20, 20);
  touch.move(x, y);
  touch.move(x, y - 200);
  expect(asked).toEqual([]);
  tap(upgradeView.upBtn);
  touch.move(x, y);
  touch.move(x, y - 200);
  expect(asked).toEqual([WARRIOR]);
  answer();
  expect([lbl_level.text, count(EEvent.HeroPowerUpComp), count(EEvent.HeroLvUpEff)]).toEqual(['6/20', 1, 1]);
  ViewMgr.history();
  expect(count(HeroNav.refreshHeroBag)).toBe(1);
});

test.each([
  ['slips off the button', 5, 100, 1],
  ['taps beside it', -5, 0, 1],
  ['swipes from beside it', -5, 100, 0],
])('a finger that %s: from %i, by %i, it requests %i levels', (_, x, distance, levels) => {
  const { upBtn } = open(WARRIOR).upgradeView;
  const from = upBtn.toStage(x, upBtn.height / 2);
  touch.down(from.x, from.y);
  touch.move(from.x - distance, from.y);
  touch.up(from.x - distance, from.y);
  expect(asked).toHaveLength(levels);
});

test.each([1170, 1624, 1334])('on a stage %i high, a gain of power shows where the page shows the power', height => {
  stage.resize(stage.width, height);
  GameConst.sizeRatio = height / stage.width;
  const { com_power } = open(WARRIOR);
  HeroPowerUpComp.Show(hero(WARRIOR), { ...hero(WARRIOR), level: 6 });
  clock.tick(20);
  const [own, shown] = [com_power, powerGain().img_bg].map(node => node.toStage(0, node.height / 2).y);
  expect(Math.abs(own - shown)).toBeLessThan(5);
  clock.tick(3000);
});

test('a window that opens pushes a gain of power to the top, away from its buttons', () => {
  const { upgradeView } = open(READY);
  HeroPowerUpComp.Show(hero(READY), { ...hero(READY), level: 21 });
  tap(upgradeView.upBtn);
  clock.tick(1000);
  expect(powerGain().img_bg.toStage().y).toBe(powerGain().y);
  clock.tick(3000);
});

test('on a higher stage the figure stays as large as its frame', () => {
  const sizeOn = (height: number) => {
    stage.resize(stage.width, height);
    open(WARRIOR);
    const { verticalSize } = ComScene.cameraByKey('HeroMainView');
    ViewMgr.close(true);
    return height / verticalSize;
  };
  const size = sizeOn(DESIGN.height);
  expect(sizeOn(1624)).toBeCloseTo(size);
  stage.resize(stage.width, DESIGN.height);
});

test('holding the button requests the next level after each reply, until a breakthrough is needed', () => {
  const { upgradeView } = open(WARRIOR);
  press(upgradeView.upBtn);
  clock.tick(900);
  expect(asked).toEqual([]);
  clock.tick(500);
  expect(asked).toEqual([WARRIOR]);
  for (let i = 0; i < 30; i++) {
    answer();
    clock.tick(50);
  }
  expect([hero(WARRIOR).level, asked]).toEqual([20, []]);
  // Several levels in a moment share one light.
  expect(count(EEvent.HeroLvUpEff)).toBeLessThan(8);
});

test('a hold ends when it opens a window, even if the finger stays on the button', () => {
  setGold(0);
  const { upgradeView } = open(WARRIOR);
  press(upgradeView.upBtn);
  clock.tick(3000);
  expect(count(EEvent.ResItemTips)).toBe(1);
  setGold(1e9);
  clock.tick(3000);
  expect([asked, count(EEvent.ResItemTips)]).toEqual([[], 1]);
});

test('a missing material is shown in red at once', () => {
  const { upgradeView } = open(WARRIOR);
  const { color } = upgradeView.lbl_cost1;
  setGold(0);
  R.notifyView(EEvent.onPropertyUpdate, {});
  expect(upgradeView.lbl_cost1.color).not.toBe(color);
  expect(upgradeView.lbl_cost2.color).toBe(color);
});

test('a breakthrough has its own window, and its result is shown', () => {
  const { upgradeView } = open(READY);
  ItemData.addProp([{ propId: 11008, propCode: 2, num: 1e6, overDueTime: 0, isLock: 0, sendRname: '' }]);
  tap(upgradeView.upBtn);
  clock.tick(1000);
  expect([asked, shown().$viewName]).toEqual([[], 'HeroTuPoView']);
  const offer = ViewMgr.view as unknown as { btn_sure: Node; lbl_levelOld: { text: string } };
  expect(offer.lbl_levelOld.text).toBe('20');
  tap(offer.btn_sure);
  answer();
  clock.tick(1000);
  expect([hero(READY).level, shown().$viewName]).toEqual([21, 'HeroUpgradeTipsView']);
  const [, growth] = posted.mock.calls.find(([name]) => name === EEvent.HeroUpgradeTipsView)!;
  expect(growth).toMatchObject({ type: 0, lv_old: 20, lv_new: 40, skill_type: 1 });
  tap((ViewMgr.view as unknown as { com_skillOld: Node }).com_skillOld);
  clock.tick(1000);
  expect((ViewMgr.view as unknown as { lbl_kind: { text: string } }).lbl_kind.text).toBe('【被动】');
  ViewMgr.history();
  expect(count(EEvent.HeroPowerUpComp)).toBe(0);
  ViewMgr.history();
  expect(count(EEvent.HeroPowerUpComp)).toBe(1);
});

test('a breakthrough that costs nothing is requested, too', () => {
  hero(READY).level = 40;
  changeRow('HeroUpCfg', 41, { cost: [] });
  tap(open(READY).upgradeView.upBtn);
  clock.tick(1000);
  tap((ViewMgr.view as unknown as { btn_sure: Node }).btn_sure);
  expect(asked).toEqual([READY]);
});

test.each([
  [5, 3],
  [18, 2],
  [19, 1],
])('three quick taps at level %i request %i levels, and never the breakthrough', (level, levels) => {
  hero(WARRIOR).level = level;
  const view = open(WARRIOR);
  for (let i = 0; i < 3; i++) tap(view.upgradeView.upBtn);
  expect([asked.length, shown()]).toEqual([levels, view]);
});

test('a late reply about another hero shows nothing on the current one', () => {
  const view = open(WARRIOR);
  tap(view.upgradeView.upBtn);
  tap(view.btn_right);
  answer();
  expect([view.heroInfo!.id, hero(WARRIOR).level, count(EEvent.HeroLvUpEff)]).toEqual([MAGE, 6, 0]);
});

test('three quick taps show the hint to hold the button', () => {
  const { upgradeView } = open(WARRIOR);
  for (const visible of [false, false, true]) {
    tap(upgradeView.upBtn);
    clock.tick(100);
    expect(upgradeView.box_hint.visible).toBe(visible);
  }
  tap(upgradeView.upBtn);
  clock.tick(2600);
  expect(upgradeView.box_hint.visible).toBe(true);
  clock.tick(200);
  expect(upgradeView.box_hint.visible).toBe(false);
});

test('the arrows switch between heroes, and the page keeps its hero when others are removed', () => {
  const view = open(MAGE);
  const arrows = () => [view.btn_left.visible, view.btn_right.visible];
  const spend = (id: number) => ServiceBuilder.notifyModel(ProtoDef.onCostHero, { hero: [{ id }] });
  expect(arrows()).toEqual([true, true]);
  spend(WARRIOR);
  expect([view.heroInfo!.id, ...arrows()]).toEqual([MAGE, false, true]);
  spend(MAGE);
  expect([view.heroInfo!.id, ...arrows()]).toEqual([READY, false, false]);
  spend(READY);
  expect(ViewMgr.view).toBeNull();
});
