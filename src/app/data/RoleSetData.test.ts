import { beforeEach, expect, test, vi } from 'vitest';
import { MsgTips } from '#app/components/pop/MsgTips';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import { storage } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { rows } from '../../../tests/rows';
import { ItemData } from './ItemData';
import { RedPointData } from './RedPointData';
import { RoleData } from './RoleData';
import { HeadType, RoleSetData } from './RoleSetData';

const NOW = 1_700_000_000;
const FRAME = 3;
const LIMITED_FRAME = 7;
const LIMITED_HEAD = 30_001;
const OTHER_HEAD = 30_002;
const ITEM = 900;

const toasts: string[] = [];
const hold = (propId: number, num: number) =>
  ItemData.addProp([{ propId, propCode: propId, num, overDueTime: 0, isLock: 0, sendRname: '' }]);
L.getLan = id => String(id);

rows('FunctionOpenCfg', { functionId: EFuncType.SkinHead, defaultBtn: 1, con: [{ lv: 20 }] });
rows('HeadBoxCfg', { id: FRAME, time: -1 }, { id: LIMITED_FRAME, time: 30, propId: ITEM });
const soldFor = (id: number) => ({ type: HeadType.Limited, value: { id, langid: 0, day: 0, icon: '' } });
rows('CharIconCfg', { headId: LIMITED_HEAD, ...soldFor(ITEM) }, { headId: OTHER_HEAD, ...soldFor(ITEM + 1) });

beforeEach(() => {
  toasts.length = 0;
  vi.spyOn(MsgTips, 'tipsError').mockImplementation(text => toasts.push(text));
  vi.spyOn(MsgTips, 'tipsInfo').mockImplementation(text => toasts.push(text));
  ItemData.clear();
  RoleData.clear();
  RoleSetData.clear();
  TimeUtils.sync(NOW * 1000);
  storage.remove('limitData');
});

test.each([
  ['石楠9', null],
  ['\u{20000}abcd', null],
  ['_ab', null],
  ['abcdefg', '1880031'],
  ['   ', '1880036'],
  ['', '1880036'],
  ['ab c', '1880033'],
  ['石楠！', '1880033'],
])('the name "%s" is refused with %s', (name, refusal) => {
  expect([RoleSetData.checkName(name), toasts]).toEqual([!refusal, refusal ? [refusal] : []]);
});

test.each([
  ['a head for good', { head: 5 }, 5],
  ['a limited one in its time', { head: 9, msgLimitHead: { head: 9, endTime: NOW + 1 } }, 9],
  ['none after its last second', { head: 9, msgLimitHead: { head: 9, endTime: NOW } }, 2],
  ['another one than that which is over', { head: 5, msgLimitHead: { head: 9, endTime: 1 } }, 5],
])('shows %s', (_, role, shown) => {
  Object.assign(RoleData, { defaultHead: 2, ...role });
  expect(RoleSetData.getHead()).toBe(shown);
});

test.each([
  ['for good, whatever its record says', FRAME, 1, FRAME],
  ['in its last second', LIMITED_FRAME, NOW, LIMITED_FRAME],
  ['after its time', LIMITED_FRAME, NOW - 1, 2],
  ['given without end', LIMITED_FRAME, -1, LIMITED_FRAME],
  ['that no table knows', 99, 1, 99],
])('equips a frame %s', (_, showFrame, endTime, worn) => {
  Object.assign(RoleData, { defaultFrame: 2, showFrame, msgFrame: { id: showFrame, endTime } });
  expect(RoleSetData.getFrame()).toBe(worn);
});

test('each role has its own settings, and other stored values are kept', () => {
  const off = () => [RoleSetData.closeSound, RoleSetData.closeMusic];
  RoleData.rid = 7;
  expect(off()).toEqual([false, false]);
  RoleSetData.closeMusic = true;
  const key = '8f14e45fceea167a5a36dedd4bea2543';
  expect([off(), storage.get(key)]).toEqual([[false, true], '01||']);
  storage.set(key, '01|x|y');
  RoleSetData.closeSound = true;
  RoleSetData.closeMusic = false;
  expect([off(), storage.get(key)]).toEqual([[true, false], '10|x|y']);
  RoleData.rid = 8;
  expect(off()).toEqual([false, false]);
});

test('new portraits show a red point, are listed once, and are cleared by a logout', () => {
  for (let i = 0; i < 2; i++) RoleSetData.setNewHead({ type: HeadType.Skin, head: [4, 5] });
  expect([RoleSetData.newSkin, RoleSetData.isSkinHeadRed(), RoleSetData.isHeadTabRed()]).toEqual([[4, 5], true, false]);
  // Skins' portraits have no tab below this level.
  const isRedAt = (level: number): boolean => Object.assign(RoleData, { level }) && RoleSetData.isChangeRed();
  expect([19, 20].map(isRedAt)).toEqual([false, true]);
  RoleSetData.clear();
  expect(RoleSetData.isChangeRed()).toBe(false);
});

test('only the first item of a limited portrait shows its red point', () => {
  hold(ITEM, 2);
  RoleSetData.findSpHeads([{ propId: ITEM }]);
  expect(RoleSetData.newSp).toEqual([]);
  ItemData.clear();
  hold(ITEM, 1);
  RoleSetData.setData({ head: [], msgLimitHead: [{ head: OTHER_HEAD, endTime: NOW + 5 }] });
  RoleSetData.findSpHeads([{ propId: 1 }, { propId: ITEM + 1 }, { propId: ITEM }]);
  expect([RoleSetData.newSp, RoleSetData.isSpHeadRed()]).toEqual([[LIMITED_HEAD], true]);
});

test('a frame that waits for its activation shows a red point until the day on which it is seen ends', () => {
  RoleSetData.init();
  const isRed = () => RedPointData.check(EFuncType.HeadBorder);
  expect(isRed()).toBe(0);
  hold(ITEM, 1);
  expect(isRed()).toBe(1);
  storage.set('limitData', `{"0":[{"day":${TimeUtils.getServerTimeYmd()},"func":{"${EFuncType.HeadBorder}":1}}]}`);
  expect(isRed()).toBe(0);
  TimeUtils.sync((NOW + 86_400) * 1000);
  expect(isRed()).toBe(1);
  RoleSetData.setBorder({ msgFrame: [{ id: LIMITED_FRAME, endTime: NOW }] });
  expect([isRed(), RoleSetData.activeBorders.at(-1)]).toEqual([0, { id: 0, endTime: -1 }]);
});
