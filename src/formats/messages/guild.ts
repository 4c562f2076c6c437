/** The guild itself: membership, hall, donation, skills, treasury and red points. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { GItem, RoleBase } from './shared';

export const GFactionBase = record('GFactionBase', {
  id: [1, 'int64'],
  factionName: [2, 'string'],
  flagId: [3, 'int32'],
  serverId: [4, 'int64'],
});
export type GFactionBase = Shape<typeof GFactionBase>;

export const GFactoinMember = record('GFactoinMember', {
  role: [1, RoleBase],
  /** 0 while online. */
  lastOfflineTime: [2, 'int32'],
  /** A `GuildPosition`. */
  post: [3, 'int32'],
  power: [4, 'int64'],
  donateSum: [5, 'int64'],
});
export type GFactoinMember = Shape<typeof GFactoinMember>;

export const GFactionDetail = record('GFactionDetail', {
  faction: [1, GFactionBase],
  people: [2, 'int32'],
  notice: [3, 'string'],
  member: [4, GFactoinMember, 'list'],
  /** The lowest player level that may apply. */
  limitLevel: [5, 'int32'],
  /** The boss of the guild mission, which is open while this is above 0. */
  missionBid: [6, 'int32'],
  level: [7, 'int32'],
  /** Whether the guild has passed the whole adventure. */
  riskStatus: [8, 'bool'],
  /** The server times from which the notice and the name may change again. */
  noticeChangeCd: [9, 'int32'],
  nameChangeCd: [10, 'int32'],
  /** Applicants of level `autoJoinLv` or more join at once. */
  autoJoin: [11, 'bool'],
  autoJoinLv: [12, 'int32'],
});
export type GFactionDetail = Shape<typeof GFactionDetail>;

export const GFactionList = record('GFactionList', {
  faction: [1, GFactionBase],
  rank: [2, 'int32'],
  people: [4, 'int32'],
  level: [5, 'int32'],
  limitLevel: [6, 'int32'],
  /** Whether the player has applied. */
  isApply: [7, 'bool'],
});
export type GFactionList = Shape<typeof GFactionList>;

export const GFactoinAppyMember = record('GFactoinAppyMember', { role: [1, RoleBase], power: [2, 'int64'] });
export type GFactoinAppyMember = Shape<typeof GFactoinAppyMember>;

/** A log line: a language text, and the values for its placeholders. */
export const GLog = record('GLog', { tid: [1, 'int32'], createTime: [2, 'int32'], fiters: [3, 'string', 'list'] });
export type GLog = Shape<typeof GLog>;

export const FSkillInfo = record('FSkillInfo', { id: [1, 'int32'], lv: [2, 'int32'] });
export type FSkillInfo = Shape<typeof FSkillInfo>;

/** A treasury box. `rname` is its buyer, `type` a `GuildTreasuryType`. */
export const FBodBox = record('FBodBox', { index: [1, 'int32'], rname: [3, 'string'], type: [4, 'int32'] });
export type FBodBox = Shape<typeof FBodBox>;

/** One member's claim of a treasury box. */
export const FBodBoxReward = record('FBodBoxReward', {
  rward: [1, GItem, 'list'],
  time: [2, 'int32'],
  role: [3, RoleBase],
});
export type FBodBoxReward = Shape<typeof FBodBoxReward>;

const echoed = <const Fields>(fields: Fields) => ({ request: fields, response: fields });

/** `resetType` lists the jobs that were reset before. */
const skills = { skill: [1, FSkillInfo, 'list'], resetType: [2, 'int32', 'list'] } as const;

const guild = messages({
  [ProtoDef.CreateFactionReq]: {
    request: { name: [1, 'string'], flagId: [2, 'int32'], notice: [3, 'string'] },
    response: { detail: [1, GFactionDetail, 'optional'] },
  },
  [ProtoDef.FactionListReq]: {
    request: { type: [1, 'int32'] },
    response: { type: [1, 'int32'], list: [2, GFactionList, 'list'] },
  },
  [ProtoDef.JoinFactionReq]: {
    request: { id: [1, 'int64'] },
    response: { id: [1, 'int64'], name: [2, 'string'], isJoin: [3, 'bool'] },
  },
  [ProtoDef.FactionHallReq]: {
    request: {},
    response: { detail: [1, GFactionDetail, 'optional'], accuseTime: [2, 'int32'] },
  },
  [ProtoDef.FactionAppyForReq]: { request: {}, response: { list: [1, GFactoinAppyMember, 'list'] } },
  [ProtoDef.CheckJoinFactionReq]: {
    request: { target: [1, 'int64'], type: [2, 'int32'] },
    response: { target: [1, 'int64'], resp: [2, 'bool'] },
  },
  [ProtoDef.QuitFactionReq]: { request: {}, response: { resp: [1, 'bool'] } },
  [ProtoDef.KickOutFactoinReq]: echoed({ target: [1, 'int64'] }),
  [ProtoDef.SetPostReq]: echoed({ target: [1, 'int64'], post: [2, 'int32'] }),
  [ProtoDef.ChangeNameReq]: echoed({ name: [1, 'string'] }),
  [ProtoDef.NoticeChangeReq]: echoed({ notice: [1, 'string'] }),
  [ProtoDef.GFactoinLogReq]: { request: {}, response: { records: [1, GLog, 'list'] } },
  [ProtoDef.DissolveFactionReq]: { request: {}, response: { resp: [1, 'bool'] } },
  [ProtoDef.FactionMemberListReq]: { request: {}, response: { list: [1, GFactoinMember, 'list'] } },
  [ProtoDef.JoinChangeReq]: echoed({ limitLevel: [1, 'int32'] }),
  [ProtoDef.JoinResp]: { response: { factionId: [1, 'int64'] } },
  [ProtoDef.KickOutResp]: { response: { factionId: [1, 'int64'] } },
  [ProtoDef.FactionUpdateResp]: {
    response: { level: [1, 'int32'], exp: [2, 'int32'], missionBid: [3, 'int32'], riskStatus: [4, 'bool'] },
  },
  [ProtoDef.FAccuseReq]: { request: {}, response: { accuseTime: [1, 'int32'] } },
  [ProtoDef.FRecruitReq]: { request: {}, response: {} },
  [ProtoDef.AutoJoinReq]: echoed({ autoJoin: [1, 'bool'], autoJoinLv: [2, 'int32'] }),
  [ProtoDef.ChangeFlagReq]: echoed({ flagId: [1, 'int32'] }),

  [ProtoDef.SkillInfoReq]: { request: { type: [1, 'int32'] }, response: skills },
  [ProtoDef.SkillUpReq]: { request: { id: [1, 'int32'] }, response: { skill: [1, FSkillInfo] } },
  [ProtoDef.SkillResetReq]: { request: { type: [1, 'int32'] }, response: skills },

  /** The reply's `type` is the kind donated today, or 0. */
  [ProtoDef.DonateInfoReq]: { request: {}, response: { level: [1, 'int32'], exp: [2, 'int32'], type: [3, 'int32'] } },
  [ProtoDef.DonateReq]: { request: { type: [1, 'int32'] }, response: {} },

  [ProtoDef.FBodInfoReq]: { request: {}, response: { box: [1, FBodBox, 'list'], buyCount: [2, 'int32'] } },
  [ProtoDef.FBodBoxOpenReq]: echoed({ index: [1, 'int32'] }),
  [ProtoDef.FBodBoxReq]: {
    request: { index: [1, 'int32'] },
    response: { reward: [1, FBodBoxReward, 'list'], role: [2, RoleBase] },
  },

  [ProtoDef.FactionRedPointReq]: { request: {}, response: { types: [1, 'int32', 'list'] } },
  [ProtoDef.PushFRedPointResp]: { response: { type: [1, 'int32'], status: [2, 'int32'] } },
});
export default guild;

declare module '../messages' {
  interface Messages extends Described<typeof guild> {}
}
