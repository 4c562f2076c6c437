import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { PropType } from '#enums/ItemEnums';
import { DAY } from '#enums/time';
import { idsOf } from './ids';
import { plainProp } from './items';
import { goodsAt } from './payments';
import type { Seeds } from './seeds';

const id = idsOf('recharge');
const LIFE_DAYS = 3;
/** Straight to the diamonds: the general jump leads to the month cards until both are bought. */
export const JUMP_TO_DIAMONDS = 180002;
/** The gold card is the next tab of that window. */
export const JUMP_TO_CARDS = 180201;
const JUMP_TO_WEEK_GIFTS = 610101;

interface Coupon {
  id: number;
  name: string;
  icon: string;
  /** The offer: its function, and its row in that function's table. */
  func: EFuncType;
  row: number;
  jump: number;
  /** The price with the coupon, in yuan. */
  rmb: number;
}

const coupon = (n: number, name: string, icon: string, func: EFuncType, row: number, jump: unknown, rmb: number) =>
  ({ id: id(n), name, icon, func, row, jump: Number(jump), rmb }) satisfies Coupon;

export const COUPONS = {
  diamonds30: coupon(1, '30元减5元券', 'blue', EFuncType.Charge, 2, JUMP_TO_DIAMONDS, 25),
  diamonds98: coupon(2, '98元档八折券', 'violet', EFuncType.Charge, 3, JUMP_TO_DIAMONDS, 78),
  diamonds98Small: coupon(3, '98元减10元券', 'blue', EFuncType.Charge, 3, JUMP_TO_DIAMONDS, 88),
  monthCard: coupon(4, '黄金月卡优惠券', 'red', EFuncType.MoonCard, 2, JUMP_TO_CARDS, 50),
  goldCard: coupon(5, '荣耀卡优惠券', 'red', EFuncType.GoldMoon, 1, JUMP_TO_CARDS, 78),
  growthFund: coupon(6, '成长基金优惠券', 'green', EFuncType.GroupGift, 1, EEvent.GroupGiftView, 68),
  fund: coupon(7, '68元基金优惠券', 'violet', EFuncType.Fund, 1, EEvent.FundViewOpen, 50),
  weekGift: coupon(9, '每周礼包优惠券', 'green', EFuncType.WeekGift, 103, JUMP_TO_WEEK_GIFTS, 18),
  treasury: coupon(8, '公会宝库优惠券', 'green', EFuncType.GuildTreasure, 1, EEvent.GuildTreasuryOpen, 25),
  carnival: coupon(10, '狂欢月优惠券', 'violet', EFuncType.CrazyMoon, 101, EEvent.CrazyUnlockView, 50),
};

/** The coupon columns of an offer's row. */
export function couponColumns(func: EFuncType, row: number): { disItemId: number[]; disShopId: number[] } {
  const own = Object.values(COUPONS).filter(one => one.func === func && one.row === row);
  return { disItemId: own.map(one => one.id), disShopId: own.map(one => goodsAt(one.rmb)) };
}

const coupons: Seeds = {
  PropCfg: Object.values(COUPONS).map(({ id, name, icon, func, row, jump, rmb }) =>
    plainProp({
      id,
      name,
      icon: `coupon_${icon}.png`,
      des: `购买时自动抵扣，券后只需${rmb}元。获得后${LIFE_DAYS}天内有效。`,
      type: PropType.Coupon,
      quality: 4,
      value: [{ func, id: row }],
      interid: [jump],
      numLimit: 1,
      timeLimit: LIFE_DAYS * DAY,
      autoDestory: 1,
      redPoint: 1,
      canSend: 1,
    }),
  ),
  InterfaceIdCfg: [
    { id: JUMP_TO_DIAMONDS, interfaceId: Number(EEvent.ChargeView), functionId: EFuncType.Charge, desId: '充值' },
    {
      id: JUMP_TO_WEEK_GIFTS,
      functionId: EFuncType.Activity,
      actType: EFuncType.WeekGift,
      activeId: [6101001],
      desId: '每周礼包',
    },
    { id: JUMP_TO_CARDS, interfaceId: JUMP_TO_CARDS, functionId: EFuncType.MoonCard, desId: '月卡' },
  ],
};

export default coupons;
