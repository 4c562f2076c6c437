import { EFuncType } from '#enums/EFuncType';
import { GuideId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { ALL_SHOPS, ShopSetting } from '#enums/shop';
import { meetsAny } from '#formats/conditions';
import type { RequestOf } from '#formats/messages';
import type { Cfg, GItem } from '#formats/records';
import type { Condition } from '#formats/records/forms';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { prop } from '../../tables/give';
import { Item } from '../../tables/items';
import { refusals } from '../../tables/shops';
import type { Feature } from '../feature';
import { isOpen } from '../functions';
import { multiply, pay, reward } from '../goods';
import { ownGuild } from '../guild';
import { keep, type Player } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { setting } from '../setting';
import { countPurchase, describeGoods, describeShop, restock, shelfOf, useFreeRefresh } from '../shopShelves';
import { starsOf } from './eternityTower';
import { guideOf } from './guide';

type Shop = Cfg<'ShopTypeCfg'>;

/** The currency that an action earns for a shop, for each draw. It is added without a reward window. */
const EARNINGS: Partial<Record<PlayerAction, GItem>> = {
  [PlayerAction.Summon]: prop(Item.SummonPoint, 10),
  [PlayerAction.Wish]: prop(Item.LuckPoint, 10),
};

const marketOf = keep('market', () => ({ level: 1 }));

function reachedBy(player: Player): Condition {
  const { level, vipLevel } = roleOf(player);
  return { lv: level, vip: vipLevel, supMar: marketOf(player).level, towerStar: starsOf(player) };
}

/** Of the super market only the list and the plate of the player's level. */
function shopsOf(player: Player): Shop[] {
  const { upperType, lowerType } = tables.SuperMarketCfg.get(marketOf(player).level)!;
  return [...tables.ShopTypeCfg.values()].filter(
    ({ funId, typeId }) => funId !== EFuncType.SuperShop || typeId === upperType || typeId === lowerType,
  );
}

function openShop(player: Player, type: number): Shop {
  const shop = shopsOf(player).find(({ typeId }) => typeId === type) ?? refuse(Refusal.BadRequest);
  if (shop.funId === EFuncType.GuildShop) ownGuild(player);
  return isOpen(player, shop.funId) ? shop : refuse(Refusal.NotOpen);
}

function listShops(player: Player, isWanted: (shop: Shop) => boolean) {
  const wanted = shopsOf(player).filter(isWanted);
  return { marketLv: marketOf(player).level, msgShop: wanted.map(shop => describeShop(player, shop)) };
}

/** Any step shows that the lesson runs: the report of a single one may be lost with the connection. */
function isGuideGift(player: Player, id: number): boolean {
  const { largeGuide, smallGuide } = guideOf(player);
  const hasBegun = smallGuide.some(step => tables.GuideStepCfg.get(step)?.guideId === GuideId.Market);
  return hasBegun && !largeGuide.includes(GuideId.Market) && id === setting(ShopSetting.GuideGoods);
}

function buy(player: Player, { id, num }: RequestOf<ProtoDef.onShopBuyGoodsReq>) {
  const goods = tables.ShopGoodsCfg.get(id);
  if (!goods || num < 1) return refuse(Refusal.BadRequest);
  const shop = openShop(player, goods.type);
  if (!shelfOf(player, shop).goods.includes(id)) refuse(refusals.codes.NotOnSale);
  if (!meetsAny(goods.buyCon, reachedBy(player))) refuse(Refusal.NotReached);
  if (num > describeGoods(player, goods).surBuyNum) refuse(Refusal.SoldOut);
  if (!isGuideGift(player, id)) pay(player, multiply([goods.cost], num));
  countPurchase(player, goods, num);
  reward(player, RewardType.ShopBuy, multiply([goods.content], num));
  recordAction(player, PlayerAction.Purchase, { amount: num, detail: shop.funId, id });
  return { msgGoods: describeGoods(player, goods) };
}

function refresh(player: Player, type: number, isFree: boolean) {
  const shop = openShop(player, type);
  if (!(isFree ? shop.freeRef : shop.ref)) refuse(refusals.codes.NoRefresh);
  const shelf = shelfOf(player, shop);
  if (!isFree) pay(player, [shop.refCost]);
  else if (shelf.freeNum > 0) useFreeRefresh(shelf, player.game.now);
  else refuse(Refusal.Times);
  restock(shelf, type);
  return { msgShop: describeShop(player, shop) };
}

const nextLevelOf = (player: Player) => tables.SuperMarketCfg.get(marketOf(player).level + 1);

function upgrade(player: Player) {
  if (!isOpen(player, EFuncType.SuperShop)) refuse(Refusal.NotOpen);
  const next = nextLevelOf(player) ?? refuse(Refusal.MaxLevel);
  if (roleOf(player).vipLevel < next.vip) refuse(Refusal.Vip);
  pay(player, next.cost);
  marketOf(player).level = next.level;
  return listShops(player, ({ funId }) => funId === EFuncType.SuperShop);
}

export default {
  answers: {
    [ProtoDef.onShopDataReq]: (player, { type }) =>
      listShops(player, ({ typeId }) => type === ALL_SHOPS || typeId === type),
    [ProtoDef.onShopBuyGoodsReq]: buy,
    [ProtoDef.onShopFreeUpShopReq]: (player, { type }) => refresh(player, type, true),
    [ProtoDef.onShopPayUpShopReq]: (player, { type }) => refresh(player, type, false),
    [ProtoDef.onShopAddFreeNumReq]: (player, { type }) => {
      const { freeNum, freeUpTime } = shelfOf(player, openShop(player, type));
      return { type, freeNum, freeUpTime };
    },
    [ProtoDef.onShopUpgradeShopReq]: upgrade,
    [ProtoDef.onShopMarketLvReq]: player => ({ marketLv: marketOf(player).level }),
  },
  onAction(player, { kind, amount }) {
    const earned = EARNINGS[kind];
    if (earned && amount) player.game.stores.get(earned.attr)!.add(player, multiply([earned], amount));
  },
  redPoints: {
    [EFuncType.Shop]: player => roleOf(player).vipLevel >= (nextLevelOf(player)?.vip ?? Infinity),
  },
} satisfies Feature;
