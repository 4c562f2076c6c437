import { expect, onTestFinished, test } from 'vitest';
import { RedPointData } from '#app/data/RedPointData';
import { SuperTaskData } from '#app/data/SuperTaskData';
import { milestoneOf } from '#app/data/trialRoads';
import type { ItemBuyTips } from '#app/view/tips/ItemBuyTips';
import { C, rowsOf } from '#core/config/C';
import { RequestGuard } from '#core/net/RequestGuard';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { FormationType } from '#enums/formation';
import { GuideId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { CampCheckState } from '#enums/trials';
import { formationOf } from '../server/game/features/formation';
import { roadsOf } from '../server/game/features/superTrial';
import { DAY } from '../server/game/time/calendar';
import { tables } from '../server/tables';
import { Refusal } from '../server/tables/errors';
import { diamonds, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { refusals } from '../server/tables/trials';
import * as game from './quietGame';
import { changeRow } from './rows';

game.useGame();

const tickets = (count = 0) => prop(Item.SweepTicket, count);

async function openCard(name: string): Promise<void> {
  await game.openFunction(EFuncType.SuperTask);
  await game.tap(name);
  await game.pass(1000);
}

async function fightFromGuards(): Promise<void> {
  await game.tap('挑战', 'SuperTaskGuardView');
  await game.doubleTap('挑战', 'BattleSetView');
  await game.skipBattle();
}

async function winFirstCampCheck(): Promise<void> {
  await openCard('阵营试炼');
  await game.tap('挑战');
  await game.tap('挑战', 'SuperTeamSelectView');
  await fightFromGuards();
  await game.miss('BattleResult');
  await game.see('扫荡', 'SuperTeamSelectView');
}

test('a locked trial card shows its opening condition, and its data is not requested', async () => {
  await game.setLevel(40);
  await openCard('职业试炼');
  expect([game.topView(), game.toasts.at(-1)]).toEqual(['SuperTaskView', '角色达到52级后开启']);
  expect([game.sent(ProtoDef.SmeltDataResp).length, game.sent(ProtoDef.CampDataResp).length]).toEqual([0, 1]);
});

test.each([
  ['a reconnect', () => game.reconnect()],
  ['midnight', () => game.setTime('00:00').then(() => game.pass(3000))],
])('a road can be entered after %s', async (_, disturb) => {
  await openCard('职业试炼');
  await disturb();
  await game.tap('挑战', 'road2');
  expect(game.topView()).toBe('SuperTaskGuardView');
});

test('the red point of the camp trial goes out with the last sweep ticket', async () => {
  await game.setLevel(40);
  await game.enterAs();
  await game.openFunction(EFuncType.SuperTask);
  expect(RedPointData.check(EFuncType.SuperTask)).toBe(1);
  await game.setGoods(tickets(0));
  expect(RedPointData.check(EFuncType.SuperTask)).toBe(0);
});

test('milestones opened before the server has told them show as soon as it does', async () => {
  game.delay(ProtoDef.SmeltDataResp, 4000);
  await openCard('职业试炼');
  await game.tap('里程碑');
  expect(game.texts()).toEqual(['里程碑']);
  await game.see('已挑战0/5关');
});

test('the milestones show the next one after a claim whose answer was lost', async () => {
  roadsOf(game.me())[0].cleared = 5;
  await game.enterAs();
  await openCard('职业试炼');
  await game.tap('里程碑');
  await game.loseAnswer(ProtoDef.RecSmeltRewResp, () => game.tap('领取', game.findAll('SuperTaskAcmItem')[0]));
  expect(game.sees('已挑战5/10关')).toBe(true);
});

test('a road is climbed by the next button and by itself, up to a milestone that pays once', async () => {
  await openCard('职业试炼');
  await game.tap('里程碑');
  await game.tap('领取', game.findAll('SuperTaskAcmItem')[0]);
  expect([game.toasts.at(-1), game.sent(ProtoDef.RecSmeltRewResp)]).toEqual(['尚未通过这一关', []]);
  await game.closeViews();

  await openCard('职业试炼');
  await game.tap('挑战', 'road2');
  await game.see('神圣之路-第1关');
  await fightFromGuards();
  for (let fought = 1; fought < 4; fought++) {
    await game.tap('下一层');
    await game.skipBattle();
  }
  await game.tap('checkbox');
  await game.pass(6000);
  await game.skipBattle();
  await game.tap('确定');
  await game.see('第6关', 'road2');
  expect(game.sent(ProtoDef.ChallSmeltResp)).toEqual(Array(5).fill({ type: 1 }));
  expect([game.textOf('lbl_count'), game.sees('img_acmRed')]).toEqual(['15/20', true]);

  const before = game.owned(diamonds(0));
  await game.tap('里程碑');
  await game.doubleTap('领取', game.findAll('SuperTaskAcmItem')[0]);
  await game.see('已挑战5/10关');
  expect([game.owned(diamonds(0)) - before, game.sees('img_acmRed')]).toEqual([100, false]);

  await game.skipTime(DAY);
  await game.see('20/20');
});

test.each([
  ['职业试炼', 'SuperTaskSelectView', 'road2'],
  ['阵营试炼', 'SuperTeamSelectView', 'SuperTeamSelectView'],
])('while a check of the %s is fought for, it is not offered again', async (card, list, place) => {
  await openCard(card);
  if (card === '阵营试炼') await game.tap('挑战');
  await game.tap('挑战', place);
  await game.tap('挑战', 'SuperTaskGuardView');
  game.delay('all', 1000);
  await game.tap('挑战', 'BattleSetView');
  await game.until(() => game.topView() === list);
  await game.tap('挑战', place);
  expect(game.topView()).toBe(list);
  await game.skipBattle();
});

test('the milestone beside a road shows all its rewards, also four', async () => {
  const reward = [Item.Spirit, Item.SweepTicket, Item.TrialToken, Item.BreakStone].map(id => prop(id));
  for (const { id, reward: own } of rowsOf(C.TrialOneCfg)) if (own.length) changeRow('TrialOneCfg', id, { reward });
  await openCard('职业试炼');
  expect(game.findAll('ItemIcon', 'road2')).toHaveLength(4);
});

test('finished roads are not marked for the fights that are left', async () => {
  for (const [index, road] of roadsOf(game.me()).entries()) {
    road.cleared = SuperTaskData.getMaxLevel(index + 1);
    road.claimed = Array.from({ length: road.cleared }, (_, i) => i + 1);
  }
  await openCard('职业试炼');
  expect([SuperTaskData.smeltData!.surplusNum > 0, SuperTaskData.isRedPoint()[0]]).toEqual([true, false]);
});

test('nothing follows the last check of a road, also with automatic fights on', async () => {
  roadsOf(game.me())[0].cleared = SuperTaskData.getMaxLevel(1) - 1;
  const last = tables.TrialOneCfg.get(1000 + SuperTaskData.getMaxLevel(1))!;
  const { monsterId } = last;
  onTestFinished(() => void Object.assign(last, { monsterId }));
  last.monsterId = tables.TrialOneCfg.get(1001)!.monsterId;
  SuperTaskData.autoFight = true;
  await openCard('职业试炼');
  await game.tap('挑战', 'road2');
  await fightFromGuards();
  await game.pass(6000);
  expect([game.sees(/下一层/), game.sent(ProtoDef.ChallSmeltResp).length]).toEqual([false, 1]);
  await game.tap('确定');
  await game.see(/通关/, 'road2');
  expect(game.sees('挑战', 'road2')).toBe(false);
});

test.each([
  [[], 5, 0],
  [[2, 1, 1], 10, 1],
  [[2, 2], 15, 2],
  [Array(8).fill(2), 40, 2],
])('milestones in the states %j show check %i in state %i', (states, check, state) => {
  const records = states.map((one, i) => ({ check: 5 * (i + 1), state: one }));
  expect(milestoneOf(1, records)).toMatchObject({ check, state });
});

test('the ranking follows its tabs, and a player without a cleared check is unranked', async () => {
  await openCard('职业试炼');
  await game.tap('排行');
  await game.tap('修罗之路', 'SuperTaskRankView');
  await game.see(/未上榜/, 'lbl_rank');
  expect(game.sent(ProtoDef.SmeltRankResp)).toEqual([{ type: 1 }, { type: 3 }]);
  expect(game.findAll('RankingRow').length).toBeGreaterThan(3);
});

test('the wheel turns across its seam by arrow and by drag, and fights for the camp on top', async () => {
  await openCard('阵营试炼');
  await game.tap('btn_left');
  await game.pass(600);
  expect([game.textOf('lbl_camp'), (await game.see('spoke0')).rotation]).toEqual(['羽笔试炼', -320]);
  // Within one camp's picture, then beyond the wheel's edge.
  await game.drag('btn_camp5', 60, 0);
  await game.see('暮影试炼');
  await game.drag('btn_camp4', 120, -250);
  await game.see('晨曦试炼');
  await game.tap('挑战');
  await game.tap('挑战', 'SuperTeamSelectView');
  await fightFromGuards();
  expect(game.sent(ProtoDef.ChallCampResp)).toEqual([{ type: 4, check: 1 }]);
  expect(game.sees('下一层')).toBe(false);
});

test.each(['阵营试炼', '职业试炼'])('after a look at the %s, the list still fights for its own camp', async trial => {
  await openCard('阵营试炼');
  await game.tap('btn_left');
  await game.tap('挑战');
  // The card of a reward leads to the hub.
  await game.tap(game.findAll('ItemIcon', 'SuperTeamSelectItem')[1]);
  await game.tap('超凡试炼', 'ItemTips');
  await game.tap(trial);
  await game.tap('挑战', ViewMgr.view!);
  game.tapAt({ x: 8, y: 8 });
  await game.pass(1000);
  await game.tap(ViewMgr.view!.btnBack!);
  await game.tap(ViewMgr.view!.btnBack!);
  await game.tap('挑战', 'SuperTeamSelectView');
  await fightFromGuards();
  expect(game.sent(ProtoDef.ChallCampResp)).toEqual([{ type: 6, check: 1 }]);
});

test("the super trial's late data doesn't open its guards from a camp's list", async () => {
  await openCard('阵营试炼');
  await game.tap('挑战');
  game.delay(ProtoDef.SmeltDataResp, 3000);
  await game.tap(game.findAll('ItemIcon', 'SuperTeamSelectItem')[1]);
  await game.tap('超凡试炼', 'ItemTips');
  await game.tap('职业试炼');
  await game.tap(ViewMgr.view!.btnBack!);
  await game.tap(ViewMgr.view!.btnBack!);
  await game.pass(3000);
  await game.tap('挑战', 'SuperTeamSelectView');
  await game.see('阵营试炼', 'SuperTaskGuardView');
});

test('a won check costs a token and is swept as often as tickets are held', async () => {
  const tokens = game.owned(prop(Item.TrialToken));
  await winFirstCampCheck();
  expect(game.owned(prop(Item.TrialToken))).toBe(tokens - 1);
  await game.setGoods(tickets(3), prop(Item.TrialCoin, 0));
  await game.tap('扫荡');
  await game.tap('-5');
  await game.tap('btn_sweep');
  await game.tap('+5');
  expect([game.textOf('input_count'), game.toasts.at(-1)]).toEqual(['3', '扫荡券不足']);
  await game.tap('btn_less');
  await game.doubleTap('btn_sweep');
  await game.miss('SuperTeamSweepView');
  expect(game.sent(ProtoDef.SweepCampResp)).toEqual([{ type: 1, check: 1, num: 2 }]);
  expect([game.owned(tickets()), game.owned(prop(Item.TrialCoin))]).toEqual([1, 40]);
});

test('only the last cleared check of a camp can be swept', async () => {
  await winFirstCampCheck();
  await game.tap('挑战', 'SuperTeamSelectView');
  await fightFromGuards();
  await game.miss('BattleResult');
  const { Cleared, Sweepable, Open } = CampCheckState;
  expect(
    SuperTaskData.getChecksCfg()
      .slice(0, 3)
      .map(({ state }) => state),
  ).toEqual([Cleared, Sweepable, Open]);
  expect(game.texts('SuperTeamSelectView').filter(text => text === '扫荡')).toHaveLength(1);
});

test('a lost check has no reply, costs its token, and can be fought again at once', async () => {
  const check = tables.TrialTwoCfg.get(101)!;
  const { monsterId } = check;
  check.monsterId = tables.TrialOneCfg.get(1040)!.monsterId;
  onTestFinished(() => void Object.assign(check, { monsterId }));
  await game.setGoods(prop(Item.TrialToken, 30));
  await openCard('阵营试炼');
  await game.tap('挑战');
  await game.tap('挑战', 'SuperTeamSelectView');
  await fightFromGuards();
  expect(RequestGuard.isWaiting(ProtoDef.ChallCampResp)).toBe(false);
  expect([game.owned(prop(Item.TrialToken)), SuperTaskData.getChecksCfg()[0].state]).toEqual([29, CampCheckState.Open]);
});

test('sweep tickets are sold at rising prices, up to the daily limit', async () => {
  await winFirstCampCheck();
  await game.setGoods(tickets(0), diamonds(2000));
  await game.tap('扫荡');
  const dialog = await game.see<ItemBuyTips>('ItemBuyTips');
  dialog.com_selector.value = 20;
  await game.doubleTap('购买', dialog);
  await game.miss('ItemBuyTips');
  expect([game.owned(tickets()), game.owned(diamonds(0)), SuperTaskData.sweepBuyNum]).toEqual([20, 700, 20]);

  await game.closeViews();
  await game.setGoods(tickets(0));
  await openCard('阵营试炼');
  await game.tap('挑战');
  await game.tap('扫荡');
  expect([game.topView(), game.toasts.at(-1)]).toEqual(['SuperTeamSelectView', '今日购买次数已用完']);
});

test('tokens and tickets are filled up once a day', async () => {
  await openCard('阵营试炼');
  await game.setGoods(tickets(1), prop(Item.TrialToken, 0));
  await game.closeViews();
  await openCard('阵营试炼');
  expect(game.owned(prop(Item.TrialToken))).toBe(0);
  await game.skipTime(DAY);
  await game.pass(2000);
  expect([game.owned(tickets()), game.owned(prop(Item.TrialToken))]).toEqual([3, 10]);
});

test.each([
  [GuideId.TeamTask, 36],
  [GuideId.JobTask, 52],
])('guide %i leads to the formation editor at level %i', async (guide, level) => {
  await game.setLevel(level);
  await game.resetGuide(guide);
  await game.followGuide(guide);
  await game.see('BattleSetView');
});

test('the server refuses invalid requests', async () => {
  const { client, player } = await game.joinAs('mallory');
  const { heroIds } = formationOf(player, FormationType.THRESHOLD_ATK);
  await client.ask(ProtoDef.onFormationSave, { formationId: FormationType.TEAM_COPY_BL_ATK, heroIds, totemId: 0 });
  const cases = [
    [ProtoDef.ChallSmeltResp, { type: 4 }, Refusal.BadRequest],
    [ProtoDef.ChallSmeltResp, { type: 3 }, refusals.codes.NotAdmitted],
    [ProtoDef.RecSmeltRewResp, { type: 1, check: 5 }, Refusal.NotReached],
    [ProtoDef.ChallCampResp, { type: 0, check: 1 }, Refusal.BadRequest],
    [ProtoDef.ChallCampResp, { type: 1, check: 2 }, refusals.codes.CheckLocked],
    [ProtoDef.SweepCampResp, { type: 1, check: 1, num: 1 }, Refusal.NotReached],
    [ProtoDef.SweepCampResp, { type: 1, check: 1, num: -1 }, Refusal.BadRequest],
    [ProtoDef.BuySweepItemResp, { buyNum: 21 }, Refusal.Times],
    [ProtoDef.BuySweepItemResp, { buyNum: -1 }, Refusal.BadRequest],
  ] as const;
  for (const [id, body, error] of cases) expect(await client.askUnchecked(id, body), ProtoDef[id]).toEqual({ error });
});
