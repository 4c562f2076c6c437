import { GuildExploreData } from '#app/data/guild/GuildExploreData';
import { GuildRiskData } from '#app/data/guild/GuildRiskData';
import { GuildTaskData } from '#app/data/guild/GuildTaskData';
import { GuildWarData } from '#app/data/guild/GuildWarData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { objectLength } from '#app/utils/records';
import { GameConst } from '#client/GameConst';
import type { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import { R } from '#core/R';
import { LocalData } from '#core/utils/LocalData';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import {
  type GuildHandleViewFrom,
  type GuildInputType,
  type GuildPanelFlog,
  type GuildPermiss,
  GuildRedStatus,
  GuildTreasuryType,
  GuildRedPointType as Red,
} from '#enums/guild';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { FBodBox, GFactionBase, GFactionDetail, GFactoinMember } from '#formats/messages/guild';
import type { Cfg } from '#formats/records';
import { GuildSkillData } from './GuildSkillData';
import { RoleData } from './RoleData';

/** A row of the hall's member lists. */
export interface MemberRow {
  fromView: GuildHandleViewFrom;
  member: GFactoinMember;
  pos: number;
  /** When the member was last seen; now for one who is online. */
  lastTime: number;
}

/** The post of a player whose own record has not arrived. */
const UNKNOWN_POST = -1;

/** Plus the post. */
const TEXT_POST_NAMES = 5000007;
const DONATE_MARK_KEY = `RED${EFuncType.GuildDonate}`;
const WAR_RED_POINTS = [Red.GUILD_BATTLE_RED, Red.GUILD_BATTLE_BOX, Red.GUILD_BATTLE_APPLY];
const SERVER_RED_POINTS = Object.values(Red).filter(type => typeof type === 'number' && type < Red.GUILD_MAIN_ICON);

const donateMark = (): string => `${TimeUtils.getServerTimeYmd()}${RoleData.rid}`;

/** The player's guild: its detail, the player's rights, the red points and the open guild views. */
export class GuildData {
  private static IGuildDetail: GFactionDetail | undefined;
  /** When the running impeachment of the president completes; 0 while none runs. */
  private static IGAccuseTime = 0;
  /** Null after leaving a guild: then nothing is red, whatever the local rules say. */
  private static IGRedPointList: number[] | null = [];
  private static IGPanelFlog: Partial<Record<GuildPanelFlog, boolean>> = {};
  /** In the order of opening. Each view removes itself when it is destroyed. */
  private static readonly IGPanels = new Map<number | string, AView>();
  private static IGTreasuryInfo: Reply<ProtoDef.FBodInfoReq> | undefined;
  /** The last reply with the member list. */
  private static guildMember: readonly GFactoinMember[] = [];
  /** The server time until which recruiting is blocked. */
  static recruitCoolTime = 0;

  /** On leaving the guild, and at logout. */
  static clear(): void {
    OpeningRequests.forget(GuildData);
    GuildData.IGuildDetail = undefined;
    GuildData.IGAccuseTime = 0;
    GuildData.IGRedPointList = null;
    GuildData.IGPanelFlog = {};
    GuildData.IGTreasuryInfo = undefined;
    GuildData.guildMember = [];
    GuildData.recruitCoolTime = 0;
    for (const store of [GuildSkillData, GuildRiskData, GuildExploreData, GuildTaskData, GuildWarData]) store.clear();
  }

  // --- Membership and detail ---------------------------------------------------------------

  static hasGuild(): boolean {
    return RoleData.factionId > 0;
  }

  static checkIsMyGuild(id: number): boolean {
    return GuildData.hasGuild() && id === RoleData.factionId;
  }

  static setGuildDetail(detail: GFactionDetail | undefined): void {
    GuildData.IGuildDetail = detail;
  }

  static getGuildDetail(): GFactionDetail | undefined {
    return GuildData.IGuildDetail;
  }

  /** Does nothing before the detail has arrived. */
  static updateDetail(fields: Partial<GFactionDetail>): void {
    if (GuildData.IGuildDetail) Object.assign(GuildData.IGuildDetail, fields);
  }

  static getGuildInfo(): GFactionBase | undefined {
    return GuildData.IGuildDetail?.faction;
  }

  static updateGuildInfo({ level, missionBid, riskStatus }: Reply<ProtoDef.FactionUpdateResp>): void {
    GuildData.updateDetail({ level, missionBid, riskStatus });
  }

  /** Whether the guild has beaten the whole adventure. */
  static getGuildRiskIsPass(): boolean {
    return GuildData.IGuildDetail?.riskStatus ?? false;
  }

  static updateGuildName(name: string): void {
    const info = GuildData.getGuildInfo();
    if (info) info.factionName = name;
  }

  static updateFlag(flagId: number): void {
    const info = GuildData.getGuildInfo();
    if (info) info.flagId = flagId;
  }

  static updateNotice(notice: string): void {
    GuildData.updateDetail({ notice });
  }

  static getGuildLevel(): number {
    return GuildData.IGuildDetail?.level ?? 0;
  }

  static getCurGuildLvCfg(): Cfg<'SociatyUpCfg'> | undefined {
    return C.SociatyUpCfg[GuildData.getGuildLevel()];
  }

  static getMaxLv(): number {
    return objectLength(C.SociatyUpCfg);
  }

  static setAccuseTime(time: number): void {
    GuildData.IGAccuseTime = time;
  }

  static getAccuseTime(): number {
    return GuildData.IGAccuseTime;
  }

  static getGuildFlogPath(flagId: number): string {
    const row = C.SociatyFlagCfg[flagId];
    return row ? PathMgr.getGuildFlogIcon(row.flagIcon) : '';
  }

  // --- Members and posts -------------------------------------------------------------------

  private static findMember(rid: number): GFactoinMember | undefined {
    return GuildData.IGuildDetail?.member.find(({ role }) => role.rid === rid);
  }

  static getMyMemberInfo(): GFactoinMember | undefined {
    return GuildData.findMember(RoleData.rid);
  }

  static getPosition(): number {
    return GuildData.getMyMemberInfo()?.post ?? UNKNOWN_POST;
  }

  static getPositionName(post: number): string {
    return L.getLan(TEXT_POST_NAMES + post);
  }

  static checkPermiss(right: GuildPermiss): boolean {
    return C.SociatyPostCfg[GuildData.getPosition()]?.[right] === 1;
  }

  static updateRemoveMember(rid: number): void {
    const gone = GuildData.findMember(rid);
    GuildData.updateDetail({ member: GuildData.IGuildDetail?.member.filter(member => member !== gone) });
  }

  static updatePosition(rid: number, post: number): void {
    const member = GuildData.findMember(rid);
    if (member) member.post = post;
  }

  /** The president first; within a post, the member seen last. */
  static getMemberList(fromView: GuildHandleViewFrom, members: readonly GFactoinMember[]): MemberRow[] {
    const now = TimeUtils.getServerTime();
    return members
      .map(member => ({ fromView, member, pos: member.post, lastTime: member.lastOfflineTime || now }))
      .sort((a, b) => a.pos - b.pos || b.lastTime - a.lastTime);
  }

  static setMember(list: readonly GFactoinMember[]): void {
    GuildData.guildMember = list;
  }

  /** False for everybody while the player is alone in the guild. */
  static isMember(rid: number): boolean {
    const members = GuildData.guildMember;
    return members.length > 1 && members.some(({ role }) => role.rid === rid);
  }

  static sendOpenHandleNotify(fromView: GuildHandleViewFrom, roleInfo: GFactoinMember): void {
    R.notifyView(EEvent.GuildHandleViewOpen, { fromView, roleInfo });
  }

  static sendOpenInputTipNotify(type: GuildInputType): void {
    R.notifyView(EEvent.GuildInputTipsOpen, { type });
  }

  // --- Open views --------------------------------------------------------------------------

  static addPanel(hashCode: number | string, view: AView): void {
    GuildData.IGPanels.set(hashCode, view);
  }

  static removePanel(hashCode: number | string): void {
    GuildData.IGPanels.delete(hashCode);
  }

  /** The oldest first: a view that came to the top would ask the server again, now without a guild. */
  static removeAllPanel(): void {
    for (const view of [...GuildData.IGPanels.values()]) view.close();
  }

  /** The views that a reply refreshes while they are open, and opens otherwise, set their flag. */
  static setPanelFlog(flag: GuildPanelFlog, isOpen: boolean): void {
    GuildData.IGPanelFlog[flag] = isOpen;
  }

  static getPanelFlog(flag: GuildPanelFlog): boolean {
    return GuildData.IGPanelFlog[flag] ?? false;
  }

  // --- Treasury ----------------------------------------------------------------------------

  static setTreasuryInfo(info: Reply<ProtoDef.FBodInfoReq>): void {
    GuildData.IGTreasuryInfo = info;
  }

  static getTreasuryInfo(): Reply<ProtoDef.FBodInfoReq> | undefined {
    return GuildData.IGTreasuryInfo;
  }

  static getTreasuryBoxs(): FBodBox[] {
    return GuildData.getTreasuryInfo()?.box ?? [];
  }

  static getBuyCount(): number {
    return GuildData.getTreasuryInfo()?.buyCount ?? 0;
  }

  static updateTreasuryBox(index: number): void {
    for (const box of GuildData.getTreasuryBoxs()) if (box.index === index) box.type = GuildTreasuryType.Received;
  }

  // --- Red points --------------------------------------------------------------------------

  static setGuildRedPoint({ types }: Reply<ProtoDef.FactionRedPointReq>): void {
    GuildData.IGRedPointList = types;
  }

  static updateRedPoint({ type, status }: Reply<ProtoDef.PushFRedPointResp>): void {
    GuildData.IGRedPointList ??= [];
    const list = GuildData.IGRedPointList;
    const at = list.indexOf(type);
    if (at >= 0 && status === GuildRedStatus.Withdraw) list.splice(at, 1);
    else if (at < 0 && status === GuildRedStatus.Show) list.push(type);
  }

  /** Puts out the donation's red point for today. */
  static markDonateSeen(): void {
    LocalData.setData(DONATE_MARK_KEY, donateMark());
  }

  static getRedPointByType(type: Red): boolean {
    const list = GuildData.IGRedPointList;
    if (!list) return false;
    switch (type) {
      case Red.GUILD_MAIN_ICON:
        return (SERVER_RED_POINTS as Red[]).filter(hasButton).some(GuildData.getRedPointByType);
      case Red.GUILD_BATTLE:
        return WAR_RED_POINTS.some(one => list.includes(one));
      case Red.GUILD_DONATE:
        return list.includes(type) && LocalData.getData(DONATE_MARK_KEY) !== donateMark();
      case Red.GUILD_BOD_BOX:
        return list.includes(type) || isTreasuryUnseen();
      default:
        return list.includes(type);
    }
  }
}

/** A build without payments has no treasury button, so nobody could put its red point out. */
const hasButton = (type: Red): boolean => type !== Red.GUILD_BOD_BOX || GameConst.isPay();

/** Also for a player without a guild, who can join one. */
const isTreasuryUnseen = (): boolean =>
  GameConst.isPay() && FuncUtils.FuncOpen(EFuncType.Guild) && !LocalSaveData.getDayLimit(EFuncType.GuildTreasure);
