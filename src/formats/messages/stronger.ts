/** The become-stronger guide. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

/** The server's best value of one kind of growth. */
export const IntensifyInfoData = record('IntensifyInfoData', { type: [1, 'int32'], score: [2, 'int64'] });
export type IntensifyInfoData = Shape<typeof IntensifyInfoData>;

export const IntensifyRankData = record('IntensifyRankData', {
  /** The kind of hero. */
  tid: [1, 'int32'],
  praise: [2, 'int32'],
  rank: [3, 'int32'],
  /** The player may still like this hero. */
  isPraise: [4, 'bool'],
});
export type IntensifyRankData = Shape<typeof IntensifyRankData>;

const stronger = messages({
  [ProtoDef.IntensifyInfoResp]: {
    request: { heroId: [1, 'int32'] },
    response: { heroId: [1, 'int32'], power: [2, 'int64'], data: [3, IntensifyInfoData, 'list'] },
  },
  [ProtoDef.IntensifyRankResp]: { request: {}, response: { ranks: [1, IntensifyRankData, 'list'] } },
});
export default stronger;

declare module '../messages' {
  interface Messages extends Described<typeof stronger> {}
}
