/** The carnival pass. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

/** `status` holds the `CarnivalClaim` marks of a level. */
export const LvAward = record('LvAward', { lv: [1, 'int32'], status: [2, 'int32', 'list'] });
export type LvAward = Shape<typeof LvAward>;

/**
 * `status` is a single number here but a list in `LvAward`, so the two need different checks.
 */
export const TaskAward = record('TaskAward', { taskId: [1, 'int32'], num: [2, 'int32'], status: [3, 'int32'] });
export type TaskAward = Shape<typeof TaskAward>;

export const MonthGoods = record('MonthGoods', { goodsId: [1, 'int32'], hasBuyTimes: [2, 'int32'] });
export type MonthGoods = Shape<typeof MonthGoods>;

const activity = { activityId: [1, 'int32'] } as const;

/**
 * `lvAwards` has number 5, 4, 2 or 3 depending on the message, so its description cannot be moved
 * into `activity`. `onBuyMonthGood` has no `response`: `ResponseOf` gives `never` for it and
 * `Reply` an empty record. Buying 2 of goods 5 in activity 9 sends `{ activityId: 9, goodsId: 5,
 * buyNum: 2 }`, and the new `hasBuyTimes` arrives under the id `onGetMonthShopData`. The replies
 * to a task claim and to bought levels carry no `exp`; that comes with `CarnivalMonthResp`.
 */
const carnival = messages({
  /** The reply is also pushed at midnight. */
  [ProtoDef.CarnivalMonthResp]: {
    request: activity,
    response: {
      ...activity,
      level: [2, 'int32'],
      /** Within the level. */
      exp: [3, 'int32'],
      isAdvance: [4, 'bool'],
      lvAwards: [5, LvAward, 'list'],
      taskAwards: [6, TaskAward, 'list'],
      isDayGift: [7, 'bool'],
      type: [8, 'int32'],
    },
  },
  [ProtoDef.TaskAwardResp]: {
    request: { ...activity, taskId: [2, 'int32'] },
    response: { ...activity, taskId: [2, 'int32'], status: [3, 'int32'], lvAwards: [4, LvAward, 'list'] },
  },
  /** The reply is also pushed when a privilege is bought. */
  [ProtoDef.LevelAwardResp]: {
    request: { ...activity, lv: [2, 'int32'], type: [3, 'int32'] },
    response: { ...activity, lvAwards: [2, LvAward, 'list'] },
  },
  [ProtoDef.BuyLevelResp]: {
    request: { ...activity, lvNum: [2, 'int32'] },
    response: { ...activity, level: [2, 'int32'], lvAwards: [3, LvAward, 'list'] },
  },
  /** The tasks that have become claimable. */
  [ProtoDef.updateTaskProgressResp]: { response: { ...activity, taskAwards: [2, TaskAward, 'list'] } },
  [ProtoDef.GetAdvanceDayGiftResp]: { request: activity, response: activity },
  [ProtoDef.onGetMonthShopData]: { request: activity, response: { ...activity, goods: [2, MonthGoods, 'list'] } },
  /** Answered by the shop's data. */
  [ProtoDef.onBuyMonthGood]: { request: { ...activity, goodsId: [2, 'int32'], buyNum: [3, 'int32'] } },
});
export default carnival;

/**
 * Without this merge the ids above would be missing from `MessageId`, and `RequestOf` or `Reply`
 * would reject them.
 */
declare module '../messages' {
  interface Messages extends Described<typeof carnival> {}
}
