import type { Seeds } from './seeds';

/** What a yuan buys. */
const DIAMONDS = 10;
const PRICES = [6, 30, 98, 198, 328, 648];

/** What is sold for money: diamonds, the more the dearer. */
export const payments: Seeds = {
  RechargeShopCfg: PRICES.map((rmb, i) => ({ shopId: i + 1, rmb })),
  RechargeCfg: PRICES.map((rmb, i) => ({
    id: i + 1,
    shopId: i + 1,
    order: i + 1,
    isShow: 1,
    pic: String(i + 1),
    dia: rmb * DIAMONDS,
    vipExp: rmb * DIAMONDS,
  })),
};

export default payments;
