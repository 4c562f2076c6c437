import { GameConst } from '#client/GameConst';
import { CSocket } from '#core/net/CSocket';
import { ProtoDef } from '#enums/ProtoDef';
import type { RequestId, RequestOf } from '#formats/messages';
import type { GItem } from '#formats/records';
import { setLevel as setLevelOf } from '../../server/game/features/purse';
import type { Player } from '../../server/game/Player';
import { TestClient } from '../../server/game/TestClient';
import { tables } from '../../server/tables';
import { Refusal } from '../../server/tables/errors';
import { diamonds, gold, prop } from '../../server/tables/give';
import { Item } from '../../server/tables/items';
import { CONNECTION_ENDED, takeErrors } from './errors';
import { enterAs, logOut, me, server } from './session';
import { TestSocket } from './TestSocket';
import { pass, until } from './time';

// --- The player's state --------------------------------------------------------------------

/** Sets the level and logs in again, so that no level-up window is in the way. */
export async function setLevel(level: number): Promise<void> {
  const player = me();
  await logOut();
  setLevelOf(player, level);
  await enterAs();
}

const storeOf = (kind: number) => server.game.stores.get(kind)!;

/** Adds goods without a reward window: `giveGoods(diamonds(500), prop(Item.Spirit, 3))`. */
export async function giveGoods(...goods: GItem[]): Promise<void> {
  for (const item of goods) storeOf(item.attr).add(me(), [item]);
  await pass(100);
}

/** Goods for every purchase. Few tokens of the blood temple: it uses all at once, and its shop gains an item for each. */
export async function giveRiches(): Promise<void> {
  const stacks = [...tables.PropCfg.values()].filter(({ numLimit }) => numLimit !== 1);
  await giveGoods(gold(1e9), diamonds(1e6), ...stacks.map(({ id }) => prop(id, id === Item.TempleToken ? 5 : 1e6)));
}

/** The payment of an order, as the host reports it. */
export const settle = (orderId: string) => fetch(`${server.url}/?action=pay.settle&order_id=${orderId}`);

/** How much of a kind the player has on the server; the item's own amount is ignored. */
export const owned = ({ attr, id }: GItem): number => storeOf(attr).count(me(), id, attr);

/** Leaves the player with exactly these amounts: `setGoods(diamonds(0))`. */
export async function setGoods(...goods: GItem[]): Promise<void> {
  for (const item of goods) {
    const missing = item.num - owned(item);
    if (missing > 0) storeOf(item.attr).add(me(), [{ ...item, num: missing }]);
    if (missing < 0) storeOf(item.attr).take(me(), [{ ...item, num: -missing }]);
  }
  await pass(100);
}

/** Moves the server's clock forward to "sat 20:00", "00:00", "+3h" or a time in seconds. The client follows. */
export async function setTime(to: string | number): Promise<void> {
  if (!server.game.moveClock(to)) throw new Error(`The clock cannot move to "${to}"`);
  // The client checks for midnight once a second.
  await pass(1000);
}

export const skipTime = (seconds: number): Promise<void> => setTime(server.game.now + seconds);

/** Connects another player to the same server. `client.ask(id, body)` acts for them, `client.received` is what they got. */
export async function joinAs(account: string): Promise<{ client: TestClient; player: Player }> {
  const client = await TestClient.enter(server, account, GameConst.serverId);
  const player = server.game.everybody(GameConst.serverId).find(({ record }) => record.openId === account)!;
  return { client, player };
}

// --- Requests and answers ------------------------------------------------------------------

/** The bodies of the requests with that id which the client has sent in this test. */
export const sent = <Id extends RequestId>(id: Id): RequestOf<Id>[] =>
  TestSocket.sent.filter(request => request.id === id).map(({ body }) => body as RequestOf<Id>);

/**
 * Later requests with that id reach the server after `ms` of game time. `Infinity`: never. 0 ends the delay. "all" spares
 * the heartbeat, without which the client gives up the connection.
 */
export function delay(id: number | 'all', ms: number): void {
  TestSocket.delays.set(id, ms);
}

/** The server refuses the next request with that id. */
export function refuseNext(id: ProtoDef, reason = Refusal.Failed): void {
  server.game.faults.inject(ProtoDef[id], { refuse: reason, times: 1 });
}

/** Handles the next request with that id, which `act` causes. The answer is lost with the connection; the client reconnects. */
export async function loseAnswer(id: ProtoDef, act: () => Promise<unknown>): Promise<void> {
  server.game.faults.inject(ProtoDef[id], { lose: true, times: 1 });
  await act();
  await until(() => me().connection, 30_000);
  await pass(1000);
  takeErrors(CONNECTION_ENDED);
}

/** Breaks the connection, and waits until the client has a new one. */
export async function reconnect(): Promise<void> {
  server.game.drop();
  await pass(100);
  await until(() => CSocket.ins.isConnected() && me().connection, 30_000);
  await pass(500);
  takeErrors(CONNECTION_ENDED);
}
