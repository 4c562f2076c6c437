import { expect, test } from 'vitest';
import { getHeroByCardId, getHeroByTeam } from '#app/data/hero/lists';
import { ShopData } from '#app/data/ShopData';
import { R } from '#core/R';
import { clock, type Node, type Point, touch } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { RequestId } from '#formats/messages';
import { heroesOf, pushHeroes } from '../server/game/features/heroes';
import { addPieces, makePiece } from '../server/game/warSpirits/pieces';
import { tables } from '../server/tables';
import { ActProp } from '../server/tables/activityProps';
import { inscriptionId } from '../server/tables/gearIds';
import { diamonds, gold, hero, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { pieceId } from '../server/tables/warSpirits';
import { showActivity } from './activityKinds/kindCase';
import * as game from './quietGame';

game.useGame();

const SPARE_TEN = 1260210;

async function openRollback(): Promise<Point> {
  await game.setGoods(prop(Item.VoidDust, 100));
  R.notifyView(EEvent.HeroResolveView, { funType: EFuncType.HeroBack });
  await game.see('HeroFallBackListItem');
  const cells = game.findAll('HeroFallBackListItem') as unknown as { itemData: { heroData: { cardId: number } } }[];
  await game.tap(cells.find(({ itemData }) => itemData.heroData.cardId === SPARE_TEN) as never);
  return game.placeOf('回退');
}

/** Where the button to replace a hero is. The ones to save and to cancel come up beside its middle. */
async function openReplacement(): Promise<Point> {
  await game.openFunction(EFuncType.FZ_XuKong);
  await game.tap(game.findAll('ATabItem1')[1]);
  await game.tap('XuKongChangeItem');
  return game.placeOf('btn_change');
}

const moved = ({ x, y }: Point, by: number): Point => ({ x: x + by, y });

async function openCrystal(event: EEvent.Equip_CrystalChange | EEvent.Equip_CrystalUpgrade): Promise<void> {
  for (const hero of heroesOf(game.me())) Object.assign(hero, { crisId: 3, crisAttrId: 31 });
  await game.enterAs();
  R.notifyView(event, { heroInfo: getHeroByTeam(0, true)[0] });
}

async function openReroll(): Promise<Point> {
  await openCrystal(EEvent.Equip_CrystalChange);
  await game.tap('btn_change');
  return game.placeOf('btn_change');
}

async function openUpgrade(): Promise<Point> {
  await openCrystal(EEvent.Equip_CrystalUpgrade);
  return game.placeOf('btn_up');
}

async function openInscription(): Promise<Point> {
  for (const hero of heroesOf(game.me())) hero.epigraphId = [inscriptionId(1, 2)];
  await game.enterAs();
  const [heroInfo] = getHeroByTeam(0, true);
  R.notifyView(EEvent.Equip_MingUpgrade, { heroInfo, temId: heroInfo.epigraphId[0] });
  return game.placeOf('btn_up');
}

/** The player has ticked "don't ask again". */
async function openShop(): Promise<Point> {
  ShopData.showRefreshShopConfirmTips = false;
  await game.openFunction(EFuncType.Sacred_Shop);
  await game.tap('材料');
  return game.placeOf('btn_refresh_pay');
}

async function openBaptism(): Promise<Point> {
  const piece = makePiece(game.me(), pieceId({ suit: 1, part: 1, quality: 5, star: 1 }));
  addPieces(game.me(), [piece]);
  await game.pass(200);
  R.notifyView(EEvent.WarSpiritXiLian, { id: piece.id });
  await game.tap('btn_baptize');
  return game.placeOf('btn_baptize');
}

const CASES: [what: string, unread: RequestId, sent: number, open: () => Promise<Point>][] = [
  ['the question whether to roll a hero back', ProtoDef.HeroBackReq, 0, openRollback],
  ['a replacement of a hero', ProtoDef.SummonReplaceSave, 0, async () => moved(await openReplacement(), 75)],
  ["a crystal's new roll", ProtoDef.onHeroCristaTrans, 1, openReroll],
  ['what an upgraded crystal has become', ProtoDef.onHeroCristaUp, 1, openUpgrade],
  ["a war spirit's new roll", ProtoDef.onWarSpiritBaptizeReq_1362007, 1, openBaptism],
  ["an inscription's next price", ProtoDef.onEpigraphSellReq_1320003, 1, openInscription],
  ['a shop with new goods', ProtoDef.onShopPayUpShopReq, 1, openShop],
];
const SERIES = [
  { ms: 100, taps: 2 },
  { ms: 150, taps: 3 },
  { ms: 190, taps: 3 },
  { ms: 230, taps: 2 },
  { ms: 280, taps: 2 },
  { ms: 333, taps: 2 },
];

test.for(CASES.flatMap(([what, ...rest]) => SERIES.map(series => [what, series, ...rest] as const)))(
  '%s is not answered unread: %o',
  async ([, { ms, taps }, unread, sent, open]) => {
    const items = [Item.CrystalPowder, Item.SpiritStone, Item.VoidDust, Item.InscriptionDust];
    const goods = items.map(id => prop(id, 1e4));
    await game.giveGoods(gold(1e9), diamonds(1e6), ...goods);
    const place = await open();
    const before = game.sent(unread).length;
    await game.tapEvery(ms, taps, place);
    expect(game.sent(unread).length - before).toBe(sent);
  },
);

test.each<[what: string, id: RequestId, open: () => Promise<Point>]>([
  ['a crystal', ProtoDef.onHeroCristaTrans, openReroll],
  ['a war spirit', ProtoDef.onWarSpiritBaptizeReq_1362007, openBaptism],
])('whoever rolls %s again and again, every 350 to 430 ms, is heard each time', async (_, id, open) => {
  const items = [Item.CrystalPowder, Item.SpiritStone].map(item => prop(item, 1e4));
  await game.giveGoods(gold(1e9), diamonds(1e6), ...items);
  const place = await open();
  const before = game.sent(id).length;
  game.delay('all', 100);
  // No thumb keeps time exactly: some presses come a few milliseconds early.
  for (const [i, ms] of [400, 350, 420, 350, 430, 1000].entries()) {
    touch.down(place.x, place.y, clock.now - (i % 2 ? 0 : 8));
    touch.up(place.x, place.y);
    await game.pass(ms);
  }
  expect(game.sent(id).length - before).toBe(6);
});

test('whoever opens the chat can write 400 ms later, though the input comes up in the same place', async () => {
  const place = await game.placeOf('m_pContent');
  await game.tapEvery(400, 2, place);
  expect(game.findAll('input', 'ChatView')).toMatchObject([{ focused: true }]);
});

test('a replacement that comes right before the next tap is not cancelled', async () => {
  await game.giveGoods(prop(Item.VoidDust, 1e4));
  const place = moved(await openReplacement(), -75);
  game.delay(ProtoDef.SummonHeroReplace, 300);
  await game.tapEvery(333, 2, place);
  expect([game.sees('btn_cancel'), game.sent(ProtoDef.HeroCancelReplaceReq)]).toEqual([true, []]);
});

test.each([
  ['answered soon by a thumb that has moved', 90, 2, 1],
  ['not answered by one that has stayed near', 45, 20, 0],
  ['not answered by one that has stayed in place', 0, 20, 0],
])('while a player taps on and on, a question is %s', async (_, distance, taps, answers) => {
  const place = await openRollback();
  game.tapQuickly(moved(place, distance));
  await game.pass(250);
  await game.tapEvery(250, taps, place);
  expect(game.sent(ProtoDef.HeroBackReq)).toHaveLength(answers);
});

test('a question is answered by the first tap of a thumb that goes there in a third of a second', async () => {
  const place = await openRollback();
  game.tapQuickly(moved(place, 90));
  await game.pass(333);
  game.tapQuickly(place);
  await game.pass(500);
  expect(game.sent(ProtoDef.HeroBackReq)).toHaveLength(1);
});

test.each([30, 60, 90])(
  'two thumbs that take turns on one button, %i from its middle, do not answer its question',
  async by => {
    const place = await openRollback();
    for (let i = 0; i < 12; i++) {
      game.tapQuickly(moved(place, i % 2 ? by : -by));
      await game.pass(150);
    }
    expect(game.sent(ProtoDef.HeroBackReq)).toEqual([]);
  },
);

test('whoever buys on purpose, four taps a second, gets all', async () => {
  await game.giveGoods(diamonds(1e6));
  await game.openFunction(EFuncType.MidaTouch);
  await game.tapEvery(250, 12, await game.placeOf('btn_pay'));
  expect(game.sent(ProtoDef.PayRecResp)).toHaveLength(3);
});

test('whoever raises a hero quickly is heard from the first tap on, and sees what a breakthrough costs', async () => {
  const [{ id }] = getHeroByCardId(SPARE_TEN);
  const spare = heroesOf(game.me()).find(each => each.id === id)!;
  spare.level = 17;
  pushHeroes(game.me(), [spare]);
  await game.setGoods(...tables.HeroUpCfg.get(20)!.cost.map(each => ({ ...each, num: 1e8 })));
  R.notifyView(EEvent.HeroMainView, { cardIndex: 0, teamType: 0, arrHeroInfo: getHeroByCardId(SPARE_TEN).slice(0, 1) });
  const place = await game.placeOf('btn_up');
  await game.tapEvery(200, 5, place);
  expect([spare.level, game.topView()]).toEqual([20, 'HeroTuPoView']);
});

test.each([150, 200, 250])('whoever misses a button and corrects that %i ms later is heard', async ms => {
  await game.giveGoods(diamonds(1e6));
  await game.openFunction(EFuncType.MidaTouch);
  const { x, y } = await game.placeOf('btn_pay');
  game.tapQuickly({ x, y: y - 100 });
  await game.pass(ms);
  game.tapQuickly({ x, y });
  await game.pass(1000);
  expect(game.sent(ProtoDef.PayRecResp)).toHaveLength(1);
});

test('whoever closes a window, and taps a button below it a fifth of a second later, is heard', async () => {
  const below = await game.placeOf('好友');
  await game.tap('邮件');
  game.tapQuickly({ x: 740, y: 700 });
  await game.pass(200);
  game.tapQuickly(below);
  await game.pass(1000);
  expect(game.sees('FriendInfoView')).toBe(true);
});

test.each([150, 230])('a reward that a double click of %i ms has brought stays', async ms => {
  game.me().record.kept.achievements = {};
  await game.enterAs();
  R.notifyView(EEvent.AchievementView);
  await game.tapEvery(ms, 2, await game.placeOf('领取'));
  expect(game.sees('AwardTips')).toBe(true);
});

test.each([3, 4, 5, 6, 8])('whoever taps %i times a second claims as much as slower players', async rate => {
  game.me().record.kept.achievements = {};
  await game.enterAs();
  R.notifyView(EEvent.AchievementView);
  await game.tapEvery(1000 / rate, 3 * rate, await game.placeOf('领取'));
  expect(game.sent(ProtoDef.onRecAchieveRewReq_1318001).length).toBeGreaterThanOrEqual(5);
});

const CLAIMS = {
  AchievementMainView: async () => R.notifyView(EEvent.AchievementView),
  async ActMission6222() {
    await showActivity(6222001);
    await game.setGoods(prop(ActProp.Dice, 0));
    await game.tap('box_dice');
  },
};

test.each(Object.entries(CLAIMS).flatMap(([view, open]) => [3, 5].map(rate => [view, rate, open] as const)))(
  '%s: whoever claims all, %i taps a second, stays until they mean to go',
  async (view, rate, open) => {
    await open();
    await game.see(view);
    const place = await game.placeOf(game.findAll('领取', view)[0]);
    await game.tapEvery(1000 / rate, 10 * rate, place);
    expect(['领取', '前往'].map(text => game.sees(text, view))).toEqual([false, true]);
    game.tapQuickly(place);
    expect(game.sees(view)).toBe(false);
  },
);

const CARDS: [what: string, card: string, way: string, find: () => Promise<Node>][] = [
  [
    'an item',
    'ItemTips',
    'ShopMainView',
    async () => {
      await showActivity(6018001);
      return game.findAll('ItemIcon', 'Act6018').at(-1)!;
    },
  ],
  [
    'a player',
    'RoleInfoView',
    'ChatView',
    async () => {
      R.notifyView(EEvent.HangUpRankView);
      await game.see('HangUpRankView');
      await game.pass(500);
      // The button to chat comes up under it.
      return game.findAll('head', 'HangUpRankView')[3];
    },
  ],
];

test.each(CARDS)('whoever taps %s twice stays with the card, and can leave soon', async (_, card, way, find) => {
  const place = game.middleOf(await find());
  await game.tapEvery(333, 2, place);
  expect(game.topView()).toBe(card);
  game.tapQuickly(place);
  await game.pass(500);
  expect(game.topView()).toBe(way);
});

test.each([
  [333, 'a double tap does not', 0],
  [420, 'the next tap does', 1],
])('where the card of worn gear comes up under the finger, %i ms later, %s take it off', async (ms, _, changes) => {
  const arrHeroInfo = getHeroByTeam(0, true);
  R.notifyView(EEvent.HeroMainView, { cardIndex: 0, teamType: 0, funcType: EFuncType.HeroEquip, arrHeroInfo });
  await game.see('HeroEquipItem');
  const { x, y } = await game.placeOf(game.findAll('HeroEquipItem')[1]);
  await game.tapEvery(ms, 2, { x, y: y - 40 });
  expect(game.sent(ProtoDef.onHeroTakeOff)).toHaveLength(changes);
});

test.each([100, 200, 300])('a tap that comes together with the answer, %i ms later, claims nothing twice', async ms => {
  game.me().record.kept.achievements = {};
  await game.enterAs();
  game.delay(ProtoDef.onRecAchieveRewReq_1318001, ms);
  R.notifyView(EEvent.AchievementView);
  await game.tapEvery(ms, 12, await game.placeOf('领取'));
  expect(game.toasts).toEqual([]);
});

const BESIDE = { x: 30, y: 700 };

/** Makes ten wishes, and taps on until the buttons of their result show. */
async function wish(msBetweenTaps: number, place = BESIDE): Promise<void> {
  await game.setGoods(prop(Item.LuckCoin, 10));
  await game.openFunction(EFuncType.CommonFountain);
  await game.tap('m_pBtn10');
  while (!game.sees('btn_sure')) {
    if (msBetweenTaps) game.tapQuickly(place);
    await game.pass(msBetweenTaps || 100);
  }
}

async function findConfirm(): Promise<Point> {
  await wish(0);
  const place = await game.placeOf('btn_sure');
  await game.tap('btn_sure');
  return place;
}

test.each(
  [125, 200, 250, 333].flatMap(ms => [
    [ms, 'beside it', async () => BESIDE] as const,
    [ms, 'where its button comes up', findConfirm] as const,
  ]),
)('whoever taps along with a draw every %i ms, %s, sees what it has brought', async (ms, _, find) => {
  const place = await find();
  await wish(ms, place);
  for (let passed = 0; passed + ms < 900; passed += ms) {
    game.tapQuickly(place);
    await game.pass(ms);
  }
  expect(game.sees('btn_sure')).toBe(true);
  await game.tapEvery(ms, 1000 / ms, place);
  expect(game.sees('btn_sure')).toBe(false);
});

test.each([
  ['has only looked', 0, 200],
  ['has tapped along, and then looked', 250, 500],
])('whoever %s closes a draw with the first tap', async (_, msBetweenTaps, pause) => {
  await wish(msBetweenTaps);
  await game.pass(pause);
  game.tapQuickly(BESIDE);
  await game.pass(100);
  expect(game.sees('btn_sure')).toBe(false);
});

test('a rare hero can be tapped away at the moment at which the buttons of the result come up below', async () => {
  const lucky = [...tables.HeroSumCfg.values()].find(({ isLuckyPrize }) => isLuckyPrize)!;
  R.notifyView(EEvent.RewCallHero, {
    rewData: [{ item: hero(SPARE_TEN), content: String(lucky.id), order: 0 }],
    rewardType: RewardType.SUMMON_H_HERO,
  });
  await game.see('btn_sure');
  expect(game.topView()).toBe('CallRareHeroShow');
  game.tapQuickly(BESIDE);
  expect(game.topView()).toBe('CallHeroReward');
  // Who taps on sees the result for a second.
  await game.tapEvery(200, 4, BESIDE);
  expect(game.topView()).toBe('CallHeroReward');
});

test('an invitation into a mine team that moves to where another one was is not accepted in its stead', async () => {
  const invite = async (rid: number) => {
    game.me().push(ProtoDef.MInviteJoinReq, { rid, nick: `friend ${rid}`, teamId: rid, friendId: rid, isSave: true });
    await game.pass(50);
  };
  await invite(1);
  const place = await game.placeOf('btn_agree');
  for (const rid of [2, 3]) await invite(rid);
  expect(await game.tapBeforeAndAfterReading(place, ProtoDef.MJoinReq)).toMatchObject([[], [{ teamId: 2 }]]);
});

test('an invitation that takes the place of another one is not accepted in its stead', async () => {
  const invite = async (rid: number) => {
    game.me().push(ProtoDef.onInviteJoin, { rid, nick: `friend ${rid}`, teamId: rid, copyId: 1, friendId: rid });
    await game.pass(100);
  };
  await invite(1);
  const place = await game.placeOf('btn_agree');
  await invite(2);
  expect(await game.tapBeforeAndAfterReading(place, ProtoDef.onAgreeInvite)).toMatchObject([[], [{ teamId: 2 }]]);
});

test('a double tap redeems a gift code once, and is not told that it is used', async () => {
  R.notifyView(EEvent.RoleBaseView, { funType: EFuncType.CodeView });
  await game.typeInto('txt_code', 'QUILLMOOR');
  await game.doubleTap('btn_use');
  await game.see('AwardTips');
  expect(game.toasts).toEqual([]);
});
