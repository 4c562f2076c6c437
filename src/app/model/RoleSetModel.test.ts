import { beforeEach, expect, test, vi } from 'vitest';
import { MsgTips } from '#app/components/pop/MsgTips';
import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { L } from '#core/config/L';
import { ProtoParse } from '#core/net/parse/ProtoParse';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleSetModel } from './RoleSetModel';

const log: string[] = [];
vi.spyOn(R, 'notifyView').mockImplementation(name => void log.push(name));
vi.spyOn(MsgTips, 'tipsError').mockImplementation(() => {});
vi.spyOn(MsgTips, 'tipsInfo').mockImplementation(text => log.push(text));
L.getLan = id => String(id);
RoleSetModel.register();

beforeEach(() => {
  RoleData.clear();
  RoleSetData.clear();
  log.length = 0;
});

test('the free rename is used up by any rename', () => {
  Object.assign(RoleData, { nick: '旅人', isFirstName: true });
  ServiceBuilder.notifyModel(ProtoDef.RoleRenameResp, { nick: '石楠' });
  expect([RoleData.nick, RoleData.isFirstName]).toEqual(['石楠', false]);
  expect(log).toEqual([EEvent.RoleRenameSucc, EEvent.MainTopUpRole]);
});

const worn = (showFrame: number, msgFrame?: object) => ({ defaultFrame: 0, showFrame, msgFrame });
const own = { id: 5, endTime: -1 };

test.each([
  ['a frame is worn', worn(5, own), 5, 0, EEvent.RoleModifyBorderSucc],
  ['none is worn any more', { showFrame: 0, msgFrame: { id: 0, endTime: -1 } }, 0, 0, EEvent.RoleModifyBorderSucc],
  ['none is worn, and nothing told of it', {}, 0, 0, EEvent.RoleModifyBorderSucc],
  ['a frame is activated', { msgFrame: own }, 9, 1, EEvent.BorderView],
])('%s', (_, reply, shown, owned, name) => {
  RoleData.showFrame = 9;
  ServiceBuilder.notifyModel(ProtoDef.FitFrameResp, reply);
  expect([RoleData.showFrame, RoleSetData.activeBorders.length, log[0]]).toEqual([shown, owned, name]);
});

test('default values of an absent field do not turn an activation into a change of the worn frame', () => {
  const reader = new ProtoParse();
  reader.builder(`message MsgFrame { int32 id = 1; int32 endTime = 2; }
    message FitFrameResp_101027 { int32 defaultFrame = 1; int32 showFrame = 2; MsgFrame msgFrame = 3; }`);
  const read = (hex: string) => reader.decodeByProtocol(101027, Buffer.from(hex, 'hex') as never);
  RoleData.showFrame = 9;
  ServiceBuilder.notifyModel(ProtoDef.FitFrameResp, read('1a020805'));
  expect([RoleData.showFrame, RoleSetData.activeBorders]).toEqual([9, [{ id: 5, endTime: 0 }]]);
  ServiceBuilder.notifyModel(ProtoDef.FitFrameResp, read('10001a020800'));
  expect(RoleData.showFrame).toBe(0);
});

test('a limited portrait that is won again is listed once', () => {
  const reply = (endTime: number) => ({ defaultHead: 1, showHead: 3, msgLimitHead: { head: 3, endTime } });
  for (const endTime of [5, 9]) ServiceBuilder.notifyModel(ProtoDef.ActivationLimitHeadResp, reply(endTime));
  expect(RoleSetData.activeSpHeads).toEqual([{ head: 3, endTime: 9 }]);
  expect({ ...RoleData }).toMatchObject({ head: 3, defaultHead: 1, msgLimitHead: { endTime: 9 } });
});
