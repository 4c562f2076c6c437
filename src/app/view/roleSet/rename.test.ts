import { MsgTips } from '#app/components/pop/MsgTips';
import { CSocket } from '#core/net/CSocket';
import '#generated/views';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { DialogData } from '#app/components/pop/InfoDialog';
import { ItemData } from '#app/data/ItemData';
import { RoleData } from '#app/data/RoleData';
import { RoleSetModel } from '#app/model/RoleSetModel';
import { L } from '#core/config/L';
import { RequestGuard } from '#core/net/RequestGuard';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';
import { tap } from '../../../../tests/stage';
import type { RoleRenameView } from './RoleRenameView';

const PRICE = 200;
const CARD = 10031;
const sent: unknown[] = [];
const shownToasts: string[] = [];
vi.spyOn(CSocket.ins, 'isConnected').mockReturnValue(true);
vi.spyOn(CSocket.ins, 'sendData').mockImplementation((_, message) => void sent.push(message.nick));
vi.spyOn(MsgTips, 'tipsError').mockImplementation(text => shownToasts.push(text));
vi.spyOn(MsgTips, 'tipsInfo').mockImplementation(text => shownToasts.push(text));
ports.heartbeat.beat = () => ServiceBuilder.notifyProtoHandler(ProtoDef.onHeartbeat, { time: 0 });
RoleSetModel.register();

beforeEach(() => {
  sent.length = shownToasts.length = 0;
  RoleData.clear();
  ItemData.clear();
  Object.assign(RoleData, { nick: '旅人', level: 30, propDict: { [RoleAttrEnum.Diamond]: PRICE } });
});
afterEach(() => {
  ViewMgr.close(true);
  ServiceBuilder.notifyProtoHandler(ProtoDef.onConnectedClose);
  RequestGuard.onCaughtUp();
});

function open(): RoleRenameView {
  ViewMgr.popView(new ViewInfo(PathMgr.getAppSkin(SkinEnum.RoleRenameView), undefined, PopEnum.Tips));
  clock.tick(50);
  return ViewMgr.view as RoleRenameView;
}
const hold = (num: number) =>
  ItemData.addProp([{ propId: CARD, propCode: 1, num, overDueTime: 0, isLock: 0, sendRname: '' }]);

function rename(view: RoleRenameView, name = '石楠'): void {
  view.txt_name.text = name;
  tap(view.btn_rename);
}

test('the first rename is free, and says so', () => {
  RoleData.isFirstName = true;
  RoleData.propDict = {};
  const view = open();
  expect([view.box_cost.visible, view.btn_rename.text]).toEqual([false, L.getLan(1880044)]);
  rename(view);
  expect(sent).toEqual(['石楠']);
});

test('a rename card is used before diamonds, after a question', () => {
  hold(1);
  const ask = vi.spyOn(R, 'notifyView');
  const view = open();
  expect([view.lbl_cost.text, view.lbl_cost.color]).toEqual(['1', '#ffffff']);
  rename(view);
  expect(sent).toEqual([]);
  const [, question] = ask.mock.calls.find(([name]) => name === EEvent.Tips)!;
  (question as DialogData & { confirmHandler(): void }).confirmHandler();
  expect(sent).toEqual(['石楠']);
  ask.mockRestore();
});

test('without a card a rename costs diamonds; without enough of them their source opens', () => {
  rename(open());
  expect(sent).toEqual(['石楠']);
  ViewMgr.close(true);
  ServiceBuilder.notifyProtoHandler(ProtoDef.onErrorResq, { error: 0 });
  RoleData.propDict[RoleAttrEnum.Diamond] = PRICE - 1;
  const notify = vi.spyOn(R, 'notifyView');
  const view = open();
  expect([view.lbl_cost.text, view.lbl_cost.color]).toEqual([String(PRICE), '#ff0300']);
  rename(view);
  expect([sent.length, notify.mock.calls.some(([name]) => name === EEvent.GoChargeView)]).toEqual([1, true]);
  notify.mockRestore();
});

test("the player's own page reports a rename", () => {
  ViewMgr.popView(new ViewInfo(PathMgr.getAppSkin(SkinEnum.RoleSetView), undefined, PopEnum.Tips));
  clock.tick(50);
  ServiceBuilder.notifyModel(ProtoDef.RoleRenameResp, { nick: '石楠' });
  expect(shownToasts).toEqual([L.getLan(1880037)]);
});

test.each([
  ['旅人', 1880047],
  ['a b', 1880033],
])('the name "%s" is not sent', (name, refusal) => {
  rename(open(), name);
  expect([sent, shownToasts]).toEqual([[], [L.getLan(refusal)]]);
});

const REPLY_TIMEOUT_MS = 10_000;
test('a second tap pays nothing before a refusal', () => {
  const view = open();
  for (let i = 0; i < 3; i++) rename(view);
  clock.tick(REPLY_TIMEOUT_MS - 1000);
  rename(view);
  expect(sent.length).toBe(1);
  ServiceBuilder.notifyProtoHandler(ProtoDef.onErrorResq, { error: 0 });
  rename(view);
  expect(sent.length).toBe(2);
});

test('without an answer nothing is paid again, and the window closes once the client has caught up', () => {
  const view = open();
  rename(view);
  clock.tick(REPLY_TIMEOUT_MS);
  rename(view);
  expect(sent.length).toBe(1);
  RequestGuard.onCaughtUp();
  expect(view.destroyed).toBe(true);
});

test('a successful rename closes only its own window', () => {
  const view = open();
  rename(view);
  ViewMgr.popView(new ViewInfo(PathMgr.getAppSkin(SkinEnum.RoleCreditsView), undefined, PopEnum.Tips));
  clock.tick(50);
  const above = ViewMgr.view!;
  ServiceBuilder.notifyProtoHandler(ProtoDef.RoleRenameResp, { nick: '石楠' });
  expect([view.destroyed, above.destroyed, ViewMgr.view === above]).toEqual([true, false, true]);
});
