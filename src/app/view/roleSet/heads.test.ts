import { MsgTips } from '#app/components/pop/MsgTips';
import { CSocket } from '#core/net/CSocket';
import '#generated/views';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { ATabView } from '#app/components/base/ATabView';
import { RoleSetCtrl } from '#app/controllers/RoleSetCtrl';
import { ItemData } from '#app/data/ItemData';
import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { RoleSetModel } from '#app/model/RoleSetModel';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { Message } from '#core/net/message';
import { RequestGuard } from '#core/net/RequestGuard';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { tap } from '../../../../tests/stage';
import type { FrameEntry, HeadEntry, SpHeadEntry } from './headEntries';
import type { RoleBorderItem } from './RoleBorderItem';
import type { RoleHeadChangeView } from './RoleHeadChangeView';
import type { SpHeadDetailView } from './SpHeadDetailView';

const NOW = 1_700_000_000;
const FIRST = 10_001;
const SECOND = 10_002;
const SKIN = 20_001;
const LIMITED = 30_001;
const OTHER = 30_002;
const TIDE = 3;
const BLAZE = 6;
const item = (frame: number) => C.HeadBoxCfg[frame]!.propId;

const sent: Message[] = [];
vi.spyOn(CSocket.ins, 'isConnected').mockReturnValue(true);
vi.spyOn(CSocket.ins, 'sendData').mockImplementation((_, message) => void sent.push(message));
vi.spyOn(MsgTips, 'tipsError').mockImplementation(() => {});
vi.spyOn(MsgTips, 'tipsInfo').mockImplementation(() => {});
vi.spyOn(console, 'error').mockImplementation(() => {});
ports.heartbeat.beat = () => ServiceBuilder.notifyProtoHandler(ProtoDef.onHeartbeat, { time: 0 });
RoleSetModel.register();
RoleSetCtrl.register();

const requests = () => sent.splice(0).map(({ protocol, ...fields }) => [ProtoDef[Number(protocol)], fields]);
const answer = (id: ProtoDef, body: object) => {
  ServiceBuilder.notifyProtoHandler(id, body);
  clock.tick(50);
};
const hold = (propId: number) =>
  ItemData.addProp([{ propId, propCode: propId, num: 1, overDueTime: 0, isLock: 0, sendRname: '' }]);

beforeEach(() => {
  RoleData.clear();
  RoleSetData.clear();
  ItemData.clear();
  Object.assign(RoleData, { level: 60, head: FIRST, defaultHead: FIRST });
  TimeUtils.sync(NOW * 1000);
  requests();
});
afterEach(() => {
  ViewMgr.close(true);
  ServiceBuilder.notifyProtoHandler(ProtoDef.onConnectedClose);
  RequestGuard.onCaughtUp();
});

function open(wanted?: object): RoleHeadChangeView {
  R.notifyView(EEvent.RoleModifyHeadView, wanted);
  clock.tick(600);
  return (ViewMgr.view as ATabView).view as RoleHeadChangeView;
}
const choose = (view: RoleHeadChangeView, index: number) => {
  tap(view.list_tab.getCell(index)!);
  clock.tick(50);
};

test('portraits with the same picture are listed once; a tap equips one and closes the window, a tap on the equipped one does nothing', () => {
  C.CharIconCfg[99] = { ...C.CharIconCfg[SECOND]!, headId: 99 };
  RoleSetData.newHead = [SECOND];
  const view = open();
  answer(ProtoDef.ActivationHeadResp, { head: [FIRST, SECOND, 99, SKIN, 1] });
  delete C.CharIconCfg[99];
  const heads = view.list_hero.array as HeadEntry[];
  expect(heads.map(({ headId, isSelect, isRed }) => [headId, isSelect, isRed])).toEqual([
    [FIRST, true, false],
    [SECOND, false, true],
  ]);
  expect(RoleSetData.newHead).toEqual([]);
  tap(view.list_hero.getCell(0)!);
  expect([requests(), view.destroyed]).toEqual([[['ActivationHeadResp', {}]], false]);
  tap(view.list_hero.getCell(1)!);
  expect([requests(), view.destroyed]).toEqual([[['ModifyHeadResp', { head: SECOND }]], true]);
});

test("a skin portrait or a limited portrait can be replaced by the hero's own", () => {
  Object.assign(RoleData, { head: LIMITED, msgLimitHead: { head: LIMITED, endTime: NOW + 100 } });
  const view = open();
  answer(ProtoDef.ActivationHeadResp, { head: [FIRST] });
  tap(view.list_hero.getCell(0)!);
  expect(requests().at(-1)).toEqual(['ModifyHeadResp', { head: FIRST }]);
});

/** As the prop of a limited portrait does. */
function openLimited(...msgLimitHead: object[]): RoleHeadChangeView {
  RoleSetData.ItemTipsFuncType = EFuncType.SpHead;
  const view = open();
  answer(ProtoDef.ActivationHeadResp, { head: [FIRST], msgLimitHead });
  return view;
}

test('limited portraits are sorted: active, then unlockable; each shows its countdown', () => {
  hold(C.CharIconCfg[OTHER]!.value.id);
  const view = openLimited({ head: LIMITED, endTime: NOW + 7200 });
  const heads = view.list_sp.array as SpHeadEntry[];
  expect(heads.slice(0, 3).map(({ headId }) => headId)).toEqual([LIMITED, OTHER, 30_005]);
  const line = () => (view.list_sp.getCell(0) as unknown as { lbl_time: { text: string } }).lbl_time.text;
  expect(line()).toBe(L.getLanFM(1897023, '02:00:00'));
  TimeUtils.sync((NOW + 7200) * 1000);
  clock.tick(1000);
  expect(line()).toBe(L.getLan(1897011));
});

test('the details of a limited portrait close at the corner of their frame', () => {
  hold(C.CharIconCfg[LIMITED]!.value.id);
  openLimited();
  R.notifyView(EEvent.SpHeadDetailBack, LIMITED);
  clock.tick(50);
  const detail = ViewMgr.view as SpHeadDetailView;
  const { img_close } = detail.popUp;
  expect([detail.$viewName, img_close.visible]).toEqual(['SpHeadDetailView', true]);
  tap(img_close);
  expect(detail.destroyed).toBe(true);
});

test('a limited portrait that runs out while its details are open can be activated again, once for several taps', () => {
  hold(C.CharIconCfg[LIMITED]!.value.id);
  const view = openLimited({ head: LIMITED, endTime: NOW + 100 });
  R.notifyView(EEvent.SpHeadDetailBack, LIMITED);
  clock.tick(50);
  const detail = ViewMgr.view as SpHeadDetailView;
  TimeUtils.sync((NOW + 100) * 1000);
  clock.tick(1000);
  requests();
  for (let i = 0; i < 3; i++) tap(detail.btn_change);
  expect(requests()).toEqual([['ActivationLimitHeadResp', { head: LIMITED }]]);
  const msgLimitHead = { head: LIMITED, endTime: NOW + 200 };
  answer(ProtoDef.ActivationLimitHeadResp, { defaultHead: FIRST, showHead: LIMITED, msgLimitHead });
  expect([detail.destroyed, view.destroyed, ViewMgr.view]).toEqual([true, true, null]);
});

function openFrames(...owned: object[]): RoleHeadChangeView {
  const view = open({ funType: EFuncType.HeadBorder });
  answer(ProtoDef.FrameDataResp, { msgFrame: [{ id: 0, endTime: -1 }, ...owned] });
  requests();
  return view;
}
const frameCell = (view: RoleHeadChangeView, index: number) => view.list_border.getCell(index) as RoleBorderItem;

test('frames are sorted: owned, then unlockable; a tick equips one after the reply', () => {
  hold(item(BLAZE));
  Object.assign(RoleData, { showFrame: TIDE });
  const view = openFrames({ id: TIDE, endTime: -1 });
  const frames = view.list_border.array as FrameEntry[];
  expect(frames.slice(0, 4).map(({ id, state }) => [id, state])).toEqual([
    [0, 0],
    [TIDE, 0],
    [BLAZE, 1],
    [1, 2],
  ]);
  const none = frameCell(view, 0).check_wear;
  const leaves = frameCell(view, 1).check_wear;
  for (const box of [leaves, none]) tap(box);
  expect([none.check, leaves.check, requests()]).toEqual([false, true, [['FitFrameResp', { type: 2, id: 0 }]]]);
  answer(ProtoDef.FitFrameResp, { defaultFrame: 0, showFrame: 0, msgFrame: { id: 0, endTime: -1 } });
  expect([frameCell(view, 0).check_wear.check, frameCell(view, 1).check_wear.check]).toEqual([true, false]);
});

test('the frames open at the one to unlock, also below many owned ones', () => {
  const ids = Object.values(C.HeadBoxCfg).flatMap(row => (row?.propId ? [row.id] : []));
  const last = ids.pop()!;
  hold(item(last));
  const { list_border: list } = openFrames(...ids.map(id => ({ id, endTime: -1 })));
  expect((list.cells as RoleBorderItem[]).some(({ btn_act }) => btn_act.visible)).toBe(true);
  list.scrollBar.value = 0;
  answer(ProtoDef.FrameDataResp, { msgFrame: [] });
  expect(list.scrollBar.value).toBe(0);
});

test('a permanent frame is activated at once, a limited one after a question', () => {
  hold(item(TIDE));
  hold(item(BLAZE));
  const view = openFrames();
  const notify = vi.spyOn(R, 'notifyView').mockImplementation(() => {});
  for (const index of [1, 1, 2]) tap(frameCell(view, index).btn_act);
  expect(requests()).toEqual([['FitFrameResp', { type: 1, id: TIDE }]]);
  const asked = notify.mock.calls.filter(([name]) => name === EEvent.Tips).map(([, data]) => data);
  notify.mockRestore();
  expect(asked).toMatchObject([{ content: L.getLanFM(1891011, '炽焰之环', 30) }]);
  answer(ProtoDef.onErrorResq, { error: 0 });
  (asked[0] as { confirmHandler(): void }).confirmHandler();
  expect(requests()).toEqual([['FitFrameResp', { type: 1, id: BLAZE }]]);
});

test('an expired frame requests the new list once', () => {
  openFrames({ id: BLAZE, endTime: NOW + 2 });
  // In its last second it is still worn.
  TimeUtils.sync((NOW + 2) * 1000);
  clock.tick(1000);
  expect(requests()).toEqual([]);
  TimeUtils.sync((NOW + 3) * 1000);
  clock.tick(5000);
  expect(requests()).toEqual([['FrameDataResp', {}]]);
});

test('portraits are requested again at each selection of their tab', () => {
  const view = open();
  choose(view, 1);
  const host = view.tabView as ATabView;
  requests();
  for (const index of [1, 0]) {
    tap(host.list_tab.getCell(index)!);
    clock.tick(50);
  }
  expect(requests().map(([name]) => name)).toEqual(['FrameDataResp', 'ActivationHeadResp']);
});
