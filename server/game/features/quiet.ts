import { ProtoDef } from '#enums/ProtoDef';
import type { Feature } from '../feature';

/**
 * Empty replies to the requests that clients send at login, for features that are not built yet. A feature that answers
 * one of them takes it over. All other requests without a feature are refused as not open.
 */
export const quiet: Feature = {
  answers: {
    [ProtoDef.onAchieveDataReq_1318000]: () => ({ msgAchieve: [] }),
  },
};
