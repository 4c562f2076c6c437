/** The team arena. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { GAreanPoint } from './ladder';

export const GArenaTeamMember = record('GArenaTeamMember', {
  rid: [1, 'int64'],
  nick: [2, 'string'],
  head: [3, 'int32'],
  /** Of the member's defence. */
  power: [4, 'int32'],
  /** 1 or 0. */
  ready: [5, 'int32'],
  serverId: [6, 'int32'],
  level: [7, 'int32'],
  /** The place in the fight order, from 0. */
  order: [8, 'int32', 'optional'],
  headFrame: [9, 'int32'],
});
export type GArenaTeamMember = Shape<typeof GArenaTeamMember>;

export const GArenaTeam = record('GArenaTeam', {
  teamId: [1, 'int64'],
  nick: [2, 'string'],
  /** What it asks of applicants. */
  needPower: [3, 'int32'],
  members: [4, GArenaTeamMember, 'list'],
});
export type GArenaTeam = Shape<typeof GArenaTeam>;

export const GArenaTeamRank = record('GArenaTeamRank', {
  team: [1, GArenaTeam],
  rank: [2, 'int32'],
  point: [3, 'int32'],
});
export type GArenaTeamRank = Shape<typeof GArenaTeamRank>;

export const GArenaTeamTotem = record('GArenaTeamTotem', { id: [1, 'int32'], level: [2, 'int32'] });
export type GArenaTeamTotem = Shape<typeof GArenaTeamTotem>;

export const GArenaTeamHero = record('GArenaTeamHero', {
  /** 0 to 5. */
  pos: [1, 'int32'],
  cardId: [2, 'int32'],
  level: [3, 'int32'],
  heroId: [4, 'int64'],
  guiseTemId: [5, 'int32'],
});
export type GArenaTeamHero = Shape<typeof GArenaTeamHero>;

export const GArenaTeamFormation = record('GArenaTeamFormation', {
  rid: [1, 'int64'],
  heros: [2, GArenaTeamHero, 'list'],
  totem: [3, GArenaTeamTotem, 'optional'],
});
export type GArenaTeamFormation = Shape<typeof GArenaTeamFormation>;

/** The record of a series. */
export const GArenaTeamFightTeam = record('GArenaTeamFightTeam', {
  reportId: [1, 'int64'],
  /** The other team. */
  team: [2, GArenaTeam],
  /** Won, or lost if negative. */
  point: [3, 'int32'],
  time: [4, 'int32'],
  attackId: [5, 'int64'],
  isWin: [6, 'bool'],
});
export type GArenaTeamFightTeam = Shape<typeof GArenaTeamFightTeam>;

const GArenaTeamHeroAttr = record('GArenaTeamHeroAttr', { attr: [1, 'int32'], value: [2, 'int64'] });

const TEAM_ID = { teamId: [1, 'int64'] } as const;
const MEMBER_ID = { memberId: [1, 'int64'] } as const;
/** 0 is success. */
const RESULT = { result: [1, 'int32'] } as const;
const TEAMS = { teams: [1, GArenaTeam, 'list'] } as const;
const FORMATION = { formation: [1, GArenaTeamFormation] } as const;

/** A request whose reply repeats its fields. */
const echo = <const Fields>(fields: Fields) => ({ request: fields, response: fields });

const teamArena = messages({
  [ProtoDef.onArenaTeamRankReq_1171001]: {
    request: {},
    response: { ranks: [1, GArenaTeamRank, 'list'], rank: [2, 'int32'], point: [3, 'int32'] },
  },
  /** The player's team, with `teamId` 0 for none. It is also pushed at each change. */
  [ProtoDef.onArenaTeamReq_1171002]: {
    request: {},
    response: { team: [1, GArenaTeam], captainId: [2, 'int64'], signUp: [3, 'int32'] },
  },
  [ProtoDef.onArenaTeamListReq_1171003]: { request: {}, response: TEAMS },
  [ProtoDef.onCreateArenaTeamReq_1171004]: {
    request: { name: [1, 'string'], needPower: [2, 'int32'] },
    response: RESULT,
  },
  [ProtoDef.onArenaTeamDataResp_1171005]: {
    request: {},
    response: {
      beginTime: [1, 'int32'],
      endTime: [2, 'int32'],
      challengeNum: [3, 'int32'],
      /** Seconds until the next challenge is restored; 0 when none is missing. */
      recoveryTime: [4, 'int32'],
    },
  },
  /** All members get the reply, also when the team is disbanded. */
  [ProtoDef.onLeaveArenaTeamReq_1171006]: { request: {}, response: RESULT },
  [ProtoDef.onJoinArenaTeamReq_1171007]: { request: TEAM_ID, response: RESULT },
  /** `type` is an `InviteKind`. */
  [ProtoDef.onInviteFriendListReq_1171008]: {
    request: { type: [1, 'int32'] },
    response: { type: [1, 'int32'], members: [2, GArenaTeamMember, 'list'] },
  },
  [ProtoDef.onInviteJoinTeamReq_1171009]: echo({ friendId: [1, 'int64'], type: [2, 'int32'] }),
  [ProtoDef.onKickOutTeamMemberReq_1171010]: echo(MEMBER_ID),
  [ProtoDef.onArenaTeamApplyListReq_1171011]: { request: {}, response: { members: [1, GArenaTeamMember, 'list'] } },
  [ProtoDef.onArenaTeamAgreeApplyReq_1171012]: echo({ applyId: [1, 'int64'] }),
  [ProtoDef.onArenaTeamRefuseApplyReq_1171013]: echo({ refuseId: [1, 'int64'] }),
  [ProtoDef.onArenaTeamApplyReq_1171014]: echo(TEAM_ID),
  [ProtoDef.onTransferArenaTeamReq_1171015]: { request: MEMBER_ID, response: RESULT },
  [ProtoDef.onRemoveArenaTeamReq_1171016]: { request: {} },
  [ProtoDef.onArenaTeamMemberReadyReq_1171017]: { request: { ready: [1, 'int32'] } },
  [ProtoDef.onSignUpArenaTeamReq_1171018]: echo({}),
  [ProtoDef.onArenaTeamReportReq_1171019]: { request: {}, response: { teams: [1, GArenaTeamFightTeam, 'list'] } },
  /** Any player's defence. */
  [ProtoDef.onArenaTeamCampReq_1171020]: { request: { rid: [1, 'int64'] }, response: FORMATION },
  [ProtoDef.onUpdateArenaTeamCampReq_1171021]: {
    request: { heroIds: [1, 'int64', 'list'], totemId: [2, 'int32'] },
    response: FORMATION,
  },
  [ProtoDef.onReceiveArenaTeamInviteResp_1171022]: { response: { team: [1, GArenaTeam] } },
  [ProtoDef.onArenaTeamInviteListReq_1171023]: { request: {}, response: TEAMS },
  [ProtoDef.onRefuseArenaTeamInviteReq_1171024]: echo(TEAM_ID),
  [ProtoDef.onAgreeArenaTeamInviteReq_1171025]: echo(TEAM_ID),
  /** The player has joined a team. */
  [ProtoDef.onJoinArenaTeamSuccResp_1171026]: { response: {} },
  /** Somebody has applied to the player's team. */
  [ProtoDef.onApplyArenaTeamSuccResp_1171027]: { response: {} },
  [ProtoDef.onArenaTeamHeroReq_1171028]: {
    request: { rid: [1, 'int64'], heroId: [2, 'int64'] },
    response: {
      rid: [1, 'int64'],
      heroId: [2, 'int64'],
      attrs: [3, GArenaTeamHeroAttr, 'list'],
      power: [4, 'int64'],
      equips: [5, 'int32', 'list'],
      crisAttrId: [6, 'int32'],
      churingaId: [7, 'int32'],
    },
  },
  /** The line-ups of an inviting team. Answered by 1171031. */
  [ProtoDef.onArenaTeamTeamCampReq_1171029]: { request: TEAM_ID },
  [ProtoDef.onArenaTeamOpponentReq_1171030]: { request: {}, response: { teams: [1, GArenaTeamRank, 'list'] } },
  /** A team's line-ups, in fight order. */
  [ProtoDef.onArenaTeamOpponentDataReq_1171031]: {
    request: TEAM_ID,
    response: { ...TEAM_ID, formations: [2, GArenaTeamFormation, 'list'] },
  },
  /** `members` are role ids in fight order. The points are those of teams; the reports follow. */
  [ProtoDef.onArenaTeamFightReq_1171032]: {
    request: { targetId: [1, 'int64'], members: [2, 'int64', 'list'] },
    response: { points: [1, GAreanPoint, 'list'] },
  },
  /** Answered by the replays of the series. */
  [ProtoDef.onArenaTeamFightReportReq_1171033]: { request: { reportId: [1, 'int64'] } },
  [ProtoDef.onArenaTeamRecruitReq_1171034]: echo({}),
});
export default teamArena;

declare module '../messages' {
  interface Messages extends Described<typeof teamArena> {}
}
