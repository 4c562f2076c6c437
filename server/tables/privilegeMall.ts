import { EFuncType } from '#enums/EFuncType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { COUPONS } from './coupons';
import { levelOfFunction } from './functions';
import { diamonds, give, gold, prop } from './give';
import { Item } from './items';
import { goodsAt, VIP_EXP_PER_YUAN } from './payments';
import type { Seeds } from './seeds';

/** The `limit` of a row: how long a purchase keeps the goods sold out. */
export enum PrivilegeLimit {
  Daily = 1,
  Weekly = 2,
  Monthly = 3,
}

const forMoney = (rmb: number) => ({
  recharge: 1,
  shopId: goodsAt(rmb),
  contentShow: [give(RoleAttrEnum.Vip, rmb * VIP_EXP_PER_YUAN)],
});

const privilegeMall: Seeds = {
  PrivilegeMallCfg: [
    {
      id: 1001,
      languageid: '圣器特权',
      desId: '<color=d86601>30天</color>内可购买更多圣器试炼次数',
      ...forMoney(68),
      content: [diamonds(680), prop(Item.RelicDust, 200)],
      limit: PrivilegeLimit.Monthly,
      order: 4,
      proBox: 1,
      icon: 1,
      lv: levelOfFunction(EFuncType.ShengqiTask),
    },
    {
      id: 1002,
      languageid: '召唤特惠',
      desId: '每周一次，<color=d86601>低价</color>补充召唤券',
      ...forMoney(30),
      content: [prop(Item.HighTicket, 5), diamonds(300)],
      limit: PrivilegeLimit.Weekly,
      order: 2,
      icon: 2,
    },
    {
      id: 1003,
      languageid: '每日补给',
      desId: '培养英雄所需的<color=d86601>金币与灵焰</color>',
      cost: diamonds(100),
      content: [gold(200_000), prop(Item.Spirit, 20_000)],
      limit: PrivilegeLimit.Daily,
      order: 1,
      proBox: 1,
      icon: 3,
    },
    {
      id: 1004,
      languageid: '许愿锦囊',
      desId: '幸运币，另附<color=d86601>充值优惠券</color>',
      cost: diamonds(300),
      content: [prop(Item.LuckCoin, 10), prop(COUPONS.diamonds98Small.id)],
      limit: PrivilegeLimit.Weekly,
      order: 3,
      proBox: 1,
      icon: 4,
      lv: levelOfFunction(EFuncType.Fountain),
    },
    {
      id: 1005,
      languageid: '虚空秘藏',
      desId: '召唤<color=d86601>指定阵营</color>的英雄',
      ...forMoney(128),
      content: [prop(Item.VoidCrystal, 3), diamonds(1280)],
      limit: PrivilegeLimit.Monthly,
      order: 5,
      icon: 5,
      lv: levelOfFunction(EFuncType.FZ_XuKong),
    },
  ],
};

export default privilegeMall;
