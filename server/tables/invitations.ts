import { EShareTaskType as Goal, EShareRewradType as Side } from '#enums/ShareEnums';
import type { GItem } from '#formats/records';
import { diamonds, gold, prop } from './give';
import { Item } from './items';
import type { Seeds } from './seeds';

/** `limit` friends must reach the goal. A hero goal is a star and a count. */
const forInviter = (limit: number, typeId: Goal, num: number[], ...reward: GItem[]) => ({
  type: Side.Invate,
  typeId,
  num,
  limit,
  reward,
});

/** A player without an inviter who is past the binding cap gets it at `level` instead. */
const forGuest = (level: number, typeId: Goal, num: number[], ...reward: GItem[]) => ({
  type: Side.BeInvited,
  typeId,
  num,
  otherNum: [level],
  limit: 1,
  reward,
});

/** The text of a hero goal has no placeholder for the level: it names this one. */
export const UNBOUND_LEVEL = 120;

export default {
  ShareRewardCfg: [
    forInviter(1, Goal.Level, [10], diamonds(100), gold(50_000)),
    forInviter(3, Goal.Level, [30], prop(Item.HighTicket, 2), diamonds(200)),
    forInviter(5, Goal.Level, [60], prop(Item.HighTicket, 5), diamonds(500)),
    forInviter(1, Goal.Vip, [3], diamonds(300), prop(Item.LuckCoin, 5)),
    forInviter(2, Goal.StarHero, [6, 2], prop(Item.VoidCrystal), prop(Item.BreakStone, 300)),
    forGuest(40, Goal.Level, [10], diamonds(100), prop(Item.CommonTicket, 5)),
    forGuest(70, Goal.Level, [40], prop(Item.HighTicket, 2), gold(200_000)),
    forGuest(110, Goal.Vip, [2], diamonds(200), prop(Item.LuckCoin, 3)),
    forGuest(UNBOUND_LEVEL, Goal.StarHero, [6, 1], prop(Item.HighTicket, 3), prop(Item.BreakStone, 200)),
  ].map((row, i) => ({ id: i + 1, ...row })),
} satisfies Seeds;
