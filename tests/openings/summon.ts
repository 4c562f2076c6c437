import { RewardType } from '#enums/RewardType';
import { diamonds, hero } from '../../server/tables/give';
import type { Openings } from '.';

export default {
  CallHeroReward: () => ({ rewardType: RewardType.SUMMON_N_HERO, rewData: [{ item: hero(1160105) }] }),
  CommonReward: () => ({ rewardType: RewardType.FOUNTAIN, rewData: [{ item: diamonds(5) }] }),
  CallRareHeroShow: () => ({ cardId: 1160105 }),
} satisfies Openings;
