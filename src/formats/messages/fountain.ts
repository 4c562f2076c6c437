/** The wishing pool. All times are in seconds. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

/** A `WishingWellCfg` row on the wheel, and how often it was won. */
export const MsgPosGoods = record('MsgPosGoods', { id: [1, 'int32'], pos: [2, 'int32'], getNum: [3, 'int32'] });
export type MsgPosGoods = Shape<typeof MsgPosGoods>;

export const MsgVowPool = record('MsgVowPool', {
  type: [1, 'int32'],
  /** Free refreshes left, and when the next one comes: 0 at the maximum. */
  freeNum: [2, 'int32'],
  freeUpdateTime: [3, 'int32'],
  msgPosGoods: [4, MsgPosGoods, 'list'],
  boxSch: [5, 'int32'],
  /** Today's draws. */
  luckDrawNum: [6, 'int32'],
  lucky: [7, 'int32'],
});
export type MsgVowPool = Shape<typeof MsgVowPool>;

/** The player's own entries have no name. */
export const MsgLuckLogContent = record('MsgLuckLogContent', {
  name: [1, 'string', 'optional'],
  id: [2, 'int32'],
  time: [3, 'int32'],
});
export type MsgLuckLogContent = Shape<typeof MsgLuckLogContent>;

export const MsgLuckLog = record('MsgLuckLog', {
  type: [1, 'int32'],
  logType: [2, 'int32'],
  msgLuckLogContent: [3, MsgLuckLogContent, 'list'],
});
export type MsgLuckLog = Shape<typeof MsgLuckLog>;

const onePool = { request: { type: [1, 'int32'] }, response: { msgVowPool: [1, MsgVowPool] } } as const;

const fountain = messages({
  [ProtoDef.onGetFountainData]: {
    request: {},
    response: { msgVowPool: [1, MsgVowPool, 'list'], msgLuckLog: [2, MsgLuckLog, 'list'] },
  },
  /** The reward comes before the reply. */
  [ProtoDef.onFountainTurn]: {
    request: { type: [1, 'int32'], luckType: [2, 'int32'] },
    response: {
      type: [1, 'int32'],
      id: [2, 'int32', 'list'],
      msgPosGoods: [3, MsgPosGoods, 'list'],
      boxSch: [4, 'int32'],
      luckDrawNum: [5, 'int32'],
      lucky: [6, 'int32'],
    },
  },
  /** Buys coins of the common pool. */
  [ProtoDef.onItemBuy]: { request: { buyNum: [1, 'int32'] }, response: {} },
  [ProtoDef.onFountainUpdateFree]: onePool,
  [ProtoDef.onFountainUpdatePay]: onePool,
  [ProtoDef.onFountainLog]: { response: { msgLuckLog: [1, MsgLuckLog, 'list'] } },
  /** The reply has no goods. */
  [ProtoDef.onFountainTimesAdd]: onePool,
  /** Pushed at midnight. */
  [ProtoDef.onFountainRefresh]: { response: { msgVowPool: [1, MsgVowPool, 'list'] } },
  [ProtoDef.onFountainGetRew]: { request: {}, response: { boxSch: [1, 'int32'] } },
});
export default fountain;

declare module '../messages' {
  interface Messages extends Described<typeof fountain> {}
}
