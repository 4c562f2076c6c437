import { LuckyQueData } from '#app/data/LuckyQueData';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { Openings } from '.';

export default {
  LuckyQueFinishView: () => ({ rightNum: 6, ratio: 8750 }),
  LuckyQueNotOpenView: () => {
    LuckyQueData.starTime = TimeUtils.getServerTime() + 600;
  },
} satisfies Openings;
