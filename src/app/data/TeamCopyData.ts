import { RedPointMgr } from '#app/manager/RedPointMgr';
import { FuncUtils } from '#app/utils/FuncUtils';
import { arrayRemoveAt } from '#app/utils/records';
import { C, rowsOf } from '#core/config/C';
import { setting } from '#core/config/setting';
import { R } from '#core/R';
import { fresh } from '#core/utils/fresh';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ChatType, TeamChannel } from '#enums/chat';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import { TEAM_SIZE, TeamSetting } from '#enums/teamDungeon';
import type { Reply } from '#formats/messages';
import type { MemberInfo } from '#formats/messages/teamDungeon';
import { ChatData } from './ChatData';
import { RankData } from './RankData';
import { RedPointData } from './RedPointData';
import { RoleData } from './RoleData';

export interface DungeonTeam {
  /** `memberInfos` holds the leader first, then the others by the time of joining. */
  teamInfo: { copyId: number; teamId: number; memberInfos: MemberInfo[] };
  leaderRid: number;
}

/** The fields that several of the team's messages share. */
type TeamMessage = Partial<Omit<Reply<ProtoDef.onAgreeApply>, 'rid' | 'isAgree'>>;
export type PickEcho = Reply<ProtoDef.onSelectHero>;

export enum AchState {
  Locked,
  Claimable,
  Claimed,
}

const AUTO_FIGHT_KEY = 'tAFight';
const INVITE_SECONDS = 60;

/** State of the team dungeon: the player's progress, their team and the hall's cool-downs. Times are server seconds. */
export class TeamCopyData {
  /** The highest copy that the player has cleared. */
  static maxCopyId = 0;
  static leftRewardNum = 0;
  static leftBuyTimes = 0;
  static leftHireTimes = 0;
  /** The claimed ids of `TeamAchCfg`; null until the server has sent them. */
  static achieve: number[] | null = null;
  static teamInfo: DungeonTeam | null = null;
  static autoReady = true;
  /** From the fight's request or reply until the battle view closes. */
  static isFighting = false;
  /** The start of the running hero pick, or 0. */
  static selBeginTime = 0;
  /** The echoes of the running pick, for a screen that finishes loading after the first of them. */
  static pickEchoes: PickEcho[] = [];
  static lastCallTime = 0;
  static lastTeamTime = 0;
  /** End times, by friend and by team. */
  static inviteCool: Partial<Record<number, number>> = {};
  static applyCool: Partial<Record<number, number>> = {};
  static refusedTeam: Partial<Record<number, number>> = {};
  /** The leader's last fought pick: heroes by their owner, with slots from 0, and the totem. */
  static sHeros: Record<number, { heroCode: number; pos: number }[]> | null = null;
  static sCraft: number | null = null;
  /** Set by `RedPointData`: the server's own flag counts until the claimed list arrives. */
  static isUsePush = false;

  static readonly clear = fresh(TeamCopyData);

  static init(): void {
    RedPointData.register(EFuncType.EMengDiGong, TeamCopyData, TeamCopyData.checkTeamRed);
  }

  /** The leader's automatic play. It is stored on the device, for each player and server. */
  static get autoFight(): boolean {
    return Boolean(LocalSaveData.getItem(AUTO_FIGHT_KEY));
  }
  static set autoFight(isOn: boolean) {
    LocalSaveData.setItem(AUTO_FIGHT_KEY, isOn);
  }

  static setData({ maxCopyId, leftAwardTimes, achieve, leftBuyTimes }: Reply<ProtoDef.onTeamsInfo>): void {
    Object.assign(TeamCopyData, { maxCopyId, leftRewardNum: leftAwardTimes, achieve, leftBuyTimes, isUsePush: false });
    RedPointMgr.updateRedPoint(EFuncType.EMengDiGong);
  }

  static updateRewardTimes({ leftBuyTimes = 0, leftAwardTimes = 0 }: Reply<ProtoDef.onBuyRewardTimes>): void {
    TeamCopyData.leftBuyTimes = leftBuyTimes;
    TeamCopyData.leftRewardNum = leftAwardTimes;
  }

  // --- The team ----------------------------------------------------------------------------

  static get isInTeam(): boolean {
    return TeamCopyData.teamInfo !== null;
  }
  static get members(): readonly MemberInfo[] {
    return TeamCopyData.teamInfo?.teamInfo.memberInfos ?? [];
  }
  /** The copy that the team will fight; 0 without a team. */
  static get copyId(): number {
    return TeamCopyData.teamInfo?.teamInfo.copyId ?? 0;
  }
  static get isLeader(): boolean {
    return TeamCopyData.teamInfo?.leaderRid === RoleData.rid;
  }
  static get isFull(): boolean {
    return TeamCopyData.members.length >= TEAM_SIZE;
  }
  static get hiredCount(): number {
    return TeamCopyData.members.filter(({ isHire }) => isHire).length;
  }
  /** Below 0 when hired members are to be paid for already. */
  static get freeHires(): number {
    return TeamCopyData.leftHireTimes - TeamCopyData.hiredCount;
  }
  /** The highest copy that every member may enter; infinite without members. */
  static get commonCopyId(): number {
    return Math.min(...TeamCopyData.members.map(({ maxCopyId }) => maxCopyId)) + 1;
  }

  static getTeamPlayerInfo(rid: number): MemberInfo | undefined {
    return TeamCopyData.members.find(member => member.rid === rid);
  }

  static checkAllCopyId(copyId: number): boolean {
    return copyId <= TeamCopyData.commonCopyId;
  }

  static setTeamData(message: TeamMessage): void {
    const { copyId = 0, teamId = 0, achieve, leftBuyTimes } = message;
    TeamCopyData.teamInfo = { teamInfo: { copyId, teamId, memberInfos: [] }, leaderRid: 0 };
    TeamCopyData.updateTeamMember(message);
    if (achieve?.length) TeamCopyData.achieve = [...achieve];
    if (leftBuyTimes) TeamCopyData.leftBuyTimes = leftBuyTimes;
  }

  static updateTeamMember(message: TeamMessage): void {
    if (!TeamCopyData.teamInfo) return;
    setMembers(TeamCopyData.teamInfo, message.memberInfos ?? []);
    TeamCopyData.leftRewardNum = message.leftAwardTimes ?? TeamCopyData.leftRewardNum;
    if (!message.maxCopyId) return;
    TeamCopyData.maxCopyId = message.maxCopyId;
    RedPointMgr.updateRedPoint(EFuncType.EMengDiGong);
  }

  static reEnterUpdateMemberInfo(push: Reply<ProtoDef.onReEnterTeam>): void {
    TeamCopyData.teamInfo ??= { teamInfo: { copyId: 0, teamId: 0, memberInfos: [] }, leaderRid: 0 };
    const team = TeamCopyData.teamInfo.teamInfo;
    TeamCopyData.updateTeamMember(push);
    team.copyId = push.copyId || team.copyId;
    team.teamId = push.teamId || team.teamId;
    TeamCopyData.leftBuyTimes = push.leftBuyTimes ?? TeamCopyData.leftBuyTimes;
    TeamCopyData.achieve = push.achieve ?? TeamCopyData.achieve;
  }

  static updatePlayerState({ rid, isReady }: Reply<ProtoDef.onReady>): void {
    const member = TeamCopyData.getTeamPlayerInfo(rid);
    if (member) member.isReady = isReady;
  }

  static updateLeader(rid: number): void {
    if (!TeamCopyData.teamInfo) return;
    const members = TeamCopyData.members.map(member => ({ ...member, isLeader: member.rid === rid }));
    setMembers(TeamCopyData.teamInfo, members);
    R.notifyView(EEvent.team_UpdatePlayer);
  }

  static updateTeamCopyId({ copyId }: Reply<ProtoDef.onTeamSelectCopyId>): void {
    if (TeamCopyData.teamInfo) TeamCopyData.teamInfo.teamInfo.copyId = copyId;
  }

  static leaveTeam(): void {
    TeamCopyData.teamInfo = null;
    ChatData.clearGroupNewMsg(ChatType.Team);
    ChatData.forgetGroup(ChatType.Team, TeamChannel.Dungeon);
  }

  static clearTeam(): void {
    TeamCopyData.leaveTeam();
    TeamCopyData.inviteCool = {};
  }

  static clearFormation(): void {
    TeamCopyData.sHeros = TeamCopyData.sCraft = null;
  }

  // --- Cool-downs --------------------------------------------------------------------------

  static setInviteCool(friendRid: number): void {
    if (TeamCopyData.isInTeam) TeamCopyData.inviteCool[friendRid] = TimeUtils.getServerTime() + INVITE_SECONDS;
  }

  static addApplyCool(teamId: number): void {
    TeamCopyData.applyCool[teamId] = TimeUtils.getServerTime() + setting(TeamSetting.ApplySeconds);
  }

  static getLastApplyTime(teamId: number): number {
    return TeamCopyData.applyCool[teamId] ?? 0;
  }

  static setRefusedTeam(teamId: number): void {
    TeamCopyData.refusedTeam[teamId] = TimeUtils.getServerTime() + setting(TeamSetting.RefusedSeconds);
  }

  /** Whether the team has lately refused the player. */
  static hasRefused(teamId: number): boolean {
    return TimeUtils.getServerTime() < (TeamCopyData.refusedTeam[teamId] ?? 0);
  }
  /** Removes from a list the teams that have lately refused the player. */
  static checkRefused(teams: { teamId: number }[]): void {
    for (let i = teams.length - 1; i >= 0; i--) if (TeamCopyData.hasRefused(teams[i].teamId)) arrayRemoveAt(teams, i);
  }

  // --- Achievements ------------------------------------------------------------------------

  static updateAchieve({ awardId }: Reply<ProtoDef.onGetTeamReward>): void {
    TeamCopyData.achieve = [...(TeamCopyData.achieve ?? []), awardId];
    RedPointMgr.updateRedPoint(EFuncType.EMengDiGong);
  }

  static getAchState(id: number): AchState {
    const { achieve, maxCopyId } = TeamCopyData;
    const row = C.TeamAchCfg[id];
    if (!achieve || !row || maxCopyId < row.level) return AchState.Locked;
    return achieve.includes(id) ? AchState.Claimed : AchState.Claimable;
  }

  /** Only the first unclaimed row counts. */
  static checkReward(): boolean {
    const states = rowsOf(C.TeamAchCfg).map(({ id }) => TeamCopyData.getAchState(id));
    return states.find(state => state !== AchState.Claimed) === AchState.Claimable;
  }

  static checkTeamRed(): boolean {
    if (!FuncUtils.FuncOpen(EFuncType.EMengDiGong)) return false;
    if (RankData.checkRankRed()) return true;
    return TeamCopyData.achieve ? TeamCopyData.checkReward() : RedPointData.getLoginRedDot(EFuncType.EMengDiGong);
  }
}

function setMembers(team: DungeonTeam, members: readonly MemberInfo[]): void {
  const sorted = [...members].sort(
    (a, b) => Number(b.isLeader) - Number(a.isLeader) || (a.joinTime ?? 0) - (b.joinTime ?? 0),
  );
  team.teamInfo.memberInfos = sorted;
  team.leaderRid = sorted.find(({ isLeader }) => isLeader)?.rid ?? 0;
}
