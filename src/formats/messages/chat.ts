/** The chat. `type` is the channel (`ChatType`). */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { ArenaFormationInfo, GItem } from './shared';

export const GChatRole = record('GChatRole', {
  rid: [1, 'int64'],
  vipLevel: [2, 'int32', 'optional'],
  level: [3, 'int32'],
  head: [4, 'int32'],
  nick: [5, 'string'],
  serverId: [6, 'int32'],
  headFrame: [7, 'int32'],
  factionName: [8, 'string', 'optional'],
  power: [9, 'int32', 'optional'],
  formationInfo: [10, ArenaFormationInfo, 'optional list'],
  mainLineId: [11, 'int32', 'optional'],
});
export type GChatRole = Shape<typeof GChatRole>;

export const GChatMsg = record('GChatMsg', {
  /** Absent for system lines. */
  role: [1, GChatRole, 'optional'],
  chatData: [2, 'string'],
  /** A row of `MessageCfg`. */
  templateId: [3, 'int32', 'optional'],
  templateFiters: [4, 'string', 'optional list'],
  /** In seconds. */
  time: [5, 'int32'],
  id: [6, 'int64', 'optional'],
});
export type GChatMsg = Shape<typeof GChatMsg>;

/** `type` is a `RecruitKind`; `open` 1 mutes its red point. */
export const GRedDotSetUp = record('GRedDotSetUp', { type: [1, 'int32'], open: [2, 'int32'] });
export type GRedDotSetUp = Shape<typeof GRedDotSetUp>;

/** A question of the quiz, with the player's progress. */
export const GAnswer = record('GAnswer', {
  /** A row of `LimAnsCfg`. */
  id: [1, 'int32'],
  /** Its number in today's quiz, from 1. */
  currNum: [2, 'int32'],
  /** The player's right answers today. */
  rightNum: [3, 'int32'],
  /** 1 once the player has answered this question correctly. */
  result: [4, 'int32'],
  /** How many players have answered it correctly. */
  answerNum: [5, 'int32'],
  endTime: [6, 'int32'],
});
export type GAnswer = Shape<typeof GAnswer>;

export const GAnswerRank = record('GAnswerRank', {
  rid: [1, 'int64'],
  rank: [2, 'int32'],
  head: [3, 'int32'],
  level: [4, 'int32'],
  name: [5, 'string'],
  value: [6, 'int32'],
  headFrame: [7, 'int32'],
});
export type GAnswerRank = Shape<typeof GAnswerRank>;

export const RotateNotice = record('RotateNotice', {
  noticeId: [1, 'int32'],
  /** Of the first play, in seconds. */
  startTime: [2, 'int64'],
  playTimes: [3, 'int32'],
  /** In seconds. */
  playInterval: [4, 'int64', 'optional'],
  noticeParams: [5, 'string', 'optional list'],
  /** A `NoticeType`. */
  type: [6, 'int32'],
  content: [7, 'string'],
  /** The lower level plays first. */
  level: [8, 'int32', 'optional'],
});
export type RotateNotice = Shape<typeof RotateNotice>;

const setups = { setups: [1, GRedDotSetUp, 'list'] } as const;

const chat = messages({
  [ProtoDef.onChatGroup]: {
    request: {
      type: [1, 'int32'],
      chatData: [2, 'string'],
      monitor: [3, 'int32'],
      /** The players who are mentioned. */
      rids: [4, 'int64', 'optional list'],
      subtype: [5, 'int32', 'optional'],
    },
    response: { type: [1, 'int32'], chatMsg: [2, GChatMsg], subtype: [3, 'int32', 'optional'] },
  },
  [ProtoDef.onChatGroupLog]: {
    request: { type: [1, 'int32'], subtype: [2, 'int32', 'optional'] },
    response: { type: [1, 'int32'], chatMsg: [2, GChatMsg, 'list'], subtype: [3, 'int32', 'optional'] },
  },
  [ProtoDef.onGetPrivateRids]: { request: {}, response: { roles: [1, GChatRole, 'list'] } },
  [ProtoDef.onChatRemind]: { response: { type: [1, 'int32'], chatMsg: [2, GChatMsg] } },
  [ProtoDef.onGetChatRemind]: {
    request: {
      type: [1, 'int32'],
      /** Makes the server clear the channel's mentions. */
      remove: [2, 'bool'],
    },
    response: { type: [1, 'int32'], chatMsg: [2, GChatMsg, 'list'] },
  },
  /** Here `type` is 1 to block mentions, 0 to allow them. */
  [ProtoDef.onChatUpRemind]: { request: { type: [1, 'int32'] }, response: { type: [1, 'int32'] } },
  [ProtoDef.onChatSetRed]: { request: setups, response: setups },
  /** `iden` is true on entering the cross-server channel, false on leaving it. */
  [ProtoDef.onChatServerIn]: { request: { iden: [1, 'bool'] }, response: { result: [1, 'bool'] } },
  /** The sender of the newest cross-server line. Without one it signals the quiz. */
  [ProtoDef.onChatServerRed]: { response: { rid: [1, 'int64', 'optional'] } },
  [ProtoDef.onGetPlayerInfo]: {
    request: { rid: [1, 'int64'] },
    response: { rid: [1, 'int64'], online: [2, 'int32'], factionId: [3, 'int64'], blacklistOrNot: [4, 'bool'] },
  },

  // Private chat. `talkId` is the other side of the conversation.
  [ProtoDef.onChatPrivate]: {
    request: { targetId: [1, 'int64'], chatData: [2, 'string'] },
    response: { talkId: [1, 'int64'], chatMsg: [2, GChatMsg] },
  },
  [ProtoDef.onChatPrivateLog]: {
    request: { talkId: [1, 'int64'] },
    response: { talkId: [1, 'int64'], chatMsg: [2, GChatMsg, 'list'] },
  },
  /** Takes a partner off the list. */
  [ProtoDef.onChatPrivateRead]: { request: { targetId: [1, 'int64'] } },

  // The quiz. Its answers are ordinary lines of the world channel.
  [ProtoDef.onAnswerNotice]: { response: { startTime: [1, 'int32'] } },
  [ProtoDef.onOnlineTitleUpdate]: { response: { answer: [1, GAnswer] } },
  [ProtoDef.onAnswerUpdate]: {
    response: {
      rightNum: [1, 'int32', 'optional'],
      result: [2, 'int32', 'optional'],
      answerNum: [3, 'int32', 'optional'],
    },
  },
  [ProtoDef.onAnswerOver]: { response: {} },
  [ProtoDef.onChatAnswerRew]: {
    response: {
      rightNum: [1, 'int32'],
      /** Answers that were among the first. */
      responderNum: [2, 'int32'],
      items: [3, GItem, 'list'],
      rightRanks: [4, GAnswerRank, 'list'],
      responderRanks: [5, GAnswerRank, 'list'],
    },
  },

  // Scrolling notices.
  [ProtoDef.GetNotices]: { request: {}, response: { notices: [1, RotateNotice, 'list'] } },
  [ProtoDef.AddNewNotice]: { response: { notice: [1, RotateNotice] } },
  [ProtoDef.RemoveNotice]: { response: { noticeId: [1, 'int32'] } },
});
export default chat;

declare module '../messages' {
  interface Messages extends Described<typeof chat> {}
}
