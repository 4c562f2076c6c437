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

/** The mails of the daily rewards, by `MonthCfg` id and for the gold card. Their parameter is the days left. */
export const CARD_MAILS: Record<number | 'gold', number> = { 1: id(1), 2: id(3), gold: id(2) };

const cardMail = (key: number | 'gold', card: string) =>
  mailRow(CARD_MAILS[key], `${card}每日奖励`, `${card}的每日奖励已送达，请查收。${card}还剩{key:%s天}。`);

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
  MailCfg: [cardMail(1, '白银月卡'), cardMail(2, '黄金月卡'), cardMail('gold', '荣耀卡')],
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
