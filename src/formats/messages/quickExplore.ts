/** Quick exploration. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages } from './describe';

/** Today's purchases: those made, and those left. */
const COUNTS = { buyNum: [1, 'int32'], surplusBuyNum: [2, 'int32'] } as const;

/**
 * Loading and buying answer with the same two counts, so one handler can store either reply. A
 * purchase sends no amount and returns the new state.
 */
const quickExplore = messages({
  [ProtoDef.AdventureDataResp]: { request: {}, response: COUNTS },
  [ProtoDef.AdventureBuyResp]: { request: {}, response: COUNTS },
});
export default quickExplore;

declare module '../messages' {
  interface Messages extends Described<typeof quickExplore> {}
}
