import { randomUUID } from 'node:crypto';
import type { OrderReply } from '#formats/platform';
import type { Request } from '.';

/** Takes an order for goods; nobody is asked for money. */
export function orderGoods({ query, state, now }: Request): OrderReply {
  const { rid = '', goods_id } = query;
  if (!goods_id) return { code: 400, data: '商品不存在' };
  const order_id = randomUUID();
  state.orders.push({ order_id, rid, goods_id, time: now });
  state.changed();
  return { code: 200, ret: {}, order_id };
}
