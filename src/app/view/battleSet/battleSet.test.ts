import { MsgTips } from '#app/components/pop/MsgTips';
import { getHeroPowerById } from '#app/data/hero/strength';
import '#generated/views';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BattleCtrl } from '#app/controllers/BattleCtrl';
import { ItemTipsCtrl } from '#app/controllers/ItemTipsCtrl';
import '#app/controllers/MineCtrl';
import { BattleSetData } from '#app/data/BattleSetData';
import { HeroData } from '#app/data/HeroData';
import { createHeroInfoInstance } from '#app/data/hero/HeroInfo';
import { RoleData } from '#app/data/RoleData';
import { TotemData } from '#app/data/TotemData';
import { FormationModel } from '#app/model/FormationModel';
import { TotemModel } from '#app/model/TotemModel';
import { C } from '#core/config/C';
import { CSocket } from '#core/net/CSocket';
import { RequestGuard } from '#core/net/RequestGuard';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock, middleOf, type Node } from '#engine';
import { BattleType } from '#enums/battle';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { stage, tap, touch } from '../../../../tests/stage';
import type { HaloFormation } from '../tips/HaloFormation';
import type { BattleSetView } from './BattleSetView';
import type { HeroEntry } from './comp/BattleSetItem';
import type { BattleSetOptions } from './Lineup';
import type { TotemSelectView } from './TotemSelectView';

const TOWER = FormationType.TOWER_ATK;
/** Eight heroes with their cards; the weaker they are the later they stand in the list. */
const CARDS = [1_160_105, 2_460_105, 3_360_105, 4_560_105, 5_160_105, 6_260_105, 1_260_105, 2_560_105];
const IDS = CARDS.map((_, i) => i + 1);

const sent: { protocol?: unknown; heroIds?: number[]; totemId?: number; id?: number }[] = [];
const shownToasts: string[] = [];
vi.spyOn(console, 'error').mockImplementation(() => {});
vi.spyOn(ServiceBuilder, 'newClazz').mockImplementation(protocol => ({ protocol }));
vi.spyOn(CSocket.ins, 'isConnected').mockReturnValue(true);
vi.spyOn(CSocket.ins, 'sendData').mockImplementation((_, message) => sent.push(message));
vi.spyOn(MsgTips, 'tipsError').mockImplementation(text => shownToasts.push(text));
vi.spyOn(MsgTips, 'tipsInfo').mockImplementation(text => shownToasts.push(text));
for (const part of [BattleCtrl, ItemTipsCtrl, FormationModel, TotemModel]) part.register();

beforeEach(() => {
  for (const data of [HeroData, RoleData, BattleSetData, TotemData]) data.clear();
  RoleData.level = 60;
  const heroes = CARDS.map((cardId, i) => ({ ...createHeroInfoInstance(), id: IDS[i], cardId, level: 100 - i }));
  HeroData.addHero(heroes);
  wake();
  TotemData.totemTopLevelId = 2;
  sent.length = shownToasts.length = 0;
});
afterEach(() => {
  touch.leave();
  ViewMgr.close(true);
});

const AWAKE = [3, 1].map((activeLv, i) => ({ id: i + 1, activeLv }));
const wake = () => ServiceBuilder.notifyModel(ProtoDef.onTotemListReq, { totems: AWAKE });
const answer = (heroIds: number[], formationId = TOWER) =>
  ServiceBuilder.notifyModel(ProtoDef.onFormationReq, { formationId, heroIds, totemId: 1 });

function open(team: number[], options: Partial<BattleSetOptions> = {}): BattleSetView {
  const { formationType = TOWER } = options;
  if (team.length) BattleSetData.setBattleSetData(formationType, team, 1);
  R.notifyView(EEvent.Battle_BattleSetView, { formationType, ...options });
  clock.tick(500);
  return ViewMgr.view as BattleSetView;
}
const cell = (view: BattleSetView, index: number) => view.list_item.getCell(index)!;

function drag(from: Node, to: Node | { x: number; y: number }): void {
  const start = middleOf(from);
  const end = 'width' in to ? middleOf(to) : { x: start.x + to.x, y: start.y + to.y };
  touch.down(start.x, start.y);
  touch.move((start.x + end.x) / 2, (start.y + end.y) / 2);
  touch.move(end.x, end.y);
  touch.up(end.x, end.y);
}
function restAndMove({ hero1, hero6, m_pSort }: BattleSetView): void {
  const resting = middleOf(hero1);
  touch.down(resting.x, resting.y);
  drag(m_pSort, hero6);
}

function closeUnderFinger({ hero2 }: BattleSetView): void {
  const { x, y } = middleOf(hero2);
  touch.down(x, y);
  ViewMgr.close(true);
  touch.move(50, 50);
  touch.up(50, 50);
}

test('an unknown formation is requested before the editor opens', () => {
  const view = open([]);
  expect([sent.map(({ protocol }) => protocol), view.list_item.array.length]).toEqual([[ProtoDef.onFormationReq], 0]);
  answer([1], FormationType.ARENA_DEF);
  expect([view.list_item.array.length, view.checkNoHeroSel()]).toEqual([0, undefined]);
  answer([0, 3, 99, 0, 0, 0]);
  expect([view.tempBattleSet, view.list_item.array.length]).toEqual([[0, 3, 0, 0, 0, 0], CARDS.length]);
});

test('taps add and remove heroes; a seventh does not fit', () => {
  const view = open([1, 0, 2]);
  expect(view.list_item.array.slice(0, 3)).toMatchObject([{ pos: 1 }, { pos: 3 }, { select: false }]);
  for (const index of [2, 3, 4, 5, 6]) tap(cell(view, index));
  expect(view.tempBattleSet).toEqual([1, 3, 2, 4, 5, 6]);
  tap(cell(view, 1));
  expect([view.tempBattleSet, view.hero3.lbl_pos.visible]).toEqual([[1, 3, 0, 4, 5, 6], true]);
  const power = Number(view.com_power.text);
  tap(view.hero1);
  expect(view.tempBattleSet[0]).toBe(0);
  expect(Number(view.com_power.text)).toBe(power - getHeroPowerById(1));
  expect(view.checkNoHeroSel()).toBe(false);
});

test('heroes who have gone, risen or come while another window was open leave the others in their places', () => {
  const view = open([1, 0, 2]);
  tap(cell(view, 4));
  HeroData.removeHeros([{ id: 2 }]);
  HeroData.addHero([{ ...HeroData.getHeroById(5)!, level: 150 }]);
  HeroData.addHero([{ ...createHeroInfoInstance(), id: 9, cardId: CARDS[0], level: 150 }]);
  view.onRefresh();
  const listed = view.list_item.array as HeroEntry[];
  expect(listed.map(({ data }) => data.id)).toEqual([1, 3, 4, 5, 6, 7, 8, 9]);
  expect([view.tempBattleSet, listed[3]]).toMatchObject([[1, 5, 0, 0, 0, 0], { pos: 2, level: 150 }]);
  expect(Number(view.com_power.text)).toBe(getHeroPowerById(1) + getHeroPowerById(5));
});

// Heroes 1 to 3 are a warrior, a mage and an archer.
test.each([
  ['a mage stays behind a warrior', [1, 0, 0, 2, 0, 0], true],
  ['a warrior behind a mage belongs in front', [2, 0, 0, 0, 0, 1], false],
  ['an archer gains nothing in the place of a mage', [2, 3, 0, 0, 0, 0], true],
  ['a single hero stays', [0, 2, 0, 0, 0, 0], true],
])('the guide moves a hero to the front only if they bear more: %s', (_, team, isStrong) => {
  expect(open(team).isFrontStrong()).toBe(isStrong);
});

test.each<[string, string, (view: BattleSetView) => void, number[]]>([
  ['onto another', 'change places', ({ hero1, hero2 }) => drag(hero1, hero2), [2, 1, 0, 0, 0, 0]],
  ['into an empty place', 'moves there', ({ hero1, hero6 }) => drag(hero1, hero6), [0, 2, 0, 0, 0, 1]],
  ['a little', 'is tapped', ({ hero1 }) => drag(hero1, { x: 15, y: 0 }), [0, 2, 0, 0, 0, 0]],
  ['about its own place', 'stays', ({ hero1 }) => drag(hero1, { x: 30, y: 0 }), [1, 2, 0, 0, 0, 0]],
  ['out of the formation', 'stays', ({ hero1, m_pSort }) => drag(hero1, m_pSort), [1, 2, 0, 0, 0, 0]],
  ['out of an empty place', 'is nobody', ({ hero5, hero1 }) => drag(hero5, hero1), [1, 2, 0, 0, 0, 0]],
  ['by nobody, while one finger rests there and another one moves,', 'stays', restAndMove, [1, 2, 0, 0, 0, 0]],
  ['while the window closes', 'stays', closeUnderFinger, [1, 2, 0, 0, 0, 0]],
  ['by its lens', 'stays', ({ img_see_0, hero6 }) => drag(img_see_0, hero6), [1, 2, 0, 0, 0, 0]],
])('a hero who is carried %s %s', (_, __, carry, team) => {
  const view = open([1, 2, 0, 0, 0, 0]);
  carry(view);
  expect(view.tempBattleSet).toEqual(team);
});

test('the fight starts after the server has saved the formation', () => {
  const cBack = vi.fn();
  const view = open([1, 2, 0, 0, 0, 0], { cBack });
  tap(view.hero2);
  tap(view.com_skip.box_check);
  tap(view.btnFight);
  expect(sent.at(-1)).toMatchObject({ protocol: ProtoDef.onFormationSave, heroIds: [1, 0, 0, 0, 0, 0], totemId: 1 });
  expect(BattleSetData.checkBattleSkip(BattleType.Tower)).toBe(true);
  ServiceBuilder.notifyProtoHandler(ProtoDef.onFormationSave, { formationId: TOWER, result: 1 });
  expect([shownToasts, BattleSetData.getBattleTeamData(TOWER).team]).toEqual([['布阵失败'], [1, 2, 0, 0, 0, 0]]);
  expect([cBack.mock.calls.length, ViewMgr.view]).toEqual([0, view]);
  tap(view.btnFight);
  ServiceBuilder.notifyProtoHandler(ProtoDef.onFormationSave, { formationId: TOWER, result: 0 });
  expect([cBack.mock.calls.length, ViewMgr.view]).toEqual([1, null]);
  expect(BattleSetData.getBattleTeamData(TOWER).team).toEqual([1, 0, 0, 0, 0, 0]);
});

test('the line-up stays in sight until the server has answered to the fight, whatever else is unanswered', () => {
  const isOldPicture = () => !stage.isNoticed(stage, Number.POSITIVE_INFINITY);
  const [fight, other] = [ProtoDef.onHangUpFight, ProtoDef.onHangUpGiveCoin];
  for (const request of [fight, other]) RequestGuard.add(request);
  RequestGuard.admit(other, true);
  const view = open([1, 0, 0, 0, 0, 0], { cBack: () => RequestGuard.admit(fight, true) });
  tap(view.btnFight);
  ServiceBuilder.notifyProtoHandler(ProtoDef.onFormationSave, { formationId: TOWER, result: 0 });
  expect([ViewMgr.view, isOldPicture()]).toEqual([null, true]);
  ServiceBuilder.notifyProtoHandler(fight, {});
  expect(isOldPicture()).toBe(false);
  ServiceBuilder.notifyProtoHandler(other, {});
});

test("a formation with only a totem can't fight", () => {
  const view = open([1]);
  tap(view.hero1);
  tap(view.btnFight);
  expect([shownToasts, sent]).toEqual([['至少1个英雄上阵'], []]);
});

test('an attack formation that was never saved starts as a copy of the defence', () => {
  BattleSetData.setBattleSetData(FormationType.ARENA_DEF, [4, 5], 2);
  const view = open([0, 0, 0, 0, 0, 0], { formationType: FormationType.ARENA_ATK });
  expect(view.tempBattleSet).toEqual([4, 5]);
});

// Alike in level, star and camp. The second one is stronger.
test.each([
  ['by their power', FormationType.TOWER_ATK, [2, 1]],
  ['by their power', FormationType.MINE_TEAM_WAR_DEF, [2, 1]],
  ['as they come', FormationType.MINE_WAR_ATK, [1, 2]],
  ['as they come', FormationType.MINE_WAR_SAVE, [1, 2]],
])('heroes that are alike are listed %s in formation %d', (_, formationType, order) => {
  HeroData.clear();
  HeroData.addHero(
    [1_160_105, 1_260_105].map((cardId, i) => ({ ...createHeroInfoInstance(), id: i + 1, cardId, level: 100 })),
  );
  const view = open([0, 0, 0, 0, 0, 0], { formationType });
  expect((view.list_item.array as HeroEntry[]).map(({ data }) => data.id)).toEqual(order);
});

test('a formation accepts only the heroes that its rules allow', () => {
  const view = open([1, 2], { formationType: FormationType.TEAM_COPY_SL_ATK });
  expect([view.tempBattleSet, view.list_item.array.length]).toEqual([[1, 0], 2]);
});

test('a totem is selected and removed, and the saved one is kept until the totems have loaded', () => {
  const view = open([1]);
  const choose = (index: number) => {
    tap(view.com_totem.img_frame);
    clock.tick(500);
    const { list_item } = ViewMgr.view as TotemSelectView;
    tap(list_item.getCell<Node & { btn_use: Node }>(index)!.btn_use);
    clock.tick(500);
    return view.com_totem.getCraftId();
  };
  expect([choose(0), choose(1)]).toEqual([0, 2]);
  expect(sent).toMatchObject([{ protocol: ProtoDef.onTotemRecordReq_1200006, id: 2 }]);
  ViewMgr.close(true);
  TotemData.clear();
  const { com_totem } = open([1]);
  expect([com_totem.getCraftId(), com_totem.lbl_lv.text]).toEqual([1, '']);
  wake();
  expect([com_totem.getCraftId(), com_totem.lbl_lv.text]).toEqual([1, '3']);
  expect(BattleSetData.getBattleTeamData(TOWER).craftId).toBe(1);
  // The picker leads to the totems, where it may rise.
  ServiceBuilder.notifyModel(ProtoDef.onUpTotemReq, { id: 1, activeLv: 4, passives: [] });
  expect(com_totem.lbl_lv.text).toBe('4');
});

test('six heroes activate the camp bonus, and a tap shows its values', () => {
  const view = open([1, 2, 3, 4, 5]);
  expect(view.com_halo.img_light.visible).toBe(false);
  tap(cell(view, 5));
  expect(view.com_halo.img_light.visible).toBe(true);
  tap(view.com_halo);
  clock.tick(500);
  const halo = ViewMgr.view as HaloFormation;
  const count = rowsOfType(1);
  expect([halo.box_attr.numChildren, halo.box_number.numChildren, halo.box_camp.numChildren]).toEqual([4, count, 6]);
});
const rowsOfType = (type: number) => Object.values(C.HeroHalosCfg).filter(row => row?.type === type).length;

test('a hero dragged past the end of a short formation leaves zeros in the gap', () => {
  const view = open([1]);
  view.onMoved(0, 3);
  expect(view.tempBattleSet).toStrictEqual([0, 0, 0, 1]);
  expect(BattleSetData.getBattleTeamData(TOWER).team).toEqual([1]);
});
