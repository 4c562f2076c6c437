import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { QiriData } from '#app/data/QiriData';
import { RedPointData } from '#app/data/RedPointData';
import { SevenLoginData } from '#app/data/SevenLoginData';
import { SignData } from '#app/data/SignData';
import { BuildMgr } from '#app/scene/city/BuildMgr';
import { GameConst } from '#client/GameConst';
import { SDKUtils } from '#client/native/SDKUtils';
import { C, rowsOf } from '#core/config/C';
import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { GuideId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { DARK_WALKER } from '#enums/tasks';
import { stageId } from '#formats/stage';
import { campaignOf } from '../server/game/features/campaign';
import { guideOf } from '../server/game/features/guide';
import { heroesOf } from '../server/game/features/heroes';
import { setLevel } from '../server/game/features/purse';
import { PlayerAction, recordAction, recordFight } from '../server/game/playerActions';
import { roleOf } from '../server/game/role';
import { DAY } from '../server/game/time/calendar';
import { tables } from '../server/tables';
import { Refusal } from '../server/tables/errors';
import { levelOfFunction } from '../server/tables/functions';
import { diamonds, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { refusals } from '../server/tables/payments';
import * as game from './quietGame';
import { changeRow } from './rows';

game.useGame({ isNew: true });

/** A beginner past the guides. The seven-day login has opened by itself already. */
beforeEach(async () => {
  guideOf(game.me()).largeGuide = [...tables.GuideCfg.keys()].map(Number);
  SevenLoginData.popPanel = true;
  await game.setLevel(12);
  await game.enterAs();
  await game.pass(2000);
});
afterEach(() => vi.restoreAllMocks());

async function nextDay(): Promise<void> {
  await game.setTime('00:00');
  await game.pass(3000);
}

async function claim(target: string): Promise<void> {
  await game.doubleTap(target);
  await game.closeRewards();
}

it('pays each of the first days once, with midnight passing under each window, and ends after the eighth', async () => {
  const windows = ['签到', '七日礼', '七日目标'];
  const claimIn = { 签到: 'img_today', 七日礼: '领取', 七日目标: '领取' } as Record<string, string>;
  for (let day = 1; day <= 7; day++) {
    // The window that stayed open overnight comes first, and shows the new day by itself.
    for (const [i, name] of windows.entries()) {
      if (i > 0 || day === 1) {
        await game.closeViews();
        await game.tap(name);
      }
      if (name === '七日目标') await game.tap(`第${'一二三四五六七'[day - 1]}天`);
      await game.see(claimIn[name]);
      while (game.sees(claimIn[name])) await claim(claimIn[name]);
    }
    windows.unshift(windows.pop()!);
    await nextDay();
  }
  const week = [1, 2, 3, 4, 5, 6, 7].map(day => ({ day }));
  expect([game.sent(ProtoDef.SignInResp), game.sent(ProtoDef.SDRewardResp)]).toEqual([week, week]);
  const targets = game.sent(ProtoDef.QiriTargetTaskRew).map(({ templateId }) => templateId);
  expect(targets).toEqual([...new Set(targets)]);
  expect(targets.length).toBeGreaterThan(7);

  await game.closeViews();
  expect(game.sees('七日礼')).toBe(false);
  await game.tap('七日目标');
  await game.see('任务时间已结束，请尽快领取奖励');
  const count = QiriData.getFinalNum();
  recordAction(game.me(), PlayerAction.Summon, { amount: 20 });
  await game.tap('前往');
  await game.pass(2000);
  expect([game.topView(), QiriData.getFinalNum()]).toEqual(['QiriMainView', count]);
  await nextDay();
  await game.closeViews();
  expect(game.sees('七日目标')).toBe(false);
});

it('pays on the last day what was reached before, also for a day that the player missed', async () => {
  await game.setLevel(30);
  await game.skipTime(7 * DAY);
  await game.closeViews();
  await game.tap('七日目标');
  await game.tap('第七天');
  await game.see('任务时间已结束，请尽快领取奖励');
  await game.see('26/26');
  await claim('领取');
  expect(game.sent(ProtoDef.QiriTargetTaskRew)).toHaveLength(1);
});

it('opens the seven-day login by itself, and previews a day', async () => {
  SevenLoginData.popPanel = false;
  await game.enterAs();
  await game.see('SevenLoginView');
  await claim('领取');
  await game.tap('明日再来');
  expect(game.toasts).toContain('当前没有可领取奖励');
  await game.tap('第三天');
  expect(game.findAll('ListItemIcon', await game.see('SevenLoginRewardTips'))).toHaveLength(4);
  await game.closeViews();
  expect(RedPointData.check(EFuncType.SevenLogin)).toBe(0);
  await nextDay();
  expect(RedPointData.check(EFuncType.SevenLogin)).toBe(1);

  game.toasts.length = 0;
  game.delay(ProtoDef.SDRewardInfoResp, 3000);
  await game.enterAs();
  await game.closeViews();
  await game.tap('七日礼');
  await game.tap('btn_claim');
  expect(game.toasts).toEqual([]);
});

it('claims a day once, also while the answer to the opening of the window is still on its way', async () => {
  await game.closeViews();
  game.toasts.length = 0;
  game.delay('all', 1500);
  await game.openFunction(EFuncType.SevenLogin);
  const place = game.middleOf(await game.see('btn_claim'));
  await game.tapEvery(400, 3, place);
  await game.see('AwardTips');
  expect([game.sent(ProtoDef.SDRewardResp), game.toasts]).toEqual([[{ day: 1 }], []]);
});

it("sells a day's goods and its pack once a tap, and the recharge unlocks the second sign-in", async () => {
  const orders: { order_id: string }[] = [];
  vi.spyOn(SDKUtils, 'sendPay').mockImplementation(order => void orders.push(order as never));
  const rowOf = (name: string) => game.findAll('QiriShopItem').find(cell => game.sees(name, cell));
  await game.setGoods(diamonds(110), prop(Item.HighTicket, 0));
  await game.tap('七日目标');
  await game.tap('第三天');
  await game.tap('第二天');
  expect([game.toasts, game.sees('未开启'), game.sees('前往')]).toEqual([['这一天还没有到'], true, false]);
  await game.tap('第一天');
  await game.tap('特惠');
  expect(QiriData.checkShopRed()).toBe(false);
  await game.tap('购买', rowOf('高级召唤券'));
  await claim('确定');
  expect([game.owned(diamonds(0)), game.owned(prop(Item.HighTicket))]).toEqual([10, 1]);

  const count = QiriData.getFinalNum();
  await game.doubleTap('购买');
  await game.until(() => orders.length);
  await game.settle(orders[0].order_id);
  await game.until(() => QiriData.getFinalNum() === count + 1);
  expect([orders.length, game.owned(prop(Item.HighTicket))]).toEqual([1, 3]);

  await game.enterAs();
  await game.setGoods(diamonds(0));
  await game.openFunction(EFuncType.Sign);
  await claim('img_today');
  await claim('SignItemView');
  expect([game.owned(diamonds(0)), game.sees('再领一次'), SignData.isRedPoint()]).toEqual([80, false, false]);
});

it('offers no pack and no second sign-in where nobody can pay', async () => {
  vi.spyOn(GameConst, 'isPay').mockReturnValue(false);
  await game.tap('七日目标');
  await game.tap('特惠');
  await game.see('普通召唤券');
  expect(game.sees(/￥/)).toBe(false);
  await game.closeViews();
  await game.tap('签到');
  await claim('img_today');
  expect([game.sees('再领一次'), game.sees('box_claimed')]).toEqual([false, true]);
});

it.each([
  [EFuncType.SevenLogin, ProtoDef.SDRewardResp],
  [EFuncType.QiriTarget, ProtoDef.QiriTargetTaskRew],
] as const)('pays function %i also as a tab of the activity window', async (func, request) => {
  const button = rowsOf(C.MainUiBtnTempalte).find(({ funId }) => funId.includes(func))!;
  changeRow('MainUiBtnTempalte', button.id, { solo: 1 });
  await game.tap(func === EFuncType.SevenLogin ? '七日礼' : '七日目标');
  await claim('领取');
  expect([game.topView(), game.sent(request).length, game.sees('btn_close')]).toEqual(['ActivityMainView', 1, false]);
});

it('gives the dark walker for three missions, and then hides his button', async () => {
  await game.tap('暗影行者');
  await game.see('完成进度：0/3');
  await game.closeViews();
  campaignOf(game.me()).mainLineId = stageId(4, 1);
  recordFight(game.me(), BattleType.Main, true, 60);
  await nextDay();
  await game.tap('暗影行者');
  await game.see('完成进度：3/3');
  expect(game.findAll('领奖')).toHaveLength(3);
  await claim('btn_final');
  await game.see('img_taken');
  expect(heroesOf(game.me()).filter(({ cardId }) => cardId === DARK_WALKER)).toHaveLength(1);
  await game.closeViews();
  await game.miss('暗影行者');
});

it('leads to the first sign-in', async () => {
  campaignOf(game.me()).mainLineId = stageId(3, 1);
  await game.resetGuide(GuideId.Sign);
  await game.followGuide(GuideId.Sign);
  expect([game.sent(ProtoDef.SignInResp), game.topView()]).toEqual([[{ day: 1 }], undefined]);
});

it('refuses invalid requests, and starts a new round of the sign-in after thirty days', async () => {
  const { client, player } = await game.joinAs('cheat');
  const errorOf = async (asked: Promise<object>) => ((await asked) as { error?: number }).error;
  const target = (templateId: number) => ({ templateId });
  expect(await errorOf(client.ask(ProtoDef.SignInResp, { day: 1 }))).toBe(Refusal.Level);
  roleOf(player).level = 12;
  const cases = [
    [ProtoDef.SDRewardResp, { day: 2 }, Refusal.NotReached],
    [ProtoDef.SDRewardResp, { day: 0 }, Refusal.BadRequest],
    [ProtoDef.SignInResp, { day: 2 }, Refusal.NotReached],
    [ProtoDef.SignInResp, { day: -1 }, Refusal.BadRequest],
    [ProtoDef.QiriTargetTaskRew, target(2010), Refusal.NotOpen],
    [ProtoDef.QiriTargetTaskRew, target(1012), Refusal.NotReached],
    [ProtoDef.QiriTargetFinalRew, target(1), Refusal.NotReached],
    [ProtoDef.QiriTargetShopBuy, target(12), Refusal.NotReached],
    [ProtoDef.DarkActRewardResp, {}, Refusal.NotReached],
  ] as const;
  for (const [id, body, error] of cases)
    expect(await errorOf(client.ask(id, body as never)), `${ProtoDef[id]} ${JSON.stringify(body)}`).toBe(error);

  for (let day = 1; day <= 30; day++) {
    expect(await client.ask(ProtoDef.SignInResp, { day })).toMatchObject({ round: 1 });
    expect(await errorOf(client.ask(ProtoDef.SignInResp, { day }))).toBe(Refusal.Received);
    await game.skipTime(DAY);
  }
  expect(await client.ask(ProtoDef.SignInResp, { day: 1 })).toMatchObject({ round: 2 });
  expect(await errorOf(client.ask(ProtoDef.QiriTargetTaskRew, target(1010)))).toBe(refusals.codes.Ended);
});

it('marks the building of the trials at the level that opens it, and not only after the next login', async () => {
  const isMarked = () => BuildMgr.getBuild(EFuncType.SuperTask)!.red_point.visible;
  const level = levelOfFunction(EFuncType.SuperTask);
  await game.setLevel(level - 1);
  // The buildings create their markers.
  await game.pass(3000);
  expect(isMarked()).toBe(false);
  setLevel(game.me(), level);
  await game.pass(3000);
  expect(isMarked()).toBe(true);
});
