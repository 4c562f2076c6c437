import { expect, test } from 'vitest';
import { ActivityCtrl } from '#app/controllers/ActivityCtrl';
import { ActGiftData } from '#app/data/ActGiftData';
import { ActivityData } from '#app/data/ActivityData';
import { ActivityRedPoint } from '#app/data/ActivityRedPoint';
import type { TierPage } from '#app/view/activity/tiers/TierPage';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ProtoDef } from '#enums/ProtoDef';
import { type Cfg, records, type TableName } from '#formats/records';
import { DAY } from '../server/game/time/calendar';
import { tables } from '../server/tables';
import { diamonds } from '../server/tables/give';
import { payFor, showActivity } from './activityKinds/kindCase';
import * as game from './quietGame';

game.useGame();

/** The numbers in the descriptions of all rows, also of those that are scrolled away. */
function listedGoals(page: string): number[] {
  const { list } = game.findAll(page)[0] as TierPage<never>;
  return (list.array as { text: string }[]).map(({ text }) => Number(/>(\d+)</.exec(text)![1]));
}

test.each([
  [4999, 5000],
  [5000, 10_000],
])('with %i yuan paid in all, the recharge tiers end at %i', async (sumRmb, last) => {
  await showActivity(6014001);
  game.me().push(ProtoDef.InfoResp, { aid: 6014001, rmb: 30, sumRmb, reward: [101] });
  await game.pass(300);
  const goals = listedGoals('AccumulativeChargeView');
  expect([goals[0], ...goals.slice(-2)]).toEqual([30, last, 6]);
});

test("the daily gifts' paid steps carry over into the next period", async () => {
  await showActivity(6207001);
  await payFor('￥1');
  await game.closeViews();
  await game.skipTime(28 * DAY);
  await game.pass(2000);
  await game.closeViews();
  await showActivity(6207001);
  expect(ActGiftData.dailyGiftPurNum).toBe(1);
});

const TEMPLATE_ID = 77;

/**
 * Sends a copy of a table activity as a template, with other ids and these rows, and opens its tab. The rows name their
 * activity as text, as some servers write it.
 */
async function showTemplate<T extends TableName>(model: number, name: T, rows: Partial<Cfg<T>>[]): Promise<void> {
  const cells = (table: TableName, row: object) => JSON.stringify(Object.values({ ...records[table], ...row }));
  const now = TimeUtils.getServerTime();
  game.me().push(ProtoDef.ActivityTemplateReq, {
    data: [
      { name: 'BusActCfg', data: [cells('BusActCfg', { ...tables.BusActCfg.get(model), id: TEMPLATE_ID })] },
      { name, data: rows.map((row, i) => cells(name, { ...row, id: 901 + i, busActId: `${TEMPLATE_ID}`, num: 1 })) },
    ],
  });
  game.me().push(ProtoDef.OpenActivityResp, {
    activity: { activityId: TEMPLATE_ID, num: 1, startTime: now - 10, endTime: now + DAY, hasRedPoint: false },
  });
  await game.until(() => ActivityData.getActivityData(TEMPLATE_ID) !== null);
  ActivityCtrl.openActViewByActId(TEMPLATE_ID);
  await game.pass(1000);
}

const reward = [diamonds(7)];

test("a template's daily gifts can be taken", async () => {
  for (const id of [ProtoDef.DailyInfoResp, ProtoDef.RewardResp]) game.delay(id, Number.POSITIVE_INFINITY);
  await showTemplate(6207001, 'DailyGiftCfg', [{ type: 1, turnMax: 1, exTimes: 1, buy: reward }]);
  game.me().push(ProtoDef.DailyInfoResp, { buys: [], purNum: 0, isReward: false, turn: 1 });
  await game.tap('￥0');
  expect(game.sent(ProtoDef.RewardResp)).toEqual([{ aid: TEMPLATE_ID }]);
});

test('a recharge total keeps its amount and claims while another one is looked at', async () => {
  await showActivity(6014001);
  game.delay(ProtoDef.InfoResp, Number.POSITIVE_INFINITY);
  const [{ id: claimed }] = ActivityData.getActConfigList(6014001, 1)!;
  game.me().push(ProtoDef.InfoResp, { aid: 6014001, rmb: 6, sumRmb: 36, reward: [claimed] });
  await showTemplate(6014001, 'BusActTotalChargeCfg', [{ charge: 30, reward }]);
  game.me().push(ProtoDef.InfoResp, { aid: TEMPLATE_ID, rmb: 30, sumRmb: 36, reward: [] });
  await game.pass(300);
  expect([6014001, TEMPLATE_ID].map(ActivityRedPoint.checkActRedPoint)).toEqual([false, true]);
});

test.each([
  [149, 150],
  [150, 180],
])('at level %i the level tiers end at %i', async (level, last) => {
  await game.setLevel(level);
  game.delay(ProtoDef.GradeActiDataReq, Number.POSITIVE_INFINITY);
  await showTemplate(
    6002001,
    'BluntClassActivitCfg',
    [150, 180].map(goal => ({ level: goal, reward })),
  );
  game.me().push(ProtoDef.GradeActiDataReq, { msgRewState: [] });
  await game.pass(300);
  expect(listedGoals('LevelActivityView').at(-1)).toBe(last);
});

// The local server does not have these templates, so its answers are held back and pushed by hand.
test.each<[string, ProtoDef, () => Promise<void>, object, string[]]>([
  [
    'rounds of summons',
    ProtoDef.HighDrawReq,
    () =>
      showTemplate(
        6004001,
        'BusActSummonCfg',
        [1, 2].map(round => ({ round, summonNum: 11 * round, reward })),
      ),
    { activityId: TEMPLATE_ID, drawTimes: 4, idList: [902, 101] },
    ['轮次进度：2 / 2', '高级召唤22次', '4/22'],
  ],
  [
    'bounties without an overall row',
    ProtoDef.PubRewardResp,
    () => showTemplate(6203001, 'BusActOfferCfg', [{ type: 1, need: [4, 3], reward }]),
    { activityId: TEMPLATE_ID, cells: [{ id: 901, times: 5 }] },
    ['完成4星悬赏任务3次', '3 / 3'],
  ],
  [
    'recharge tiers',
    ProtoDef.InfoResp,
    () => showTemplate(6014001, 'BusActTotalChargeCfg', [{ charge: 300, reward }]),
    { aid: TEMPLATE_ID, rmb: 450, sumRmb: 450, reward: [] },
    ['累计充值300元', '进度：300 / 300', '领取'],
  ],
  [
    'week gifts',
    ProtoDef.WeekGiftDataResp,
    () => showTemplate(6101001, 'WeekGiftCfg', [{ shopId: 0, reward }]),
    { activityId: TEMPLATE_ID, cells: [{ configId: 901, leftTimes: 9 }] },
    ['限购：9', '￥0', '+0'],
  ],
])('a template activity shows its own %s', async (_, request, show, reply, texts) => {
  game.delay(request, Number.POSITIVE_INFINITY);
  await show();
  game.me().push(request as never, reply as never);
  await game.pass(500);
  expect(game.texts('m_BoxChild')).toEqual(expect.arrayContaining(texts));
  expect([game.findAll('ItemIcon', 'list').length > 0, game.sees('m_AllTask')]).toEqual([true, false]);
});
