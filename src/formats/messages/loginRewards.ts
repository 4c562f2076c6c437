/*
 * Describes the messages for sign-in rewards, for rewards by day and for the `DarkAct` rewards.
 * Two records give the state of single entries, the table uses them in its replies, and the merge
 * at the end adds the table's types to `Messages`.
 */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

/** `type` is the `SignState` of the free reward, `payType` that of the paid one. */
export const SignInInfo = record('SignInInfo', { day: [1, 'int32'], type: [2, 'int32'], payType: [3, 'int32'] });
export type SignInInfo = Shape<typeof SignInInfo>;

/** For the final reward, `finish` says that it is taken. */
export const DarkActInfo = record('DarkActInfo', { type: [1, 'int32'], finish: [2, 'bool'], reward: [3, 'bool'] });
export type DarkActInfo = Shape<typeof DarkActInfo>;

/**
 * `info` is field 1 in the reply to `SignInInfoResp` but field 3 in that to `SignInResp`, where
 * `day` takes 1, so the two shapes can't be shared. The reply to `SDRewardResp` is empty: the day
 * is known only from the request.
 */
const loginRewards = messages({
  [ProtoDef.SignInInfoResp]: { request: {}, response: { info: [1, SignInInfo, 'list'], round: [2, 'int32'] } },
  [ProtoDef.SignInResp]: {
    request: { day: [1, 'int32'] },
    response: { day: [1, 'int32'], round: [2, 'int32'], info: [3, SignInInfo, 'list'] },
  },

  [ProtoDef.SDRewardInfoResp]: { request: {}, response: { rewardDays: [1, 'int32', 'list'], day: [2, 'int32'] } },
  [ProtoDef.SDRewardResp]: { request: { day: [1, 'int32'] }, response: {} },

  [ProtoDef.DarkActInfoResp]: {
    request: { aid: [1, 'int32'] },
    response: { infos: [1, DarkActInfo, 'list'], startTime: [2, 'int32'] },
  },
  [ProtoDef.DarkActRewardResp]: { request: {}, response: {} },
});
export default loginRewards;

declare module '../messages' {
  interface Messages extends Described<typeof loginRewards> {}
}
