import { fresh } from '#core/utils/fresh';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ChatType, TeamChannel } from '#enums/chat';
import { FORMATION_SIZE, FormationType } from '#enums/formation';
import type { ProtoDef } from '#enums/ProtoDef';
import { TEAM_SIZE } from '#enums/teamArena';
import type { Reply } from '#formats/messages';
import type { GAreanPoint } from '#formats/messages/ladder';
import type { GArenaTeam, GArenaTeamFormation, GArenaTeamRank } from '#formats/messages/teamArena';
import { BattleSetData } from './BattleSetData';
import { ChatData } from './ChatData';
import { RoleData } from './RoleData';

type BaseData = Reply<ProtoDef.onArenaTeamDataResp_1171005>;
type TeamInfo = Reply<ProtoDef.onArenaTeamReq_1171002>;

/** State of the team arena. */
export class JJCTeamData {
  static baseData: BaseData | null = null;
  static myTeamInfo: TeamInfo | null = null;
  /** The player's own defence, its hero ids by position (null until it is known), and its totem. */
  static myFormation: GArenaTeamFormation | null = null;
  static heroIds: number[] | null = null;
  static totemId = 0;
  static opponents: GArenaTeamRank[] = [];
  static myTeamFormation: GArenaTeamFormation[] = [];
  /** Of the last fight, until the result screen has shown them. */
  static points: GAreanPoint[] = [];
  /** An application, or an invitation, has arrived that the player has not seen. */
  static haveApply = false;
  static haveInvite = false;
  /** The server time before which no new recruitment may be sent. */
  static nextRecruitTime = 0;
  /** The team of a chat link, to which the player applies as soon as there is a defence. */
  static recruitTeamId = 0;

  static readonly clear = fresh(JJCTeamData);

  static updateBaseData(reply: BaseData): void {
    JJCTeamData.baseData = reply;
  }

  static updateMyTeamInfo(info: TeamInfo): void {
    const former = JJCTeamData.teamId;
    JJCTeamData.myTeamInfo = info;
    if (former && former !== JJCTeamData.teamId) ChatData.forgetGroup(ChatType.Team, TeamChannel.Arena);
    JJCTeamData.haveApply &&= JJCTeamData.takesApplications;
    JJCTeamData.haveInvite &&= !JJCTeamData.checkHaveTeam();
  }

  /** Ignores the formations of other players. */
  static updateMyFormation({ formation }: Reply<ProtoDef.onArenaTeamCampReq_1171020>): void {
    if (!RoleData.checkIsMy(formation.rid)) return;
    const heroIds = Array<number>(FORMATION_SIZE).fill(0);
    for (const { pos, heroId } of formation.heros) heroIds[pos] = heroId;
    const totemId = formation.totem?.id ?? 0;
    Object.assign(JJCTeamData, { myFormation: formation, heroIds, totemId });
    BattleSetData.setBattleSetData(FormationType.ARENA_TEAM, heroIds, totemId);
  }

  /** 0 without a team. */
  static get teamId(): number {
    return JJCTeamData.myTeamInfo?.team.teamId ?? 0;
  }

  /** False also while the times are unknown. */
  static get isOutOfSeason(): boolean {
    const { baseData } = JJCTeamData;
    const now = TimeUtils.getServerTime();
    return baseData !== null && (now < baseData.beginTime || now > baseData.endTime);
  }

  static get myTeamPower(): number {
    return JJCTeamData.myTeamInfo ? JJCTeamData.computeTeamPower(JJCTeamData.myTeamInfo.team) : 0;
  }

  static checkHaveFormation(): boolean {
    return JJCTeamData.heroIds?.some(Boolean) ?? false;
  }

  static checkHaveTeam(): boolean {
    return JJCTeamData.teamId !== 0;
  }

  static checkSignUp(): boolean {
    return JJCTeamData.myTeamInfo?.signUp === 1;
  }

  static checkIsLeader(): boolean {
    return RoleData.checkIsMy(JJCTeamData.myTeamInfo?.captainId ?? 0);
  }

  /** Only a captain can read applications, and only while the team has room. True also while the team is unknown. */
  static get takesApplications(): boolean {
    const { myTeamInfo: info } = JJCTeamData;
    return !info || (info.team.members.length < TEAM_SIZE && JJCTeamData.checkIsLeader());
  }

  static get isMarked(): boolean {
    return JJCTeamData.haveInvite || JJCTeamData.haveApply;
  }

  static computeTeamPower({ members }: GArenaTeam): number {
    return members.reduce((sum, { power }) => sum + power, 0);
  }
}
