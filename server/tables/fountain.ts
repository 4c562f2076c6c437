import { PoolType } from '#enums/fountain';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import { equipId } from './gearIds';
import { diamonds, give, gold, prop } from './give';
import { Item } from './items';
import type { Seeds } from './seeds';

/** The odds of the wheel's positions in percent, and how often each can be won before a refresh. */
const UNLIMITED = 9999;
export const POSITIONS = [
  { percent: 2, numLimit: 1 },
  { percent: 20, numLimit: UNLIMITED },
  { percent: 8, numLimit: 3 },
  { percent: 18, numLimit: UNLIMITED },
  { percent: 4, numLimit: 2 },
  { percent: 16, numLimit: UNLIMITED },
  { percent: 10, numLimit: 5 },
  { percent: 22, numLimit: UNLIMITED },
];
export const GRAND_POSITION = 1;
/** Stands in for a prize that has run out. */
export const FILLER_POSITION = 8;
/** Prizes at these odds or lower shine, and are entered in the server's log. */
const SHINING_PERCENT = 4;

export const FREE_REFRESH_HOURS = 3;
export const LUCK_PER_WISH = 2;
export const BOX_PER_WISH = 2;
export const BOX_REWARD = [prop(Item.HighLuckCoin, 2), diamonds(100)];

const gear = (quality: number): GItem[] => [1, 2, 3].map(part => give(RoleAttrEnum.Equip, 1, equipId(part, quality)));
const amounts = (id: Item, least: number): GItem[] => [1, 1.5, 2].map(factor => prop(id, least * factor));

/** For each position, the prizes of which a refresh picks one. */
const PRIZES: Record<PoolType, GItem[][]> = {
  [PoolType.Common]: [
    [prop(Item.HighTicket, 3), prop(Item.VoidCrystal), diamonds(600)],
    amounts(Item.Spirit, 2000),
    gear(3),
    amounts(Item.BreakStone, 20),
    gear(4),
    amounts(Item.CrystalPowder, 20),
    [prop(Item.CommonTicket, 2), prop(Item.ArenaTicket, 2), prop(Item.TotemHeart)],
    [prop(Item.InscriptionDust, 15), prop(Item.TotemBlood, 10), prop(Item.TotemBlood, 20)],
  ],
  [PoolType.Rare]: [
    [prop(Item.HighTicket, 10), prop(Item.VoidCrystal, 5), diamonds(2500)],
    amounts(Item.Spirit, 10_000),
    gear(4),
    amounts(Item.BreakStone, 100),
    gear(5),
    amounts(Item.VoidDust, 40),
    [prop(Item.HighTicket), prop(Item.TotemHeart, 2), prop(Item.RelicDust, 20)],
    [gold(100_000), gold(150_000), gold(200_000)],
  ],
};

export default {
  WishingWellCfg: Object.entries(PRIZES).flatMap(([type, positions]) =>
    positions.flatMap((prizes, i) => {
      const { percent, numLimit } = POSITIONS[i];
      return prizes.map((con, variant) => ({
        id: Number(type) * 100 + (i + 1) * 10 + variant,
        type: Number(type),
        pos: i + 1,
        con,
        numLimit,
        effect: percent <= SHINING_PERCENT ? 1 : 0,
        showWt: `${percent}%`,
        order: 100 - percent,
      }));
    }),
  ),
} satisfies Seeds;
