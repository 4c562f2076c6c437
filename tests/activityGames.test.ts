import { expect, test } from 'vitest';
import { RewardShowData } from '#app/data/RewardShowData';
import { RoleData } from '#app/data/RoleData';
import type { AView } from '#core/base/AView';
import { ProtoDef } from '#enums/ProtoDef';
import { ActProp } from '../server/tables/activityProps';
import { prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { showActivity } from './activityKinds/kindCase';
import * as game from './quietGame';

game.useGame();

async function showBoard(): Promise<void> {
  await game.giveGoods(prop(ActProp.Dice, 5));
  await showActivity(6222001);
}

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
  await game.tap('btn_shop');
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
