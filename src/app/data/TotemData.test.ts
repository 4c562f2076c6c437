// It follows the tables, which come with the stage.
import './TotemData';
import '../../../tests/stage';
import { beforeEach, expect, test, vi } from 'vitest';
import { MsgTips } from '#app/components/pop/MsgTips';
import { TotemModel } from '#app/model/TotemModel';
import { C } from '#core/config/C';
import { completeResponse } from '#core/net/parse/Reader';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { EFuncType } from '#enums/EFuncType';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { ItemData } from './ItemData';
import { RedPointData } from './RedPointData';
import { RoleData } from './RoleData';
import { TotemData } from './TotemData';
import { VipData } from './VipData';

const HART = 1;
const QUILLBACK = 2;
const OWL = 3;
const TOP = 100;
const shownToasts: string[] = [];
const asked: unknown[] = [];
const world = { isBusy: true, group: 1 };

vi.spyOn(MsgTips, 'tipsError').mockImplementation(text => shownToasts.push(text));
vi.spyOn(MsgTips, 'tipsInfo').mockImplementation(() => {});
vi.spyOn(ServiceBuilder, 'newClazz').mockImplementation(protocol => ({ protocol }));
vi.spyOn(ServiceBuilder, 'sendMessage').mockImplementation(message => {
  asked.push(message.protocol);
  return true;
});
vi.spyOn(VipData, 'getVipTaskRound').mockImplementation(() => world.group);
TotemModel.register();

const receive = (id: ProtoDef, body: object) => ServiceBuilder.notifyModel(id, completeResponse(id, body));
const own = (...totems: [id: number, activeLv: number][]) =>
  receive(ProtoDef.onTotemListReq, { totems: totems.map(([id, activeLv]) => ({ id, activeLv })) });

beforeEach(() => {
  for (const data of [TotemData, RoleData, ItemData]) data.clear();
  RoleData.level = 60;
  asked.length = shownToasts.length = 0;
});

test('totem records are updated in place by every message and cleared by a logout', () => {
  const owl = TotemData.getTotemDataById(OWL);
  own([HART, 2], [OWL, 3], [99, 1]);
  expect(owl).toEqual({ id: OWL, activeLv: 3, passives: [] });
  receive(ProtoDef.onUpTotemPassiveReq, { id: OWL, order: 2, level: 4 });
  receive(ProtoDef.onUpTotemPassiveReq, { id: OWL, order: 2, level: 5 });
  expect(owl?.passives).toEqual([{ order: 2, level: 5 }]);
  receive(ProtoDef.onTotemRebirthReq, { id: OWL });
  expect(owl).toEqual({ id: OWL, activeLv: 1, passives: [{ order: 1, level: 1 }] });
  expect([TotemData.arrOpenList.map(({ id }) => id), TotemData.getMaxTotemId()]).toEqual([[HART, OWL, QUILLBACK], OWL]);
  // An activated totem stays known even if a later list omits it.
  own([HART, 2]);
  expect([owl?.activeLv, TotemData.arrOpenList[1]]).toEqual([0, { id: OWL, open: 1 }]);
  own([HART, 2]);
  TotemData.clear();
  expect([TotemData.getTotemDataById(HART)?.activeLv, TotemData.checkActiveTotem()]).toEqual([0, false]);
});

test('only the totem with the highest level shows a red point, until it is at the maximum', () => {
  RoleData.parseProp([{ id: RoleAttrEnum.Gold, num: 1e9 }]);
  ItemData.addProp([{ propId: 11011, propCode: 1, num: 1e9, overDueTime: 0, isLock: 0, sendRname: '' }]);
  own([HART, 4], [OWL, 2]);
  expect([HART, OWL].map(TotemData.checkActiveUpgrade)).toEqual([true, false]);
  expect(RedPointData.check(EFuncType.Totem)).toBe(1);
  own([HART, TOP], [OWL, 2]);
  expect([HART, OWL].map(TotemData.checkActiveUpgrade)).toEqual([false, true]);
  RoleData.parseProp([{ id: RoleAttrEnum.Gold, num: 0 }]);
  expect(RedPointData.check(EFuncType.Totem)).toBe(0);
});

test('a new player level announces the unlocked totems and requests their data', () => {
  RoleData.level = 10;
  expect([TotemData.updateActiveTotem(false), asked]).toEqual([undefined, []]);
  RoleData.level = 40;
  own([HART, 1]);
  expect(TotemData.updateActiveTotem(false)?.map(({ totem }) => totem)).toEqual([QUILLBACK]);
  expect(asked).toEqual([ProtoDef.onTotemListReq]);
  world.group = 0;
  expect(TotemData.updateActiveTotem(false)).toBeUndefined();
});

test("a totem's portrait has its own file name, and its level a quality", () => {
  expect([TotemData.getPic(OWL), TotemData.getPic(OWL, true), TotemData.getPic(99)]).toEqual([
    'totem_3.png',
    'totem_3_1.png',
    '',
  ]);
  expect([0, 29, 30, 99, 100].map(TotemData.getQuality)).toEqual([0, 4, 5, 6, 7]);
  expect(C.TotemUpCfg[OWL]?.level).toBe(0);
  const entry = { data: { id: OWL }, formationType: FormationType.TOWER_ATK };
  expect(TotemData.checkTotemState(entry)).toBe(true);
});
