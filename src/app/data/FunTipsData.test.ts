import { MsgTips } from '#app/components/pop/MsgTips';
import '#generated/views';
import { beforeEach, expect, test, vi } from 'vitest';
import { FunTipsModel } from '#app/model/FunTipsModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { FunTipsView } from '#app/view/funTips/FunTipsView';
import { R } from '#core/R';
import { LocalData } from '#core/utils/LocalData';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock, storage } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';
import { rows } from '../../../tests/rows';
import { tap } from '../../../tests/stage';
import { FunTipsData } from './FunTipsData';
import { RoleData } from './RoleData';

const line = (speakId: number, row: object) => ({
  speakId,
  type: 1,
  speaker: 1,
  minLv: 1,
  maxLv: 9,
  speakHero: [],
  noSpeakHero: [],
  ...row,
});
const tip = (speakId: number, row: object = {}) => line(speakId, { type: 2, speaker: 0, langId: 1920005, ...row });
const open = (functionId: number) => ({ functionId, defaultBtn: 1, con: [] });

const log: unknown[] = [];
const notify = R.notifyView;
vi.spyOn(R, 'notifyView').mockImplementation((name, body) => {
  if (name === EEvent.CityFTipsUpdate) log.push(body);
  else notify(name, body);
});
vi.spyOn(FunTipsModel, 'promptAwardReq').mockImplementation(() => void log.push('reward'));
vi.spyOn(MsgTips, 'tipsError').mockImplementation(() => {});
vi.spyOn(MsgTips, 'tipsInfo').mockImplementation(text => log.push(text));

beforeEach(() => {
  FunTipsData.clear();
  RoleData.clear();
  Object.assign(RoleData, { rid: 5, level: 3 });
  storage.remove('1930_5');
  storage.remove('1930_1_5');
  TimeUtils.sync(Date.now());
  rows('FunctionOpenCfg', open(EFuncType.FunTips), open(EFuncType.Shop), open(EFuncType.JJC));
  log.length = 0;
});

test('heroes and bosses show their own lines, each once before any is repeated', () => {
  const FOX = 4;
  rows(
    'FuncpromptsCfg',
    ...[line(1, {}), line(2, { speakHero: [FOX] }), line(3, { noSpeakHero: [FOX] }), line(4, { speaker: 0 })],
    ...[line(5, { minLv: 4 }), line(6, { speakHero: [9], noSpeakHero: [] }), tip(7)],
  );
  const say = (speaker: number, hero: number) => FunTipsData.getNextSpeak(speaker, hero)?.speakId;
  const lines = Array.from({ length: 6 }, () => say(1, FOX));
  expect(new Set(lines)).toEqual(new Set([1, 2]));
  expect(new Set(lines.slice(0, 2)).size).toBe(2);
  expect(say(0, 0)).toBe(4);
  rows('FuncpromptsCfg', line(3, { noSpeakHero: [FOX] }));
  FunTipsData.clear();
  expect([say(1, FOX), say(0, FOX)]).toEqual([undefined, undefined]);
});

test('the tips bubble appears over each open building while there are unread tips', () => {
  rows('FuncpromptsCfg', tip(1), tip(2));
  const visited = Array.from({ length: 4 }, () => FunTipsData.getNextSysFun());
  const both = new Set([EFuncType.Shop, EFuncType.JJC]);
  expect([new Set(visited.slice(0, 2)), new Set(visited.slice(2))]).toEqual([both, both]);

  for (const id of [1, 2]) FunTipsData.saveSysId(id);
  FunTipsData.updateLvCfg();
  expect([FunTipsData.getNextSysFun(), FunTipsData.getCurSysFun()]).toEqual([0, 0]);
  FunTipsData.updateLvCfg();
  expect(log).toEqual([{ isNext: true }]);

  const yesterday = TimeUtils.getServerTime() - 90_000;
  LocalData.setData('1930_5', `${yesterday}|1|2`);
  FunTipsData.updateLvCfg();
  expect(FunTipsData.getNextSysFun()).not.toBe(0);

  // A list left over from yesterday begins anew with the next tip.
  for (const id of [2, 1]) FunTipsData.saveSysId(id);
  FunTipsData.updateLvCfg();
  expect(FunTipsData.getNextSysFun()).toBe(0);
});

test('the tips window shows new tips first, then fills up with others, and removes the bubble', () => {
  rows('FuncpromptsCfg', tip(1), tip(2), tip(3));
  rows('GlobalCfg', { id: 193002, intValue: 0 }, { id: 193003, intValue: 5 }, { id: 193004, intValue: 1 });
  FunTipsData.getNextSysFun();
  const visit = () => {
    ViewMgr.popView(new ViewInfo(PathMgr.getAppSkin(SkinEnum.FunTipsView), undefined, PopEnum.Tips, 0));
    clock.tick(50);
    return ViewMgr.view as FunTipsView;
  };
  const view = visit();
  const jump = vi.spyOn(FuncUtils, 'funJump').mockReturnValue(false);
  for (const link of ['11', '12']) view.lab_con.emit('link', link);
  expect(jump.mock.calls).toEqual([[11], [12]]);
  const captions = [view.lab_next.text];
  for (let i = 0; i < 4; i++) {
    tap(view.img_next);
    captions.push(view.lab_next.text);
  }
  expect(captions).toEqual(['下一条', '下一条', '下一条', '下一条', '知道了']);
  expect(LocalData.getData('1930_5').split('|').slice(1, 4).sort()).toEqual(['1', '2', '3']);
  tap(view.img_next);
  expect([ViewMgr.view, FunTipsData.getCurSysFun()]).toEqual([null, 0]);
  // Only the first opening is sure to ask for a reward.
  expect(log).toEqual(['reward', '没有更多提示了', { isNext: false }]);
  visit();
  expect(log.filter(each => each === 'reward').length).toBe(1);
  ViewMgr.close(true);
});
