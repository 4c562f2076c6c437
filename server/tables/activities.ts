import { EActivityType, EActTimeType } from '#enums/activity';
import type { Seeds } from './seeds';

export default {
  BusActCfg: [
    // The client shows coupon cards only while the list holds an activity. This one has no kind rows and no button.
    {
      id: 6_017_999,
      name: '常驻活动',
      type: EActivityType.LuckyActivity,
      time: { type: EActTimeType.Repeating, days: 365 },
      value: [],
    },
  ],
} satisfies Seeds;
