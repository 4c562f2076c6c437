import { EFuncType } from '#enums/EFuncType';
import { defineRefusals } from './errors';
import { plainProp } from './items';
import { amend, fallback, type Seeds } from './seeds';

/** The prices, in yuan, at which offers can be sold. */
const PRICES = [1, 3, 6, 12, 18, 25, 30, 45, 50, 60, 68, 78, 88, 98, 108, 128, 168, 198, 268, 328, 448, 518, 648];
const FIRST_GOODS = 1000;

/** The `RechargeShopCfg` goods of a price in yuan, for the `shopId` of an offer. */
export function goodsAt(rmb: number): number {
  if (!PRICES.includes(rmb)) throw new Error(`no goods cost ${rmb} yuan`);
  return FIRST_GOODS + rmb;
}

export const VIP_EXP_PER_YUAN = 10;
export const DIAMONDS_PER_YUAN = 10;

export const refusals = defineRefusals('recharge', {
  NoGoods: '商品不存在',
  WrongPrice: '价格已变化，请重新选择',
  Ended: '活动已结束',
});

const goods: Seeds = {
  RechargeShopCfg: [{ shopId: 0, rmb: 0 }, ...PRICES.map(rmb => ({ shopId: goodsAt(rmb), rmb }))],
};

/** Its picture stands for VIP experience beside a price. */
const vipExpSign = plainProp({
  id: 10012,
  icon: 'crown.png',
  quality: 5,
  name: 'VIP经验',
  des: '提升VIP等级，也能在VIP商店使用：VIP等级不会因此降低，但会晚些提升。',
  showInBag: 0,
});

/** These functions, their coupons and their red points do not exist where nobody can pay. */
const NEED_PAYMENTS = [
  EFuncType.Charge,
  EFuncType.FirstCharge,
  EFuncType.MoonCard,
  EFuncType.GroupGift,
  EFuncType.GoldMoon,
  EFuncType.Fund,
  EFuncType.TriggerGift,
  EFuncType.GuildTreasure,
];

export default [
  goods,
  refusals.seeds,
  fallback({ PropCfg: [vipExpSign] }),
  amend({ FunctionOpenCfg: NEED_PAYMENTS.map(functionId => ({ functionId, isPurFun: 1 })) }),
];
