import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { diamonds, give, gold, prop } from './give';
import { Item } from './items';
import { VIP_GIFT } from './rules';
import type { Seed, Seeds } from './seeds';

/** The total VIP experience that each level needs, from level 0. */
const EXP = [0, 60, 200, 400, 700, 1000, 2000, 3500, 6000, 10_000, 16_000, 25_000, 40_000, 60_000, 90_000, 130_000];

/** Each privilege by its column: its value at a level, its line in the description, and its name in the level list. */
const PRIVILEGES = {
  dailyDun: { at: (level: number) => Math.ceil((level + 1) / 2), line: '日常副本每天可购买%次', name: '副本次数' },
  yzfhcs: { at: (level: number) => Math.floor(level / 5), line: '虚空远征的复活次数增加%次', name: '远征复活' },
  BMNum: { at: (level: number) => Math.floor(level / 3), line: '每天的悬赏任务增加%个', name: '悬赏任务' },
  alcMaxNum: { at: (level: number) => 1 + Math.ceil(level / 4), line: '点金手可购买%次', name: '点金次数' },
  dropExp: { at: (level: number) => level * 5, line: '挂机收益增加%', name: '挂机收益', unit: '%' },
  alcNum: { at: (level: number) => level * 10, line: '点金手的金币增加%', name: '点金收益', unit: '%' },
  hBNum: { at: (level: number) => level * 5, line: '英雄背包增加%个空位', name: '英雄背包' },
};
type Privilege = (typeof PRIVILEGES)[keyof typeof PRIVILEGES] & { unit?: string };

/** The prop that each level's reward features, in turn from level 1. */
const FEATURED = [Item.HighTicket, Item.LuckCoin, Item.VoidCrystal, Item.BountySeal, Item.HighLuckCoin];
const LEVELS_PER_BADGE = 3;

function describe(privileges: readonly Privilege[], level: number): string {
  const lineOf = ({ at, line, unit = '' }: Privilege) => line.replace('%', `<color=d86601>${at(level)}${unit}</color>`);
  return privileges.map(lineOf).join('<br>');
}

function row(exp: number, level: number): Seed<'VIPCfg'> {
  const values = Object.fromEntries(Object.entries(PRIVILEGES).map(([column, { at }]) => [column, at(level)]));
  const held = Object.values(PRIVILEGES).filter(({ at }) => at(level));
  const icon = `icon_vip_${Math.max(1, Math.ceil(level / LEVELS_PER_BADGE))}.png`;
  const common = { level, exp, icon, ...values, des: describe(held, level), showItem: 0 };
  if (!level) return common;
  const raised = held.filter(({ at }) => at(level) > at(level - 1));
  const showItem = FEATURED[(level - 1) % FEATURED.length];
  const daily = [diamonds(level * 10), gold(level * 20_000), prop(Item.HighTicket)];
  return {
    ...common,
    reward: [prop(showItem, level + 1), diamonds(level * 100), gold(level * 200_000), prop(Item.Spirit, level * 5000)],
    otherRew: daily.slice(0, Math.ceil(level / 5)),
    extraDes: raised[0].name,
    desShow: describe(raised, level),
    showItem,
    showTips: 1,
  };
}

const vip: Seeds = {
  VIPCfg: EXP.map(row),
  VipActCfg: [
    {
      id: 1,
      doingtime: VIP_GIFT.minutes,
      nummin: VIP_GIFT.days,
      reward: [give(RoleAttrEnum.Vip, EXP[1]), diamonds(200), prop(Item.HighTicket, 2)],
    },
  ],
};

export default vip;
