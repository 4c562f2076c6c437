import { beforeEach, expect, test, vi } from 'vitest';
import { MsgTips } from '#app/components/pop/MsgTips';
import { RoleData } from '#app/data/RoleData';
import { GameConst } from '#client/GameConst';
import { SDKUtils } from '#client/native/SDKUtils';
import { type ChargeDot, DotPlatformUtils } from '#client/net/DotPlatformUtils';
import { PlatformUtils } from '#client/net/PlatformUtils';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ShareDotType } from '#enums/ShareEnums';
import type { OrderReply, ShareReply } from '#formats/platform';
import '../../../tests/stage';
import { PayUtils } from './PayUtils';
import { ShareUtils } from './ShareUtils';

/** What the platform has been asked, to be answered by the test. */
let orders: ((answer: OrderReply, failed: boolean) => void)[];
let dots: ChargeDot[];
let notify: ReturnType<typeof vi.spyOn>;
beforeEach(() => {
  vi.restoreAllMocks();
  vi.stubGlobal('platform', { pay: () => {} });
  orders = [];
  dots = [];
  Object.assign(RoleData, { rid: 5, nick: '夜 读', level: 30 });
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(PlatformUtils, 'getPayOrder').mockImplementation((_, done) => void orders.push(done));
  vi.spyOn(DotPlatformUtils, 'chargeDot').mockImplementation(sent => void dots.push(...sent));
  notify = vi.spyOn(R, 'notifyView').mockImplementation(() => {});
});
const sentReports = () => dots.map(({ type, money, orderId }) => [type, money, orderId]);

test('parallel orders report their own values, whichever is answered first', () => {
  const pay = vi.spyOn(SDKUtils, 'sendPay').mockImplementation(() => {});
  PayUtils.callRecharge(1, 1800, 1);
  PayUtils.callRecharge(2, 1800, 2);
  orders[1]({ code: 200, ret: { extension: { a: 1 } }, order_id: 'second' }, false);
  orders[0]({ code: 200, order_id: 'first' }, false);
  expect(sentReports()).toEqual([
    [2, 600, undefined],
    [2, 3000, undefined],
    [5, 3000, 'second'],
    [5, 600, 'first'],
  ]);
  expect(pay.mock.calls[0][0]).toMatchObject({ roleId: '5', roleName: '夜 读', roleLv: 30, extension: '{"a":1}' });
});

test.each<[string, OrderReply, boolean, dots: number, asks: boolean]>([
  ['refused with a text', { code: 500, data: '限额' }, false, 2, true],
  ['refused for want of a name', { code: 30001, data: '实名' }, false, 2, true],
  ['lost on the way', {} as OrderReply, true, 1, false],
])('an order that is %s', (_, answer, failed, count, asks) => {
  PayUtils.callRecharge(1, 1800, 1);
  orders[0](answer, failed);
  expect(dots).toHaveLength(count);
  const dialogs = notify.mock.calls.filter(([name]: unknown[]) => name === EEvent.Tips);
  expect(dialogs).toHaveLength(asks ? 1 : 0);
  const confirm = (dialogs[0] as [string, { confirmHandler?: () => void }] | undefined)?.[1].confirmHandler;
  expect(confirm).toBe(answer.code === 30001 ? PayUtils.realName : undefined);
});

test('where no host takes payments, the player is told', () => {
  vi.stubGlobal('platform', {});
  const pay = vi.spyOn(SDKUtils, 'sendPay');
  const toast = vi.spyOn(MsgTips, 'tipsError').mockImplementation(() => {});
  PayUtils.callRecharge(1, 1800, 1);
  orders[0]({ code: 200, ret: {} }, false);
  expect([pay.mock.calls.length, toast.mock.calls]).toEqual([0, [['当前环境不支持支付']]]);
});

test("unknown goods, a call that fails and a former player's order cost nothing, and don't block the next order", () => {
  const pay = vi.spyOn(SDKUtils, 'sendPay');
  PayUtils.callRecharge(999, 1800, 1);
  expect([orders, dots, PayUtils.isOrdering]).toEqual([[], [], false]);
  vi.mocked(PlatformUtils.getPayOrder).mockImplementationOnce(() => encodeURIComponent('\ud800'));
  expect(() => PayUtils.callRecharge(1, 1800, 1)).toThrow(URIError);
  expect(PayUtils.isOrdering).toBe(false);
  PayUtils.callRecharge(1, 1800, 1);
  RoleData.rid = 6;
  orders[0]({ code: 200, ret: {} }, false);
  expect([pay.mock.calls, PayUtils.isOrdering]).toEqual([[], false]);
});

// --- Sharing ---------------------------------------------------------------------------------

test('a shared link contains the player id, also on a platform without a picture for it', () => {
  type Done = (answer: Partial<ShareReply>, failed: boolean) => void;
  let scene!: Done;
  vi.spyOn(PlatformUtils, 'getShareSceneInfo').mockImplementation((_, done) => {
    scene = done as Done;
  });
  const events: unknown[] = [];
  vi.spyOn(ServiceBuilder, 'sendMessage').mockImplementation(({ event }) => {
    events.push(event);
    return true;
  });
  const share = vi.spyOn(SDKUtils, 'sendShareMsg').mockImplementation(() => {});
  Object.assign(GameConst, { openId: 'ann', serverId: 12, channel: 'c', splatform: 'p', DEBUG: false });

  const results: unknown[] = [];
  ShareUtils.callShare(ShareDotType.Invite, null, result => results.push(result), 1210, '{"code":"x"}');
  scene({}, true);
  const [message, result] = share.mock.calls[0] as unknown as [object, (result: object) => void];
  expect(message).toMatchObject({
    query: 'I=0&R=5&N=%E5%A4%9C%20%E8%AF%BB&O=ann&S=12&T=2&C=c&P=p&E={"code":"x"}',
    title: '大家一起来玩啊',
    queryData: { ivtNick: '夜 读' },
  });
  result({ code: 1 });
  result({ code: 1 });
  expect([results, events]).toEqual([[{ code: 1 }], [2, 3]]);

  ShareUtils.callShare(ShareDotType.Invite, null, outcome => results.push(outcome));
  scene({}, true);
  result({ code: 1 });
  expect(results).toHaveLength(1);
});
