import { GameConst } from '#client/GameConst';
import { ports } from '#core/ports';
import { fresh } from '#core/utils/fresh';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Reply } from '#formats/messages';
import type { MsgFrame, MsgLimitHead, PropertyPro } from '#formats/messages/role';

/** The role record sent at login. */
export type RoleInfo = Reply<ProtoDef.onRoleInfo>;

const COUNTED: ReadonlySet<number> = new Set([
  RoleAttrEnum.Gold,
  RoleAttrEnum.Diamond,
  RoleAttrEnum.Exp,
  RoleAttrEnum.Vip,
]);

/** The player's record: written by the server's messages, read everywhere. */
export class RoleData {
  /** 0 before the login. */
  static rid = 0;
  static nick = '';
  static level = 0;
  /** As of the login or the last level; what is shown is the owned amount of experience. */
  static exp = 0;
  static vipLv = 0;
  static vipExp = 0;
  /** 0 without a guild. */
  static factionId = 0;
  static factionName = '';
  static power = 0;
  /** The code of the invitation the player is bound to. */
  static inviteCode = '';
  static showModelId = 0;
  static openDay = 0;
  /** The first rename is still free. */
  static isFirstName = false;
  /** Chosen for display; may be a limited one, which `defaultHead` replaces when it has run out. */
  static head = 0;
  static defaultHead = 0;
  static msgLimitHead?: MsgLimitHead;
  /** A frame granted for a time. */
  static headFrame = 0;
  static headFrameTime = 0;
  static defaultFrame = 0;
  static showFrame = 0;
  static msgFrame?: MsgFrame;
  static largeGuide: number[] = [];
  /** Seconds online that an activity counted up to this login. */
  static onlineTime = 0;
  static recVipExp = false;
  static propDict: Record<number, number> = {};
  static isNewRole = false;
  static curLoginTime = 0;

  static readonly clear = fresh(RoleData);

  static init(info: RoleInfo): void {
    RoleData.rid = info.rid;
    RoleData.nick = info.nick;
    RoleData.level = info.level;
    RoleData.exp = info.exp;
    RoleData.vipLv = info.vipLevel;
    RoleData.vipExp = info.vipExp;
    RoleData.factionId = info.factionId;
    RoleData.factionName = info.factionName;
    RoleData.power = info.power;
    RoleData.inviteCode = info.inviteCode;
    RoleData.showModelId = info.showModelId ?? 0;
    RoleData.openDay = info.serverOpenDay;
    RoleData.isFirstName = info.firstRename;
    RoleData.head = info.showHead;
    RoleData.defaultHead = info.defaultHead;
    RoleData.msgLimitHead = info.msgLimitHead;
    RoleData.headFrame = info.headFrame ?? 0;
    RoleData.headFrameTime = info.headFrameTime ?? 0;
    RoleData.defaultFrame = info.defaultFrame;
    RoleData.showFrame = info.showFrame;
    RoleData.msgFrame = info.msgFrame;
    RoleData.largeGuide = info.largeGuide;
    RoleData.onlineTime = info.actOnLineTime;
    RoleData.recVipExp = info.recVipExp;
    RoleData.parseProp(info.pro);
  }

  /** Amounts are totals: they replace, and kinds that are not named keep theirs. */
  static parseProp(list: readonly PropertyPro[]): void {
    for (const { id, num } of list) RoleData.propDict[id] = num;
  }
  static onPropertyUpdate(list: readonly PropertyPro[]): void {
    RoleData.parseProp(list);
  }

  /** What the player owns of gold, diamonds, experience or VIP experience; 0 for any other kind. */
  static getProperty(kind: number): number {
    return COUNTED.has(kind) ? (RoleData.propDict[kind] ?? 0) : 0;
  }

  static updatePower(power: number): void {
    RoleData.power = power;
  }
  static updateHeadFrame(frame: number, until: number): void {
    RoleData.headFrame = frame;
    RoleData.headFrameTime = until;
  }

  static checkIsMy(rid: number | string): boolean {
    return Number(rid) === RoleData.rid;
  }

  static getReport() {
    return {
      server_id: GameConst.serverId,
      server_name: GameConst.serverName,
      factionId: RoleData.factionId,
      factionName: RoleData.factionName,
      nick: RoleData.nick,
      rid: RoleData.rid,
      level: RoleData.level,
      power: RoleData.power,
      vipLv: RoleData.vipLv,
      diamond: RoleData.getProperty(RoleAttrEnum.Diamond),
    };
  }

  static initCurLoginTime(): void {
    RoleData.curLoginTime = TimeUtils.getServerTime();
  }

  /** At midnight: the server is open one more day. */
  static clientAddOpenDay(): void {
    const dayOf = (time: number) => new Date(time * 1000).getDate();
    if (dayOf(RoleData.curLoginTime) !== dayOf(TimeUtils.getServerTime())) RoleData.openDay++;
  }

  static get showHeadFrame(): boolean {
    const { headFrame, headFrameTime } = RoleData;
    return headFrame !== 0 && headFrameTime !== 0 && headFrameTime > TimeUtils.getServerTime();
  }
}

ports.role = RoleData;
