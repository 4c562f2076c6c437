import { C } from '#app/config/C';
import { ConfigUtils } from '#app/config/ConfigUtils';
import { ChatModel } from '#app/model/ChatModel';
import { R } from '#core/R';
import { fresh } from '#core/utils/fresh';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ChatType } from '#enums/chat';
import { GCFGType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import type { GChatMsg, GChatRole } from '#formats/messages/chat';
import { RoleData } from './RoleData';

export interface ChatMsg extends GChatMsg {
  /** Shown in place of `chatData` where there is little room. */
  chatData2?: string;
}

export interface ChatLine {
  msg: ChatMsg;
  type: ChatType;
  subtype?: number;
  /** In seconds. */
  time: number;
  /** The system speaks through a channel. */
  isNotice?: boolean;
}

/** Who was mentioned: newest first, one line of each speaker. */
interface Mentions {
  time: number;
  msg: ChatLine[];
}

/** Seconds between two messages, by the player's level. */
const COOL_DOWNS: Partial<Record<ChatType, number>> = {
  [ChatType.Server]: 183013,
  [ChatType.World]: 183014,
  [ChatType.Faction]: 183015,
  [ChatType.Friend]: 183016,
};
/** Kinds of templates by which others look for players, and the player's setting that mutes them. */
const RECRUITING: Record<number, number> = { 90: 1, 2: 2, 17: 3, 18: 4 };

/** What was said since the login, and what of it the player has not seen. */
export class ChatData {
  /** Lines by channel and by the part of it, oldest first. */
  private static logs: Record<string, ChatLine[]> = {};
  /** Parts of channels with something new. */
  private static GroupNewMsg: Partial<Record<ChatType, Record<number, true>>> = {};
  static spMsg: Partial<Record<ChatType, Mentions>> = {};
  private static sendCD: Partial<Record<ChatType, number>> = {};
  /** Muted kinds of recruitment are 1. */
  static chatRed: Record<number, number> = {};

  /** With whom the player talks alone. */
  static chatFriend: GChatRole[] | null = null;
  /** What they wrote unseen, by player. */
  static friendNewMsgMap: Record<number, { num: number; time: number; rid: number }> = {};

  /** Where the strip of the main screen speaks. */
  static ChatCompChannel = ChatType.World;
  /** When a link in a line was tapped last, in milliseconds. */
  static lastLickClickTIme = 0;
  /** A link was tapped: the strip must not open the chat as well. */
  static isForceHideChatView = false;
  /** The player put the floating button where it is. */
  static isIconMoved = false;

  static readonly clear = fresh(ChatData);

  // --- Lines -------------------------------------------------------------------------------

  static get MaxChatNum(): number {
    return ConfigUtils.getGlobalInt(183023) ?? 0;
  }

  private static logOf(type: ChatType, subtype = 0): ChatLine[] {
    const key = `${type} ${subtype}`;
    ChatData.logs[key] ??= [];
    return ChatData.logs[key];
  }

  /** Keeps a line, and gives back the one that had to go. */
  private static keep(line: ChatLine): ChatLine | undefined {
    const log = ChatData.logOf(line.type, line.subtype);
    const old = log.length >= ChatData.MaxChatNum ? log.shift() : undefined;
    log.push(line);
    return old;
  }

  /** Lines of the past. */
  static addChatLog(lines: readonly ChatLine[]): void {
    for (const line of lines) ChatData.keep(line);
  }

  /** A line that was just said. */
  static addChatData(line: ChatLine): void {
    const gone = ChatData.keep(line);
    if (gone && gone.type !== ChatType.System) ChatData.removeSpMsg(gone);
    const { role } = line.msg;
    if ((role && RoleData.checkIsMy(role.rid)) || ChatData.checkRed(line)) return;
    const type: ChatType = Number(line.type);
    ChatData.GroupNewMsg[type] = { ...ChatData.GroupNewMsg[type], [Number(line.subtype ?? 0)]: true };
    ChatData.updateChatIconRed();
  }

  /** What concerns everybody and the guild, oldest first. */
  static get allData(): ChatLine[] {
    const { World, Faction, System } = ChatType;
    const lines = [
      ChatData.logOf(World),
      ChatData.logOf(Faction),
      ChatData.logOf(Faction, 1),
      ChatData.logOf(System),
    ].flat();
    return lines.sort((a, b) => a.time - b.time);
  }

  /** Whether the line looks for players in a way that the player has muted. */
  static checkRed({ msg }: ChatLine): boolean {
    const kind = RECRUITING[C.MessageCfg[msg.templateId ?? 0]?.type ?? 0];
    return ChatData.chatRed[kind] === 1;
  }

  // --- What is new -------------------------------------------------------------------------

  static clearGroupNewMsg(...types: ChatType[]): void {
    for (const type of types) delete ChatData.GroupNewMsg[type];
    ChatData.updateChatIconRed();
  }

  /** Tells the floating button and the strip whether anything is new. */
  static updateChatIconRed(): void {
    const mark = R.app.topLayer?.childNamed('chatBtn')?.childNamed('cRed');
    if (!mark) return;
    const { friendNewMsgMap, GroupNewMsg } = ChatData;
    mark.visible = Object.keys({ ...friendNewMsgMap, ...GroupNewMsg }).length > 0;
    R.notifyView(EEvent.chat_redUpdate, mark.visible);
  }

  // --- Mentions ----------------------------------------------------------------------------

  static addSpMsg(line: ChatLine): void {
    const type: ChatType = Number(line.type);
    const others = ChatData.spMsg[type]?.msg ?? [];
    const msg = [line, ...others.filter(other => other.msg.role?.rid !== line.msg.role?.rid)];
    ChatData.spMsg[type] = { time: line.time, msg };
  }

  static removeSpMsg(line: ChatLine): void {
    const mentions = ChatData.spMsg[line.type];
    if (!mentions) return;
    mentions.msg = mentions.msg.filter(other => other.time !== line.time || other.msg.role?.rid !== line.msg.role?.rid);
    if (!mentions.msg.length) delete ChatData.spMsg[line.type];
    R.notifyView(EEvent.chat_removeSpTips, line);
    R.notifyView(EEvent.chat_UpdateSpMsg);
  }

  /** The player has seen them. */
  static clearSpMsgTips(...types: ChatType[]): void {
    const seen = types.filter(type => ChatData.spMsg[type]);
    for (const type of seen) {
      delete ChatData.spMsg[type];
      ChatModel.getChatRemind(type, true);
    }
    if (seen.length) R.notifyView(EEvent.chat_UpdateSpMsg);
  }

  /** The channel of the newest mention. */
  static get mentionedIn(): ChatType | null {
    const [newest] = Object.entries(ChatData.spMsg).sort(([, a], [, b]) => b.time - a.time);
    return newest ? Number(newest[0]) : null;
  }

  // --- Rests -------------------------------------------------------------------------------

  /** The player has spoken, and rests before the next word. */
  static setCD(type: ChatType): void {
    const rests = Object.entries(ConfigUtils.getGlobalCfg(COOL_DOWNS[type] ?? 0, GCFGType.MAP) ?? {});
    if (!rests.length) return;
    const [, seconds] = rests.findLast(([level]) => RoleData.level >= Number(level)) ?? rests[0];
    ChatData.sendCD[type] = TimeUtils.getServerTime() + seconds;
  }

  /** Seconds until the player may speak again. */
  static getCD(type: ChatType): number {
    return Math.max(0, (ChatData.sendCD[type] ?? 0) - TimeUtils.getServerTime());
  }
}
