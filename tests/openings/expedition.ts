import type { Openings } from '.';

export default {
  YuanZhengBoxRewardView: () => ({ floor: 4 }),
  YuanZhengUsePropView: () => ({ type: 0 }),
} satisfies Openings;
