import { EFuncType } from '#enums/EFuncType';
import { COUPONS, couponColumns } from './coupons';
import { diamonds, gold, prop } from './give';
import { Item } from './items';
import { DIAMONDS_PER_YUAN, VIP_EXP_PER_YUAN } from './payments';
import { FIRST_CHARGE_YUAN } from './rules';
import type { Seeds } from './seeds';

/** In yuan. The tiers have goods of their own: the client lists one tier for each goods. */
const PRICES = [6, 30, 98, 198, 328, 648];

/** The pieces of the hero that each first-charge tier features. 50 make the hero. */
const FIRST_HERO = 2260105;
const SECOND_HERO = 3460205;

/** Diamonds, and the rewards for the first purchases. */
const recharge: Seeds = {
  RechargeShopCfg: PRICES.map((rmb, i) => ({ shopId: i + 1, rmb })),
  RechargeCfg: PRICES.map((rmb, i) => ({
    id: i + 1,
    shopId: i + 1,
    order: i + 1,
    isShow: 1,
    pic: String(i + 1),
    dia: rmb * DIAMONDS_PER_YUAN,
    // The bonus of the week's first purchase.
    exDia: rmb * DIAMONDS_PER_YUAN,
    vipExp: rmb * VIP_EXP_PER_YUAN,
    ...couponColumns(EFuncType.Charge, i + 1),
  })),
  // The coupons are for diamonds, which everybody can always buy.
  TotalChargeCfg: [
    {
      id: 1,
      charge: 1,
      oneReward: [prop(FIRST_HERO, 50), prop(COUPONS.diamonds30.id)],
      twoReward: [prop(Item.HighTicket, 3), gold(200_000)],
      thirdReward: [diamonds(300), prop(COUPONS.diamonds98.id)],
    },
    {
      id: 2,
      charge: FIRST_CHARGE_YUAN,
      oneReward: [prop(SECOND_HERO, 50), prop(COUPONS.diamonds98.id)],
      twoReward: [prop(Item.HighTicket, 10), prop(COUPONS.diamonds98Small.id)],
      thirdReward: [diamonds(1000), prop(Item.VoidCrystal)],
    },
  ],
};

export default recharge;
