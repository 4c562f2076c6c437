import { expect, test, vi } from 'vitest';
import { Model3D } from '#app/components/model/Model3D';
import { ActivityCtrl } from '#app/controllers/ActivityCtrl';
import { ActBossData } from '#app/data/ActBossData';
import { ActExchangeData } from '#app/data/ActExchangeData';
import { ActivityData } from '#app/data/ActivityData';
import { ActivityRedHandler } from '#app/data/ActivityRedHandler';
import { ActivityRedPoint } from '#app/data/ActivityRedPoint';
import { ItemData } from '#app/data/ItemData';
import { isCheckRed } from '#app/data/item/marks';
import { RewardShowData } from '#app/data/RewardShowData';
import { RoleData } from '#app/data/RoleData';
import { ActBossModel } from '#app/model/ActBossModel';
import type { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import { ViewMgr } from '#core/view/ViewMgr';
import type { Image, List } from '#engine';
import { EActivityType, EGrayDwarfType } from '#enums/activity';
import { ECardState, EGoodsCondition } from '#enums/activityGames';
import { EFuncType } from '#enums/EFuncType';
import { ModelAniName } from '#enums/model';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { type Cfg, records, type TableName } from '#formats/records';
import { showReward } from '../server/game/goods';
import { PlayerAction, recordAction } from '../server/game/playerActions';
import { DAY } from '../server/game/time/calendar';
import { tables } from '../server/tables';
import { Act, ActProp } from '../server/tables/activityProps';
import { give, gold, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { showActivity } from './activityKinds/kindCase';
import * as game from './quietGame';
import { changeRow } from './rows';

game.useGame();

async function showBoard(): Promise<void> {
  await game.giveGoods(prop(ActProp.Dice, 5));
  await showActivity(6222001);
}

/** The positions whose cells are highlighted. */
const litCells = (): number[] =>
  (game.findAll('box_board')[0].children as Image[]).flatMap(({ src }, i) => (src.includes('gird2') ? [i] : []));

/** Throws so many points, and returns each highlight from then until the reward. */
async function throwDice(points: number): Promise<string[]> {
  const random = vi.spyOn(Math, 'random').mockReturnValue((points - 0.5) / 6);
  await game.tap('box_dice');
  await game.pass(100);
  random.mockRestore();
  const trail = new Set<string>();
  await game.until(() => trail.add(litCells().join()) && game.sees('AwardTips'), 20_000);
  await game.closeRewards();
  return [...trail];
}

test('a walk is skipped while the switch is on, and otherwise leads over the end cell to the start', async () => {
  await showBoard();
  await game.tap('img_jump');
  await game.closeViews();
  await showBoard();
  const clips = vi.spyOn(Model3D.prototype, 'playAni');
  expect(await throwDice(6)).toEqual(['0', '6']);
  // Where the figure appears without a walk, it shows its skill.
  expect(clips.mock.calls.flat()).toContain(ModelAniName.Skill);
  clips.mockRestore();
  await throwDice(6);
  await throwDice(6);
  await game.tap('img_jump');
  // From here three points would stop on the end cell, so the faces are 1, 2, 4, 5 and 6.
  expect(await throwDice(5)).toEqual(['18', '19', '20', '0', '1', '2']);
});

test.each([
  ['dice board', Act.Dice, ActProp.Dice, 'img_add_dice'],
  ['flip cards', Act.Cards, ActProp.Key, 'img_add'],
])('a task that is finished elsewhere lights the %s', async (_name, activityId, propId, tasksButton) => {
  await showActivity(activityId);
  await game.tap(tasksButton);
  await game.tap('领取');
  await game.closeRewards();
  await game.closeViews();
  await game.setGoods(prop(propId, 0));
  await game.pass(2000);
  expect(ActivityRedPoint.checkActRedPoint(activityId)).toBe(false);
  recordAction(game.me(), PlayerAction.Summon, { amount: 10 });
  await game.pass(2000);
  expect(ActivityRedPoint.checkActRedPoint(activityId)).toBe(true);
});

test("an activity's prop has a red point in the bag only while its activity runs", async () => {
  await game.giveGoods(prop(ActProp.Horn));
  const horn = ItemData.getProp(false).find(({ propId }) => propId === ActProp.Horn)!;
  expect(isCheckRed(horn)).toBe(false);
  await showActivity(Act.Boss);
  expect(isCheckRed(horn)).toBe(true);
});

test('the sanctuary opens at its first open exchange, and its arrows turn whole pages', async () => {
  const SANCTUARY = 6012001;
  const tellDone = async (...ids: number[]) => {
    const exchanges = ids.map(id => ({ id, isExchange: true }));
    game.me().push(ProtoDef.SanctuaryActiInfoReq, { activityId: SANCTUARY, exchanges });
    await game.pass(500);
  };
  const place = () => [
    (game.findAll('list_exchange')[0] as List).scrollBar.value,
    game.sees('btn_left'),
    game.sees('btn_right'),
  ];
  const turn = async (arrow: string) => {
    await game.tap(arrow);
    await game.pass(500);
    return place();
  };
  game.delay(ProtoDef.SanctuaryActiInfoReq, Infinity);
  await showActivity(SANCTUARY);
  await tellDone(101, 102);
  expect(place()).toEqual([720, true, true]);
  expect(await turn('btn_right')).toEqual([1080, true, false]);
  expect(await turn('btn_left')).toEqual([720, true, true]);
  expect(await turn('btn_left')).toEqual([0, false, true]);
  await tellDone(101, 102, 103);
  expect(place()).toEqual([0, false, true]);
});

test('heroes chosen for an exchange of the sanctuary stay out of another one below it', async () => {
  for (const index of [0, 1]) {
    await showActivity(6012001);
    await game.tap('btn_exchange', game.findAll('SanctuaryItem')[index]);
    await game.pass(600);
  }
  await game.tap('box_hero');
  await game.pass(600);
  await game.tap('HCSelectMaterialItem');
  await game.tap('btn_ok');
  await game.see('1 / 1');
  // The exchange above, and its window.
  for (let i = 0; i < 2; i++) {
    ViewMgr.history();
    await game.pass(600);
  }
  expect(game.texts()).toContain('0 / 2');
});

test('closing the board during a throw shows its reward, and leaves none for the next battle', async () => {
  await showBoard();
  await game.tap('box_dice');
  await game.pass(200);
  expect(RewardShowData.fightRewData).toBeNull();
  await game.tap((await game.see<AView>('ActivityMainView')).btnBack!);
  await game.see('AwardTips');
});

test('a refused throw frees the dice', async () => {
  await showBoard();
  game.refuseNext(ProtoDef.onFishRiskThrowReq_1360003);
  await game.tap('box_dice');
  await game.pass(300);
  await game.tap('box_dice');
  await game.see('AwardTips');
  expect(game.sent(ProtoDef.onFishRiskThrowReq_1360003)).toHaveLength(2);
});

test("the lottery's preview plays a battle, and a window closed during a run gives the input back", async () => {
  await game.giveGoods(prop(Item.LotteryTicket));
  await showActivity(6209001);
  await game.tap('btn_callOne');
  await game.closeViews();
  await showActivity(6209001);
  await game.tap('img_preview');
  await game.see('BattleView');
  expect(game.sent(ProtoDef.LotteryDraw)).toEqual([]);
});

test('of two open lotteries, as when an item has led to the second, only the upper one draws again', async () => {
  await game.giveGoods(prop(Item.LotteryTicket, 9));
  await game.openFunction(EFuncType.Charge);
  for (let i = 0; i < 2; i++) {
    await showActivity(6209001);
    await game.pass(50);
  }
  await game.tap('btn_callOne');
  await game.see('CommonReward');
  await game.pass(2000);
  await game.tap('抽奖1次', 'CommonReward');
  // On a quick line.
  for (let i = 0; i < 400; i++) await game.pass(17);
  expect(game.sent(ProtoDef.LotteryDraw)).toHaveLength(2);
});

test('a ten-fold draw without enough tickets offers them, from one on', async () => {
  await game.setGoods(prop(Item.LotteryTicket, 3));
  await showActivity(6209001);
  await game.tap('btn_callAll');
  await game.see('/100', 'ItemBuyTips');
});

test("another player's prize leaves the lottery's log where it is read", async () => {
  await showActivity(6209001);
  const log = (await game.see('m_pLogList')) as List;
  await game.drag(log, 0, -60);
  const place = log.scrollBar.value;
  game.me().push(ProtoDef.LotteryLog, { rewLog: { name: '', id: 101, time: game.server.game.now } });
  await game.pass(500);
  expect([place > 0, log.scrollBar.value]).toEqual([true, place]);
});

test("a tap on a prize of the lottery shows its odds, and a currency's the amount that the player owns", async () => {
  await showActivity(6209001);
  await game.setGoods(gold(1234));
  const odds = [...tables.BusActDrawCfg.values()].map(({ con, showWt }) =>
    con.attr === RoleAttrEnum.Gold ? '拥有：1234' : `获得概率：${showWt}`,
  );
  const shown: string[] = [];
  for (const slot of game.findAll('LotteryRewItem').slice(0, odds.length)) {
    await game.tap('itemIcon', slot);
    await game.pass(500);
    shown.push(...game.texts().filter(text => /^(获得概率|拥有)：/.test(text)));
    ViewMgr.history(ViewMgr.view!);
  }
  expect(shown).toEqual(odds);
});

test("the boss's points have a name in the reward window", async () => {
  showReward(game.me(), RewardType.GET_ITEM, [give(RoleAttrEnum.Act6210, 30)]);
  expect(game.textOf(await game.see('lbl_name', 'AwardTips'))).toBe('讨伐积分');
});

test("a reconnect leaves the player on the boss's rewards", async () => {
  await showActivity(6210001);
  await game.tap('奖励');
  await game.reconnect();
  expect([game.sees('box_tiers'), game.sees('box_boss')]).toEqual([true, false]);
});

test("before the server has told the boss's attempts, they are neither called used up nor sold", async () => {
  game.delay(ProtoDef.onBossChallengeInfoReq_1213001, 3000);
  await showActivity(6210001);
  for (const button of ['btn_fight', 'btn_add']) await game.tap(button);
  expect([game.toasts, game.topView()]).toEqual([[], 'ActivityMainView']);
  await game.until(() => game.sees('3/3'));
  await game.tap('btn_reward');
  await game.pass(2000);
  expect(game.sees('box_tiers')).toBe(true);
  await game.tap('btn_boss');
  await game.tap('btn_add');
  await game.see('InfoDialog');
});

test("the boss's state is asked for again by a tap, if the first answer was refused", async () => {
  game.refuseNext(ProtoDef.onBossChallengeInfoReq_1213001);
  await showActivity(6210001);
  await game.tap('btn_fight');
  await game.see('3/3');
  await game.tap('btn_fight');
  await game.see('BattleSetView');
});

test('while the boss is fought, a tap on the dimmed button opens no line-up for another fight', async () => {
  await showActivity(6210001);
  await game.tap('btn_fight');
  await game.see('BattleSetItem', 'BattleSetView');
  game.delay(ProtoDef.onBossChallengeReq_1213002, 2000);
  await game.tap('btnFight', 'BattleSetView');
  await game.tap('btn_fight');
  expect(game.topView()).toBe('ActivityMainView');
  await game.skipBattle();
});

test('the forge asks for its recipes again when its tab is shown again, if the first answer was refused', async () => {
  game.refuseNext(ProtoDef.GrayDwarfInfoReq);
  await showActivity(6202001);
  await showActivity(6222001);
  await showActivity(6202001);
  await game.see('锻造');
});

test("the boss's attempts come back at midnight while its page is open", async () => {
  await showActivity(6210001);
  await game.tap('btn_add');
  await game.tap('确定', 'InfoDialog');
  await game.see('4/4');
  await game.setTime('00:01');
  await game.see('3/3');
});

test("the boss's shop sells through an item's tips, and checks the VIP level first", async () => {
  await game.setGoods(prop(ActProp.Horn, 100), prop(Item.HighTicket, 0));
  await showActivity(6210001);
  await game.tap('兑换商店');
  await game.pass(600);
  const [, vipGoods, ticket] = game.findAll('TokenShopItem');
  RoleData.vipLv = 1;
  await game.tap('icon', vipGoods);
  expect(game.toasts).toEqual(['VIP等级不足']);
  await game.tap('icon', ticket);
  await game.tap('购买', 'ItemTips');
  await game.tap('购买', 'ComBuyTips');
  await game.tap('确定', 'InfoDialog');
  await game.see('限购：1/10');
  expect([game.owned(prop(ActProp.Horn)), game.owned(prop(Item.HighTicket))]).toEqual([65, 1]);
});

test("the boss's shop counts what was bought, also if it was opened before its data", async () => {
  await showActivity(6210001);
  await game.tap('兑换商店');
  const [{ id }] = rowsOf(C.BusActBonusExchangeCfg).filter(row => row.busActId === 6210001);
  const state = { activityId: 6210001, times: 3, points: 0, pointsAward: [], hasBuyTimes: 0 };
  game.me().push(ProtoDef.onBossChallengeInfoReq_1213001, { ...state, goods: [{ goodsId: id, hasBuyTimes: 1 }] });
  await game.see('限购：1/2');
});

test("the boss's shop counts a purchase whose answer was lost", async () => {
  await game.setGoods(prop(ActProp.Horn, 100));
  await showActivity(6210001);
  await game.tap('兑换商店');
  await game.pass(600);
  await game.tap('icon', game.findAll('TokenShopItem')[2]);
  await game.tap('购买', 'ItemTips');
  await game.tap('购买', 'ComBuyTips');
  await game.loseAnswer(ProtoDef.onBuyGoodsReq_1213004, () => game.tap('确定', 'InfoDialog'));
  expect([game.sees('限购：1/10'), game.textOf('lbl_owned')]).toEqual([true, '65']);
});

test("the boss's rewards have a red point from exactly the points that they need", async () => {
  await showActivity(6210001);
  const { pointsShow } = rowsOf(C.BusActPointsRewardCfg).find(
    ({ busActId, num }) => busActId === 6210001 && num === 1,
  )!;
  const isRedWith = (points: number) => {
    ActBossData.IData_6210 = { ...ActBossData.IData_6210!, points };
    return ActBossData.check6210RewardRed(6210001, 1);
  };
  expect([isRedWith(pointsShow - 1), isRedWith(pointsShow)]).toEqual([false, true]);
});

test("the boss's shop is marked for goods that are paid for with the horns held, also locked and unlimited ones", async () => {
  const [activityId, num] = [6210001, 1];
  const hold = (horns: number) => game.setGoods(prop(ActProp.Horn, horns));
  await hold(2000);
  await showActivity(activityId);
  // The server's flag also tells of attempts that are left.
  Object.assign(game.me().record.kept.activityBossAttempts as object, { value: { used: 99, bought: 0 } });
  const hasFlag = game.server.game.activityFlags.get(String(EActivityType.BusActBossDamage))!;
  const isRed = () => [
    ActBossData.check6210ShopRed(activityId, num),
    hasFlag(game.me(), ActivityData.getActivityData(activityId)!),
  ];
  RoleData.vipLv = 1;
  const goods = rowsOf(C.BusActBonusExchangeCfg).filter(row => row.busActId === activityId && row.num === num);
  for (const { id, numLimit, con } of goods) {
    if (con === EGoodsCondition.Vip) continue;
    ActBossModel.BuyGoodsReq_1213004(activityId, id, numLimit || 1);
    await game.pass(200);
  }
  expect(isRed()).toEqual([true, true]);
  // The cheapest goods have no limit.
  const unlimited = goods.find(({ numLimit }) => !numLimit)!;
  await hold(unlimited.cost.num - 1);
  await game.pass(200);
  expect(isRed()).toEqual([false, false]);
  await hold(2000);
  await game.pass(200);
  changeRow('BusActBonusExchangeCfg', unlimited.id, { numLimit: 1 });
  expect(ActBossData.check6210ShopRed(activityId, num)).toBe(true);
  for (const { id, numLimit } of goods) ActBossData.update1213004({ activityId, id, buyNum: numLimit });
  expect(ActBossData.check6210ShopRed(activityId, num)).toBe(false);
});

test('on a slow line each confirmed purchase is sent, but none twice', async () => {
  await showActivity(6011002);
  game.delay(ProtoDef.BuyShopActiReq, 5000);
  const buy = (index: number) => game.tap(game.findAll('btn_buy')[index]);
  for (const index of [1, 2]) {
    await buy(index);
    await game.tap('确定', 'InfoDialog');
  }
  for (const index of [1, 2]) {
    await buy(index);
    expect(game.sees('InfoDialog')).toBe(false);
  }
  expect(game.sent(ProtoDef.BuyShopActiReq).map(({ id }) => id)).toEqual([202, 203]);
});

test('the holiday exchange is marked while an offer can be paid that is not sold out', async () => {
  await game.setGoods(prop(ActProp.Lantern, 10), prop(ActProp.Mooncake, 0));
  await showActivity(6010001);
  const isRed = () => ActExchangeData.checkExchangeRed(6010001);
  const offers = ActExchangeData.getExchangeData();
  const limited = offers.filter(({ id }) => C.HolidayForCfg[id]!.exchageTimes > 0);
  for (const offer of limited) offer.surplus = 0;
  const marks = [isRed()];
  ActExchangeData.setExchangeData(limited);
  marks.push(isRed());
  for (const offer of limited) offer.surplus = 1;
  marks.push(isRed());
  await game.setGoods(prop(ActProp.Lantern, 0));
  await game.pass(200);
  expect([...marks, isRed()]).toEqual([true, false, true, false]);
});

// --- Templates -------------------------------------------------------------------------------

const TEMPLATE = 77;

/** Shows a copy of an activity whose settings and rows come from the server. The test plays the server's part. */
async function showTemplate<T extends TableName>(
  original: number,
  value: object[],
  table: T,
  row: Partial<Cfg<T>>,
): Promise<void> {
  const entry = (name: T | 'BusActCfg', cells: object) => ({
    name,
    data: [JSON.stringify(Object.values({ ...records[name], ...cells }))],
  });
  const { now } = game.server.game;
  const activity = { activityId: TEMPLATE, num: 1, startTime: now, endTime: now + 3 * DAY, hasRedPoint: false };
  game.delay('all', Infinity);
  game.me().push(ProtoDef.ActivityTemplateReq, {
    data: [
      entry('BusActCfg', { ...tables.BusActCfg.get(original), id: TEMPLATE, value }),
      entry(table, { id: 1, busActId: TEMPLATE, num: 1, ...row }),
    ],
  });
  game.me().push(ProtoDef.OpenActivityResp, { activity });
  await game.until(() => ActivityData.getActivityData(TEMPLATE));
  ActivityCtrl.openActViewByActId(TEMPLATE);
  await game.pass(1100); // At least one second of each countdown.
}

test('a drop exchange from a template has its own last days and goods', async () => {
  const goods = { reward: prop(Item.VoidCrystal), cost: prop(ActProp.Acorn, 7), exTimes: 4 };
  await showTemplate(Act.Drop, [{ lan: 0 }, { param: 2 }], 'ActivityDropCfg', goods);
  expect([game.textOf('lbl_time', 'Act6018'), game.sees('lbl_rule')]).toEqual([
    expect.stringContaining('23:59:'),
    false,
  ]);
  await game.tap('兑换商店');
  await game.see('限购：0/4');
  await game.tap('icon', 'ActShop6018');
  await game.see('7', 'ItemTips');
});

test('the forge of a template lets the player choose the suits of its recipes', async () => {
  const suit = [...tables.BusActEquipCfg.values()].find(({ type }) => type === EGrayDwarfType.Suit)!;
  await showTemplate(suit.busActId, [], 'BusActEquipCfg', { ...suit, id: 1, busActId: TEMPLATE });
  game.me().push(ProtoDef.GrayDwarfInfoReq, { activityId: TEMPLATE, cells: [{ id: 1, leftTimes: 1 }] });
  await game.tap('box_select');
  await game.see('法师套装');
});

test('the sanctuary of a template shows what an exchange needs', async () => {
  const exchange = [...tables.BusActSanctuaryCfg.values()][0];
  await showTemplate(exchange.busActId, [], 'BusActSanctuaryCfg', { ...exchange, id: 1, busActId: TEMPLATE });
  game.me().push(ProtoDef.SanctuaryActiInfoReq, { activityId: TEMPLATE, exchanges: [] });
  await game.tap('btn_exchange');
  await game.see('SanctuaryAddItem');
});

test('flip cards from a template have their own key, turns and prizes', async () => {
  const prize = { type: 2, reward: [prop(Item.VoidCrystal, 9)], appearTurn: [1] };
  await game.setGoods(prop(ActProp.Horn, 13));
  await showTemplate(Act.Cards, [{ param: ActProp.Horn }, { turn: 1 }], 'LuckTreasureRewardCfg', prize);
  const info = { aid: TEMPLATE, turn: 1, nowTid: 1, selectTid: [1], rewards: [], rewardTids: [], removeTids: [] };
  game.me().push(ProtoDef.onLuckTreasureInfoReq_1361002, info);
  await game.see('已领取所有大奖');
  expect(game.textOf('lbl_num', 'Act6223')).toBe('13');

  // Keys are worth a red point only while they open a card.
  game.me().push(ProtoDef.onLuckTreasureReq_1361001, { aid: TEMPLATE, tasks: [] });
  const isRed = () => ActivityRedHandler.runHandler(EActivityType.Act6223, TEMPLATE, false);
  await game.until(isRed);
  const rewards = Array.from({ length: 30 }, (_, i) => ({ id: i + 1, value: ECardState.Flipped, value2: 1 }));
  game.me().push(ProtoDef.onLuckTreasureInfoReq_1361002, { ...info, rewards });
  await game.until(() => !isRed());
});
