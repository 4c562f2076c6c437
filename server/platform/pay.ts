import { randomUUID } from 'node:crypto';
import type { OrderReply } from '#formats/platform';
import { Refused } from '../game/refuse';
import { checkOrder, deliverOrder } from '../game/sales';
import type { Order } from '../State';
import { tables, texts } from '../tables';
import type { Request } from '.';

/** Takes an order that the game server would deliver, at the price of the tables. */
export function orderGoods({ query, state, game, now }: Request): OrderReply {
  const { rid, goods_id, fun_id, menu_id, act_id } = query;
  const order_id = randomUUID();
  const order: Order = { order_id, rid, goods_id, fun_id, menu_id, act_id, time: now, stage: 'open' };
  return unlessRefused(() => {
    const { rmb, funId, key, offer } = checkOrder(game, order);
    state.orders.push(order);
    state.changed();
    const { soldBy = key.actId || funId } = offer;
    const goodsName = tables.BusActCfg.get(soldBy)?.name ?? texts.get(tables.FunctionOpenCfg.get(soldBy)?.name ?? 0);
    return { code: 200, ret: { order_id, price: rmb, goodsName }, order_id };
  });
}

/**
 * Settles an open order; no money is involved. Payment and delivery are one step, and are saved together. If the offer
 * no longer stands, for example after another order for it, the payment is refused.
 */
export function settleOrder({ query, state, game }: Request): OrderReply {
  const order = state.orders.find(({ order_id }) => order_id === query.order_id);
  // A browser that gets no answer asks again by itself.
  if (order?.stage === 'delivered') return { code: 200 };
  if (order?.stage !== 'open') return { code: 404 };
  state.changed();
  order.stage = 'refused';
  return unlessRefused(() => {
    deliverOrder(game, order);
    order.stage = 'delivered';
    return { code: 200 };
  });
}

function unlessRefused(run: () => OrderReply): OrderReply {
  try {
    return run();
  } catch (reason) {
    if (!(reason instanceof Refused)) throw reason;
    return { code: 400, data: texts.get(tables.ErrorCodeCfg.get(reason.code)?.language ?? 0) };
  }
}
