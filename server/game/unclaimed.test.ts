import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { ProtoDef } from '#enums/ProtoDef';
import type { GItem } from '#formats/records';
import { MESSAGES } from '#formats/schema';
import { Server } from '../Server';
import type { Order } from '../State';
import { tables } from '../tables';
import { refusals } from '../tables/payments';
import { openActivity } from './activityPeriods';
import { readRequest } from './bodies';
import type { Game } from './Game';
import { countOf, receive, sum } from './goods';
import { mailboxOf } from './mail';
import type { Player } from './Player';
import { actionTotal, PlayerAction } from './playerActions';
import { Refused } from './refuse';
import { deliverOrder } from './sales';
import { TestClient } from './TestClient';
import { DAY, startOfDay } from './time/calendar';

// It finds the payments, the deposits and the claims of each activity by trying every sale and every request about it.
// So a new kind needs no entry here. `probe` finds the requests, and `scout` what each does. Then two players pay:
// `prompt` claims in time, and `late` must get the same by mail. `unpaid` shows what is free.

interface Call {
  activityId: number;
  id: number;
  body: object;
}

/** Longer than any activity. */
const LATER = 61 * DAY;
const ACTIVITY_FIELDS = ['activityId', 'aid'];

const REQUESTS = Object.entries(MESSAGES)
  .map(([id, message]) => ({ id: Number(id), fields: Object.keys(message?.request ?? {}) }))
  .filter(({ fields }) => fields.some(name => ACTIVITY_FIELDS.includes(name)));

const activities = (): number[] => [...tables.BusActCfg.keys()].map(Number);

/** What a request about an activity may name: its rows, and small numbers for levels and amounts. */
function numbersOf(activityId: number): number[] {
  const rows = Object.values(tables).flatMap(table => [...table.values()] as { id: number; busActId?: number }[]);
  return [0, 1, ...new Set(rows.filter(({ busActId }) => busActId === activityId).map(({ id }) => id))];
}

/** The requests that an activity takes, with each number. */
function callsAbout(activityId: number, isTaken: (call: Call) => boolean): Call[] {
  const numbers = numbersOf(activityId);
  return REQUESTS.flatMap(({ id, fields }) => {
    const bodies = numbers.map(number =>
      Object.fromEntries(fields.map(name => [name, ACTIVITY_FIELDS.includes(name) ? activityId : number])),
    );
    const calls = (fields.length > 1 ? bodies : bodies.slice(0, 1)).map(body => ({ activityId, id, body }));
    return isTaken(calls[0]) ? calls : [];
  });
}

/** Follows the goods that players gain and lose. */
function watchGoods({ stores }: Game) {
  const spies = [...new Set(stores.values())].map(store => ({
    add: vi.spyOn(store, 'add'),
    take: vi.spyOn(store, 'take'),
  }));
  return (act: () => void): { gained: GItem[]; lost: GItem[] } => {
    for (const { add, take } of spies) for (const spy of [add, take]) spy.mockClear();
    act();
    const moved = (way: 'add' | 'take') => spies.flatMap(spy => spy[way].mock.calls.flatMap(([, goods]) => goods));
    return { gained: moved('add'), lost: moved('take') };
  };
}

/** The reason of a refusal, or 0. */
function refusalOf(act: () => void): number {
  try {
    act();
    return 0;
  } catch (reason) {
    if (reason instanceof Refused) return reason.code;
    throw reason;
  }
}

/** Buys one of everything that is sold for money. */
function buyAll(player: Player): void {
  const { game, rid } = player;
  for (const actId of activities())
    for (const menuId of numbersOf(actId))
      for (const [funId, sale] of game.sales)
        refusalOf(() => {
          const [goods_id] = sale.offer(player, { actId, menuId }).shopIds;
          deliverOrder(game, { rid, goods_id, fun_id: funId, menu_id: menuId, act_id: actId } as unknown as Order);
        });
}

const amountIn = (goods: readonly GItem[], { attr, id }: GItem): number =>
  sum(goods).find(item => item.attr === attr && item.id === id)?.num ?? 0;

const sorted = (goods: readonly GItem[]): GItem[] => sum(goods).sort((a, b) => a.attr - b.attr || a.id - b.id);

test('who has paid into an activity and claims nothing before its end gets everything by mail, once', async () => {
  // All players are equally lucky.
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  onTestFinished(() => void vi.restoreAllMocks());
  const server = await Server.start();
  onTestFinished(() => server.stop());
  const { game } = server;
  game.moveClock('wed 10:00');
  const during = watchGoods(game);

  for (const name of ['probe', 'scout', 'prompt', 'late', 'unpaid']) await TestClient.enter(server, name);
  const [probe, scout, prompt, late, unpaid] = game.everybody();
  for (const player of [probe, scout, prompt, late, unpaid]) {
    player.connection = null;
    for (const id of activities()) openActivity(player, id);
  }

  function send(player: Player, { id, body }: Call) {
    const answer = game.answers.get(id)!;
    return refusalOf(() => answer(player, readRequest(id as never, body) as never));
  }

  const calls = activities().flatMap(id => callsAbout(id, call => send(probe, call) !== refusals.codes.Ended));

  buyAll(scout);
  const claims: Call[] = [];
  /** They give something in return at once. Fights are among them: they pay some players more than others. */
  const trades: Call[] = [];
  /** They take goods and give nothing yet. */
  const deposits: Call[] = [];
  for (const call of calls) {
    const fights = actionTotal(scout, PlayerAction.Fight);
    const { gained, lost } = during(() => send(scout, call));
    const isFight = actionTotal(scout, PlayerAction.Fight) > fights;
    const kind = isFight || (lost.length && gained.length) ? trades : lost.length ? deposits : claims;
    kind.push(call);
  }

  const bought = during(() => buyAll(late)).gained;
  buyAll(prompt);
  receive(unpaid, bought);
  for (const player of [prompt, late]) for (const call of [...deposits, ...trades]) send(player, call);
  for (const call of trades) send(unpaid, call);

  /** What only payments have brought, by the activity's name. */
  const expected: Record<string, GItem[]> = {};
  for (const call of claims) {
    const { name } = tables.BusActCfg.get(call.activityId)!;
    let isTaken = false;
    const paid = during(() => {
      isTaken = !send(prompt, call);
    }).gained;
    const free = during(() => send(unpaid, call)).gained;
    if (paid.some(item => item.num > amountIn(free, item))) expected[name] = [...(expected[name] ?? []), ...paid];
    // What is free lapses, so the late player takes that in time.
    else if (isTaken) send(late, call);
  }
  expect(Object.keys(expected)).toEqual(expect.arrayContaining(['累充好礼', '天天豪礼', '沼地钱庄', '狂欢月']));

  const mailed = (player: Player, name: string): GItem[][] =>
    mailboxOf(player).mails.flatMap(({ fiters, awards }) => (fiters[0] === name ? [sorted(awards)] : []));
  // Twice, so that the next period ends, too.
  for (let i = 0; i < 2; i++) game.moveClock(game.now + LATER);
  for (const [name, goods] of Object.entries(expected)) {
    expect(mailed(late, name), `${name}: its kind's onEnd must mail what was paid for`).toEqual([sorted(goods)]);
    for (const player of [prompt, unpaid]) expect(mailed(player, name), name).toEqual([]);
  }
});

test.each([
  ['after weeks without a server', '沼地钱庄'],
  ['though the row with its name is gone', ''],
])('a deposit of the last minute comes back by mail %s', async (_, name) => {
  const file = join(mkdtempSync(join(tmpdir(), 'deposit-')), 'state.json');
  const DEPOSIT = 6240001;
  const price = tables.DepositCfg.get(101)!.capital;
  let server = await Server.start({ file, isNew: true });
  onTestFinished(() => server.stop());
  const client = await TestClient.enter(server, 'ann');
  const me = () => server.game.everybody()[0];
  // The event ends with the role's fourth week.
  server.game.moveClock(startOfDay(me().record.created, 28) - 30);
  const before = countOf(me(), price[0].attr);
  receive(me(), price);
  expect(await client.ask(ProtoDef.onDeposit, { activityId: DEPOSIT })).not.toHaveProperty('error');
  expect(countOf(me(), price[0].attr)).toBe(before);
  await server.stop();
  if (!name) (tables.BusActCfg as Map<unknown, unknown>).delete(DEPOSIT);

  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 70 * DAY * 1000 });
  onTestFinished(() => void vi.useRealTimers());
  server = await Server.start({ file });
  server.game.tick();
  const returned = () => mailboxOf(me()).mails.flatMap(({ fiters, awards }) => (fiters[0] === name ? [awards] : []));
  // Rows of higher VIP levels were never promised to this player.
  expect(returned()).toEqual([tables.DepositCfg.get(101)!.reward]);
  server.game.moveClock('+70d');
  expect(returned()).toHaveLength(1);
});
