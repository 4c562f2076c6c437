import { expect, test } from 'vitest';
import type { RewardRow } from '#app/components/rewards/RewardRow';
import { FastExpData } from '#app/data/FastExpData';
import { HangUpData } from '#app/data/HangUpData';
import type { HangUpDrop } from '#app/view/hangUp/HangUpDrop';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { GuideId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { chapterOf, levelOf, stageId } from '#formats/stage';
import { campaignOf, idleFor } from '../server/game/features/campaign';
import { Refusal } from '../server/tables/errors';
import { diamonds, gold } from '../server/tables/give';
import * as game from './quietGame';

game.useGame();

async function openExploration(): Promise<void> {
  await game.tap('战役');
  await game.tap('快速探索');
  await game.see('FastExpView');
}

async function explore(): Promise<void> {
  await game.doubleTap('探索');
  await game.pass(3000);
}

test('the first exploration is free, the next one costs what is shown, and a shortage sends nothing', async () => {
  await game.setGoods(diamonds(60));
  await openExploration();
  await game.see('免费');
  expect(FastExpData.isRedPoint()).toBe(true);
  const before = game.owned(gold(0));
  for (const next of ['花费50', '花费80']) {
    await explore();
    await game.closeViews();
    await openExploration();
    await game.see(next);
  }
  await explore();
  expect(game.owned(gold(0))).toBeGreaterThan(before);
  expect([game.sent(ProtoDef.AdventureBuyResp).length, game.owned(diamonds(0))]).toEqual([2, 10]);
  expect(FastExpData.isRedPoint()).toBe(false);
});

test('nothing is bought before the price is shown', async () => {
  game.delay(ProtoDef.AdventureDataResp, 2000);
  await openExploration();
  await explore();
  expect(game.sent(ProtoDef.AdventureBuyResp)).toHaveLength(0);
});

test('the free exploration is not sold a second time while it is on its way, also after a look at the month cards', async () => {
  await game.setGoods(diamonds(100));
  await openExploration();
  await game.see('免费');
  game.delay('all', 3000);
  await game.tap('前往激活');
  await game.pass(1500);
  ViewMgr.view!.close();
  await explore();
  await game.pass(1000);
  await game.see('免费');
  await explore();
  await game.pass(6000);
  expect([game.sent(ProtoDef.AdventureBuyResp).length, game.owned(diamonds(0))]).toEqual([1, 100]);
});

test('a refused exploration can be tried again', async () => {
  await openExploration();
  await game.see('免费');
  game.refuseNext(ProtoDef.AdventureBuyResp);
  await explore();
  await explore();
  expect(FastExpData.curBuyCount).toBe(1);
});

test('the server sells three a day without a month card', async () => {
  const { client } = await game.joinAs('explorer');
  const buy = () => client.ask(ProtoDef.AdventureBuyResp, {});
  for (let i = 0; i < 3; i++) await buy();
  expect(await buy()).toEqual({ error: Refusal.Times });
});

test('the guide leads through the free exploration', async () => {
  await game.setLevel(6);
  await game.resetGuide(GuideId.FastExp);
  await game.followGuide(GuideId.FastExp);
  expect(FastExpData.curBuyCount).toBe(1);
});

test('all idle earnings are listed, also when another chapter was looked at', async () => {
  await game.tap('战役');
  idleFor(game.me(), 1);
  await game.pass(500);
  const earned = campaignOf(game.me()).store.filter(({ num }) => num >= 1);
  HangUpData.selectId = stageId(1, 10);
  await game.tap('rewardBox');
  await game.see('HangUpDrop');
  expect((ViewMgr.view as HangUpDrop).list.array).toHaveLength(earned.length);
});

test('a tap on the bubble over the full chest claims it', async () => {
  await game.tap('战役');
  idleFor(game.me(), 24);
  await game.tap('领取挂机奖励');
  await game.see('HangUpDrop');
});

test('the heroes move to an earlier stage after a question, and back at once; only the frontier is fought for', async () => {
  const frontier = HangUpData.maxId;
  const look = (id: number) => R.notifyView(EEvent.HangUpLook, { id });
  const earlier = stageId(4, 1);
  look(frontier);
  await game.tap('挑战', 'HangUpLook');
  await game.tap('ItemIcon', 'box_reward');
  await game.see('ItemTips');
  await game.closeViews();

  look(earlier);
  await game.see('挂机奖励(4-1)');
  await game.tap('挂机');
  await game.tap('确定');
  expect(HangUpData.curId).toBe(earlier);
  look(frontier);
  await game.tap('挂机');
  await game.see('HangUpSureView');
  await game.closeViews();

  // A beaten boss, before the player has moved on to the next chapter.
  const boss = stageId(5, 10);
  HangUpData.maxHId = boss;
  look(boss);
  await game.tap('挂机');
  await game.until(() => HangUpData.curId === boss);
  expect([game.sees('HangUpSureView'), game.sees('HangUpLook')]).toEqual([false, false]);
});

test('a tap on the page while a skipped fight is decided does not ask for the stage that it wins', async () => {
  await game.tap('战役');
  const place = await game.placeOf('btn_fight');
  game.delay(ProtoDef.onHangUpFight, 2000);
  game.tapAt(place);
  await game.tap('挑战', 'HangUpSureView');
  await game.tap('跳过战斗');
  await game.tap('btnFight', 'BattleSetView');
  game.tapAt(place);
  await game.see('BattleResult');
  await game.pass(1000);
  game.tapAt({ x: 4, y: 4 });
  await game.pass(4000);
  expect(game.topView()).toBeUndefined();
  await game.tap('btn_fight');
  await game.see(`战役：${chapterOf(HangUpData.maxId)}-${levelOf(HangUpData.maxId)}`);
});

test('the last stage of all, once beaten, is no longer fought for', async () => {
  HangUpData.isPass = true;
  R.notifyView(EEvent.HangUpLook, { id: HangUpData.maxId });
  await game.see('HangUpLook');
  expect([game.sees('btn_idle'), game.sees('lbl_idling')]).toEqual([false, true]);
});

test('a tap on any random drop of a stage opens its details', async () => {
  R.notifyView(EEvent.HangUpLook, { id: stageId(4, 2) });
  const drops = await game.see<RewardRow>('drops', 'HangUpLook');
  const opened: unknown[] = [];
  for (const icon of drops.icons) {
    drops.scrollBar.value = icon.x;
    await game.tap(icon);
    await game.pass(500);
    opened.push(game.sees(/概率/, ViewMgr.view!) || game.topView());
    ViewMgr.history(ViewMgr.view!);
  }
  // Props, then gear to forge.
  expect(opened).toEqual([...Array(opened.length - 4).fill('ItemTips'), ...Array(4).fill('EquipTips')]);
});

test('a stage with a friend on it opens on its friends', async () => {
  const id = stageId(4, 2);
  const friend = { rid: 1001, head: 10001, headFrame: 1, level: 90, name: '南山有狐', value: id, relationship: 1 };
  HangUpData.friendsData[4] = [friend];
  R.notifyView(EEvent.HangUpLook, { id, friend });
  await game.see('南山有狐');
  expect(game.sees('btn_idle')).toBe(false);
});
