import { RewardType } from '#enums/RewardType';
import { diamonds, hero, prop } from '../../server/tables/give';
import { Item } from '../../server/tables/items';
import type { Openings } from '.';

export default {
  CallHeroReward: () => ({ rewardType: RewardType.SUMMON_N_HERO, rewData: [{ item: hero(1160105) }] }),
  CommonReward: () => ({ rewardType: RewardType.FOUNTAIN, rewData: [{ item: diamonds(5) }] }),
  CallRareHeroShow: () => ({ cardId: 1160105 }),
  FountainItemBuy: () => ({ buyItem: prop(Item.LuckCoin), price: diamonds(40) }),
} satisfies Openings;
