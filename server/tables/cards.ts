import { EFuncType } from '#enums/EFuncType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { couponColumns } from './coupons';
import { diamonds, give, gold, prop } from './give';
import { idsOf } from './ids';
import { Item } from './items';
import { mailRow } from './mail';
import { goodsAt, VIP_EXP_PER_YUAN } from './payments';
import type { Seed, Seeds } from './seeds';

const id = idsOf('cards');

/** The mails of the daily rewards. Their parameter is the days left. */
export const CardMail = { Month: id(1), Gold: id(2) };

function monthCard(id: number, rmb: number, firstRmb: number, daily: number, badge: Item): Seed<'MonthCfg'> {
  const vipExp = rmb * VIP_EXP_PER_YUAN;
  const atOnce = diamonds(rmb * 10);
  return {
    id,
    shopId: goodsAt(rmb),
    firstShopId: goodsAt(firstRmb),
    ...couponColumns(EFuncType.MoonCard, id),
    reward1: [atOnce],
    // An amount of 0 shows a privilege, which is no item.
    showReward1: [atOnce, give(RoleAttrEnum.Vip, vipExp), prop(badge, 0)],
    reward2: [diamonds(daily)],
    showReward2: [diamonds(daily)],
    vipExp,
    addNum: id,
  };
}

/** The two month cards, and the gold card. */
const cards: Seeds = {
  MonthCfg: [monthCard(1, 30, 18, 100, Item.SilverCard), monthCard(2, 68, 45, 240, Item.GoldCard)],
  MailCfg: [
    mailRow(CardMail.Month, '月卡每日奖励', '月卡的每日奖励已送达，请查收。月卡还剩{key:%s天}。'),
    mailRow(CardMail.Gold, '荣耀卡每日奖励', '荣耀卡的每日奖励已送达，请查收。荣耀卡还剩{key:%s天}。'),
  ],
  GoldMonthCfg: [
    {
      id: 1,
      shopId: goodsAt(98),
      ...couponColumns(EFuncType.GoldMoon, 1),
      vipExp: 98 * VIP_EXP_PER_YUAN,
      reward: [prop(Item.HighTicket), diamonds(60), prop(Item.LuckCoin, 2), gold(100_000)],
    },
  ],
};

export default cards;
