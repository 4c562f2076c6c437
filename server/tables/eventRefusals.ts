import { defineRefusals } from './errors';

/** Of the carnival pass, the invitations and the lucky quiz. */
export const refusals = defineRefusals('events', {
  NothingToClaim: '没有可领取的奖励',
  NoPrivilege: '需要先解锁进阶奖励',
  HasPrivilege: '本期已经解锁过了',
  NoSuchCode: '邀请码不存在',
  OwnCode: '不能绑定自己或自己邀请的好友',
  Bound: '你已经绑定过邀请人了',
  OverBindLevel: '等级已超过绑定上限',
  NoQuiz: '活动未开启',
  AnswerClosed: '本题已经截止',
});

export default refusals.seeds;
