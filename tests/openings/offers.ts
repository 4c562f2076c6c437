import { diamonds, gold } from '../../server/tables/give';
import type { Openings } from '.';

export default {
  FundPreview: () => 2,
  SevenLoginRewardTips: () => [diamonds(100), gold(1000)],
} satisfies Openings;
