/** Mail. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { GItem } from './shared';

const title = {
  id: [1, 'int64'],
  /** The row of `MailCfg`. */
  tid: [2, 'int32'],
  /** Empty where the template's title holds. */
  brief: [3, 'string'],
  /** Of a guild mail: the guild's name and the sender's. */
  briefFiters: [4, 'string', 'list'],
} as const;

export const GMail = record('GMail', {
  ...title,
  /** A `MailSender`. */
  type: [5, 'int32'],
  /** 0 or 1. */
  read: [6, 'int32'],
  /** A `MailRewardType`. */
  obtain: [7, 'int32'],
  sendTime: [8, 'int32'],
});
export type GMail = Shape<typeof GMail>;

export const GMailDetails = record('GMailDetails', {
  ...title,
  /** Empty where the template's text holds. */
  content: [5, 'string'],
  awards: [6, GItem, 'list'],
  /** They fill the text's placeholders. */
  fiters: [7, 'string', 'list'],
  read: [8, 'int32'],
  obtain: [9, 'int32'],
  type: [10, 'int32'],
});
export type GMailDetails = Shape<typeof GMailDetails>;

const mail = messages({
  [ProtoDef.LoadMailReq]: { request: {}, response: { mails: [1, GMail, 'list'] } },
  [ProtoDef.ReadMailReq]: { request: { id: [1, 'int64'] }, response: { mail: [1, GMailDetails] } },
  /** The reward and the mail's details come before the reply. */
  [ProtoDef.ObtainMailReq]: { request: { id: [1, 'int64'] }, response: {} },
  [ProtoDef.MailPushReq]: { response: { mail: [1, GMail, 'optional'] } },
  /** `type` is a `MailType`, `opera` a `MailOperation`. The whole list comes before the reply. */
  [ProtoDef.OnekeyMailReq]: { request: { type: [1, 'int32'], opera: [2, 'int32'] }, response: {} },
});
export default mail;

declare module '../messages' {
  interface Messages extends Described<typeof mail> {}
}
