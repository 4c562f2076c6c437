import { beforeEach, expect, test, vi } from 'vitest';
import { DungeonData } from '#app/data/DungeonData';
import { RedPointData } from '#app/data/RedPointData';
import { RewardShowData } from '#app/data/RewardShowData';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import { DungeonFighters } from '#app/view/dungeon/DungeonFighters';
import { R } from '#core/R';
import { LocalData } from '#core/utils/LocalData';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { type Label, touch } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { GuideId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { TEMPLE, timesOf } from '../server/game/features/clocks';
import { heroesOf } from '../server/game/features/heroes';
import { countOf, reward } from '../server/game/goods';
import { actionTotal, PlayerAction } from '../server/game/playerActions';
import { currentRun } from '../server/game/temple/run';
import { Refusal } from '../server/tables/errors';
import { diamonds, gold, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { templeRefusals } from '../server/tables/temple';
import * as game from './quietGame';

game.useGame();

const times = () => timesOf(TEMPLE, game.server.game.now);
const run = () => currentRun(game.me())!;
const cellsOf = (type: string) => game.findAll(type);
const LIFE = prop(Item.TempleHealth);
const POISON = prop(Item.TemplePoison);

beforeEach(async () => {
  LocalData.removeData(DungeonData.SkipKey);
  await game.setTime(times().opens + 1);
});

/** Waits for a popup, and closes it by a tap beside it. */
async function dismiss(view: string): Promise<void> {
  await game.until(() => game.topView() === view);
  await game.pass(1500);
  game.tapAt({ x: 8, y: 8 });
  await game.miss(view);
}

async function choose(count: number): Promise<void> {
  await game.openFunction(EFuncType.Dungeon);
  await game.see('DungeonHeroItem');
  for (let i = 0; i < count; i++) await game.tap(cellsOf('DungeonHeroItem')[i]);
}

/** Enters with four heroes, and stands on a level. */
async function enterAt(level: number): Promise<void> {
  await choose(4);
  await game.tap('保存');
  await dismiss('AwardTips');
  game.server.game.commands.get('temple')!(game.me(), String(level));
  await game.pass(500);
}

async function fight(): Promise<void> {
  await game.doubleTap('挑战');
  await game.skipBattle();
  await game.tap('btn_sure');
}

async function use(slot: string): Promise<void> {
  await game.tap(slot);
  await game.tap('确定');
}

async function drawCards(): Promise<void> {
  await enterAt(4);
  await fight();
  await game.see('btn_all');
}

const tapBesideCards = async () => {
  game.tapAt({ x: 8, y: 300 });
  await game.pass(300);
};

/** Takes the free card, and leaves the others. */
async function leaveCards(): Promise<void> {
  await game.see('btn_all');
  await tapBesideCards();
  await game.pass(3000);
  // The reward may wait for an offer that lies below.
  if (game.topView() === 'AwardTips') await dismiss('AwardTips');
  await tapBesideCards();
  await game.tap('确定', 'InfoDialog');
  await game.miss('DungeonPokerView');
}

test('a party with an empty slot is saved after a question, and starts with the sweep of half its best level', async () => {
  await choose(0);
  await game.tap('保存');
  expect(game.toasts).toEqual(['请选择出战的英雄']);
  for (let i = 0; i < 5; i++) await game.tap(cellsOf('DungeonHeroItem')[i]);
  await game.tap('hero2');
  await game.tap('保存');
  await game.tap('确定');
  await dismiss('AwardTips');
  expect(game.sent(ProtoDef.DungeonSaveSelectHerosReq)[0].heroCodes.map(Boolean)).toEqual([true, false, true, true]);
  expect([cellsOf('DungeonBigItem').length, game.textOf('lbl_title')]).toEqual([3, '神殿首领:第20层']);
});

test('a double tap fights once; the merchant comes before the cards, and declined goods wait in the shop', async () => {
  await enterAt(10);
  await fight();
  await game.see('高级商人');
  await dismiss('DungeonSingleShopView');
  await game.see('DungeonPokerView');
  expect([game.sent(ProtoDef.DungeonFightReq).length, run().level]).toEqual([1, 11]);
  expect(RedPointData.check(DungeonData.shopRedKey)).toBe(1);

  await leaveCards();
  await game.tap('地牢商店');
  await game.pass(500);
  await game.tap('btn_price');
  await game.doubleTap('确定');
  await dismiss('AwardTips');
  expect([run().shop, game.sees(/货架是空的/), RedPointData.check(DungeonData.shopRedKey)]).toEqual([[], true, 0]);
});

test("the temple's shop and the tab with goods are marked, also for a player who can't pay", async () => {
  await enterAt(5);
  await fight();
  await game.see('中级商人');
  await dismiss('DungeonSingleShopView');
  await game.closeViews();
  await game.setGoods(gold(0), diamonds(0));
  await game.openFunction(EFuncType.Dungeon);
  await game.pass(1000);
  expect(game.sees('red_shop')).toBe(true);
  await game.tap('地牢商店');
  await game.see('DungeonShopItem');
  const tabs = game.findAll('DungeonShopTab');
  expect(tabs.map(tab => game.sees('img_red', tab))).toEqual([false, true, false]);
});

test("the temple's shop opens on the tab with goods, and an update leaves the chosen one", async () => {
  await enterAt(5);
  await fight();
  await game.see('中级商人');
  await dismiss('DungeonSingleShopView');
  game.delay(ProtoDef.DungeonMerchantReq, 2000);
  await game.tap('地牢商店');
  expect(game.sees(/货架是空的/)).toBe(false);
  await game.see('DungeonShopItem');
  await game.tap('普通');
  await game.reconnect();
  await game.pass(2000);
  expect([game.sees('DungeonShopItem'), game.sees(/货架是空的/)]).toEqual([false, true]);
});

test.each([
  [
    'a purchase',
    async () => {
      await fight();
      await game.tap('购买');
      await game.tap('确定', 'InfoDialog');
      await dismiss('AwardTips');
    },
  ],
  [
    'a late merchant, while the player goes on fighting',
    async () => {
      game.delay(ProtoDef.DungeonMerchantReq, 2000);
      await fight();
      await game.tap('挑战');
      await game.tap('btn_11036');
      expect(game.topView()).toBe('DungeonMainView');
      await dismiss('DungeonSingleShopView');
    },
  ],
  [
    'a late purchase, while the player goes on fighting',
    async () => {
      await fight();
      await game.tap('购买');
      game.delay(ProtoDef.DungeonBuyTempleShopReq, 2000);
      await game.tap('确定', 'InfoDialog');
      await game.tap('挑战');
      await dismiss('AwardTips');
    },
  ],
  [
    'a refused purchase',
    async () => {
      await fight();
      await game.tap('购买');
      game.refuseNext(ProtoDef.DungeonBuyTempleShopReq);
      await game.tap('确定', 'InfoDialog');
    },
  ],
  [
    'a refused merchant',
    async () => {
      game.refuseNext(ProtoDef.DungeonMerchantReq);
      await fight();
    },
  ],
  [
    'a merchant without goods',
    async () => {
      await game.tap('挑战');
      await game.pass(200);
      run().offers = [];
      await game.skipBattle();
      await game.tap('btn_sure');
      await game.pass(500);
      game.expectError(/商品数据为空/);
    },
  ],
])('the cards follow %s', async (_, play) => {
  await enterAt(10);
  await play();
  await game.until(() => game.topView() === 'DungeonPokerView');
  expect(game.sees('DungeonSingleShopView')).toBe(false);
});

test('a reconnect at a merchant does not call the next one', async () => {
  await enterAt(10);
  await fight();
  await game.see('高级商人');
  await game.reconnect();
  await game.pass(1000);
  expect(game.sent(ProtoDef.DungeonMerchantReq).filter(({ isMerchant }) => isMerchant)).toHaveLength(1);
});

test('after a poison whose answer was lost, a reconnect at the cards of the next level kills no monster', async () => {
  await enterAt(7);
  await game.loseAnswer(ProtoDef.onUseProp, () => use('btn_11036'));
  await fight();
  await game.see('btn_all');
  const kill = vi.spyOn(DungeonFighters.prototype, 'killMonster');
  await game.reconnect();
  await game.pass(5000);
  expect([kill.mock.calls.length, game.findAll('DungeonPokerView').length]).toEqual([0, 1]);
});

test('the merchant and the cards of a fight whose answer was lost come after the reconnect', async () => {
  await enterAt(10);
  await game.loseAnswer(ProtoDef.DungeonFightReq, () => game.tap('挑战'));
  await dismiss('DungeonSingleShopView');
  await game.see('DungeonPokerView');
  await game.closeViews();
  await game.openFunction(EFuncType.Dungeon);
  expect(game.textOf('lbl_title')).toContain('第11层');
});

test.each([
  ['a logout', () => game.logOut()],
  ['closing the page', () => game.enterAs(game.me().record.openId)],
])('the cards of a fight that %s interrupted are dealt on the next visit, once', async (_, leave) => {
  const account = game.me().record.openId;
  await enterAt(4);
  await game.tap('挑战');
  await game.see('BattleView');
  await leave();
  await game.enterAs(account);
  await game.openFunction(EFuncType.Dungeon);
  await leaveCards();
  await game.closeViews();
  await game.openFunction(EFuncType.Dungeon);
  await game.pass(2000);
  expect(game.topView()).toBe('DungeonMainView');
});

test('a card whose answer was lost counts as turned, and the next one shows its price', async () => {
  await drawCards();
  await game.loseAnswer(ProtoDef.DungeonTurnCardReq, () => game.tap('card1'));
  await game.pass(1500);
  expect(game.toasts).toEqual(['连接已恢复，刚才的操作可能已经生效']);
  expect([game.textOf('lbl_cost', 'card2'), actionTotal(game.me(), PlayerAction.Spend, RoleAttrEnum.Diamond)]).toEqual([
    '10',
    0,
  ]);
});

test('logging out at a merchant opens no cards', async () => {
  await enterAt(10);
  await fight();
  await game.see('高级商人');
  await game.logOut();
  await game.pass(1000);
  expect([game.sees('DungeonPokerView'), DungeonData.getInfo()]).toEqual([false, null]);
});

test('cards cost their shown price one at a time, and the fifth closes the screen', async () => {
  await drawCards();
  const spent = () => actionTotal(game.me(), PlayerAction.Spend, RoleAttrEnum.Diamond);
  game.delay(ProtoDef.DungeonTurnCardReq, 1000);
  await game.tap('card1');
  await game.tap('card2');
  await dismiss('AwardTips');
  expect([DungeonData.getPokerTimes(), spent(), game.textOf('lbl_cost', 'card2')]).toEqual([1, 0, '10']);
  const colours: unknown[] = [];
  for (const count of [9, 500]) {
    await game.setGoods(diamonds(count));
    colours.push((game.findAll('lbl_cost', 'card2')[0] as Label).color);
  }
  expect(colours).toEqual(['#f43d29', '#ffffff']);
  for (const card of ['card2', 'card3', 'card4', 'card5']) {
    await game.tap(card);
    await dismiss('AwardTips');
  }
  await game.miss('DungeonPokerView');
  expect([spent(), DungeonData.getPokerTimes()]).toEqual([130, 0]);
});

test('whoever taps the reward of the free card away, and on, does not pay for the card below its button', async () => {
  await drawCards();
  await game.tap('card1');
  await game.see('AwardTips');
  await game.tapEvery(333, 20, await game.placeOf('确定'));
  expect(game.sent(ProtoDef.DungeonTurnCardReq)).toHaveLength(1);
});

test('buying all cards pays once and shows five rewards', async () => {
  await drawCards();
  await game.doubleTap('btn_all');
  await game.see('AwardTips');
  expect([game.findAll('box_reward').length, actionTotal(game.me(), PlayerAction.Spend, RoleAttrEnum.Diamond)]).toEqual(
    [5, 100],
  );
  await game.miss('DungeonPokerView');
});

test('leaving the cards tries the free one once, and then asks', async () => {
  await drawCards();
  game.refuseNext(ProtoDef.DungeonTurnCardReq);
  await tapBesideCards();
  await tapBesideCards();
  await tapBesideCards();
  await game.tap('确定', 'InfoDialog');
  expect([game.sent(ProtoDef.DungeonTurnCardReq).length, game.topView()]).toEqual([1, 'DungeonMainView']);
});

test('when all heroes have fallen, the flag replaces the controls', async () => {
  await enterAt(60);
  await game.tap('check_skip');
  for (const { unit } of run().party) unit.curHp = 1;
  await game.tap('hero3');
  await game.tap('挑战');
  await game.tap('确定');
  await game.tap('hero3');
  expect([game.toasts, DungeonData.getCurHeroPos()]).toEqual([['出战的英雄已更换', '英雄已阵亡'], 0]);
  for (let i = 0; i < 3; i++) {
    await game.tap('挑战');
    await game.tap('确定');
  }
  await game.see('全员阵亡');
  expect(game.toasts.filter(text => text === '出战的英雄已更换')).toHaveLength(3);
  expect([game.sees('btn_fight'), game.sees('BattleBloodBar'), run().handTimes]).toEqual([false, false, 0]);
});

test('after a refused poison, healing still heals', async () => {
  await enterAt(7);
  await game.tap('btn_11034');
  expect(game.toasts).toEqual(['生命已满']);
  run().party[0].unit.curHp = DungeonData.getCurHeroInfo()!.curHp = 30;
  game.refuseNext(ProtoDef.onUseProp);
  await use('btn_11036');
  await use('btn_11034');
  await game.pass(200);
  expect([DungeonData.getCurHeroInfo()!.curHp, DungeonData.useItemId, game.owned(LIFE), game.owned(POISON)]).toEqual([
    100, 0, 1, 1,
  ]);
  await game.tap('挑战');
  expect(game.sent(ProtoDef.DungeonFightReq)).toHaveLength(1);
});

test('a fight may follow a supply at once, also if only messages of the temple answer its use', async () => {
  await enterAt(7);
  run().party[0].unit.curHp = DungeonData.getCurHeroInfo()!.curHp = 30;
  const { answers } = game.server.game;
  const answer = answers.get(ProtoDef.onUseProp)!;
  answers.set(ProtoDef.onUseProp, (player, request) => {
    answers.set(ProtoDef.onUseProp, answer);
    answer(player, request);
    return null;
  });
  await use('btn_11034');
  await game.tap('挑战');
  expect(game.sent(ProtoDef.DungeonFightReq)).toHaveLength(1);
});

test.each([true, false])(
  'the poison passes a level and locks the fight button meanwhile (reward: %s)',
  async hasReward => {
    await enterAt(2);
    await use('btn_11036');
    await game.tap('挑战');
    expect([game.sent(ProtoDef.DungeonFightReq), game.textOf('lbl_title')]).toEqual([[], '守卫:第2层']);
    if (hasReward) await dismiss('AwardTips');
    else RewardShowData.dungeonPasslvData = null;
    await game.see('守卫:第3层');
    await game.tap('挑战');
    expect(game.sent(ProtoDef.DungeonFightReq)).toHaveLength(1);
  },
);

test('the cards of a poisoned level are dealt once, also if the player opens the shop meanwhile', async () => {
  await enterAt(4);
  game.delay('all', 500);
  await use('btn_11036');
  await game.tap('btn_shop');
  await dismiss('AwardTips');
  await game.see('DungeonPokerView');
  await game.tap('btn_all');
  await dismiss('AwardTips');
  await game.miss('DungeonPokerView');
  await game.pass(3000);
  expect(game.topView()).toBe('DungeonShopView');
});

test('neither a second poison nor a fight takes the cards of a level whose poison is on its way', async () => {
  await enterAt(4);
  await game.giveGoods(POISON);
  game.delay('all', 600);
  await use('btn_11036');
  await game.tap('btn_11036');
  await game.tap('挑战');
  await dismiss('AwardTips');
  await game.tap('btn_all');
  await dismiss('AwardTips');
  expect([game.owned(POISON), game.sent(ProtoDef.DungeonFightReq), game.toasts]).toEqual([1, [], []]);
});

test('after the last level no supply can be used', async () => {
  await enterAt(60);
  await use('btn_11036');
  await dismiss('AwardTips');
  await dismiss('DungeonSingleShopView');
  await leaveCards();
  await game.giveGoods(POISON);
  await game.tap('btn_11036');
  expect([game.toasts, game.sees('box_flag')]).toEqual([['神殿已全部通关'], false]);
});

test('tokens are used on entering, and fill the shop page by page', async () => {
  await game.giveGoods(prop(Item.TempleToken, 3));
  await enterAt(1);
  expect([game.owned(prop(Item.TempleToken)), DungeonData.getGoodsList().length, game.topView()]).toEqual([
    0,
    3,
    'DungeonMainView',
  ]);
  run().shop = Array.from({ length: 10 }, (_, i) => ({ goodsCode: i + 1, goodsId: 5 }));
  await game.tap('地牢商店');
  await game.tap('btn_right');
  expect(cellsOf('DungeonShopItem')).toHaveLength(1);
});

test.each([1, 19])('the last page of %i goods stays while another shop turns its own pages above', async count => {
  await enterAt(1);
  run().shop = Array.from({ length: count }, (_, i) => ({ goodsCode: i + 1, goodsId: 5 }));
  await game.tap('地牢商店');
  if (count > 1) await game.tap('btn_left');
  await game.openFunction(EFuncType.Sacred_Shop);
  await game.tap('btn_right');
  await game.tap('img_close');
  await game.pass(500);
  expect([game.topView(), cellsOf('DungeonShopItem').length]).toEqual(['DungeonShopView', 1]);
});

test('another shop stays on its page when the goods of the temple below it come late', async () => {
  await enterAt(1);
  run().shop = Array.from({ length: 27 }, (_, i) => ({ goodsCode: i + 1, goodsId: 5 }));
  await game.tap('地牢商店');
  await game.tap('btn_left');
  await game.openFunction(EFuncType.Sacred_Shop);
  game.delay(ProtoDef.DungeonMerchantReq, 1000);
  await game.reconnect();
  await game.pass(2000);
  expect(cellsOf('ShopListItemView')).not.toHaveLength(0);
});

test('a target reward is claimed once, the ranking lists the player, and a held buff shows its bonus', async () => {
  await enterAt(1);
  run().handTimes = 2;
  await fight();
  await game.tap('目标奖励');
  await game.pass(500);
  await game.tap(cellsOf('btn_claim')[1]);
  await game.doubleTap(cellsOf('btn_claim')[0]);
  await dismiss('AwardTips');
  await dismiss('DungeonRewardView');
  expect([game.toasts, game.owned(LIFE), game.sees('img_rewardRed')]).toEqual([['不能领取'], 4, false]);

  await game.pass(350);
  const buff = game.middleOf(cellsOf('box_buff1')[0]);
  touch.down(buff.x, buff.y);
  expect([game.textOf('lbl_bonus'), game.textOf('lbl_stacks')]).toEqual(['攻击祝福 +7.50%', '(3/10)']);
  touch.up(buff.x, buff.y);
  await game.tap('排行');
  await game.see(/我的排名:\D*\d+/);
});

test('a target reward whose answer was lost shows as claimed', async () => {
  await enterAt(1);
  run().handTimes = 2;
  await fight();
  await game.tap('目标奖励');
  await game.pass(500);
  await game.loseAnswer(ProtoDef.DungeonHandAwardReq, () => game.tap(cellsOf('btn_claim')[0]));
  expect(cellsOf('img_claimed')).toHaveLength(1);
});

test('when the temple closes no fight starts, and the next opening begins anew', async () => {
  await enterAt(5);
  await game.setTime(times().closes);
  await game.see('神殿休整中');
  expect(game.sees('btn_fight')).toBe(false);
  await game.closeViews();
  await game.giveGoods(prop(Item.TempleToken));
  reward(game.me(), RewardType.DUNGEON_AUTOSWEEP, [gold(1)]);
  R.notifyView(EEvent.DungeonMainView_Open);
  await dismiss('AwardTips');
  await game.see(/^距开放/);
  expect([game.sees('DungeonBigItem'), game.sent(ProtoDef.onUseProp)]).toEqual([false, []]);
  await game.setTime(times().opens);
  await game.miss(/^距开放/);
  await game.closeViews();
  await game.openFunction(EFuncType.Dungeon);
  await game.see('DungeonSelectView');
});

test('the shop stays open when the temple closes', async () => {
  await enterAt(5);
  run().shop = [{ goodsCode: 1, goodsId: 5 }];
  await game.setTime(times().closes - 5);
  await game.tap('btn_shop');
  await game.pass(8000);
  expect([game.topView(), game.textOf('lbl_time')]).toEqual(['DungeonShopView', expect.stringContaining('00:00:01')]);
});

test('of two waiting card rewards the first is held', () => {
  const card = (num: number) => ({
    type: RewardType.DUNGEON_POKER,
    awards: [{ item: gold(num), content: '', order: 0 }],
  });
  ViewMgr.preViewUrl.set('DungeonPokerView', new ViewInfo('DungeonPokerView'));
  for (const num of [1, 2]) RewardShowData.setAllRewData(card(num));
  ViewMgr.preViewUrl.clear();
  PopUpMgr.run();
  expect([RewardShowData.dungeonPokerData?.awards[0].item.num, RewardShowData.allRewData]).toEqual([1, []]);
});

test('the guide leads to the choice of heroes', async () => {
  await game.resetGuide(GuideId.Dungeon);
  await game.followGuide(GuideId.Dungeon);
  expect(game.topView()).toBe('DungeonSelectView');
});

test('the server refuses invalid requests', async () => {
  const { client, player } = await game.joinAs('bob');
  const { codes } = templeRefusals;
  const [{ id }] = heroesOf(player);
  const before = countOf(player, diamonds(0).attr);
  const steps = [
    [ProtoDef.DungeonFightReq, { isAuto: true }, codes.NoParty],
    [ProtoDef.DungeonSaveSelectHerosReq, { heroCodes: [id, id] }, Refusal.BadRequest],
    [ProtoDef.DungeonSaveSelectHerosReq, { heroCodes: [0, id] }, undefined],
    [ProtoDef.DungeonSaveSelectHerosReq, { heroCodes: [id] }, codes.HasParty],
    [ProtoDef.DungeonUPHeroReq, { grid: 0 }, Refusal.BadRequest],
    [ProtoDef.DungeonTurnCardReq, { isAll: true, pos: -1 }, Refusal.Gone],
    [ProtoDef.DungeonTurnCardReq, { isAll: false, pos: 0 }, Refusal.Received],
    [ProtoDef.DungeonHandAwardReq, { times: 3 }, Refusal.NotReached],
    [ProtoDef.DungeonBuyTempleShopReq, { goodsCode: 1 }, Refusal.SoldOut],
  ] as const;
  for (const [request, fields, error] of steps)
    expect(((await client.askUnchecked(request, fields)) as { error?: number }).error, ProtoDef[request]).toBe(error);
  await game.setTime(times().closes);
  expect(await client.ask(ProtoDef.DungeonFightReq, { isAuto: true })).toEqual({ error: codes.Closed });
  expect(countOf(player, diamonds(0).attr)).toBe(before);
});
