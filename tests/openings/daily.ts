import { DailyType } from '#enums/daily';
import type { Openings } from '.';

export default {
  DailyBuyView: () => ({ type: DailyType.Gold }),
} satisfies Openings;
