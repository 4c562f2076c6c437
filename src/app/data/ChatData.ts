import { MsgTips } from '#app/components/pop/MsgTips';
import { FuncUtils } from '#app/utils/FuncUtils';
import { objectLength } from '#app/utils/records';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { setting, settingMap } from '#core/config/setting';
import { OpeningRequests } from '#core/net/OpeningRequests';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { fresh } from '#core/utils/fresh';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers } from '#engine';
import { ChatTemplateType, ChatType, QuestionType, RecruitKind } from '#enums/chat';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { JumpType } from '#enums/JumpType';
import type { ProtoDef } from '#enums/ProtoDef';
import { Setting } from '#enums/settings';
import type { Reply } from '#formats/messages';
import type { GAnswer, GChatMsg, GChatRole, GRedDotSetUp } from '#formats/messages/chat';
import { RoleData } from './RoleData';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.chat_redUpdate]: boolean;
    [EEvent.chat_removeSpTips]: ChatLine;
    [EEvent.chat_UpdateSelFriend]: ChatPartner;
    [EEvent.chat_ChatFriendUpate]: ChatPartner | undefined;
    [EEvent.chat_ChatUpdate]: ChatLine;
    /** The sub-channel of the team. */
    [EEvent.chat_exitTeam]: number;
  }
}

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
  /** A system message in a channel. */
  isNotice?: boolean;
}

/** A player to chat with in private. */
export interface ChatPartner extends Pick<GChatRole, 'rid' | 'nick' | 'level' | 'head'> {
  /** Of the last activity, in seconds. */
  time?: number;
  /** 1 while there are new lines. */
  readed?: number;
}

export type QuizResult = Required<Reply<ProtoDef.onChatAnswerRew>>;

/** The lines of a channel that mention the player: newest first, one of each sender. */
interface Mentions {
  time: number;
  msg: ChatLine[];
}

/** Seconds between two messages, by the player's level. */
const COOL_DOWNS: Partial<Record<ChatType, number>> = {
  [ChatType.Server]: Setting.ServerChatPause,
  [ChatType.World]: Setting.WorldChatPause,
  [ChatType.Faction]: Setting.GuildChatPause,
  [ChatType.Friend]: Setting.PrivateChatPause,
};
const RECRUIT_KINDS: Partial<Record<number, RecruitKind>> = {
  [ChatTemplateType.GuildRecruit]: RecruitKind.Guild,
  [ChatTemplateType.TeamCopy]: RecruitKind.Dungeon,
  [ChatTemplateType.MineTeam]: RecruitKind.Mine,
  [ChatTemplateType.JJCTeam]: RecruitKind.Arena,
};
const TEXT_PARTNERS_FULL = 1830014;
/** By the number of accepted answers, from one. */
const TEXTS_RIGHT_ANSWER = [1910016, 1910017, 1910018];

/** The `ChatTemplateType` of a message; 0 for typed text. */
export const templateKindOf = ({ templateId }: GChatMsg): number => C.MessageCfg[templateId ?? 0]?.type ?? 0;

/** The coupon that a line gives away, or says to be taken, from its segment "9__prop_code_expiry_giver". */
export function couponOf({ templateFiters = [] }: GChatMsg): { code: number; expiry: number } {
  const segment = templateFiters.find(each => each.startsWith(`${JumpType.SendCoupon}_`)) ?? '';
  const [, , , code, expiry] = segment.split('_').map(field => Number.parseInt(field, 10));
  return { code, expiry };
}

/** A share of luck, or the thanks for one: such a line shows when it is said, and is left out of fetched logs. */
export const isLuckLine = (msg: GChatMsg): boolean =>
  [ChatTemplateType.OGift, ChatTemplateType.OHeart].includes(templateKindOf(msg));

/** Whether two records stand for one message: a mention and its line arrive separately. */
export const isSameMessage = (a: ChatLine, b: ChatLine): boolean =>
  a.time === b.time && a.msg.role?.rid === b.msg.role?.rid;

const isKnown = (log: readonly ChatLine[], line: ChatLine): boolean =>
  log.some(other => isSameMessage(other, line) && other.msg.chatData === line.msg.chatData);

/** The chat's lines, partners, unread marks and quiz since the login. */
export class ChatData {
  /** Lines by channel and sub-channel, oldest first. */
  private static logs: Record<string, ChatLine[]> = {};
  /** The sub-channels with unread lines. */
  private static GroupNewMsg: Partial<Record<ChatType, Record<number, true>>> = {};
  static spMsg: Partial<Record<ChatType, Mentions>> = {};
  private static sendCD: Partial<Record<ChatType, number>> = {};
  /** 1 for each muted `RecruitKind`. */
  static chatRed: Record<number, number> = {};
  /** Messages that would give away the outcome of the player's running battle. */
  static laterCData: Reply<ProtoDef.onChatGroup>[] = [];
  /** The codes of the gifts that are known to be taken. */
  static gotProp: number[] = [];

  /** Private partners; null until there was one. */
  static chatFriend: ChatPartner[] | null = null;
  private static friendLog: Record<number, ChatLine[]> = {};
  /** The luck lines since the login, by partner. No fetched log brings them back. */
  private static luckLines: Record<number, ChatLine[]> = {};
  /** Unread private lines, by partner. */
  static friendNewMsgMap: Record<number, { num: number; time: number; rid: number }> = {};
  /** The partners that the server listed at the login. */
  static chatOfflineRids: number[] = [];
  /** Their list has come since the login. */
  static isPartnerListKnown = false;

  /** The channel to which the main screen's strip sends. */
  static ChatCompChannel = ChatType.World;
  /** When a link in a line was last followed, in milliseconds. */
  private static lastLickClickTIme = 0;
  /** A link was tapped: the strip must not open the chat as well. */
  static isForceHideChatView = false;
  /** The player has dragged the floating button. */
  static isIconMoved = false;

  private static quizStart = 0;
  /** The question whose right answer has not been shown yet. */
  static topicId = 0;
  static answerData: GAnswer | null = null;
  /** True while the chat window shows the world channel. */
  static canShowAnswer = false;
  static answerRed = false;
  /** The result that waits for its pop-up. */
  static answerRew: QuizResult | null = null;

  private static readonly resetFields = fresh(ChatData);

  static clear(): void {
    timers.clearAll(ChatData);
    ChatData.resetFields();
  }

  // --- Lines -------------------------------------------------------------------------------

  static get MaxChatNum(): number {
    return setting(Setting.KeptLines);
  }

  static logOf(type: ChatType, subtype = 0): ChatLine[] {
    const key = `${type} ${subtype}`;
    ChatData.logs[key] ??= [];
    return ChatData.logs[key];
  }

  static clearData(type: ChatType): void {
    if (type === ChatType.Server) ChatData.logOf(type).length = 0;
  }

  /** After leaving a guild or a team, also for another one. */
  static forgetGroup(type: ChatType.Faction | ChatType.Team, subtype = 0): void {
    ChatData.logOf(type, subtype).length = 0;
    ChatData.clearSubNewMsg(type, subtype);
    ChatData.clearSpMsgTips(type);
    if (type === ChatType.Faction) R.notifyView(EEvent.chat_exitGuild);
    else R.notifyView(EEvent.chat_exitTeam, subtype);
  }

  /** Stores a line, and returns the one that it pushed out. */
  private static keep(line: ChatLine): ChatLine | undefined {
    const log = ChatData.logOf(line.type, line.subtype);
    const old = log.length >= ChatData.MaxChatNum ? log.shift() : undefined;
    log.push(line);
    return old;
  }

  /** A channel's lines from the server's log. They count as read. Some may be known: said since the login. */
  static addChatLog(lines: readonly ChatLine[]): void {
    if (!lines.length) return;
    const log = ChatData.logOf(lines[0].type, lines[0].subtype);
    for (const line of lines.filter(line => !isKnown(log, line))) ChatData.keep(line);
    log.sort((a, b) => a.time - b.time);
  }

  /** Adds a new line. */
  static addChatData(line: ChatLine): void {
    const gone = ChatData.keep(line);
    if (gone && gone.type !== ChatType.System) ChatData.removeSpMsg(gone);
    const { role } = line.msg;
    if ((role && RoleData.checkIsMy(role.rid)) || ChatData.checkRed(line)) return;
    ChatData.markNewMsg(line.type, line.subtype);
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

  /** Echoes a scrolling notice into the world channel. */
  static addNotice(chatData: string): void {
    const time = TimeUtils.getServerTime();
    const line = { msg: { chatData, time }, type: ChatType.World, time, isNotice: true };
    ChatData.addChatData(line);
    R.notifyView(EEvent.chat_ChatUpdate, line);
  }

  /** False while the last followed link, of any line, is at most `pauseMs` old. */
  static admitLinkTap(pauseMs: number): boolean {
    const now = TimeUtils.getServerTimeMill();
    if (now - ChatData.lastLickClickTIme <= pauseMs) return false;
    ChatData.lastLickClickTIme = now;
    return true;
  }

  /** A gift with the expiry 0 never expires; one without a readable expiry has. */
  static isGiftExpired(overTime: number | undefined): boolean {
    return overTime !== 0 && !((overTime ?? 0) > TimeUtils.getServerTime());
  }

  // --- Unread marks ------------------------------------------------------------------------

  static setChatRed(setups: readonly GRedDotSetUp[]): void {
    for (const { type, open } of setups) ChatData.chatRed[type] = open;
  }

  /** Whether the line is a recruitment of a muted kind. */
  static checkRed({ msg }: ChatLine): boolean {
    return ChatData.chatRed[RECRUIT_KINDS[templateKindOf(msg)] ?? 0] === 1;
  }

  static markNewMsg(type: ChatType, subtype = 0): void {
    ChatData.GroupNewMsg[type as ChatType] = { ...ChatData.GroupNewMsg[type], [subtype]: true };
    ChatData.updateChatIconRed();
  }

  static getChannelRed(type: ChatType): boolean {
    if (type === ChatType.Friend) return objectLength(ChatData.friendNewMsgMap) > 0;
    return ChatData.GroupNewMsg[type] !== undefined;
  }

  static getSubChannelRed(type: ChatType, subtype: number): boolean {
    return ChatData.GroupNewMsg[type]?.[subtype] === true;
  }

  static clearSubNewMsg(type: ChatType, subtype: number): void {
    const marks = ChatData.GroupNewMsg[type] ?? {};
    delete marks[subtype];
    if (!objectLength(marks)) delete ChatData.GroupNewMsg[type];
    ChatData.updateChatIconRed();
  }

  static clearGroupNewMsg(...types: ChatType[]): void {
    for (const type of types) delete ChatData.GroupNewMsg[type];
    ChatData.updateChatIconRed();
  }

  /** Updates the unread mark of the floating button and the strip. */
  static updateChatIconRed(): void {
    const mark = R.app.topLayer?.childNamed('chatBtn')?.childNamed('cRed');
    if (!mark) return;
    const { friendNewMsgMap, GroupNewMsg } = ChatData;
    mark.visible = ChatData.answerRed || objectLength({ ...friendNewMsgMap, ...GroupNewMsg }) > 0;
    R.notifyView(EEvent.chat_redUpdate, mark.visible);
  }

  // --- Mentions ----------------------------------------------------------------------------

  static addSpMsg(line: ChatLine): void {
    const type: ChatType = line.type;
    const others = ChatData.spMsg[type]?.msg ?? [];
    const msg = [line, ...others.filter(other => other.msg.role?.rid !== line.msg.role?.rid)];
    ChatData.spMsg[type] = { time: line.time, msg };
  }

  static removeSpMsg(line: ChatLine): void {
    const mentions = ChatData.spMsg[line.type];
    if (!mentions) return;
    mentions.msg = mentions.msg.filter(other => !isSameMessage(other, line));
    if (!mentions.msg.length) delete ChatData.spMsg[line.type];
    R.notifyView(EEvent.chat_removeSpTips, line);
    R.notifyView(EEvent.chat_UpdateSpMsg);
  }

  /** Marks the mentions as read. */
  static clearSpMsgTips(...types: ChatType[]): void {
    const seen = types.filter(type => ChatData.spMsg[type]);
    for (const type of seen) {
      delete ChatData.spMsg[type];
      OpeningRequests.sendOnce(() => ports.requests.deleteMentions(type));
    }
    if (seen.length) R.notifyView(EEvent.chat_UpdateSpMsg);
  }

  /** The channel of the newest mention. */
  static get mentionedIn(): ChatType | null {
    const [newest] = Object.entries(ChatData.spMsg).sort(([, a], [, b]) => b.time - a.time);
    return newest ? Number(newest[0]) : null;
  }

  // --- Cool-downs --------------------------------------------------------------------------

  /** Starts a channel's cool-down. */
  static setCD(type: ChatType): void {
    const rests = Object.entries(settingMap(COOL_DOWNS[type] ?? 0));
    if (!rests.length) return;
    const [, seconds] = rests.findLast(([level]) => RoleData.level >= Number(level)) ?? rests[0];
    ChatData.sendCD[type] = TimeUtils.getServerTime() + seconds;
  }

  static endCD(type: ChatType): void {
    delete ChatData.sendCD[type];
  }

  /** Seconds until the player may speak again. */
  static getCD(type: ChatType): number {
    return Math.max(0, (ChatData.sendCD[type] ?? 0) - TimeUtils.getServerTime());
  }

  // --- Private chat ------------------------------------------------------------------------

  /** Adds a partner if both have the level. `opens` is for the player's own choice: it shows the conversation. */
  static addChatFriendByData(partner: ChatPartner, opens = true): void {
    if (!FuncUtils.checkChatPrivateOpen(partner.level, true)) return;
    const isFull = (ChatData.chatFriend?.length ?? 0) >= setting(Setting.PrivatePartners);
    if (opens && isFull && !ChatData.chatFriendExist(partner.rid)) {
      MsgTips.tipsError2Tag(TEXT_PARTNERS_FULL);
      return;
    }
    ChatData.addChatFriend(partner, opens);
    if (opens) R.notifyView(EEvent.chat_OpenChatView, { friendId: partner.rid });
  }

  private static addChatFriend(partner: ChatPartner, isChosen: boolean): void {
    ChatData.chatFriend ??= [];
    if (RoleData.checkIsMy(partner.rid)) return;
    if (ChatData.chatFriendExist(partner.rid)) {
      R.notifyView(EEvent.chat_UpdateSelFriend, partner);
      return;
    }
    partner.time = Math.max(TimeUtils.getServerTime(), partner.time ?? 0);
    partner.readed = ChatData.checkOffline(partner.rid) ? 1 : 0;
    ChatData.chatFriend.push(partner);
    R.notifyView(EEvent.chat_ChatFriendUpate, isChosen ? partner : undefined);
  }

  /** Whether the server listed the partner at the login. */
  static checkOffline(rid: number): boolean {
    return ChatData.chatOfflineRids.includes(rid);
  }

  static getChatFriend(rid: number): ChatPartner | undefined {
    return ChatData.chatFriend?.find(partner => partner.rid === rid);
  }

  static chatFriendExist(rid: number): boolean {
    return ChatData.getChatFriend(rid) !== undefined;
  }

  static removeChatFriend(rid: number): void {
    ChatData.chatFriend = ChatData.chatFriend?.filter(partner => partner.rid !== rid) ?? null;
    ChatData.clearFriendNewMsg(rid);
  }

  static addFriendMsg(rid: number, line: ChatLine): void {
    const partner = ChatData.getChatFriend(rid);
    if (partner) Object.assign(partner, { time: line.time, readed: 1 });
    if (!RoleData.checkIsMy(line.msg.role?.rid ?? 0)) ChatData.markFriendMsg(rid, line);
    if (isLuckLine(line.msg)) ChatData.luckLines[rid] = [...(ChatData.luckLines[rid] ?? []), line];
    // A log that has to be fetched will have this line in it.
    ChatData.getFriendLog(rid).push(line);
  }

  /** By the player, or by somebody whom a chat line names. */
  static setGiftTaken(code: number): void {
    if (!code || ChatData.gotProp.includes(code)) return;
    ChatData.gotProp.push(code);
    R.notifyView(EEvent.chat_updateSendProp, code);
  }

  private static markFriendMsg(rid: number, line: ChatLine): void {
    const { num = 0, time = 0 } = ChatData.friendNewMsgMap[rid] ?? {};
    ChatData.friendNewMsgMap[rid] = { num: num + 1, time: Math.max(time, line.time), rid };
    ChatData.updateChatIconRed();
    R.notifyView(EEvent.chat_updateFriendMsg);
  }

  /** Requests a log again: lines may have come while the connection was down. */
  static checkFriendLog(rid: number): void {
    ChatData.friendLog[rid] ??= [];
    ports.requests.chatLog(rid);
  }

  /** Requests a log that is not held, and returns an empty one meanwhile. */
  static getFriendLog(rid: number): ChatLine[] {
    if (!ChatData.friendLog[rid]) ports.requests.chatLog(rid);
    return ChatData.friendLog[rid] ?? [];
  }

  /** Marks what the partner has said since the login and the held log lacks, unless it is marked already. */
  static initFriendLogs(rid: number, lines: ChatLine[]): void {
    const held = ChatData.friendLog[rid];
    const since = Math.max(RoleData.curLoginTime, (ChatData.friendNewMsgMap[rid]?.time ?? 0) + 1);
    const isMissed = (line: ChatLine) =>
      !RoleData.checkIsMy(line.msg.role?.rid ?? 0) && line.time >= since && !isKnown(held, line);
    if (held) for (const line of lines.filter(isMissed)) ChatData.markFriendMsg(rid, line);
    ChatData.friendLog[rid] = [...lines, ...(ChatData.luckLines[rid] ?? [])].sort((a, b) => a.time - b.time);
    R.notifyView(EEvent.chat_updateFriendMsg);
  }

  static clearFriendNewMsg(rid: number): void {
    delete ChatData.friendNewMsgMap[rid];
    const partner = ChatData.getChatFriend(rid);
    if (partner) partner.readed = 0;
    ChatData.updateChatIconRed();
    R.notifyView(EEvent.chat_updateFriendMsg);
  }

  // --- Quiz --------------------------------------------------------------------------------

  /** The announced start in seconds, or 0. Setting it lights the red point now, and again at the start. */
  static get answerSTime(): number {
    return ChatData.quizStart;
  }
  static set answerSTime(time: number) {
    ChatData.quizStart = time;
    const seconds = ChatData.getRemainSecond();
    if (seconds < 0) return;
    ChatData.onAnswerRed();
    timers.once(seconds * 1000, ChatData, ChatData.onAnswerRed);
  }

  /** Seconds until the quiz starts; -1 when none is announced. */
  static getRemainSecond(): number {
    return ChatData.quizStart ? ChatData.quizStart - TimeUtils.getServerTime() : -1;
  }

  static onAnswerRed(): void {
    if (!FuncUtils.FuncOpen(EFuncType.ServerAnswer)) return;
    ChatData.answerRed = true;
    ChatData.updateChatIconRed();
    R.notifyView(EEvent.chat_updateAnswerRed);
  }

  static checkAnswerRed(): void {
    if (ChatData.getRemainSecond() > 0) ChatData.onAnswerRed();
  }

  static clearAnswerRed(): void {
    ChatData.answerRed = false;
    ChatData.updateChatIconRed();
    R.notifyView(EEvent.chat_updateAnswerRed);
  }

  /** Takes the question that has just begun. */
  static setAnswerData(answer: GAnswer): void {
    ChatData.topicId = answer.id;
    ChatData.answerData = answer;
  }

  static clearAnswer(): void {
    ChatData.answerData = null;
  }

  /** Shows the answer of the question that has just ended, once, and only to a player who looks at the quiz. */
  static showRightAnswer(): void {
    const question = C.LimAnsCfg[ChatData.topicId];
    if (!ChatData.canShowAnswer || !question) return;
    ChatData.topicId = 0;
    const { type, answer1, answer2, answer3, realAnswer } = question;
    const answers = type === QuestionType.Written ? [answer1, answer2, answer3].filter(Boolean) : [realAnswer];
    if (answers.length) MsgTips.tipsInfo(L.getLanFM(TEXTS_RIGHT_ANSWER[answers.length - 1], ...answers));
  }
}
