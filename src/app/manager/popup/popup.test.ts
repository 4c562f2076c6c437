import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ChargeData } from '#app/data/ChargeData';
import { ChatData } from '#app/data/ChatData';
import { CrazyMoonData } from '#app/data/CrazyMoonData';
import { HangUpData } from '#app/data/HangUpData';
import { RewardShowData } from '#app/data/RewardShowData';
import { RoleData } from '#app/data/RoleData';
import { SevenLoginData } from '#app/data/SevenLoginData';
import { TriggerGiftData } from '#app/data/TriggerGiftData';
import { VipData } from '#app/data/VipData';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { RewardType } from '#enums/RewardType';
import { PanelType as P } from '#enums/view';
import '../../../../tests/stage';
import { rows } from '../../../../tests/rows';
import { FunctionOpen } from '../activity/FunctionOpen';
import { PopUpMgr } from '../PopUpMgr';
import { ScreenShow, ShowPhase } from '../ScreenShow';
import '../panels';

rows('SparkGiftCfg', { id: 7, type: 2, time: 60 }, { id: 8, type: 1, star: 6, time: 60 });
const trigger = (id: number) =>
  TriggerGiftData.updateGift({
    msgPackData: [{ id, buyNum: 0, triggerTime: TimeUtils.getServerTime() }],
    triggerNum: 0,
  });
const level = { isUp: true, oldLevel: 3, nowLevel: 4 };

let posted: [name: string, body?: unknown][];
const guide = { ...ports.guide };
let isFree = true;

beforeEach(() => {
  VipData.levelUpData = { newLevel: 2 } as never;
  CrazyMoonData.showRewTips = true;
  ChargeData.clear();
  TriggerGiftData.clear();
  trigger(7);
  ChatData.answerRew = { items: [] } as never;
  Object.assign(HangUpData, { isPopHangUp: true, isAllReadyPop: false, selectId: 0 });
  posted = [];
  isFree = true;
  RoleData.level = 60;
  vi.spyOn(SevenLoginData, 'getIsGetAll').mockReturnValue(false);
  Object.assign(RewardShowData, { levelUp: level, newFunData: { name: 'x' } });
  vi.spyOn(R, 'notifyView').mockImplementation((name, body) => void posted.push([name, body]));
  // A window that opens ends the free screen.
  vi.spyOn(ViewMgr, 'isNoPopView', 'get').mockImplementation(() => isFree && !posted.length);
});
afterEach(() => {
  PopUpMgr.clear();
  ports.guide = { ...guide };
  vi.restoreAllMocks();
});

test.each<[P, string, unknown?]>([
  [P.LvUp, EEvent.LevelRewardView, { oldLevel: 3, nowLevel: 4 }],
  [P.VipLevelUp, EEvent.VipLevelUpOpen, { newLevel: 2 }],
  [P.NewFunc, EEvent.FuncNoticeView, { name: 'x' }],
  [P.ShowFstCharge, EEvent.FirstChargeView],
  [P.TriggerGift, EEvent.TriggerGiftMain, { isSysPop: true, defaultId: 7 }],
  [P.SevenLogin, EEvent.SevenLoginViewOpen],
  [P.HangUpPop, EEvent.Tips],
  [P.AnswerResult, EEvent.chat_answerResult, { items: [] }],
  [P.CrazyMoonRew, EEvent.CrazyMoonGetRewTips],
])('panel %i opens by %s, and only while there is something to show', (kind, name, body) => {
  PopUpMgr.addPopPanel(kind);
  expect(posted).toEqual([[name, body ?? (posted[0][1] as object | undefined)]]);

  posted = [];
  PopUpMgr.clear();
  Object.assign(RewardShowData, { levelUp: null, newFunData: null });
  ChargeData.isFirstCharge = false;
  if (kind === P.SevenLogin) RoleData.level = 1;
  PopUpMgr.addPopPanel(kind);
  expect(posted).toEqual([]);
});

test('a gift row marked for a star-up opens after a question', () => {
  trigger(8);
  const format = vi.spyOn(L, 'getLanFM');
  PopUpMgr.addPopPanel(P.TriggerGift);
  expect([posted[0][0], format.mock.lastCall?.slice(0, 2)]).toEqual([EEvent.Tips, [1805010, 6]]);
});

test('offers and prompts wait while a window or the guide is open', () => {
  const quiet = [P.NewFunc, P.ShowFstCharge, P.SevenLogin, P.HangUpPop];
  isFree = false;
  for (const kind of quiet) PopUpMgr.addPopPanel(kind);
  isFree = true;
  ports.guide = { ...guide, isReadyGuide: true, isReadyOrGuiding: true, isForceGuide: true };
  PopUpMgr.openLock();
  expect([posted, RewardShowData.newFunData, HangUpData.isPopHangUp]).toEqual([[], null, false]);
  ports.guide = { ...guide };
  PopUpMgr.openLock();
  expect(posted.map(([name]) => name)).toEqual([EEvent.FirstChargeView]);
});

test('where the first charge is switched off, it does not hold the notice of a full chest back', () => {
  HangUpData.isLimitByFirstCharge = true;
  vi.spyOn(FunctionOpen, 'checkFuncIsOpen').mockReturnValue(false);
  PopUpMgr.addPopPanel(P.ShowFstCharge);
  expect([posted, HangUpData.isLimitByFirstCharge]).toEqual([[], false]);
});

test('a gift waits until the window that is loading has closed', () => {
  ViewMgr.preViewUrl.set('CallRareHeroShow', new ViewInfo('CallRareHeroShow'));
  PopUpMgr.addPopPanel(P.TriggerGift);
  expect(posted).toEqual([]);
  ViewMgr.preViewUrl.clear();
  PopUpMgr.openLock();
  expect(posted.map(([name]) => name)).toEqual([EEvent.TriggerGiftMain]);
});

test('the growth fund opens after the rewards of the same moment and after the guide', () => {
  const opened = vi.spyOn(ports.activities, 'openFunction').mockReturnValue(true);
  isFree = false;
  PopUpMgr.addPopPanel(P.GrowthFund);
  isFree = true;
  ports.guide = { ...guide, isReadyGuide: true, isReadyOrGuiding: true };
  PopUpMgr.openLock();
  expect(opened).not.toHaveBeenCalled();
  ports.guide = { ...guide };
  PopUpMgr.openLock();
  expect(opened).toHaveBeenCalledOnce();
});

test('automatic panels open one after another, in the order of their kinds', () => {
  PopUpMgr.setLock();
  for (const kind of [P.CrazyMoonRew, P.VipLevelUp, P.LvUp, P.LvUp]) PopUpMgr.addPopPanel(kind);
  expect(posted).toEqual([]);
  const order = Array.from({ length: 4 }, () => {
    posted = [];
    PopUpMgr.openLock();
    return posted[0]?.[0];
  });
  expect(order).toEqual([EEvent.LevelRewardView, EEvent.VipLevelUpOpen, EEvent.CrazyMoonGetRewTips, undefined]);
});

test('the notice of idle earnings lists only what the stage can drop, and one that waits follows', () => {
  const item = (id: number, attr = 2) => ({ attr, id, num: 1 });
  const drop = (id: number, more: object) => ({ ...item(id), prob: 1, activityid: 0, ...more });
  Object.assign(C as object, {
    MainLineCfg: { 5: { id: 5, dropItems: [1, 2], dropExp: [item(0, 8)] } },
    DropCfg: { 1: { dropItems: [drop(11, {}), drop(12, { prob: 0 }), drop(9, { attr: 999 })] }, 2: undefined },
    DropGroupCfg: { 9: { drops: [drop(13, {}), drop(14, { activityid: 3 })] } },
  });
  vi.spyOn(console, 'error').mockImplementation(() => {});
  HangUpData.selectId = 5;
  const awards = [11, 11, 12, 13, 14].map(id => ({ item: item(id) }));
  const type = RewardType.THRESHOLD;
  RewardShowData.allRewData = [
    { type, awards: [...awards, { item: item(0, 8) }] },
    { type, awards: [{ item: item(13) }] },
  ];
  PopUpMgr.addPopPanel(P.HangUpReward);
  expect(posted).toEqual([
    [EEvent.HangUpDrop, [item(11), item(13), item(0, 8)]],
    [EEvent.HangUpDrop, [item(13)]],
  ]);
  expect(RewardShowData.allRewData).toEqual([]);
});

test('a new level waits until a victory has been seen', () => {
  ScreenShow.enter('battleResult', ShowPhase.Revealed);
  PopUpMgr.addPopPanel(P.LvUp);
  expect(posted).toEqual([]);
  ScreenShow.end('battleResult');
  PopUpMgr.openLock();
  expect(posted).toEqual([[EEvent.LevelRewardView, { oldLevel: 3, nowLevel: 4 }]]);
});
