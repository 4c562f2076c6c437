import { beforeEach, expect, test, vi } from 'vitest';
import { HangUpModel } from '#app/model/HangUpModel';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import '../../../tests/stage';
import { HangUpData } from './HangUpData';
import { RoleData } from './RoleData';

const posted = vi.spyOn(R, 'notifyView');
vi.spyOn(ServiceBuilder, 'newClazz').mockImplementation(protocol => ({ protocol }));
const sent = vi.spyOn(ServiceBuilder, 'sendMessage').mockReturnValue(true);

beforeEach(() => {
  HangUpData.clear();
  posted.mockClear();
  sent.mockClear();
  TimeUtils.sync(1e12);
});

const push = (mainLineId: number, hangUpId: number, maxHangId = hangUpId, accumulateSeconds = 0) =>
  HangUpModel.onHangUpInfo({
    mainLineId,
    hangUpId,
    maxHangId,
    rewardExpTime: 1e12 - 60_000,
    accumulateSeconds,
    accumulateRewards: [],
    thresholdRewState: [],
    isPass: false,
  });

test("the campaign's pushes update the progress, and the stage for comparing idle income", () => {
  const pushes: [frontier: number, idle: number, most: number, compared: number][] = [
    [10_104, 10_103, 10_103, 10_103],
    [10_104, 10_104, 10_104, 10_102],
    [10_105, 10_104, 10_104, 10_104],
    [10_201, 10_110, 10_110, 10_104],
    [10_201, 10_201, 10_201, 10_109],
    [10_201, 10_102, 10_201, 10_110],
  ];
  for (const [frontier, idle, most, compared] of pushes) {
    HangUpData.selectId = 10_101;
    push(frontier, idle, most);
    expect([HangUpData.lastIdx, HangUpData.selectId], String([frontier, idle])).toEqual([compared, idle]);
  }
  HangUpData.clear();
  for (const idle of [10_101, 10_101]) push(10_101, idle);
  expect(HangUpData.lastIdx).toBe(10_101);

  posted.mockClear();
  push(10_101, 10_101, 10_101, 5);
  expect(posted.mock.calls).toEqual([[EEvent.refreshHu, { isReset: false }], [EEvent.getPassReward]]);
  expect(sent.mock.lastCall?.[0]).toEqual({ protocol: ProtoDef.ThresholdChapListResp, chapId: 1 });
  expect([HangUpData.hangupTime, HangUpData.maxHangUpTime]).toEqual([65, 43_200]);
});

test.each([
  [10_101, '1-1', [1, 1], 1],
  [10_104, '1-4', [1, 3], 4],
  [10_110, '1-10', [1, 9], 10],
  [10_201, '2-1', [1, 10], 11],
  [0, '0-0', [1, 1], -10],
])('stage %i is %s', (id, text, passed, mission) => {
  expect([HangUpData.getString(id), HangUpData.getPassString(id), HangUpData.getMission(id)]).toEqual([
    text,
    passed,
    mission,
  ]);
});

test('a stage shows the strongest of its players, and never the own player', () => {
  RoleData.rid = 1;
  const at = (rid: number, level: number, value = 10_103) => ({ rid, level, value, name: '', head: 0, headFrame: 0 });
  const list = [at(1, 99), at(7, 20), at(3, 20), at(4, 8), at(5, 50, 10_104)];
  HangUpModel.ThresholdChapListResp({ chapId: 1, list: list.map(one => ({ ...one, relationship: 1 })) });
  expect(HangUpData.getFriendsByIdx(10_103).map(({ rid }) => rid)).toEqual([3, 7, 4]);
  expect([HangUpData.getOneFriendByIdx(10_103)?.rid, HangUpData.getOneFriendByIdx(10_203)]).toEqual([3, undefined]);
});

test("finished achievements are announced one by one, and set the campaign's red point once", () => {
  HangUpModel.onSendAchieveDataResp_1318050({ msgAchieve: [] });
  expect(posted).not.toHaveBeenCalled();
  const achieve = (id: number, state: number) => ({ id, state, num: 1 });
  HangUpModel.onSendAchieveDataResp_1318050({ msgAchieve: [achieve(1, 0), achieve(2, 2)] });
  HangUpModel.onSendAchieveDataResp_1318050({ msgAchieve: [achieve(3, 1)] });
  const names = posted.mock.calls.map(([name]) => name);
  const { TaskFinishTips: Tip, Achievemnt_1318050: All, RedCheck } = EEvent;
  expect(names).toEqual([Tip, Tip, All, Tip, All, RedCheck]);
});
