import { randomUUID } from 'node:crypto';
import type { OrderReply } from '#formats/platform';
import { tables } from '../tables';
import type { Request } from '.';

/** Takes an order for goods, at the price of the tables. */
export function orderGoods({ query, state, now }: Request): OrderReply {
  const { rid = '', goods_id } = query;
  const goods = tables.RechargeShopCfg.get(Number(goods_id));
  if (!goods) return { code: 400, data: '商品不存在' };
  const order_id = randomUUID();
  state.orders.push({ order_id, rid, goods_id, time: now, stage: 'open' });
  state.changed();
  return { code: 200, ret: { order_id, price: goods.rmb }, order_id };
}

/** Marks an open order as paid. No money is involved. */
export function settleOrder({ query, state }: Request): { code: number } {
  const order = state.orders.find(({ order_id }) => order_id === query.order_id);
  if (order?.stage !== 'open') return { code: 404 };
  order.stage = 'paid';
  state.changed();
  return { code: 200 };
}
