import { EFuncType as F } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { GuideModelShow } from '#enums/guide';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { isMarketList, isMarketPlate, SUMMON_SHOP } from '#enums/shop';
import { SummonHeroTimes } from '#enums/summon';
import { defineRefusals } from './errors';
import { levelOfFunction } from './functions';
import { diamonds, gold, prop } from './give';
import { bright, finishing, guideRows, pass, point, talk } from './guideRows';
import { Item } from './items';
import { shopJump } from './jumps';
import { inWords, numbered } from './lines';
import { percentText } from './odds';
import { amend, type Seed, type Seeds } from './seeds';
import { SHOP_COINS } from './shopCoins';
import * as stock from './shopGoods';

export const refusals = defineRefusals('shops', {
  NotOnSale: '这件商品已经下架',
  NoRefresh: '这家商店不能刷新',
});

type Shop = Seed<'ShopTypeCfg'> & { typeId: number; funId: F };

const LINES = {
  market: [1040018, 1040030, 1040031],
  rare: [1040032, 1040018],
  mode: [1040033, 1040034],
  vip: [1040035, 1040036],
};
const TEXT_CONFIRM_REFRESH = 1040011;

/** The hours until a shop with free refreshes gets the next one. */
export const FREE_REFRESH_HOURS = 2;

/** The rules that all shops share. */
export const SHOP_RULES = [
  '刷新会更换商品，并恢复本轮限购的次数；其他限购到期后恢复。',
  `部分商店每天零点自动刷新，部分商店每${FREE_REFRESH_HOURS}小时获得一次免费刷新。`,
  '提升集市等级，超级商店会出售更好的商品。',
  '购买后不能退还。',
];

const DAILY = { autoRef: 1 };
const FREE = { freeRef: 1, freeRefMaxNums: 3 };
const paid = (price: number) => ({ ref: 1, refCost: diamonds(price), conBox: TEXT_CONFIRM_REFRESH });

const MARKET_LEVELS = [1, 2, 3, 4, 5];
const listOf = (level: number): number => 100 + level;
const plateOf = (level: number): number => 200 + level;
const MARKET = { funId: F.SuperShop, order: 1, icon: 'tab_market.png', des: LINES.market };
const SACRED = { funId: F.Sacred_Shop, order: 2, icon: 'tab_sacred.png', des: LINES.rare, ...DAILY };

const mode = (typeId: number, funId: F, icon: string, more: Seed<'ShopTypeCfg'>): Shop => ({
  ...more,
  des: more.des ?? LINES.mode,
  typeId,
  funId,
  order: typeId,
  icon: `tab_${icon}.png`,
});

const SHOPS: [Shop, typeof stock.altar][] = [
  ...MARKET_LEVELS.flatMap((level): typeof SHOPS => [
    [{ typeId: listOf(level), ...MARKET, ...FREE, ...paid(20) }, () => stock.marketList(level)],
    [{ typeId: plateOf(level), ...MARKET, ...DAILY }, () => stock.marketPlate(level)],
  ]),
  [{ typeId: 1, pageName: '珍品', ...SACRED }, stock.rarities],
  [{ typeId: 2, pageName: '材料', ...SACRED, ...paid(20) }, stock.materials],
  [{ typeId: 3, pageName: '日用', ...SACRED }, stock.supplies],
  [mode(4, F.ResolveShop, 'altar', { ...FREE, ...paid(50) }), stock.altar],
  [mode(5, F.GuildShop, 'guild', DAILY), stock.guild],
  [mode(6, F.JJC_Shop, 'arena', { ...DAILY, ...paid(50) }), stock.arena],
  [mode(7, F.YuanZheng_Shop, 'expedition', { ...DAILY, ...paid(50) }), stock.expedition],
  [mode(SUMMON_SHOP, F.Sum_Shop, 'summon', {}), stock.summon],
  [mode(9, F.LuckShop, 'luck', FREE), stock.luck],
  [mode(10, F.TaskShop, 'trials', DAILY), stock.trials],
  [mode(11, F.MineShop, 'mine', { ...DAILY, showMT: [gold(0)] }), stock.mine],
  [mode(12, F.EternityTowerShop, 'eternity', DAILY), stock.eternity],
  [mode(13, F.VipShop, 'vip', { des: LINES.vip }), stock.vip],
];

/** The sacred shop's pages. Each has a jump of its own. */
const PAGES = SHOPS.flatMap(([shop]) => (shop.funId === F.Sacred_Shop ? [shop] : []));

/** To the page that sells a list of goods. `shopJump` leads to a shop's first page. */
export function jumpToShop(type: number): number {
  const [{ funId }] = SHOPS.find(([{ typeId }]) => typeId === type)!;
  // The market's own stock is listed under the building's name.
  if (funId === F.SuperShop) return Number(EEvent.ShopMain);
  const page = PAGES.findIndex(({ typeId }) => typeId === type);
  return shopJump(funId) + Math.max(0, page);
}

/** Ids count from 1 in the first shop, so that its first goods is the one that the guide buys. */
const goodsId = (type: number, place: number): number => (type === listOf(1) ? 0 : type * 1000) + place + 1;

export const shops: Seeds = {
  ShopTypeCfg: SHOPS.map(([shop]) => ({ show: 1, showLimit: 1, ...shop })),
  ShopGoodsCfg: SHOPS.flatMap(([{ typeId, funId }, goodsOf]) =>
    goodsOf(num => ({ ...SHOP_COINS[funId]!, num })).map((goods, place) => ({
      id: goodsId(typeId, place),
      type: typeId,
      order: place,
      proBox: goods.cost!.attr === RoleAttrEnum.Gold ? 0 : 1,
      ...goods,
    })),
  ),
  InterfaceIdCfg: PAGES.map(({ typeId, funId, pageName }, tabIndex) => ({
    id: jumpToShop(typeId),
    interfaceId: Number(EEvent.ShopMain),
    parameter: { funType: funId, tabIndex },
    functionId: funId,
    desId: `圣物商店·${pageName}`,
  })),
  SuperMarketCfg: MARKET_LEVELS.map((level, i) => ({
    level,
    upperType: plateOf(level),
    lowerType: listOf(level),
    cost: i ? [gold(200_000 * i ** 2), prop(Item.BreakStone, 100 * i)] : [],
    vip: [0, 1, 3, 6, 9][i],
  })),
};

// --- The odds of a refresh -----------------------------------------------------------------------

/** How many goods a shop shows. */
export const placesOf = (type: number): number => (isMarketPlate(type) ? 3 : isMarketList(type) ? 6 : 9);

/** Goods of one weight among those that a refresh may draw. */
interface Group {
  weight: number;
  count: number;
}

/** How many goods of each group are drawn for so many places, on average. No goods is drawn twice. */
function expectedDraws(groups: readonly Group[], places: number): number[] {
  const total = groups.reduce((sum, { weight, count }) => sum + weight * count, 0);
  const expected = groups.map(() => 0);
  if (!total || !places) return expected;
  for (const [drawn, { weight, count }] of groups.entries()) {
    const chance = (weight * count) / total;
    if (!chance) continue;
    const left = groups.map((group, i) => (i === drawn ? { ...group, count: count - 1 } : group));
    for (const [i, later] of expectedDraws(left, places - 1).entries())
      expected[i] += chance * (later + (i === drawn ? 1 : 0));
  }
  return expected;
}

const GROUP_NAMES: Record<number, string> = {
  [stock.USUAL_WEIGHT]: '随机商品',
  [stock.PIECES_WEIGHT]: '四星英雄碎片',
};

/** The chance of each changing goods to be there after a refresh. */
function refreshOdds(type: number): string {
  const weights = shops.ShopGoodsCfg!.filter(goods => goods.type === type).map(({ weight = 0 }) => Number(weight));
  const places = placesOf(type) - weights.filter(weight => !weight).length;
  const groups = Object.keys(GROUP_NAMES)
    .map(Number)
    .map(weight => ({ weight, count: weights.filter(each => each === weight).length }))
    .filter(({ count }) => count);
  const expected = expectedDraws(groups, places);
  const odds = groups.map(({ weight, count }, i) => `${GROUP_NAMES[weight]}每件${percentText(expected[i] / count)}`);
  return `刷新后上架的概率：${odds.join('，')}。`;
}

const rulesOf = (functionId: F): string => {
  const odds = SHOPS.filter(([{ funId, ref }]) => funId === functionId && ref).map(([{ typeId }]) =>
    refreshOdds(typeId),
  );
  return numbered(...SHOP_RULES, ...new Set(odds));
};

const help = amend({
  FunctionOpenCfg: [...new Set(SHOPS.map(([{ funId }]) => funId))].map(functionId => ({
    functionId,
    desBar: 1041001,
    desCon: rulesOf(functionId),
  })),
});

/** A row for each ten levels. */
const goldTouch: Seeds = {
  MidaTouchCfg: Array.from({ length: 30 }, (_, i) => ({
    id: i + 1,
    levCap: 10 * i + 1,
    levUp: 10 * (i + 1),
    spend: diamonds(20),
    freWar: gold(10_000 + 6000 * i),
    preWar: gold(40_000 + 24_000 * i),
  })),
};

const guide = guideRows('Market', { sort: 114, start: levelOfFunction(F.Shop), funType: F.Shop }, [
  talk(0, '集市开张了！那里的狐狸老板总有好东西，我们去逛逛吧。'),
  point(5),
  pass(10),
  bright(talk(15, '在看这张高级召唤券？头一回来，就当见面礼，送给你们啦！')),
  point(20),
  finishing(bright(point(30))),
  talk(31, '我这儿每天都有新货，记得常来看看！'),
  point(35),
  talk(40, '带上召唤券，去召唤法阵试试手气吧！'),
  point(45),
  point(50, `用召唤券召唤一次吧！首次${inWords(SummonHeroTimes.TEN)}连更是必得五星英雄！`, GuideModelShow.Right),
  bright(point(55)),
  point(60),
]);

export default [guide, shops, help, goldTouch, refusals.seeds];
