import type { Openings } from '.';

export default {
  ActivityMainView: () => ({ mainUICfgId: 7, activityId: 0, redPoint: false, order: 0 }),
} satisfies Openings;
