/** The team dungeon. A "copy" is one of its numbered stages. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

export const MemberInfo = record('MemberInfo', {
  rid: [1, 'int64'],
  nick: [2, 'string'],
  head: [3, 'int32'],
  power: [4, 'int64'],
  isLeader: [5, 'bool'],
  isReady: [6, 'bool'],
  maxCopyId: [7, 'int32'],
  joinTime: [8, 'int64', 'optional'],
  level: [9, 'int32', 'optional'],
  headFrame: [10, 'int32', 'optional'],
  isHire: [11, 'bool', 'optional'],
});
export type MemberInfo = Shape<typeof MemberInfo>;

/** A team in the hall's list. */
export const TeamInfo = record('TeamInfo', {
  teamId: [1, 'int32'],
  leaderRid: [2, 'int64'],
  leaderNick: [3, 'string'],
  leaderHead: [4, 'int32'],
  memberNum: [5, 'int32'],
  headFrame: [6, 'int32', 'optional'],
});
export type TeamInfo = Shape<typeof TeamInfo>;

export const HeroBrief = record('HeroBrief', {
  /** The hero's instance id. */
  heroCode: [1, 'int64'],
  cardId: [2, 'int32'],
  level: [3, 'int32'],
  power: [4, 'int64'],
  skin: [5, 'int32', 'optional'],
});
export type HeroBrief = Shape<typeof HeroBrief>;

export const MemberHero = record('MemberHero', {
  rid: [1, 'int64'],
  nick: [2, 'string'],
  heroInfos: [3, HeroBrief, 'list'],
});
export type MemberHero = Shape<typeof MemberHero>;

const SelectedHero = record('SelectedHero', { heroCode: [1, 'int64'], belongRid: [2, 'int64'], grid: [3, 'int32'] });
const SelectedTotem = record('SelectedTotem', { totemId: [1, 'int32'], level: [2, 'int32'] });

const TeamCell = record('TeamCell', {
  rid: [1, 'int64', 'optional'],
  name: [2, 'string', 'optional'],
  head: [3, 'int32', 'optional'],
  level: [4, 'int32', 'optional'],
  headFrame: [5, 'int32', 'optional'],
});

export const TeamCopyRank = record('TeamCopyRank', {
  rank: [1, 'int32', 'optional'],
  cells: [2, TeamCell, 'list'],
  copyId: [3, 'int32', 'optional'],
});
export type TeamCopyRank = Shape<typeof TeamCopyRank>;

export const FriendInfo = record('FriendInfo', {
  friendRid: [1, 'int64'],
  nick: [2, 'string'],
  head: [3, 'int32'],
  level: [4, 'int32'],
  power: [5, 'int64'],
  headFrame: [6, 'int32', 'optional'],
});
export type FriendInfo = Shape<typeof FriendInfo>;

/** A player who is offered for hire, with the heroes of their arena defence. */
export const HirerInfo = record('HirerInfo', {
  hirerRid: [1, 'int64', 'optional'],
  nick: [2, 'string', 'optional'],
  head: [3, 'int32', 'optional'],
  level: [4, 'int32', 'optional'],
  power: [5, 'int64', 'optional'],
  headFrame: [6, 'int32', 'optional'],
  heroInfos: [7, HeroBrief, 'list'],
});
export type HirerInfo = Shape<typeof HirerInfo>;

const TEAM = { copyId: [1, 'int32'], teamId: [2, 'int32'], memberInfos: [3, MemberInfo, 'list'] } as const;
/** For a totem `isHero` is false and `heroCode` is its id. A `heroCode` of 0 empties the slot. */
const PICK = { rid: [1, 'int64'], isHero: [2, 'bool'], heroCode: [3, 'int64'], grid: [4, 'int32'] } as const;

const teamCopy = messages({
  /** Copy 0 lets the server choose. */
  [ProtoDef.onTeamsInfo]: {
    request: { copyId: [1, 'int32'] },
    response: {
      copyId: [1, 'int32'],
      leftAwardTimes: [2, 'int32'],
      TeamInfos: [3, TeamInfo, 'list'],
      maxCopyId: [4, 'int32'],
      achieve: [5, 'int32', 'list'],
      leftBuyTimes: [6, 'int32'],
    },
  },
  [ProtoDef.onCreateTeam]: { request: { copyId: [1, 'int32'] }, response: TEAM },
  /** To every member. The one who left gets no members. */
  [ProtoDef.onLeaveTeam]: { request: {}, response: { leaveRid: [1, 'int64'], memberInfos: [2, MemberInfo, 'list'] } },
  /** To the applicant and the leader. */
  [ProtoDef.onApplyJoin]: {
    request: { teamId: [1, 'int32'] },
    response: { teamId: [1, 'int32'], rid: [2, 'int64'], nick: [3, 'string'] },
  },
  /** To every member whenever somebody joins. A refusal goes to the applicant alone. */
  [ProtoDef.onAgreeApply]: {
    request: { rid: [1, 'int64'], isAgree: [2, 'bool'] },
    response: {
      rid: [1, 'int64'],
      copyId: [2, 'int32'],
      teamId: [3, 'int32'],
      isAgree: [4, 'bool'],
      memberInfos: [5, MemberInfo, 'list'],
      leftAwardTimes: [6, 'int32', 'optional'],
      maxCopyId: [7, 'int32', 'optional'],
      achieve: [8, 'int32', 'list'],
      leftBuyTimes: [9, 'int32', 'optional'],
    },
  },
  /** To the friend and the inviter, whom `rid` and `nick` name. */
  [ProtoDef.onInviteJoin]: {
    request: { friendId: [1, 'int64'] },
    response: {
      friendId: [1, 'int64'],
      teamId: [2, 'int32'],
      rid: [3, 'int64'],
      nick: [4, 'string'],
      copyId: [5, 'int32'],
    },
  },
  /** `inviterId` is 0 for a link in the chat. */
  [ProtoDef.onAgreeInvite]: { request: { teamId: [1, 'int32'], inviterId: [2, 'int64'], isAgree: [3, 'bool'] } },
  [ProtoDef.onKickOut]: { request: { rid: [1, 'int64'] } },
  [ProtoDef.onReady]: { request: { isReady: [1, 'bool'] }, response: { rid: [1, 'int64'], isReady: [2, 'bool'] } },
  [ProtoDef.onEnterHeroSet]: {
    request: {},
    response: { memberHeros: [1, MemberHero, 'list'], selectBeginTime: [2, 'int32', 'optional'] },
  },
  [ProtoDef.onSelectHero]: { request: PICK, response: PICK },
  /** To every member. The reward and the report follow. */
  [ProtoDef.onTeamFight]: {
    request: {},
    response: { ...TEAM, leftAwardTimes: [4, 'int32', 'optional'], maxCopyId: [5, 'int32', 'optional'] },
  },
  [ProtoDef.onTeamRank]: { request: {}, response: { ranks: [1, TeamCopyRank, 'list'] } },
  [ProtoDef.onSendTeamMsg]: { request: { content: [1, 'string'] } },
  [ProtoDef.onTeamOneKeyCall]: { request: {} },
  /** For a member who comes back while the team still picks. */
  [ProtoDef.onReEnterTeam]: {
    response: {
      memberHeros: [1, MemberHero, 'list'],
      selectHeros: [2, SelectedHero, 'list'],
      selectedTotem: [3, SelectedTotem],
      memberInfos: [4, MemberInfo, 'list'],
      copyId: [5, 'int32', 'optional'],
      teamId: [6, 'int32', 'optional'],
      leftAwardTimes: [7, 'int32', 'optional'],
      maxCopyId: [8, 'int32', 'optional'],
      achieve: [9, 'int32', 'optional list'],
      leftBuyTimes: [10, 'int32', 'optional'],
      selectBeginTime: [11, 'int32', 'optional'],
    },
  },
  [ProtoDef.onExistTeamView]: { request: {}, response: {} },
  [ProtoDef.onGetTeamReward]: { request: { awardId: [1, 'int32'] }, response: { awardId: [1, 'int32'] } },
  /** Answered in every phase: each client also sends it after a fight. */
  [ProtoDef.onCancelSelect]: { request: {}, response: TEAM },
  [ProtoDef.onTeamPlayerList]: { request: {}, response: { friends: [1, FriendInfo, 'list'] } },
  [ProtoDef.onBuyRewardTimes]: {
    request: {},
    response: { leftAwardTimes: [1, 'int32', 'optional'], leftBuyTimes: [2, 'int32', 'optional'] },
  },
  [ProtoDef.onTeamSelectCopyId]: { request: { copyId: [1, 'int32'] }, response: { copyId: [1, 'int32'] } },
  [ProtoDef.onTeamReturnHall]: { response: {} },
  [ProtoDef.onChangeLeader]: {
    request: { memberRid: [1, 'int64', 'optional'] },
    response: { memberRid: [1, 'int64', 'optional'] },
  },
  [ProtoDef.onTeamHireList]: {
    request: {},
    response: { hireList: [1, HirerInfo, 'list'], leftFreeTimes: [2, 'int32', 'optional'] },
  },
  [ProtoDef.onTeamHire]: {
    request: { hirerId: [1, 'int64'] },
    response: { hirerId: [1, 'int64'], isSucc: [2, 'bool', 'optional'] },
  },
});
export default teamCopy;

declare module '../messages' {
  interface Messages extends Described<typeof teamCopy> {}
}
