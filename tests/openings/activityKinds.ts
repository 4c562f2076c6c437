import { C } from '#core/config/C';
import type { Openings } from '.';

const RACE = { activityId: 6230001 };

export default {
  ActRankView6230: () => RACE,
  ActRankRewardView6230: () => RACE,
  ActSelect6254: () => ({
    actId: 6254001,
    row: C.OptionalCfg[101],
    data: { id: 101, subscript: [], buyNum: 0 },
    index: 0,
  }),
} satisfies Openings;
