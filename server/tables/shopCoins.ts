import { EFuncType as F } from '#enums/EFuncType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import { give, prop } from './give';
import { Item } from './items';

/** What each mode pays its players in, and its shop takes. */
export const SHOP_COINS: Partial<Record<F, GItem>> = {
  [F.ResolveShop]: prop(Item.HeroSoul, 0),
  [F.Sum_Shop]: prop(Item.SummonPoint, 0),
  [F.GuildShop]: prop(Item.GuildCoin, 0),
  [F.JJC_Shop]: prop(Item.ArenaCoin, 0),
  [F.YuanZheng_Shop]: prop(Item.ExpeditionCoin, 0),
  [F.LuckShop]: prop(Item.LuckPoint, 0),
  [F.TaskShop]: prop(Item.TrialCoin, 0),
  [F.MineShop]: prop(Item.MineCoin, 0),
  [F.EternityTowerShop]: prop(Item.EternityCoin, 0),
  [F.VipShop]: give(RoleAttrEnum.Vip, 0),
};
