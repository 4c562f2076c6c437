import { expect, test } from 'vitest';
import { BattleSetData } from '#app/data/BattleSetData';
import { HeroChangeData } from '#app/data/HeroChangeData';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { EResHandlerType, HeroResolveData } from '#app/data/HeroResolveData';
import { AlbumState } from '#app/data/hero/album';
import { getHeroIdByCardId, getNameByCardId } from '#app/data/hero/cards';
import { getDiscussData } from '#app/data/hero/comments';
import { getFirstBagHeroes, getHeroBagData, getHeroByCardId, getHeroByTeam } from '#app/data/hero/lists';
import { getHeroPowerById } from '#app/data/hero/strength';
import type { HeroBagItem } from '#app/view/bag/verson2/HeroBagItem';
import type { HeroMainView } from '#app/view/hero/HeroMainView';
import { ComposeChoice } from '#app/view/heroCompose/ComposeChoice';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { BattleAttrType } from '#enums/battle';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Hero } from '#formats/messages/heroes';
import type { GItem } from '#formats/records';
import { findHero, heroesOf, pushHeroes, removeHeroes } from '../server/game/features/heroes';
import { withAutoResolve } from '../server/game/features/heroResolve';
import { seatOf } from '../server/game/fight/camps';
import { receive } from '../server/game/goods';
import { powerOfHero } from '../server/game/power';
import { roleOf } from '../server/game/role';
import { piecesOf } from '../server/game/warSpirits/pieces';
import { tables } from '../server/tables';
import { Refusal } from '../server/tables/errors';
import { diamonds, gold, hero as heroCard, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { refusals } from '../server/tables/stars';
import * as game from './quietGame';

game.useGame();

const LEADER = 1160110;
const SPARE_TEN = 1260210;
const MAGE = 1460105;
const onCard = (cardId: number) => heroesOf(game.me()).filter(hero => hero.cardId === cardId);
const dust = (num: number) => prop(Item.VoidDust, num);

async function tapCard(cell: string, cardId: number, nth = 0): Promise<void> {
  await game.see(cell);
  const cells = game.findAll(cell) as unknown as { itemData: { cardId?: number; heroData?: { cardId: number } } }[];
  const found = cells.filter(({ itemData }) => (itemData.heroData ?? itemData).cardId === cardId);
  await game.tap(found[nth] as never);
}

async function openComposeTab(hero: HeroInfo): Promise<void> {
  const funcType = EFuncType.HeroHeCheng;
  R.notifyView(EEvent.HeroMainView, { cardIndex: 0, teamType: 0, funcType, arrHeroInfo: [hero] });
  await game.pass(1500);
}

/** Fills a slot with heroes that its picker offers. */
async function pick(slot: string, count: number, first = 0): Promise<void> {
  await game.tap(slot);
  await game.see('HCSelectMaterialItem');
  for (let i = first; i < first + count; i++) await game.tap(game.findAll('HCSelectMaterialItem')[i]);
  await game.tap('确定');
}

async function openAltar(funType?: EFuncType): Promise<void> {
  R.notifyView(EEvent.HeroResolveView, { funType });
  await game.pass(1500);
}

async function openLeader(funcType?: EFuncType): Promise<void> {
  R.notifyView(EEvent.HeroMainView, {
    cardIndex: 0,
    teamType: 0,
    funcType,
    arrHeroInfo: getHeroByCardId(LEADER),
  });
  await game.pass(1500);
}

/** Gives a hero levels, a crystal and gear, so that every part of a refund counts. */
async function invest(cardId: number): Promise<void> {
  const [hero] = onCard(cardId);
  const [churingaId] = tables.ChuringaCfg.keys();
  Object.assign(hero, { level: 47, crisId: 3, churingaId, equipId: [...onCard(LEADER)[0].equipId] });
  pushHeroes(game.me(), [hero]);
  await game.pass(100);
}

/** Expects that an action pays out exactly what the open preview lists. */
async function expectPreviewPaid(act: () => Promise<void>): Promise<void> {
  const list = (await game.see('list', ViewMgr.view!)) as unknown as { array: GItem[] };
  const preview = list.array.map(item => ({ ...item, before: game.owned(item) }));
  expect(preview.map(({ attr }) => attr)).toEqual(expect.arrayContaining([RoleAttrEnum.Equip, RoleAttrEnum.Gold]));
  ViewMgr.history();
  await act();
  await game.pass(1000);
  const { awards, itemList } = ViewMgr.view!.viewInfo!.data as { awards?: unknown[]; itemList?: unknown[] };
  expect(preview.map(item => game.owned(item) - item.before)).toEqual(preview.map(({ num }) => num));
  expect(awards ?? itemList).toHaveLength(preview.length);
}

test('a star-up takes the shown price and the chosen heroes, and opens a talent slot', async () => {
  await game.setGoods(gold(600_000));
  const [{ id }] = onCard(LEADER);
  await openLeader(EFuncType.HeroUpStar);
  await game.tap('btn_upStar');
  expect(game.toasts).toEqual(['2号位材料不足']);
  await pick('com_heroMaterial_2', 1);
  // The choice outlasts a look at another tab.
  await game.tap('装备');
  await game.tap('觉醒');
  const count = heroesOf(game.me()).length;
  await game.doubleTap('btn_upStar');
  await game.see('HeroUpgradeTipsView');
  expect([game.owned(gold(0)), count - heroesOf(game.me()).length, HeroData.getHeroById(id)!.star]).toEqual([
    100_000, 3, 11,
  ]);

  await game.pass(1000);
  ViewMgr.history();
  await game.tap('培养');
  await game.tap('天赋');
  await game.tap('激活');
  await game.until(() => HeroData.getHeroById(id)!.skillIds[0] === 1);
  const [hero] = onCard(LEADER + 1);
  expect(powerOfHero(game.me(), hero)).toBe(getHeroPowerById(id));
  const crit = (skillIds: number[]) =>
    seatOf(game.me(), { ...hero, skillIds }, 1).attributes?.[BattleAttrType.CRIT_CHANCE] ?? 0;
  expect(crit([1]) - crit([0])).toBe(800);
});

/** The page also holds another hero, to turn to before the answer. */
async function prepareSlowStarUp() {
  await game.setGoods(gold(600_000));
  const [hero] = getHeroByCardId(LEADER);
  const arrHeroInfo = [hero, getHeroByCardId(SPARE_TEN).at(-1)!];
  R.notifyView(EEvent.HeroMainView, { cardIndex: 0, teamType: 0, funcType: EFuncType.HeroUpStar, arrHeroInfo });
  await game.pass(1500);
  await pick('com_heroMaterial_2', 1);
  game.delay(ProtoDef.onHeroStarUpReq, 3000);
  return hero;
}

test('a look at another hero forgets whom the player chose, who may be locked there', async () => {
  await prepareSlowStarUp();
  await game.tap('装备');
  await game.tap('btn_right');
  await game.tap('btn_left');
  await game.tap('觉醒');
  expect(game.textOf('com_heroMaterial_2')).toMatch('0/1');
});

test('what was chosen for another hero meanwhile stays when the answer to a star-up comes', async () => {
  const hero = await prepareSlowStarUp();
  await game.tap('btn_upStar');
  await game.tap('btn_right');
  // The first one is spent.
  await pick('com_heroMaterial_2', 1, 1);
  await game.until(() => hero.star === 11);
  expect(game.textOf('com_heroMaterial_2')).toMatch('1/1');
});

test("a tap on another hero's star-up keeps the result of the one that is still unanswered", async () => {
  for (const spare of onCard(SPARE_TEN)) spare.level = 200;
  pushHeroes(game.me(), onCard(SPARE_TEN));
  receive(game.me(), [heroCard(SPARE_TEN - 5, 2)]);
  const hero = await prepareSlowStarUp();
  game.delay(ProtoDef.onHeroStarUpReq, 8000);
  await game.tap('btn_upStar');
  await game.tap('btn_right');
  await pick('com_heroMaterial_2', 1, 1);
  await game.tap('btn_upStar');
  expect([game.toasts, hero.star]).toEqual([[], 10]);
  await game.see('HeroUpgradeTipsView');
  expect([hero.star, game.sent(ProtoDef.onHeroStarUpReq).length]).toEqual([11, 1]);
});

test("a hero that a star-up has spent also leaves another hero's slots when the answer is lost", async () => {
  const hero = await prepareSlowStarUp();
  await game.loseAnswer(ProtoDef.onHeroStarUpReq, async () => {
    await game.tap('btn_upStar');
    await game.tap('btn_right');
    // The same one.
    await pick('com_heroMaterial_2', 1);
    expect([hero.star, game.textOf('com_heroMaterial_2')]).toEqual([10, expect.stringContaining('1/1')]);
    await game.pass(3000);
  });
  expect([hero.star, game.textOf('com_heroMaterial_2')]).toEqual([11, expect.stringContaining('0/1')]);
});

test('a material chosen after a compose was sent is not kept for the next star, which has fewer slots', async () => {
  const [hero] = getHeroByCardId(MAGE);
  await openComposeTab(hero);
  await pick('com_heroMaterial_2', 2);
  await pick('com_heroMaterial_3', 2);
  game.delay(ProtoDef.onHeroCompose, 3000);
  await game.tap('btn_upStar');
  await game.tap('com_heroMaterial_3');
  await game.see('CallRareHeroShow');
  await game.pass(5000);
  ViewMgr.history();
  await game.pass(500);
  await pick('com_heroMaterial_2', 1);
  expect(game.textOf('com_heroMaterial_2')).toMatch('1/1');
});

test('a second tap on the lock before its answer does not unlock the hero again', async () => {
  const [hero] = getHeroByCardId(LEADER);
  hero.lock = findHero(game.me(), hero.id).lock = false;
  await openLeader();
  game.delay(ProtoDef.HeroToggleLockReq, 3000);
  for (const _ of [1, 2]) await game.tap('btn_lock');
  await game.pass(5000);
  expect(hero.lock).toBe(true);
});

test('a hero taken out in the compose picker stays out, and the compose consumes what is chosen', async () => {
  R.notifyView(EEvent.HeroComView, { cardId: MAGE + 1 });
  await game.pass(1500);
  await pick('com_slot2', 1);
  await game.pass(500);
  expect(game.textOf('lbl_num', 'com_slot2')).toBe('0/1');
  await game.tap('合成');
  expect([game.toasts.length, game.sent(ProtoDef.onHeroCompose)]).toEqual([1, []]);

  await pick('com_slot2', 1);
  await pick('com_slot3', 2);
  await pick('com_slot4', 2);
  const before = heroesOf(game.me()).map(({ id }) => id);
  await game.doubleTap('合成');
  await game.see('CallRareHeroShow');
  const [{ mainHeroId, heroIds = [] }, ...more] = game.sent(ProtoDef.onHeroCompose);
  expect(HeroData.getHeroById(mainHeroId)!.cardId).toBe(MAGE + 1);
  expect([before.filter(id => !HeroData.getHeroExist(id)).sort(), more]).toEqual([[...heroIds].sort(), []]);
});

test('whom the player has chosen for another card meanwhile stays when the answer to a compose comes', async () => {
  R.notifyView(EEvent.HeroComView, { cardId: MAGE + 1 });
  await game.pass(1500);
  await pick('com_slot3', 2);
  await pick('com_slot4', 2);
  game.delay(ProtoDef.onHeroCompose, 8000);
  await game.tap('合成');
  await tapCard('HCListItem', 1260106);
  await pick('com_slot4', 1, 2);
  // One who is just being raised fits no more.
  const [{ mainHeroId }] = game.sent(ProtoDef.onHeroCompose);
  await game.tap('com_slot3');
  await game.see('HCSelectMaterialItem');
  const cells = game.findAll('HCSelectMaterialItem') as unknown as { itemData: { heroData: { id: number } } }[];
  await game.tap(cells.find(({ itemData }) => itemData.heroData.id === mainHeroId) as never);
  await game.tap('确定');
  const counts = () => ['com_slot3', 'com_slot4'].map(slot => game.textOf('lbl_num', slot));
  expect(counts()).toEqual(['1/2', '1/2']);
  await game.see('CallRareHeroShow');
  await game.pass(5000);
  ViewMgr.history();
  await game.pass(500);
  expect(counts()).toEqual(['0/2', '1/2']);
});

test('a hero won in another window counts for the compose targets', async () => {
  const target = 1260105;
  R.notifyView(EEvent.HeroComView, { cardId: target });
  await game.pass(1500);
  expect(game.sees('3/5')).toBe(true);
  await game.openFunction(EFuncType.Mail);
  await game.pass(500);
  await game.giveGoods(heroCard(target - 1));
  ViewMgr.history();
  await game.pass(500);
  expect(game.sees('3/5')).toBe(false);
});

test('the materials returned by a compose are shown once, after the new hero', async () => {
  for (const hero of onCard(MAGE)) hero.level = 30;
  pushHeroes(game.me(), onCard(MAGE));
  R.notifyView(EEvent.HeroComView, { cardId: MAGE + 1 });
  await game.pass(1500);
  await pick('com_slot3', 2);
  await pick('com_slot4', 2);
  await game.tap('合成');
  await game.see('CallRareHeroShow');
  await game.pass(5000);
  expect(game.sees('AwardTips')).toBe(false);
  ViewMgr.history();
  await game.see('AwardTips');
  ViewMgr.history();
  await game.pass(1000);
  expect(ViewMgr.view!.$viewName).toBe('TabView');
});

test('a compose on the hero page raises that hero, and shows the returned materials after the animation', async () => {
  for (const hero of onCard(MAGE)) hero.level = 30;
  pushHeroes(game.me(), onCard(MAGE));
  await game.pass(100);
  const hero = getHeroByCardId(MAGE).at(-1)!;
  await openComposeTab(hero);
  await pick('com_heroMaterial_2', 2);
  await pick('com_heroMaterial_3', 2);
  await game.doubleTap('btn_upStar');
  await game.see('CallRareHeroShow');
  await game.pass(5000);
  ViewMgr.history();
  await game.see('AwardTips');
  expect(HeroData.getHeroById(hero.id)!.cardId).toBe(MAGE + 1);
});

test('a hero chosen on the hero page who is raised in the compose window leaves the slot', async () => {
  const mate = 1160105;
  await openComposeTab(getHeroByCardId(MAGE)[0]);
  await game.tap('com_heroMaterial_2');
  await tapCard('HCSelectMaterialItem', mate);
  await game.tap('确定');
  expect(game.textOf('lbl_num', 'com_heroMaterial_2')).toBe('1/2');
  await game.tap('btn_more');
  await game.pass(1500);
  const mates = onCard(mate);
  for (const hero of mates) hero.cardId++;
  pushHeroes(game.me(), mates);
  await game.pass(100);
  ViewMgr.history();
  await game.pass(500);
  expect(game.textOf('lbl_num', 'com_heroMaterial_2')).toBe('0/2');
});

test('a compose window reused from the cache shows the requested card', async () => {
  for (const cardId of [MAGE + 1, 2460106]) {
    R.notifyView(EEvent.HeroComView, { cardId });
    await game.see(getNameByCardId(cardId), 'com_name');
    ViewMgr.close();
    await game.pass(500);
  }
});

test.each([1, 2])('a slot that lacks %i heroes of a line-up is marked, and offers them', async fighters => {
  // The last slot asks for any two heroes of two stars.
  const heroes = heroesOf(game.me()).filter(({ cardId }) => tables.HeroCfg.get(cardId)!.star === 2);
  removeHeroes(game.me(), heroes.splice(2));
  const idle = 2 - fighters;
  BattleSetData.setBattleSetData(
    FormationType.TOWER_ATK,
    heroes.slice(idle).map(({ id }) => id),
  );
  await game.pass(100);
  R.notifyView(EEvent.HeroComView, { cardId: 3160104 });
  await game.pass(1500);
  const slot = () => [game.textOf('lbl_num', 'com_slot4'), game.sees('img_red', 'com_slot4')];
  expect(slot()).toEqual([`${idle}/2`, true]);
  await pick('com_slot4', fighters, idle);
  expect(slot()).toEqual(['2/2', false]);
});

test.each([
  [2, false],
  [3, true],
])('with one of %i heroes picked for a slot of two, its mark is %s', async (count, isRed) => {
  const heroes = heroesOf(game.me()).filter(({ cardId }) => tables.HeroCfg.get(cardId)!.star === 2);
  BattleSetData.setBattleSetData(
    FormationType.TOWER_ATK,
    heroes.map(({ id }) => id),
  );
  removeHeroes(game.me(), heroes.slice(count));
  await game.pass(100);
  const choice = new ComposeChoice(tables.HeroComCfg.get(3160104)!);
  choice.onMySelected();
  choice.toggle(3, heroes[0].id, true);
  expect(choice.isRed(3)).toBe(isRed);
});

test('of two copies with equal levels, a compose raises the one who fights, and spends the other', async () => {
  const recipe = tables.HeroComCfg.get(3160104)!;
  const { value: cardId } = recipe.needCard1;
  removeHeroes(game.me(), onCard(cardId));
  receive(game.me(), [heroCard(cardId, 2)]);
  await game.pass(100);
  const [idle, fighter] = onCard(cardId);
  BattleSetData.setBattleSetData(FormationType.TOWER_ATK, [fighter.id]);
  const choice = new ComposeChoice(recipe);
  choice.onMySelected();
  expect(choice.chosen.slice(0, 2).map(([hero]) => hero?.id)).toEqual([fighter.id, idle.id]);
});

test('a hero taken out of a compose slot fills no slot when the screen tops them up', async () => {
  const recipe = tables.HeroComCfg.get(3160104)!;
  receive(game.me(), [heroCard(recipe.needCard1.value, 4)]);
  await game.pass(100);
  const choice = new ComposeChoice(recipe);
  choice.onMySelected();
  const takenOut = [0, 3].map(slot => choice.chosen[slot][0].id);
  choice.toggle(0, takenOut[0], false);
  choice.toggle(3, takenOut[1], false);
  choice.onMySelected();
  const chosen = choice.chosen.flat().map(({ id }) => id);
  expect([choice.isComplete, chosen.filter(id => takenOut.includes(id))]).toEqual([true, []]);
});

test('whom the one key has chosen for the altar is left out once placed in a line-up', async () => {
  await openAltar();
  await tapCard('HeroResolveListItem', 4560202);
  const [byHand] = HeroResolveData.getSelectHeroIds();
  HeroResolveData.oneKey(getHeroByTeam(0).map(heroData => ({ heroData })));
  const [placed, ...others] = HeroResolveData.getSelectHeroIds().filter(id => id !== byHand);
  await game.openFunction(EFuncType.Daily);
  BattleSetData.setBattleSetData(FormationType.DAILY_GOLD_COPY_ATK, [byHand, placed]);
  ViewMgr.history();
  await game.pass(500);
  expect(HeroResolveData.getSelectHeroIds()).toEqual([byHand, ...others]);
  expect(game.sees(`已选择英雄：${others.length + 1}/50`)).toBe(true);
});

test.each([
  ['compose', 'com_slot4', () => R.notifyView(EEvent.HeroComView, { cardId: 3160104 })],
  ['star-up', 'com_heroMaterial_1', () => openLeader(EFuncType.HeroUpStar)],
  [
    'swap',
    'com_material',
    async () => {
      await openAltar(EFuncType.HeroChange);
      await tapCard('HeroChangeListItem', MAGE + 5);
    },
  ],
])(
  'whom a %s has chosen leaves its slot once placed in a line-up, but nobody whom the player picks',
  async (_, slot, open) => {
    await open();
    await game.pass(1500);
    const count = () => Number.parseInt(game.textOf('lbl_num', slot), 10);
    const begun = count();
    expect(begun).toBeGreaterThan(0);
    await game.openFunction(EFuncType.Daily);
    BattleSetData.setBattleSetData(
      FormationType.DAILY_GOLD_COPY_ATK,
      getHeroByTeam(0).map(({ id }) => id),
    );
    ViewMgr.history();
    await game.pass(500);
    expect(count()).toBe(0);
    await pick(slot, 1);
    await game.openFunction(EFuncType.Daily);
    ViewMgr.history();
    await game.pass(500);
    expect(count()).toBe(1);
  },
);

test('the automatic resolve takes the weak heroes of a summon, and none that was owned before', async () => {
  await openAltar();
  await game.tap('check_auto');
  await game.until(() => HeroData.autoResolve === 1);
  const before = getHeroByTeam(0).map(({ id }) => id);
  const spirit = game.owned(prop(Item.Spirit, 0));
  withAutoResolve(game.me(), () => receive(game.me(), [heroCard(4260101, 2), heroCard(MAGE)]));
  await game.pass(500);
  const gained = getHeroByTeam(0).filter(({ id }) => !before.includes(id));
  expect([gained.map(({ cardId }) => cardId), before.every(HeroData.getHeroExist)]).toEqual([[MAGE], true]);
  expect(game.owned(prop(Item.Spirit, 0)) - spirit).toBe(400);
});

test('a resolve warns of good heroes and pays what its preview lists', async () => {
  await invest(4260101);
  await invest(MAGE);
  await openAltar();
  for (const card of [4260101, MAGE])
    HeroResolveData.addHeroToSelect(EResHandlerType.Manual, HeroData.getHeroById(onCard(card)[0].id)!);
  await tapCard('HeroResolveListItem', 4560202);
  await game.tap('btn_preview');
  await game.see('HeroResolvePreview');
  await expectPreviewPaid(async () => {
    await game.tap('分解');
    await game.tap('确定', 'HeroResolveTips');
  });
  expect(HeroResolveData.getSelectNum()).toBe(0);
});

test('a rollback costs its price and pays what its preview lists', async () => {
  onCard(SPARE_TEN)[0].equipSpirits = [
    { id: 1, num: 2 },
    { id: 3, num: 0 },
  ];
  await invest(SPARE_TEN);
  await game.setGoods(dust(70));
  await openAltar(EFuncType.HeroBack);
  expect(game.sees('img_empty', 'HeroFallBackView'), 'a question mark under the plus').toBe(false);
  await tapCard('HeroFallBackListItem', LEADER);
  expect(game.toasts).toEqual(['英雄在竞技场防守阵营 不可选择']);
  await tapCard('HeroFallBackListItem', SPARE_TEN);
  // The second tap finds it in its old place, and takes it back.
  await game.tap(game.findAll('HeroFallBackListItem')[1]);
  expect(game.textOf('lbl_hero')).toMatch('0');
  await tapCard('HeroFallBackListItem', SPARE_TEN);
  await game.tap('btn_preview');
  const list = (await game.see('list', 'HeroFallBackTips')) as unknown as { array: GItem[] };
  expect(list.array.map(({ id }) => id)).toContain(Item.CastingSoul);
  await expectPreviewPaid(async () => {
    await game.tap('回退');
    await game.tap('_confirm');
  });
  expect([game.owned(dust(0)), onCard(SPARE_TEN)]).toEqual([20, []]);
});

test('a swap keeps the level, and its spent heroes leave the resolve pool', async () => {
  await game.setGoods(dust(130));
  await openAltar();
  await game.tap('一键选择');
  const spent = onCard(MAGE)
    .slice(0, 2)
    .map(({ id }) => id);
  expect(HeroResolveData.getSelectHeroIds()).toEqual(expect.arrayContaining(spent));
  await game.tap('英雄置换');
  expect(game.sees('img_empty', 'HeroChangeView'), 'a question mark under the plus').toBe(false);
  await game.tap('tab_own');
  expect(game.toasts).toEqual(['请先选择想要的英雄']);
  await tapCard('HeroChangeListItem', MAGE + 5);
  await game.tap('tab_own');
  await tapCard('HeroChangeListItem', SPARE_TEN);
  await game.tap('置换');
  await game.tap('_confirm');
  await game.see('HeroChangeSucc');
  expect([game.owned(dust(0)), onCard(MAGE + 5)[0].level, onCard(SPARE_TEN)]).toEqual([30, 60, []]);
  expect(HeroResolveData.getSelectHeroIds().filter(id => spent.includes(id))).toEqual([]);
});

test('the chosen material of a swap leaves its slot once raised under another window', async () => {
  await openAltar(EFuncType.HeroChange);
  await tapCard('HeroChangeListItem', MAGE + 5);
  const count = () => Number.parseInt(game.textOf('lbl_num', 'com_material'), 10);
  const before = count();
  await game.openFunction(EFuncType.Daily);
  const hero = findHero(game.me(), HeroChangeData.getCostHeroIds()[0]);
  pushHeroes(game.me(), [Object.assign(hero, { cardId: hero.cardId + 1 })]);
  await game.pass(500);
  ViewMgr.history();
  await game.pass(500);
  expect(count()).toBe(before - 1);
});

test('the page of a hero who was swapped at the altar shows the new one', async () => {
  const [hero] = onCard(LEADER);
  await openLeader();
  await openAltar();
  Object.assign(hero, { cardId: MAGE, level: 100 });
  pushHeroes(game.me(), [hero]);
  await game.pass(100);
  ViewMgr.history();
  await game.pass(500);
  expect(game.textOf('com_name', 'HeroMainView')).toBe(getNameByCardId(MAGE));
});

test.each(['reset', 'dissolved'])(
  'the offer of a breakthrough closes for a hero who was %s at the altar',
  async fate => {
    const [hero] = onCard(LEADER);
    hero.level = 20;
    pushHeroes(game.me(), [hero]);
    await game.setGoods(prop(Item.BreakStone, 0));
    await openLeader();
    await game.tap('突破');
    await game.tap('btn_sure', 'HeroTuPoView');
    await game.tap('英雄祭坛');
    await game.pass(1500);
    if (fate === 'dissolved') removeHeroes(game.me(), [hero]);
    else pushHeroes(game.me(), [Object.assign(hero, { level: 1 })]);
    await game.pass(100);
    ViewMgr.history();
    await game.pass(500);
    expect(game.sees('HeroTuPoView')).toBe(false);
  },
);

test('the war spirits of a swapped hero return to the bag', async () => {
  const { client, player } = await game.joinAs('bob');
  const ofCard = (card: number) => heroesOf(player).filter(({ cardId }) => cardId === card);
  const [old] = ofCard(SPARE_TEN);
  const [piece] = piecesOf(player);
  await client.ask(ProtoDef.onWarSpiritUseReq_1362011, { id: piece.id, heroid: old.id, isUse: true });
  expect([old.warSpirits.length, piece.use]).toEqual([1, true]);
  receive(player, [dust(100)]);
  const { cardNum } = tables.HeroSExCfg.get(MAGE + 5)!;
  const heroIds = ofCard(MAGE)
    .slice(0, cardNum)
    .map(({ id }) => id);
  await client.ask(ProtoDef.SummonHeroReplaceReq, { cardId: MAGE + 5, oldHeroId: old.id, heroIds });
  const [swapped] = ofCard(MAGE + 5);
  expect([swapped.warSpirits, piece.use]).toEqual([[], false]);
});

test('the server refuses materials that are locked, doubled, defending or wrong, and takes nothing', async () => {
  const { client, player } = await game.joinAs('bob');
  const ids = (cardId: number) =>
    heroesOf(player)
      .filter(hero => hero.cardId === cardId)
      .map(({ id }) => id);
  const [heroId] = ids(LEADER);
  const [a, b] = ids(1160105);
  const [apprentice] = ids(1060106);
  const count = heroesOf(player).length;
  const starUp = (costHeroIds: number[]) => client.ask(ProtoDef.onHeroStarUpReq, { heroId, costHeroIds });
  const resolve = (heroIds: number[]) => client.ask(ProtoDef.onHeroDecompose, { heroIds });
  expect(await starUp([a, a, apprentice])).toMatchObject({ error: Refusal.BadRequest });
  expect(await starUp([a, b])).toMatchObject({ error: refusals.codes.WrongMaterials });
  expect(await starUp([a, ids(MAGE)[0], apprentice])).toMatchObject({ error: refusals.codes.WrongMaterials });
  expect(await resolve([heroId])).toMatchObject({ error: refusals.codes.Defending });
  expect(await resolve([apprentice])).toMatchObject({ error: Refusal.BadRequest });
  await client.ask(ProtoDef.HeroToggleLockReq, { heroId: b });
  expect(await starUp([a, b, apprentice])).toMatchObject({ error: Refusal.Locked });
  expect(heroesOf(player)).toHaveLength(count);
});

test('the server refuses each function below its level', async () => {
  const { client, player } = await game.joinAs('bob');
  roleOf(player).level = 4;
  const [{ id }] = heroesOf(player);
  const replies = [
    await client.ask(ProtoDef.onHeroCompose, { mainHeroId: id, cardId: MAGE + 1, heroIds: [] }),
    await client.ask(ProtoDef.onHeroStarUpReq, { heroId: id, costHeroIds: [] }),
    await client.ask(ProtoDef.onHeroDecompose, { heroIds: [id] }),
    await client.ask(ProtoDef.onHeroAutoResolve, { auto: 1 }),
    await client.ask(ProtoDef.SummonHeroReplaceReq, { cardId: MAGE + 5, oldHeroId: id, heroIds: [] }),
    await client.ask(ProtoDef.HeroBackReq, { heroId: id }),
    await client.ask(ProtoDef.onDisscussionLikeHeroReq_263002, { heroId: getHeroIdByCardId(LEADER) }),
  ];
  expect(replies).toMatchObject(replies.map(() => ({ error: Refusal.Level })));
});

test('the heroes that may show a red point are the first of the list, in either order', () => {
  for (const order of [0, 1]) {
    HeroData.bagComboSelected = order;
    expect(getFirstBagHeroes(TypeSort.Team, 0, 6)).toEqual(getHeroBagData(TypeSort.Team, 0).slice(0, 6));
  }
});

test("the list shows a level-up that is answered after the hero's page has closed, and each card opens its own hero", async () => {
  const pair = heroesOf(game.me()).filter(({ cardId }) => cardId % 100 === 9);
  for (const hero of pair) hero.level = 121;
  pushHeroes(game.me(), pair);
  // Of equal heroes the higher card stands first. One more level takes the other past it.
  const [first, second] = pair.sort((a, b) => b.cardId - a.cardId);
  await game.openFunction(EFuncType.Hero);
  const cardOf = ({ id }: Hero) =>
    (game.findAll('HeroBagItem') as HeroBagItem[]).find(({ itemData }) => itemData?.heroInfo.id === id)!;
  await game.tap(cardOf(second));
  game.delay(ProtoDef.onHeroUpgrade, 1500);
  await game.tap('升级');
  await game.closeViews();
  await game.pass(1500);
  expect(game.textOf(cardOf(second))).toBe('122');
  await game.tap(cardOf(first));
  expect((await game.see<HeroMainView>('HeroMainView')).heroInfo?.id).toBe(first.id);
});

test('an album card is rewarded once, the tab is kept behind the album page, and the red point is hidden', async () => {
  await game.setGoods(diamonds(0));
  await game.giveGoods(heroCard(1260205));
  await game.closeViews();
  R.notifyView(EEvent.HeroBag, {});
  await game.tap('图鉴');
  await tapAlbumCard(1160105);
  await game.tap('奖励');
  await game.doubleTap('领取');
  await game.until(() => game.owned(diamonds(0)) === 100);
  await game.closeViews();
  await game.see('HeroTuJianItem');
  await game.see('img_red_tujian');
  await game.tap('一键领取');
  await game.tap('确定');
  await game.miss('img_red_tujian');
});

test('album rewards whose claim lost its answer are not offered again', async () => {
  R.notifyView(EEvent.HeroBag, {});
  await game.tap('图鉴');
  await game.see('img_red_tujian');
  await game.tap('一键领取');
  await game.loseAnswer(ProtoDef.onHeroMapAllRewardResp_1250004, () => game.tap('确定'));
  expect(game.sees('img_red_tujian')).toBe(false);
});

test('an album that was refused comes when its tab is shown again', async () => {
  game.refuseNext(ProtoDef.onHeroMapInfoReq_1250001);
  R.notifyView(EEvent.HeroBag, {});
  await game.tap('图鉴');
  await game.until(() => game.toasts.length);
  await game.tap('皮肤');
  await game.tap('图鉴');
  await game.see('HeroTuJianItem');
});

test('the album opens a camp and a job at the first reward to claim, also if both have the same', async () => {
  const cardId = 4460115;
  R.notifyView(EEvent.HeroBag, {});
  await game.tap('图鉴');
  await game.see('HeroTuJianItem');
  HeroData.heroTujianRewardData = { [cardId]: AlbumState.Open };
  for (const sortType of [TypeSort.Team, TypeSort.Job]) {
    R.notifyView(EEvent.Bag_ChangeType, { sortType, type: 4, funType: EFuncType.HeroTuJian });
    expect(albumCell(cardId), TypeSort[sortType]).toBeDefined();
  }
});

function albumCell(cardId: number) {
  const cells = game.findAll('HeroTuJianItem') as unknown as { itemData: { heroCfg: { cardId: number } } }[];
  return cells.find(({ itemData }) => itemData.heroCfg.cardId === cardId);
}

async function tapAlbumCard(cardId: number): Promise<void> {
  await game.see('HeroTuJianItem');
  await game.tap(albumCell(cardId) as never);
  await game.pass(1500);
}

test('bullet comments go on after an album page above the hero page has closed, and end with the last page', async () => {
  const flies = () => game.sees('TeamNoticeItem', R.app.topLayer);
  await openLeader();
  await game.until(flies);
  await game.tap('成长');
  await game.tap('hero_1');
  await game.see('HeroTujianPreview');
  ViewMgr.history();
  await game.until(flies);
  await game.closeViews();
  await game.pass(4000);
  expect(flies()).toBe(false);
});

test("an album page that a piece's card has opened over another one leaves that its hero", async () => {
  for (const cardId of [MAGE, LEADER]) {
    R.notifyView(EEvent.HeroTujianPreview, { arrCardId: [cardId], cardId });
    await game.pass(1500);
  }
  await game.tap('成长');
  await game.tap('hero_1');
  await game.pass(500);
  ViewMgr.history();
  await game.pass(500);
  expect(game.textOf('com_name')).toBe(getNameByCardId(MAGE));
  // It still turns to another hero by itself.
  await game.tap('成长');
  await game.tap('hero_1');
  expect(ViewMgr.openViews).toHaveLength(1);
});

test("a hero's growth path stays open under that of an album page above it", async () => {
  R.notifyView(EEvent.HeroGrowthView, { cardId: MAGE });
  await game.pass(1000);
  R.notifyView(EEvent.HeroTujianPreview, { arrCardId: [LEADER], cardId: LEADER });
  await game.pass(1500);
  const below = ViewMgr.openViews.map(view => view.constructor.name);
  await game.tap('成长');
  await game.tap('hero_1');
  await game.pass(1000);
  expect(ViewMgr.openViews.map(view => view.constructor.name)).toEqual(below);
});

test('on a slow line, a hero and each comment are liked, and once', async () => {
  await openLeader();
  await game.tap('评论');
  await game.see('HeroDiscussListItemView');
  const counts = () => {
    const { like, topLikes, topTimes } = getDiscussData(getHeroIdByCardId(LEADER))!.info;
    return [like, [...topLikes, ...topTimes].reduce((sum, comment) => sum + comment.like, 0)];
  };
  const [hero, comments] = counts();
  game.delay(ProtoDef.onDisscussionLikeDisscussionReq_263001, 3000);
  const hearts = game.findAll('btn_like').slice(0, 3);
  for (let round = 0; round < 2; round++) {
    for (const heart of hearts) await game.doubleTap(heart);
    await game.pass(3000);
    expect(counts()).toEqual([hero + 1, comments + 2]);
  }
});

test('a comment is written, and a report is confirmed only by the reply', async () => {
  await openLeader();
  await game.tap('评论');
  await game.tap('btn_report');
  await game.tap('恶意刷屏');
  game.delay(ProtoDef.onDisscussionAccusationReq_263005, 2000);
  await game.tap('提交');
  expect(game.toasts).toEqual([]);
  await game.until(() => game.toasts.includes('举报成功'));
  await game.typeInto('m_pInput', '<b>很强');
  await game.tap('m_pSend', 'HeroDiscussView');
  await game.see('*b*很强', 'HeroDiscussView');
});

test('a hero is shared once, and the popup closes with the reply', async () => {
  await openLeader();
  await game.tap('分享');
  expect(game.sees('btn_guild')).toBe(true);
  await game.doubleTap('世界');
  await game.until(() => !game.sees('HeroShareView'));
  expect(game.sent(ProtoDef.onHeroShareReq_1241027)).toEqual([{ heroId: onCard(LEADER)[0].id, type: 2 }]);
});

test('the halos of camps and of jobs have a tab each', async () => {
  R.notifyView(EEvent.HaloView);
  await game.see('HaloView');
  const lists = () => ['campList', 'careerList'].filter(name => game.sees(name));
  expect(lists()).toEqual(['campList']);
  await game.tap('职业光环');
  expect(lists()).toEqual(['careerList']);
});

test("the tabs of a hero's page keep their red points after another hero's page has closed above them", async () => {
  const open = async (cardIndex: number) => {
    R.notifyView(EEvent.HeroMainView, { cardIndex, teamType: 0 });
    await game.pass(1500);
  };
  const marked = () =>
    game
      .findAll('HeroMainTabItem')
      .filter(tab => game.sees('img_red', tab))
      .map(tab => game.textOf(tab));
  await open(0);
  const before = marked();
  expect(before).toContain('战灵');
  await open(1);
  ViewMgr.history();
  await game.pass(1000);
  expect(marked()).toEqual(before);
});
