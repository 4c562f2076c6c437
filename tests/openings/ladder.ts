import type { Openings } from '.';

export default {
  JJCArenaBoxRewardView: () => ({ boxId: 1 }),
} satisfies Openings;
