import { beforeEach, expect, test, vi } from 'vitest';
import { RoleData } from '#app/data/RoleData';
import { LoginMgr } from '#app/manager/LoginMgr';
import { RealNameModel } from '#app/model/RealNameModel';
import { SDKUtils } from '#client/native/SDKUtils';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HangUpData } from './HangUpData';
import { MatrixData } from './MatrixData';
import { SevenLoginData } from './SevenLoginData';
import '../../../tests/stage';
import { AdvData } from './AdvData';
import { MsgPushData } from './MsgPushData';
import { WorldBossData } from './WorldBossData';

const NOW = 1_700_000_000;
let pushes: { id: number; countTime: number; content: string }[];
beforeEach(() => {
  vi.restoreAllMocks();
  pushes = [];
  vi.spyOn(TimeUtils, 'getServerTime').mockReturnValue(NOW);
  vi.spyOn(SDKUtils, 'registerMsgPush').mockImplementation(push => void pushes.push(push as (typeof pushes)[0]));
  RoleData.level = 100;
});
const takePushes = () => pushes.splice(0).map(({ id, countTime }) => [id, countTime]);

test('a local notification is scheduled only for future events', () => {
  HangUpData.maxHangUpTime = 3600;
  vi.spyOn(HangUpData, 'hangupTime', 'get').mockReturnValue(600);
  const claimableDays = vi.spyOn(SevenLoginData, 'getCanGetDays').mockReturnValue([]);
  vi.spyOn(SevenLoginData, 'getIsGetAll').mockReturnValue(false);
  const nextFreeSummon = vi.spyOn(MatrixData, 'nextFreeTime').mockReturnValue(NOW + 50);
  Object.assign(WorldBossData, { nextOpenTime: NOW + 10, closeTime: NOW + 90 });
  const checkAll = () => {
    MsgPushData.checkHangUpReward();
    MsgPushData.checkSevenLogin();
    MsgPushData.checkMatrix();
    MsgPushData.checkWorldBoss();
    return takePushes();
  };
  const midnight = TimeUtils.getZeroClock() - NOW;
  expect(checkAll()).toEqual([
    [2, 3000],
    [4, midnight],
    [5, 50],
    [8, 90],
  ]);
  vi.spyOn(HangUpData, 'hangupTime', 'get').mockReturnValue(3600);
  claimableDays.mockReturnValue([3]);
  nextFreeSummon.mockReturnValue(0);
  WorldBossData.nextOpenTime = NOW;
  expect(checkAll()).toEqual([]);
});

test("the server's values are filled into a notice, if its function is open", () => {
  C.MessagePushCfg[70] = { id: 70, funId: EFuncType.MainCity, title: 't', desc: '%s连胜，加成20%%', jump: 0 };
  for (const id of [70, 71]) RealNameModel.RolePushMessage({ id, filter: ['3'] });
  expect(pushes.map(({ content }) => content)).toEqual(['3连胜，加成20%']);
  C.MessagePushCfg[70]!.funId = EFuncType.JJC_TEAM;
  RoleData.level = 1;
  RealNameModel.RolePushMessage({ id: 70, filter: [] });
  expect(pushes).toHaveLength(1);
});

test.each([
  [1, 'asks for the name'],
  [2, 'tells it'],
  [3, 'ends the game'],
])('a play-time message of kind %i %s', (isPop, end) => {
  const notify = vi.spyOn(R, 'notifyView').mockImplementation(() => {});
  const ask = vi.spyOn(SDKUtils, 'showRealName');
  const leave = vi.spyOn(LoginMgr, 'showLogoutTips');
  for (const spy of [ask, leave]) spy.mockImplementation(() => {});
  RealNameModel.RolePlayTimeResp({ isPop, msg: '未成年人' });
  const seen = { 'asks for the name': ask, 'tells it': notify, 'ends the game': leave };
  for (const [what, spy] of Object.entries(seen)) expect(spy).toHaveBeenCalledTimes(what === end ? 1 : 0);
  if (end === 'tells it') expect(notify.mock.calls[0][0]).toBe(EEvent.Tips);
});

test("an advertisement is offered until the day's rewards are used up", () => {
  const rew = [{ attr: 7, id: 0, num: 10 }];
  expect(AdvData.checkOnlineAdvShow()).toBe(false);
  for (const [recNum, shows] of [
    [4, true],
    [5, false],
  ] as const) {
    AdvData.setData({ recNum, rew, cdTime: 0 });
    expect(AdvData.checkOnlineAdvShow()).toBe(shows);
  }
});
