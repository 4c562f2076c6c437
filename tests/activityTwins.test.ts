import { expect, test } from 'vitest';
import { RedPointData } from '#app/data/RedPointData';
import { ViewMgr } from '#core/view/ViewMgr';
import { EActValueType } from '#enums/activity';
import { EActTaskStatus } from '#enums/activityGames';
import { ProtoDef } from '#enums/ProtoDef';
import { rowsOfPeriod } from '../server/game/activityKind';
import { addTestRow } from '../server/game/addTestRow';
import { tables } from '../server/tables';
import { ActivityButton } from '../server/tables/buttons';
import { showActivity } from './activityKinds/kindCase';
import * as game from './quietGame';

const KINDS = [
  { activityId: 6002001, table: 'BluntClassActivitCfg' },
  { activityId: 6202001, table: 'BusActEquipCfg' },
  { activityId: 6210001, table: 'BusActBossDamageCfg' },
  { activityId: 6014001, table: 'BusActTotalChargeCfg' },
  { activityId: 6222001, table: 'FishRiskRewardCfg' },
  { activityId: 6223001, table: 'LuckTreasureRewardCfg' },
] as const;

const twinOf = (activityId: number): number => activityId + 1;

// A second one of each kind, under another button. The second boss can't be fought.
for (const { activityId, table } of KINDS) {
  const row = tables.BusActCfg.get(activityId)!;
  const value = table === 'BusActBossDamageCfg' ? [{ [EActValueType.Param]: 0 }, ...row.value] : row.value;
  const funType = row.funType === ActivityButton.Gifts ? ActivityButton.Games : ActivityButton.Gifts;
  addTestRow('BusActCfg', { ...row, id: twinOf(activityId), funType, value });
  for (const each of rowsOfPeriod(table, { activityId, num: 1, startTime: 0, endTime: 0 }))
    addTestRow(table, { ...each, id: each.id + 100, busActId: twinOf(activityId) });
}

game.useGame();

test.each(KINDS)('$activityId keeps its state and its mark when another one of its kind is shown', async kind => {
  const ids = [kind.activityId, twinOf(kind.activityId)];
  const shown = () => game.texts('m_BoxChild').filter(text => !/\d:\d\d/.test(text));
  const marks: number[] = [];
  const pages: string[][] = [];
  for (const id of ids) {
    await showActivity(id);
    marks.push(RedPointData.check(id));
    pages.push(shown());
  }
  expect(ids.map(RedPointData.check)).toEqual(marks);
  ViewMgr.history();
  await game.pass(1000);
  expect([shown(), ids.map(RedPointData.check)]).toEqual([pages[0], marks]);
});

test('a recharge total with a reward to claim stays marked while another one is looked at', async () => {
  const total = 6014001;
  await showActivity(total);
  game.me().push(ProtoDef.InfoResp, { aid: total, rmb: 1000, sumRmb: 1000, reward: [] });
  await showActivity(twinOf(total));
  expect(RedPointData.check(total)).toBe(1);
});

test('a recharge total that the server tells by itself is marked, also after another one was looked at', async () => {
  const total = 6014001;
  await showActivity(twinOf(total));
  game.me().push(ProtoDef.InfoResp, { aid: total, rmb: 1000, sumRmb: 1000, reward: [] });
  await game.pass(100);
  expect(RedPointData.check(total)).toBe(1);
});

test.each([
  [6222001, ProtoDef.onFishRiskTaskReq_1360001],
  [6223001, ProtoDef.onLuckTreasureReq_1361001],
] as const)('the tasks of %i are not marked for one that is done in another activity of its kind', async (aid, id) => {
  const tellTask = (activityId: number, rewardStatus: EActTaskStatus) =>
    game.me().push(id, { aid: activityId, tasks: [{ templateId: 101, num: 1, rewardStatus }] });
  // Only what the test tells counts.
  game.delay(id, Number.POSITIVE_INFINITY);
  await showActivity(aid);
  tellTask(aid, EActTaskStatus.Open);
  await showActivity(twinOf(aid));
  tellTask(twinOf(aid), EActTaskStatus.Done);
  await game.see('img_mission_red');
  ViewMgr.history();
  await game.pass(1000);
  expect(game.sees('img_mission_red')).toBe(false);
});

test('on a slow line, both of two bosses are asked for their attempts', async () => {
  const bosses = [6210001, twinOf(6210001)];
  game.delay(ProtoDef.onBossChallengeInfoReq_1213001, Number.POSITIVE_INFINITY);
  for (const id of bosses) await showActivity(id);
  const asked = game.sent(ProtoDef.onBossChallengeInfoReq_1213001).map(({ activityId }) => activityId);
  expect(asked).toEqual(bosses);
});

test("a boss is not fought with another one's attempts, whether these are known or come late", async () => {
  const [known, shown] = [6210001, twinOf(6210001)];
  const state = { activityId: known, times: 2, points: 70, pointsAward: [], goods: [], hasBuyTimes: 0 };
  await showActivity(known);
  game.delay(ProtoDef.onBossChallengeInfoReq_1213001, Number.POSITIVE_INFINITY);
  await showActivity(shown);
  await game.tap('btn_fight');
  game.me().push(ProtoDef.onBossChallengeInfoReq_1213001, state);
  await game.pass(300);
  await game.tap('btn_fight');
  expect([game.topView(), game.sees('70')]).toEqual(['ActivityMainView', false]);
});
