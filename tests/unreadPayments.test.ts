import { expect, test } from 'vitest';
import { FountainData } from '#app/data/FountainData';
import { getHeroByTeam } from '#app/data/hero/lists';
import { ShopData } from '#app/data/ShopData';
import { XSTaskData } from '#app/data/XSTaskData';
import type { XuanShangView } from '#app/view/xuanshang/XuanShangView';
import { R } from '#core/R';
import { type Point, touch } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { heroesOf } from '../server/game/features/heroes';
import { shelfOf } from '../server/game/shopShelves';
import { tables } from '../server/tables';
import { ActProp } from '../server/tables/activityProps';
import { CARNIVAL } from '../server/tables/carnival';
import { equipId } from '../server/tables/gearIds';
import { diamonds, gold, hero, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { showActivity } from './activityKinds/kindCase';
import * as game from './quietGame';

game.useGame();

const SKILL = 103;
const LOTTERY = 6209001;
const MARKET_LIST = 101;
/** One piece, for gold: it is bought without a question. */
const UNASKED_GOODS = 8;

/** A first draw shows where the button for ten more comes up; the second one has just begun. */
async function drawTwice(func: EFuncType, button: string): Promise<Point> {
  await game.openFunction(func);
  await game.tap(button);
  for (; !game.sees('btn_callTen'); await game.pass(1000))
    if (game.topView() === 'CallRareHeroShow') game.tapAt({ x: 375, y: 200 });
  const place = await game.placeOf('btn_callTen');
  await game.closeViews();
  await game.openFunction(func);
  await game.tap(button);
  return place;
}

async function dealTwice(): Promise<Point> {
  R.notifyView(EEvent.DungeonPoker_Open, []);
  const place = await game.placeOf('btn_all');
  await game.closeViews();
  R.notifyView(EEvent.DungeonPoker_Open, []);
  await game.see('DungeonPokerView');
  return place;
}

/** The last level of a guild skill is left; after it, the button raises another one. */
async function openSkill(): Promise<Point> {
  game.me().record.kept.guildSkills = { levels: { 101: 20, 102: 20, [SKILL]: 9 }, resetJobs: [] };
  await game.enterAs();
  await game.openFunction(EFuncType.GuildSkill);
  R.notifyView(EEvent.UpdateSkillIconSelect, 3);
  return game.placeOf('btn_up');
}

async function openExploration(): Promise<Point> {
  await game.openFunction(EFuncType.FastExp);
  return game.placeOf('btn_buy');
}

async function openSweep(): Promise<Point> {
  game.me().record.kept.dailyBeaten = [...tables.DailyCfg.keys()];
  await game.enterAs();
  await game.openFunction(EFuncType.Daily);
  return game.placeOf('btn_fight');
}

/** The player has ticked "don't ask again". */
async function openShop(): Promise<Point> {
  await game.openFunction(EFuncType.SuperShop);
  ShopData.showRefreshShopConfirmTips = false;
  return game.placeOf('btn_refresh_pay');
}

/** The player has ticked "don't ask again". */
async function openPool(): Promise<Point> {
  await game.openFunction(EFuncType.CommonFountain);
  FountainData.refNoTips = true;
  return game.placeOf('m_pRefBtn');
}

async function openDraw(open: () => Promise<unknown>, button: string): Promise<Point> {
  await open();
  return game.placeOf(button);
}

/** The button that closes a wish's result lies over the one for another wish. */
async function openWish(): Promise<Point> {
  await game.openFunction(EFuncType.CommonFountain);
  await game.tap('m_pBtn1');
  return game.placeOf('btn_sure');
}

async function openFreeSummon(): Promise<Point> {
  await game.openFunction(EFuncType.FZ_ZhaoHuan);
  await game.drag(game.findAll('MatrixPlatform')[2], 330, 0);
  return game.placeOf('btn_once');
}

/** Three finished bounties at the end of the board, below running ones. The player has ticked "don't ask again". */
async function openBounties(): Promise<Point> {
  await game.openFunction(EFuncType.XuanShang);
  const [{ id: heroId, cardId }] = heroesOf(game.me());
  for (const [i, task] of (game.me().record.kept.bounties as { tasks: object[] }).tasks.entries()) {
    const endTime = game.server.game.now + (i < 3 ? -100 : 5000);
    Object.assign(task, { locking: true, endTime, msgPartakeHero: [{ heroId, cardId, lv: 1 }] });
  }
  await game.enterAs();
  await game.openFunction(EFuncType.XuanShang);
  XSTaskData.speedNoTips = XSTaskData.submitNoTips = true;
  ((await game.see('XuanShangView')) as XuanShangView).list.scrollTo(8);
  await game.pass(300);
  return game.placeOf('btn_submit');
}

/** One of each goods is left. What is sold out moves to the end. */
async function openCarnivalShop(): Promise<Point> {
  const openShop = async () => {
    await game.openFunction(EFuncType.CrazyMoon);
    await game.tap(game.findAll('render', 'list_tab').at(-1)!);
  };
  await openShop();
  const passes = game.me().record.kept.activity6206 as Record<number, { state: { bought: object } }>;
  for (const [id, tally] of Object.entries(passes[CARNIVAL].state.bought))
    tally.count = Math.max(0, tables.BusActMonthShopCfg.get(Number(id))!.numLimit - 1);
  await game.enterAs();
  await openShop();
  return game.middleOf(game.findAll('btn_buy', 'CrazyMoonShopItem')[0]);
}

/** The client chooses the heroes for a second compose. */
async function openCompose(): Promise<Point> {
  const recipe = [...tables.HeroComCfg.values()].reduce((best, row) => (row.star < best.star ? row : best));
  const materials = [...tables.HeroCfg.values()].filter(
    ({ heroId, star }) =>
      tables.HeroBaseCfg.get(heroId)?.team === recipe.team && star < recipe.star && star > recipe.star - 3,
  );
  await game.giveGoods(...materials.map(({ cardId }) => hero(cardId, 4)));
  await game.enterAs();
  R.notifyView(EEvent.HeroComView, { cardId: recipe.cardId });
  return game.placeOf('btn_compose');
}

/** One of several possible composes is chosen. After it, the smithy suggests all that are left. */
async function openSmithy(): Promise<Point> {
  await game.openFunction(EFuncType.EquipCompose);
  await game.tap('img_min');
  return game.placeOf('btn_compose');
}

/** Each level costs more than the one before. */
async function openCasting(): Promise<Point> {
  Object.assign(heroesOf(game.me())[0], { equipId: [equipId(1, 7)], equipSpirits: [{ id: 1, num: 0 }] });
  await game.enterAs();
  R.notifyView(EEvent.HeroMainView, { cardIndex: 0, teamType: 0, arrHeroInfo: getHeroByTeam(0, true).slice(0, 1) });
  await game.tap('btn_spirit');
  return game.placeOf('btn_up');
}

/** The last of the dice missions leads to the market. */
async function openMissions(): Promise<Point> {
  shelfOf(game.me(), tables.ShopTypeCfg.get(MARKET_LIST)!).goods.fill(UNASKED_GOODS);
  await showActivity(6222001);
  await game.setGoods(prop(ActProp.Dice, 0));
  await game.tap('box_dice');
  await game.see('前往');
  return game.middleOf(game.findAll('前往', 'ActMission6222').at(-1)!);
}

const PAYMENTS: [what: string, open: () => Promise<Point>, countUnread: () => number][] = [
  [
    'ten more summons, when the result of ten is shown',
    () => drawTwice(EFuncType.FZ_ZhaoHuan, 'btn_ten'),
    () => game.sent(ProtoDef.SummonHighHero).length - 2,
  ],
  [
    'ten more wishes, when the result of ten is shown',
    () => drawTwice(EFuncType.CommonFountain, 'm_pBtn10'),
    () => game.sent(ProtoDef.onFountainTurn).length - 2,
  ],
  ["all of the temple's cards, when they are dealt", dealTwice, () => game.sent(ProtoDef.DungeonTurnCardReq).length],
  ['another wish, when the result of one is closed', openWish, () => game.sent(ProtoDef.onFountainTurn).length - 1],
  [
    'another summon of the void array',
    () => openDraw(() => game.openFunction(EFuncType.FZ_XuKong), 'btn_once'),
    () => game.sent(ProtoDef.SummonDirHero).length - 1,
  ],
  [
    'another prayer for war spirits',
    () => openDraw(() => game.openFunction(EFuncType.WarSPiritPray), 'btn_once'),
    () => game.sent(ProtoDef.onWarSpiritPray).length - 1,
  ],
  [
    'another lottery draw',
    () => openDraw(() => showActivity(LOTTERY), 'btn_callOne'),
    () => game.sent(ProtoDef.LotteryDraw).length - 1,
  ],
  ["the pool's refresh, after the free one", openPool, () => game.sent(ProtoDef.onFountainUpdatePay).length],
  ["a shop's refresh, after the free ones", openShop, () => game.sent(ProtoDef.onShopPayUpShopReq).length],
  ['a summon, after the free ones', openFreeSummon, () => game.sent(ProtoDef.SummonNormalHero).slice(2).length],
  ['an exploration, after the free one', openExploration, () => game.sent(ProtoDef.AdventureBuyResp).length - 1],
  [
    'a sweep, after the free ones',
    openSweep,
    () => game.sent(ProtoDef.onDailyFightReq).filter(({ isBuy }) => isBuy).length,
  ],
  [
    'another guild skill, after the last level of one',
    openSkill,
    () => game.sent(ProtoDef.SkillUpReq).filter(({ id }) => id !== SKILL).length,
  ],
  ["a running bounty's speed-up, after claims", openBounties, () => game.sent(ProtoDef.onXSTaskSpeedOne).length],
  [
    'other goods of the carnival, when one is sold out',
    openCarnivalShop,
    () => game.sent(ProtoDef.onBuyMonthGood).slice(1).length,
  ],
  ['goods of the shop to which a mission has led', openMissions, () => game.sent(ProtoDef.onShopBuyGoodsReq).length],
  ['more pieces than were chosen in the smithy', openSmithy, () => game.sent(ProtoDef.onEquipCompose).length - 1],
  ['the next casting level', openCasting, () => game.sent(ProtoDef.onEquipSpiritReq_1241031).length - 1],
  ['a compose with heroes that the client has chosen', openCompose, () => game.sent(ProtoDef.onHeroCompose).length - 1],
];

test.each(PAYMENTS.flatMap(([what, ...rest]) => [250, 333].map(ms => [ms, what, ...rest] as const)))(
  'whoever taps on and on, every %i ms, does not pay for %s',
  async (ms, _, open, countUnread) => {
    const items = [
      Item.CarnivalCoin,
      Item.GuildCoin,
      Item.HighTicket,
      Item.CommonTicket,
      Item.LuckCoin,
      Item.VoidCrystal,
      Item.LotteryTicket,
    ];
    await game.giveGoods(gold(1e9), diamonds(1e6), ...items.map(id => prop(id, 1e4)));
    await game.tapEvery(ms, 15_000 / ms, await open());
    expect(countUnread()).toBe(0);
  },
);

test.each([350, 450])('whoever taps on more slowly, every %i ms, has a second to read, and is heard then', async ms => {
  await game.giveGoods(gold(1e9), prop(Item.GuildCoin, 1e4));
  const place = await openSkill();
  const isHeard = () => game.sent(ProtoDef.SkillUpReq).some(({ id }) => id !== SKILL);
  let passed = 0;
  for (; !isHeard() && passed < 10_000; passed += ms) {
    game.tapQuickly(place);
    await game.pass(ms);
  }
  expect(passed).toBeGreaterThan(1000);
  expect(passed).toBeLessThan(2500);
});

/** No thumb is a clock. */
const RHYTHM = [1.08, 0.92, 0.97, 1.05, 0.9, 1.1, 1, 0.95, 1.03];

test.each([350, 400, 450, 500, 600, 850])(
  'whoever wishes again and again with a tap about every %i ms sees each price for half a second, and is heard soon',
  async ms => {
    await game.giveGoods(prop(Item.LuckCoin, 1e4));
    await game.openFunction(EFuncType.CommonFountain);
    await game.tap('m_pBtn1');
    const place = await game.placeOf('btn_callOne');
    const countWishes = () => game.sent(ProtoDef.onFountainTurn).length;
    const waits: { seenFor: number; taps: number }[] = [];
    let wait = { seenFor: 1000, taps: 0 };
    for (let i = 0; i < 50; i++) {
      const before = countWishes();
      if (game.sees('btn_callOne')) wait.taps++;
      game.tapQuickly(place);
      if (countWishes() > before) {
        waits.push(wait);
        wait = { seenFor: 0, taps: 0 };
      }
      const next = ms * RHYTHM[i % RHYTHM.length];
      for (let left = next; left > 0; left -= 50) {
        await game.pass(Math.min(50, left));
        if (game.sees('btn_callOne')) wait.seenFor += Math.min(50, left);
      }
    }
    expect(Math.min(...waits.map(({ seenFor }) => seenFor))).toBeGreaterThan(430);
    expect(Math.max(...[...waits, wait].map(({ taps }) => taps))).toBeLessThan(6);
  },
);

test.each([45, 90])(
  'whoever taps a reward away and on, %i beside the button that brought it, pays nothing',
  async by => {
    await game.giveGoods(diamonds(1e6));
    const place = await openExploration();
    game.tapQuickly(place);
    await game.until(() => game.topView() === 'AwardTips');
    await game.pass(500);
    await game.tapEvery(250, 20, { x: place.x + by, y: place.y });
    expect(game.sent(ProtoDef.AdventureBuyResp)).toHaveLength(1);
  },
);

test("a thumb at the button's edge, which often misses it, pays nothing either", async () => {
  await game.giveGoods(diamonds(1e6));
  const { x, y } = await openExploration();
  for (let i = 0; i < 40; i++) {
    game.tapQuickly({ x: x + 110 + (i % 3) * 15, y });
    await game.pass(250);
  }
  expect(game.sent(ProtoDef.AdventureBuyResp)).toHaveLength(1);
});

test('a held press is no pause: the skill that has come up meanwhile is not raised', async () => {
  await game.giveGoods(gold(1e9), prop(Item.GuildCoin, 1e4));
  const place = await openSkill();
  game.delay(ProtoDef.SkillUpReq, 500);
  game.tapQuickly(place);
  await game.pass(400);
  touch.down(place.x, place.y);
  await game.pass(500);
  touch.up(place.x, place.y);
  await game.pass(150);
  game.tapQuickly(place);
  await game.pass(1000);
  expect(game.sent(ProtoDef.SkillUpReq)).toMatchObject([{ id: SKILL }]);
});
