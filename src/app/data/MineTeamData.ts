import { MineConfig } from '#app/data/MineConfig';
import { fresh } from '#core/utils/fresh';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EMineRedType, NO_TOTEM_OWNER } from '#enums/MineEnums';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { MineTeamInfo, MsgMTOccupyData, MTMemberInfo } from '#formats/messages/mine';
import { MineData } from './MineData';
import { RedPointData } from './RedPointData';
import { RoleData } from './RoleData';

export interface MineChatEntry extends Pick<MTMemberInfo, 'rid' | 'head' | 'level' | 'nick'> {
  chatText: string;
  /** Of its arrival, in server seconds. */
  time: number;
  isNew: boolean;
}

/** The player's team in the mine war. While one is held, the whole mine war is in team mode. */
export class MineTeamData {
  private static ITeamInfo: MineTeamInfo | null = null;
  private static ITeamChatList: MineChatEntry[] = [];
  /** The members whose totems guard a mine. */
  private static IBattleTotemRids: number[] = [];
  /** By role id, the time until which a player can't be invited again. */
  private static IGInviteCoolDic: Record<number, number> = {};
  /** The member whose totem the leader chose for the next fight. */
  static selectTotemRid = NO_TOTEM_OWNER;
  static chatCompOpen = false;
  /** An accepted invitation waits for the line-up to be saved, or for the reply to joining. */
  static isInviteJoin = false;
  /** The team of that invitation, until the request to join is sent. */
  static invitedTeamId = 0;
  /** The last invitation. */
  static IData_1259006: Reply<ProtoDef.MInviteJoinReq> | null = null;
  /** The last entry state. */
  static IData_1259011: Reply<ProtoDef.MineTeamInfoReq> | null = null;
  static myFormationPower = 0;
  static nextRecruitTime = 0;
  /** The team of a recruit link that the player follows, or 0. */
  static recruitTeamId = 0;
  /** The server's record of the team. It stays when the map is closed, and opens the chat's channel. */
  static realTeamInfo: MineTeamInfo | null = null;

  static readonly clear = fresh(MineTeamData);

  static redPointInit(): void {
    RedPointData.register(EMineRedType.Chat_Arrow, MineTeamData, MineTeamData.checkChatRedPoint);
    RedPointData.register(EMineRedType.MineRecordKey, MineData, MineData.checkRecordRed);
  }

  // --- The team ----------------------------------------------------------------------------

  static createTeam({ teamId, member, teamName, power }: Reply<ProtoDef.MCreateTeamReq>): MineTeamInfo {
    MineTeamData.ITeamInfo = { teamId, members: [member!], leaderRid: RoleData.rid, teamName, power };
    return MineTeamData.ITeamInfo;
  }

  /** Takes a team only while none is held. */
  static createTeam2(team: MineTeamInfo): void {
    MineTeamData.ITeamInfo ??= team;
  }

  /** A member follows no recruit link. */
  static updateTeamInfo(team: MineTeamInfo): void {
    MineTeamData.ITeamInfo = team;
    MineTeamData.recruitTeamId = 0;
  }

  static clearTeamData(): void {
    MineTeamData.ITeamInfo = null;
    MineTeamData.clearTotemRid();
  }

  static getTeamInfo(): MineTeamInfo | null {
    return MineTeamData.ITeamInfo;
  }

  static getHaveTeam(): boolean {
    return MineTeamData.ITeamInfo !== null;
  }

  /** Whether the mine war is in team mode. */
  static isTeamMine(): boolean {
    return MineTeamData.getHaveTeam();
  }

  static checkTeamIsMy(teamId: number): boolean {
    return MineTeamData.ITeamInfo?.teamId === teamId;
  }

  /** Gives up the recruit link and the invitation that wait for a saved line-up. */
  static cancelJoining(): void {
    MineTeamData.recruitTeamId = MineTeamData.invitedTeamId = 0;
    MineTeamData.isInviteJoin = false;
  }

  // --- Members -----------------------------------------------------------------------------

  static get memberList(): MTMemberInfo[] {
    return MineTeamData.ITeamInfo?.members ?? [];
  }

  static get membersLeaderFirst(): MTMemberInfo[] {
    const isLeader = ({ rid }: MTMemberInfo): number => Number(MineTeamData.cheackIsLeader(rid));
    return [...MineTeamData.memberList].sort((a, b) => isLeader(b) - isLeader(a));
  }

  static addMemberToTeam(member: MTMemberInfo): void {
    if (!MineTeamData.updateMemberData(member)) MineTeamData.ITeamInfo?.members.push(member);
  }

  /** False for somebody who is no member. */
  static updateMemberData(member: MTMemberInfo): boolean {
    const index = MineTeamData.memberList.findIndex(({ rid }) => rid === member.rid);
    if (index >= 0) MineTeamData.memberList[index] = member;
    return index >= 0;
  }

  static getMemberByRid(rid: number): MTMemberInfo | undefined {
    return MineTeamData.memberList.find(member => member.rid === rid);
  }

  static getMyMemberInfo(): MTMemberInfo | undefined {
    return MineTeamData.getMemberByRid(RoleData.rid);
  }

  /** Empty for somebody who is no member. */
  static getNickByRid(rid: number): string {
    return MineTeamData.getMemberByRid(rid)?.nick ?? '';
  }

  static checkInTeamByRid(rid: number): boolean {
    return MineTeamData.getMemberByRid(rid) !== undefined;
  }

  static get leaderRid(): number {
    return MineTeamData.ITeamInfo?.leaderRid ?? 0;
  }

  static cheackIsLeader(rid: number): boolean {
    return MineTeamData.getHaveTeam() && MineTeamData.leaderRid === rid;
  }

  static getIsLeader(): boolean {
    return MineTeamData.cheackIsLeader(RoleData.rid);
  }

  static updateLeader(rid: number): void {
    if (MineTeamData.ITeamInfo) MineTeamData.ITeamInfo.leaderRid = rid;
  }

  static updateReady(rid: number, isReady: boolean): void {
    const member = MineTeamData.getMemberByRid(rid);
    if (member) member.isReady = isReady;
  }

  static getMyIsReady(): boolean {
    return MineTeamData.getMyMemberInfo()?.isReady ?? false;
  }

  static getIsAllReady(): boolean {
    return MineTeamData.memberList.filter(({ isReady }) => isReady).length === MineConfig.T_TeamMemberCount;
  }

  /** The line-up that the player offers to the team. */
  static get defenseHeros(): number[] {
    const entries = MineTeamData.getMyMemberInfo()?.msgMineDefenseRanks?.msgMineDefenseHero ?? [];
    return entries.map(({ hero }) => hero.id);
  }

  static get defenseTotemId(): number {
    return MineTeamData.getMyMemberInfo()?.msgMineDefenseRanks?.totemId ?? 0;
  }

  // --- The map -----------------------------------------------------------------------------

  static setTeamMineData(reply: Reply<ProtoDef.MineTeamDataReq>): void {
    MineData.setMineUserInfo(reply);
    MineTeamData.analysisOccupyList(reply.msgMTOccupyData);
    MineTeamData.updateTeamInfo(reply.team);
  }

  static analysisOccupyList(list: readonly MsgMTOccupyData[]): void {
    MineData.updateOccupyList(list.map(({ msgMineOccupyData }) => msgMineOccupyData));
    MineTeamData.IBattleTotemRids = list.map(({ totemRid }) => totemRid);
  }

  static checkTotemRidInBattle(rid: number): boolean {
    return MineTeamData.IBattleTotemRids.includes(rid);
  }

  /** The map shows a team's mines under its leader. */
  static updateMineByLeaderRid(oldRid: number, newRid: number): void {
    const leader = MineTeamData.getMemberByRid(newRid);
    if (!leader || !MineTeamData.checkInTeamByRid(oldRid)) return;
    const { rid, nick: name, head, level } = leader;
    for (const mine of MineData.getMapMineList())
      if (mine.rid === oldRid) Object.assign(mine, { rid, name, head, level });
  }

  static setSelectTotemRid(rid: number): void {
    MineTeamData.selectTotemRid = rid;
  }

  static clearTotemRid(): void {
    MineTeamData.selectTotemRid = NO_TOTEM_OWNER;
  }

  // --- Invitations -------------------------------------------------------------------------

  static getInviteCool(rid: number): number {
    return MineTeamData.getHaveTeam() ? (MineTeamData.IGInviteCoolDic[rid] ?? 0) : 0;
  }

  static setInviteCool(rid: number): void {
    if (MineTeamData.getHaveTeam())
      MineTeamData.IGInviteCoolDic[rid] = TimeUtils.getServerTime() + MineConfig.T_InviteFriendCD;
  }

  // --- The chat ----------------------------------------------------------------------------

  /** A line of somebody who is no member is dropped. */
  static addChatInfo(rid: number, chatText: string): MineChatEntry | undefined {
    const sender = MineTeamData.getMemberByRid(rid);
    if (!sender) return undefined;
    const { head, level, nick } = sender;
    const entry = { chatText, rid, head, level, nick, time: TimeUtils.getServerTime(), isNew: true };
    MineTeamData.ITeamChatList.push(entry);
    return entry;
  }

  static clearChatInfos(): void {
    MineTeamData.ITeamChatList = [];
  }

  static getChatList(): readonly MineChatEntry[] {
    return MineTeamData.ITeamChatList;
  }

  static resetChatNew(): void {
    for (const entry of MineTeamData.ITeamChatList) entry.isNew = false;
  }

  static checkChatRedPoint(): boolean {
    return MineTeamData.ITeamChatList.some(({ isNew }) => isNew);
  }
}
