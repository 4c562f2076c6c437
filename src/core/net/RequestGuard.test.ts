import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { clock, Node } from '#engine';
import { ProtoDef } from '#enums/ProtoDef';
import { AComponent } from '../component/AComponent';
import { CSocket } from './CSocket';
import { OpeningRequests } from './OpeningRequests';
import { RequestGuard } from './RequestGuard';
import { ServiceBuilder } from './ServiceBuilder';

const BUY = ProtoDef.onQuickItemBuy;
const SELL = ProtoDef.onSealProp;
const SOLD = ProtoDef.onSubProp;

class Shop extends AComponent {
  readonly button = new Node();
  readonly failures: string[] = [];

  constructor() {
    super();
    this.dimWhileWaiting(this.button, BUY);
    this.onNoReply(BUY, reason => this.failures.push(reason));
  }
}

/** Refuses a request that was sent before the guarded ones are answered. */
function refuse(): void {
  receive(ProtoDef.onErrorResq, { error: 1 });
  receive(ProtoDef.onHeartbeat, { time: 1 });
}

const sent = vi.spyOn(CSocket.ins, 'sendData').mockImplementation(() => {});
const isConnected = vi.spyOn(CSocket.ins, 'isConnected');
const send = (protocol: ProtoDef, fields?: object) => ServiceBuilder.sendMessage({ protocol, ...fields });
const receive = ServiceBuilder.notifyProtoHandler;
let shop: Shop;

beforeEach(() => {
  RequestGuard.add(BUY);
  RequestGuard.add(SELL, { reply: SOLD });
  isConnected.mockReturnValue(true);
  sent.mockClear();
  shop = new Shop();
});
afterEach(() => {
  receive(ProtoDef.onConnectedClose);
  shop.destroy();
});

test('a request with several possible replies ends with any of them', () => {
  RequestGuard.add(SELL, { reply: [BUY, SOLD] });
  for (const reply of [BUY, SOLD]) {
    send(SELL);
    expect(RequestGuard.isWaiting(SELL)).toBe(true);
    receive(reply, {});
    expect(RequestGuard.isWaiting(SELL)).toBe(false);
  }
});

test.each([
  ['its reply', () => receive(BUY, {}), []],
  ['a bare success', () => receive(ProtoDef.onSuccessResq, { protocal: BUY }), []],
  ['a refusal', refuse, ['refused']],
  ['a closed connection', () => receive(ProtoDef.onConnectedClose), ['disconnected']],
  ['a failed connection', () => receive(ProtoDef.onConnectedError), ['disconnected']],
  ['10 s of silence', () => clock.tick(200), ['timeout']],
])('a request is not sent again until %s', (_, end, failures) => {
  send(BUY, { itemId: 1 });
  receive(ProtoDef.onSuccessResq, { protocal: SELL });
  clock.tick(9900);
  send(BUY, { itemId: 2 });
  expect([sent.mock.calls.length, shop.button.alpha]).toEqual([1, 0.5]);
  end();
  expect(shop.failures).toEqual(failures);
  RequestGuard.onCaughtUp();
  expect(shop.button.alpha).toBe(1);
  clock.tick(20_000);
  send(BUY, { itemId: 2 });
  expect([sent.mock.calls.length, shop.failures]).toEqual([2, failures]);
});

describe('a screen that clears its choice when a request is done', () => {
  const told: string[] = [];
  const follow = (component: Shop, name: string) =>
    RequestGuard.whenDone(BUY, component, isLost => told.push(`${name}${isLost ? ' lost' : ''}`));
  /** A window that is open for one purchase. */
  const followOwn = (component: Shop, name: string) =>
    RequestGuard.whenDone(BUY, component, () => told.push(name), true);

  beforeEach(() => {
    told.length = 0;
    follow(shop, 'shop');
  });

  test.each<[name: string, end: () => void, atOnce: string[], later: string[]]>([
    ['its reply', () => receive(BUY, {}), ['shop'], []],
    ['a bare success', () => receive(ProtoDef.onSuccessResq, { protocal: BUY }), ['shop'], []],
    ['a refusal', refuse, [], []],
    ['a lost connection', () => receive(ProtoDef.onConnectedClose), [], ['shop lost']],
    ['10 s of silence', () => clock.tick(11_000), [], ['shop lost']],
  ])('after %s', (_, end, atOnce, later) => {
    send(BUY);
    end();
    expect(told).toEqual(atOnce);
    RequestGuard.onCaughtUp();
    RequestGuard.onCaughtUp();
    expect(told).toEqual([...atOnce, ...later]);
  });

  test('it is told after the handlers of the reply', () => {
    ServiceBuilder.registerProxy(BUY, () => void told.push('handler'), shop);
    send(BUY);
    receive(BUY, {});
    expect(told).toEqual(['handler', 'shop']);
  });

  test('it is told although a handler of the reply throws', () => {
    const handler = () => {
      throw new Error('no such item');
    };
    ServiceBuilder.registerProxy(BUY, handler, shop);
    send(BUY);
    expect(() => receive(BUY, {})).toThrow('no such item');
    expect(told).toEqual(['shop']);
  });

  test.each([
    ['answered', () => receive(BUY, {})],
    ['lost', () => receive(ProtoDef.onConnectedClose)],
  ])('a window for another purchase, opened before the first one was %s, stays', (_, end) => {
    const [first, second] = [new Shop(), new Shop()];
    followOwn(first, 'first');
    send(BUY);
    followOwn(second, 'second');
    end();
    RequestGuard.onCaughtUp();
    expect(told.map(name => name.split(' ')[0])).toEqual(['shop', 'first']);
    send(BUY);
    receive(BUY, {});
    expect(told.at(-1)).toBe('second');
    first.destroy();
    second.destroy();
  });

  test.each([
    ['open', ['shop', 'above'], () => {}],
    ['closed before the reply', ['shop'], (above: Shop) => above.destroy()],
  ])('a window for the same kind of purchase under the one that sends it, which is %s, stays', (_, expected, leave) => {
    const [below, above] = [new Shop(), new Shop()];
    followOwn(below, 'below');
    followOwn(above, 'above');
    send(BUY);
    leave(above);
    receive(BUY, {});
    expect(told).toEqual(expected);
    below.destroy();
    above.destroy();
  });

  test('of several requests under way, each answer is for the window that has sent its own', () => {
    RequestGuard.add(BUY, { repeats: true });
    const windows = ['first', 'closed', 'last'].map(name => {
      const component = new Shop();
      followOwn(component, name);
      send(BUY);
      return component;
    });
    windows[1].destroy();
    const answers = windows.map(() => {
      told.length = 0;
      receive(BUY, {});
      return [...told];
    });
    expect(answers).toEqual([['shop', 'first'], ['shop'], ['shop', 'last']]);
    for (const component of [windows[0], windows[2]]) component.destroy();
  });

  test('a refused request keeps neither those before nor those after its end from telling their window', () => {
    RequestGuard.add(BUY, { repeats: true });
    const [closed, open] = [new Shop(), new Shop()];
    followOwn(closed, 'closed');
    send(BUY);
    closed.destroy();
    followOwn(open, 'open');
    send(BUY);
    receive(ProtoDef.onErrorResq, { error: 1 });
    receive(BUY, {});
    send(BUY);
    receive(ProtoDef.onHeartbeat, { time: 1 });
    expect([told, RequestGuard.countWaiting(BUY)]).toEqual([['shop', 'open'], 1]);
    receive(BUY, {});
    expect(told).toEqual(['shop', 'open', 'shop', 'open']);
    open.destroy();
  });

  test('not if the request was never sent', () => {
    isConnected.mockReturnValue(false);
    send(BUY);
    clock.tick(20);
    RequestGuard.onCaughtUp();
    expect(told).toEqual([]);
  });

  test('also if it opened after the answer was lost: what was chosen there since may be spent', () => {
    send(BUY);
    receive(ProtoDef.onConnectedClose);
    shop.destroy();
    shop = new Shop();
    follow(shop, 'reopened');
    followOwn(shop, 'for another purchase');
    RequestGuard.onCaughtUp();
    expect(told).toEqual(['reopened lost']);
  });
});

test('a request whose reply was lost is not sent again until the client has caught up, whatever window is open', () => {
  send(BUY);
  receive(ProtoDef.onConnectedClose);
  shop.destroy();
  send(BUY);
  shop = new Shop();
  expect([sent.mock.calls.length, shop.button.alpha]).toEqual([1, 0.5]);
  clock.tick(20);
  // The second one never left: what locked its screen for it is told.
  expect([shop.failures, shop.button.alpha]).toEqual([['disconnected'], 0.5]);
  RequestGuard.onCaughtUp();
  expect(shop.button.alpha).toBe(1);
  send(BUY);
  expect(sent).toHaveBeenCalledTimes(2);
});

test('a lost reply about one holds back no request about another, nor ends its wait', () => {
  RequestGuard.add(BUY, { about: 'target' });
  send(BUY, { target: 1 });
  receive(ProtoDef.onConnectedClose);
  for (const target of [2, 1]) send(BUY, { target });
  clock.tick(20);
  send(BUY, { target: 2 });
  expect(sent.mock.calls.map(([, message]) => (message as unknown as { target: number }).target)).toEqual([1, 2]);
});

test('a screen that fails after a lost request keeps neither the others nor the next update from their work', () => {
  const errors = vi.spyOn(console, 'error').mockReturnValue();
  const told: boolean[] = [];
  const fail = () => {
    throw new Error('no such hero');
  };
  RequestGuard.whenDone(BUY, shop, fail);
  RequestGuard.whenDone(BUY, shop, isLost => told.push(isLost));
  send(BUY);
  receive(ProtoDef.onConnectedClose);
  RequestGuard.onCaughtUp();
  RequestGuard.onCaughtUp();
  expect([told, errors.mock.calls.length]).toEqual([[true], 1]);
  errors.mockRestore();
});

test('a refusal ends only the waits that are not answered before the next heartbeat', () => {
  send(BUY);
  send(SELL);
  receive(ProtoDef.onErrorResq, { error: 1 });
  receive(SOLD, {});
  send(SELL);
  receive(ProtoDef.onHeartbeat, { time: 1 });
  expect([shop.failures, RequestGuard.isWaiting(BUY), RequestGuard.isWaiting(SELL)]).toEqual([
    ['refused'],
    false,
    true,
  ]);
});

test('a heartbeat that was on its way before a refusal tells nothing about a request that was sent after it', () => {
  send(ProtoDef.onHeartbeat);
  send(BUY);
  receive(ProtoDef.onErrorResq, { error: 1 });
  receive(ProtoDef.onHeartbeat, { time: 1 });
  expect(RequestGuard.isWaiting(BUY)).toBe(true);
  receive(ProtoDef.onHeartbeat, { time: 1 });
  expect(shop.failures).toEqual(['refused']);
});

test('where requests are about somebody, only a second one about the same is held back', () => {
  RequestGuard.add(BUY, { about: 'target' });
  for (const target of [1, 2, 1, 2]) send(BUY, { target });
  receive(BUY, {});
  for (const target of [2, 1]) send(BUY, { target });
  expect(sent.mock.calls.map(([, message]) => (message as unknown as { target: number }).target)).toEqual([1, 2, 1]);
});

test('a request answered under another message id is also unlocked', () => {
  send(SELL);
  receive(SELL, {});
  expect(RequestGuard.isWaiting(SELL)).toBe(true);
  receive(SOLD, {});
  expect(RequestGuard.isWaiting(SELL)).toBe(false);
});

test('a request sent from the handler of an empty success reply is guarded as well', () => {
  ServiceBuilder.registerProxy(ProtoDef.onSuccessResq, () => send(BUY), shop);
  send(BUY);
  receive(ProtoDef.onSuccessResq, { protocal: BUY });
  ServiceBuilder.notifyModel(BUY);
  expect([sent.mock.calls.length, RequestGuard.isWaiting(BUY)]).toEqual([2, true]);
});

test('without a connection the wait ends in the next step, not inside the call', () => {
  isConnected.mockReturnValue(false);
  send(BUY);
  expect(shop.failures).toEqual([]);
  clock.tick(20);
  expect(shop.failures).toEqual(['disconnected']);
});

test('the wait outlives its view: a reopened view shows it, and the closed one is not called', () => {
  send(BUY);
  const closed = shop;
  closed.destroy();
  shop = new Shop();
  expect(shop.button.alpha).toBe(0.5);
  refuse();
  expect([closed.failures, shop.failures]).toEqual([[], ['refused']]);
});

test("a component's opening requests are repeated after a reconnect, but never a payment", () => {
  const ASK = ProtoDef.onShopDataReq;
  RequestGuard.add(ASK, { isQuery: true });
  OpeningRequests.during(shop, () => {
    for (const id of [BUY, ASK, ProtoDef.onTeamRank]) send(id);
  });
  receive(ProtoDef.onConnectedClose);
  sent.mockClear();
  for (const message of OpeningRequests.all()) ServiceBuilder.sendMessage(message);
  expect(sent.mock.calls.map(([id]) => id)).toEqual([ASK, ProtoDef.onTeamRank]);
});

test('the requests of a closed component are repeated only until a payment is answered', () => {
  const page = {};
  send(BUY);
  OpeningRequests.during(page, () => send(ProtoDef.onTeamRank));
  OpeningRequests.close(page);
  const repeated = () => OpeningRequests.all().map(({ protocol }) => protocol);
  expect(repeated()).toEqual([ProtoDef.onTeamRank]);
  receive(BUY);
  expect(repeated()).toEqual([]);
});

test('a request of a closed component is not repeated for another one that sent the same id', () => {
  const page = {};
  OpeningRequests.during(shop, () => send(ProtoDef.onDepositData, { activityId: 1 }));
  OpeningRequests.during(page, () => send(ProtoDef.onDepositData, { activityId: 2 }));
  OpeningRequests.forget(page);
  sent.mockClear();
  for (const message of OpeningRequests.all()) ServiceBuilder.sendMessage(message);
  expect(sent.mock.calls.map(([, message]) => message)).toEqual([expect.objectContaining({ activityId: 1 })]);
});
