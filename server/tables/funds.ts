import { EFuncType } from '#enums/EFuncType';
import type { GItem } from '#formats/records';
import { chapterOf, stageId } from '#formats/stage';
import { campaign } from './campaign';
import { couponColumns } from './coupons';
import { diamonds, gold, prop } from './give';
import { idsOf } from './ids';
import { Item } from './items';
import { mailRow } from './mail';
import { DIAMONDS_PER_YUAN, goodsAt, VIP_EXP_PER_YUAN } from './payments';
import { worthOf } from './prices';
import type { Seeds } from './seeds';

export const GROWTH_FUND_MAIL = idsOf('funds')(1);

const LAST_CHAPTER = chapterOf(Number(campaign.MainLineCfg!.at(-1)!.id));

const growthFund: Seeds = {
  MailCfg: [mailRow(GROWTH_FUND_MAIL, '成长基金返还', '恭喜通关新的章节！成长基金返还的{key:钻石}随信附上。')],
  GrowthFundsCfg: [
    { id: 1, shopId: goodsAt(88), ...couponColumns(EFuncType.GroupGift, 1), vipExp: 88 * VIP_EXP_PER_YUAN },
  ],
  GrowthFundsRewCfg: Array.from({ length: LAST_CHAPTER - 1 }, (_, i) => ({
    id: i + 1,
    chapters: stageId(i + 2, 1),
    desc: `通关第${i + 1}章`,
    reward: [diamonds(240 + i * 60)],
  })),
};

interface Fund {
  rmb: number;
  days: number;
  /** Each day brings so many portions. */
  portions: number;
  /** A hero's place in the roster. */
  model: number;
  /** Whether only every third day is shown before the purchase. */
  isShow: number;
  con: object[];
}

const FUNDS: Fund[] = [
  { rmb: 68, days: 10, portions: 1, model: 2, isShow: 0, con: [] },
  { rmb: 128, days: 30, portions: 1, model: 4, isShow: 1, con: [{ lv: 20 }] },
  { rmb: 328, days: 30, portions: 3, model: 1, isShow: 1, con: [{ vip: 3 }, { recharge: 100 }] },
];

const isHighlight = (day: number): boolean => day % 3 === 0;

function dayReward({ portions }: Fund, day: number): GItem[] {
  if (day % 15 === 0) return [prop(Item.VoidCrystal, portions), gold(500_000 * portions)];
  if (isHighlight(day)) return [prop(day % 2 ? Item.HighTicket : Item.HighLuckCoin, 3 * portions)];
  return [day % 3 === 1 ? diamonds(300 * portions) : prop(Item.BreakStone, 400 * portions)];
}

/** What a fund returns, in percent of its price, rounded down to tens. */
function returnOf(fund: Fund): number {
  const price = fund.rmb * DIAMONDS_PER_YUAN;
  const rewards = Array.from({ length: fund.days }, (_, before) => dayReward(fund, before + 1)).flat();
  return Math.floor((10 * (price + worthOf(rewards))) / price) * 10;
}

const limitedFunds: Seeds = {
  // A fund's tab is labelled with the id of its goods, so that id is the price.
  RechargeShopCfg: FUNDS.map(({ rmb }) => ({ shopId: rmb, rmb })),
  LimitedRechargeCfg: FUNDS.map((fund, i) => ({
    id: i + 1,
    type: i + 1,
    shopId: fund.rmb,
    ...couponColumns(EFuncType.Fund, i + 1),
    reward: [diamonds(fund.rmb * DIAMONDS_PER_YUAN)],
    vipExp: fund.rmb * VIP_EXP_PER_YUAN,
    isShow: fund.isShow,
    value: returnOf(fund),
    con: fund.con,
    model: fund.model,
  })),
  LimitedRewardCfg: FUNDS.flatMap((fund, i) =>
    Array.from({ length: fund.days }, (_, before) => ({
      id: (i + 1) * 100 + before + 1,
      type: i + 1,
      days: before + 1,
      reward: dayReward(fund, before + 1),
      isShow: Number(isHighlight(before + 1)),
    })),
  ),
};

export default [growthFund, limitedFunds];
