import type { Openings } from '.';

export default {
  CrazyShopBuyTips: () => ({ actId: 6_206_001, goodsId: 101, max: 3 }),
} satisfies Openings;
