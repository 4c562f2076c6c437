import { afterEach, expect, test, vi } from 'vitest';
import { ActivityData } from '#app/data/ActivityData';
import { ActivityLogicData } from '#app/data/ActivityLogicData';
import { AdvModel } from '#app/model/AdvModel';
import { MidaTouchModel } from '#app/model/MidaTouchModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { SDKUtils } from '#client/native/SDKUtils';
import { PlatformCheck } from '#client/net/PlatformCheck';
import { ALocalData } from '#client/tools/ALocalData';
import { CSocket } from '#core/net/CSocket';
import { R } from '#core/R';
import { DESIGN, stage } from '#engine';
import { LOWEST_STAGE } from '#engine/host/fit';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { command } from '../server/game/commands';
import { drawLuckyCard } from '../server/game/features/activitySummons';
import { setLevel } from '../server/game/features/purse';
import { DAY, MINUTE } from '../server/game/time/calendar';
import { tables } from '../server/tables';
import { spirit } from '../server/tables/activityGoods';
import { COUPONS } from '../server/tables/coupons';
import { Refusal } from '../server/tables/errors';
import { diamonds, give, gold, prop } from '../server/tables/give';
import { refusals } from '../server/tables/payments';
import { payFor, showActivity } from './activityKinds/kindCase';
import { CONNECTION_ENDED } from './quiet/errors';
import * as game from './quietGame';
import { changeRow } from './rows';

game.useGame();
afterEach(() => vi.restoreAllMocks());

/** Of the bar below the back button: here, pictures have no size of their own. */
const BAR_HEIGHT = 114;

const { Ended, NoGoods } = refusals.codes;

test('the open page asks for its data again at midnight, until its activity ends', async () => {
  const asked = () => game.sent(ProtoDef.ActData6230).length;
  await showActivity(6230001);
  await game.setTime('00:00');
  await game.pass(3000);
  expect(asked()).toBeGreaterThan(1);
  await game.setTime(ActivityData.getActivityData(6230001)!.endTime);
  await game.pass(4000);
  expect([game.sees('ActivityMainView'), game.toasts]).toEqual([true, []]);
});

test('the server refuses invalid requests', async () => {
  const { client, player } = await game.joinAs('cheat');
  expect(await client.ask(ProtoDef.onDeposit, { activityId: 6240001 })).toEqual({ error: Ended });
  command(player, '@activity');
  setLevel(player, 99);
  const choose = (subscript: number[], id = 101) =>
    client.ask(ProtoDef.onFitPackActiReq_1331001, { activityId: 6254001, id, subscript });
  const cases: [string, () => Promise<unknown>, Refusal][] = [
    ['another kind', () => client.ask(ProtoDef.TotalGetAwardReq, { activityId: 6002001, id: 101 }), Ended],
    ['no such row', () => client.ask(ProtoDef.GradeActiRewRecReq, { activityId: 6002001, id: 1 }), Refusal.BadRequest],
    [
      'not reached',
      () => client.ask(ProtoDef.GradeActiRewRecReq, { activityId: 6002001, id: 109 }),
      Refusal.NotReached,
    ],
    ['no deposit', () => client.ask(ProtoDef.onDepositRew, { activityId: 6240001, temId: 101 }), Refusal.NotReached],
    [
      'a paid pack for free',
      () => client.ask(ProtoDef.GetWeekRechargeAwardResp, { activityId: 6101001, configId: 102 }),
      NoGoods,
    ],
    ['too few slots', () => choose([0, 0]), Refusal.BadRequest],
    ['an empty slot', () => choose([0, -1, 0]), Refusal.BadRequest],
    ["another activity's pack", () => choose([0, 0, 0], 201), Refusal.BadRequest],
    ['a later online reward', () => client.ask(ProtoDef.OnlineRewardReq, { tid: 32 }), Refusal.NotReached],
  ];
  for (const [name, ask, error] of cases) expect(await ask(), name).toEqual({ error });

  const twice: [() => Promise<unknown>, Refusal][] = [
    [() => client.ask(ProtoDef.RecSignInActiRewReq, { activityId: 6001001 }), Refusal.Received],
    [() => client.ask(ProtoDef.GradeActiRewRecReq, { activityId: 6002001, id: 101 }), Refusal.Received],
    [() => client.ask(ProtoDef.RewardResp, { aid: 6207001 }), Refusal.Received],
    [() => client.ask(ProtoDef.onDeposit, { activityId: 6240001 }), Refusal.Times],
    [() => client.ask(ProtoDef.AdvOnlineRew, {}), Refusal.Waiting],
    [() => client.ask(ProtoDef.AdvLevelUpRew, {}), Refusal.Received],
  ];
  for (const [ask, error] of twice) {
    expect(await ask()).not.toHaveProperty('error');
    expect(await ask()).toEqual({ error });
  }
});

test('in four weeks every activity has its turn, and no button has more than seven tabs', async () => {
  const seen = new Set<number>();
  for (let week = 0; week < 4; week++) {
    const rows = ActivityData.getActivityList().map(({ activityId }) => tables.BusActCfg.get(activityId)!);
    for (const { id, funType } of rows) {
      seen.add(id);
      expect(rows.filter(row => row.funType === funType).length).toBeLessThanOrEqual(7);
    }
    await game.skipTime(7 * DAY);
    await game.pass(2000);
  }
  expect([...tables.BusActCfg.keys()].filter(id => !seen.has(Number(id)))).toEqual([]);
});

test('the lucky heroes replace five-star draws only while their activity runs', () => {
  const draws = () => new Set(Array.from({ length: 200 }, () => drawLuckyCard(game.me())));
  expect(draws()).toEqual(new Set([undefined]));
  command(game.me(), '@activity 6017');
  expect(draws()).toEqual(new Set([undefined, ...tables.LuckyCfg.get(101)!.cardId]));
});

test('five lucky heroes fit on the page', async () => {
  const { cardId } = tables.LuckyCfg.get(101)!;
  changeRow('LuckyCfg', 101, { cardId: [...cardId, cardId[0]] });
  await showActivity(6017001);
  const edges = game
    .findAll('HeroIcon', 'LuckyActivityView')
    .flatMap(icon => [icon.toStage(0, 0).x, icon.toStage(icon.width, 0).x]);
  expect(edges).toHaveLength(10);
  expect(edges.filter(x => x < 0 || x > R.app.stage.width)).toEqual([]);
});

test('on the lowest stage the button of a page stands above the bar', async () => {
  stage.resize(DESIGN.width, LOWEST_STAGE);
  try {
    await showActivity(6017001);
    const [button] = game.findAll('goBtn');
    expect(button.toStage(0, button.height).y).toBeLessThanOrEqual(LOWEST_STAGE - BAR_HEIGHT);
  } finally {
    stage.resize(DESIGN.width, DESIGN.height);
  }
});

test('online rewards: the icon pays once, and the window counts down, pays and counts on', async () => {
  const before = [game.owned(gold(0)), game.owned(spirit(0))];
  await game.doubleTap('onlineNode');
  await game.see('AwardTips');
  await game.closeViews();
  await game.tap('onlineNode');
  await game.see(/^00:02:5\d后可领取$/);
  await game.tap('getBtn');
  expect(game.sent(ProtoDef.OnlineRewardReq)).toHaveLength(1);

  await game.skipTime(3 * MINUTE);
  await game.see('可领奖');
  await game.pass(1000);
  await game.doubleTap('getBtn');
  await game.see('AwardTips');
  await game.tap('确定');
  await game.see(/^00:04:5\d后可领取$/);
  expect([game.owned(gold(0)) - before[0], game.owned(spirit(0)) - before[1]]).toEqual([40_000, 8000]);
});

test('online rewards: the icon is hidden after the last one, and shown again on Monday', async () => {
  for (const { lenRequi } of [...tables.OnlineRewardsCfg.values()].slice(-6)) {
    await game.skipTime(lenRequi * MINUTE);
    await game.pass(2000);
    await game.tap('onlineNode');
    await game.see('AwardTips');
    await game.closeViews();
  }
  expect(game.sees('onlineNode')).toBe(false);
  await game.setTime('mon 00:00');
  await game.see('onlineNode');
  expect([ActivityLogicData.getNextOnlineInfo()?.tid, ActivityLogicData.getCanReceive(31)]).toEqual([31, false]);
});

test("the video's icon pays for a finished video only, and then waits", async () => {
  const codes = [0, 1];
  vi.spyOn(PlatformCheck, 'isWx').mockReturnValue(true);
  const video = vi
    .spyOn(SDKUtils, 'openVideoAd')
    .mockImplementation((_, callback, target) => callback.call(target, { code: codes.shift() } as never));
  const before = game.owned(diamonds(0));
  AdvModel.checkOnline();
  await game.tap('advNode');
  await game.tap('advNode');
  await game.see('AwardTips');
  await game.closeViews();
  await game.see(/^00:04:5\d$/, 'advNode');
  await game.tap('advNode');
  expect([video.mock.calls.length, game.owned(diamonds(0)) - before]).toEqual([2, 20]);
});

test('the video of the level-up window doubles the rewards of all levels that were passed', async () => {
  vi.spyOn(PlatformCheck, 'isWx').mockReturnValue(true);
  vi.spyOn(SDKUtils, 'openVideoAd').mockImplementation((_, callback, target) =>
    callback.call(target, { code: 1 } as never),
  );
  const before = game.owned(diamonds(0));
  setLevel(game.me(), 103);
  await game.tap('btn_adv', 'LevelRewardView');
  await game.see('AwardTips');
  // The levels 101, 102 and 103, each twice.
  expect(game.owned(diamonds(0)) - before).toBe(2 * 3 * 20);
});

function delayAll(ms: number): void {
  game.delay('all', ms);
  game.delay(ProtoDef.onHeartbeat, ms);
}

test.each([
  ['', () => CSocket.ins.close()],
  [' without notice', () => delayAll(Infinity)],
])('a video that costs the connection%s still pays, once', async (_, cut) => {
  vi.spyOn(PlatformCheck, 'isWx').mockReturnValue(true);
  vi.spyOn(SDKUtils, 'openVideoAd').mockImplementation((_, callback, target) => {
    cut();
    callback.call(target, { code: 1 } as never);
  });
  const before = game.owned(diamonds(0));
  AdvModel.checkOnline();
  await game.tap('advNode');
  // The next connection works.
  delayAll(0);
  await game.see('AwardTips', undefined, 20_000);
  await game.reconnect();
  expect(game.owned(diamonds(0)) - before).toBe(20);
  game.takeErrors(CONNECTION_ENDED);
});

test('a video that ends while the last claim is in doubt pays, too', async () => {
  await game.loseAnswer(ProtoDef.AdvMidaRew, async () => {
    MidaTouchModel.advRew();
    await game.until(() => !CSocket.ins.isConnected());
    MidaTouchModel.advRew();
  });
  expect(game.sent(ProtoDef.AdvMidaRew)).toHaveLength(2);
});

test('a reward that is earned without a connection survives a logout, for its own player', async () => {
  const account = ALocalData.getOpenId();
  CSocket.ins.close();
  MidaTouchModel.advRew();
  await game.enterAs('guest');
  expect(game.sent(ProtoDef.AdvMidaRew)).toHaveLength(0);
  await game.enterAs(account);
  await game.enterAs(account);
  expect(game.sent(ProtoDef.AdvMidaRew)).toHaveLength(1);
});

test('a level that reaches a tier is announced', async () => {
  await game.setLevel(19);
  await game.giveGoods(give(RoleAttrEnum.Exp, tables.RoleUpCfg.get(19)!.exp));
  await game.see(/达到20级/, 'TaskFinishTips');
});

test('a coupon leads to its week gift and lowers the price there until it runs out', async () => {
  await game.giveGoods(prop(COUPONS.weekGift.id));
  FuncUtils.funJump(COUPONS.weekGift.jump);
  await game.see('￥18', 'WeekGiftView');
  await game.skipTime(3 * DAY);
  await game.miss('￥18');
  expect(await payFor('￥30')).toEqual([30]);
});
