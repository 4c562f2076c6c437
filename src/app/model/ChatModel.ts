import type { ChatMsg } from '#app/data/ChatData';
import { ChatData, type ChatLine, couponOf, isLuckLine, templateKindOf } from '#app/data/ChatData';
import { FriendData } from '#app/data/FriendData';
import { GuildData } from '#app/data/GuildData';
import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import { ChatTemplateUtils } from '#app/utils/ChatTemplateUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import { AModel } from '#core/base/Model';
import { alog } from '#core/common/log';
import { C } from '#core/config/C';
import { setting } from '#core/config/setting';
import { OpeningRequests } from '#core/net/OpeningRequests';
import { type MessageCallback, ServiceBuilder } from '#core/net/ServiceBuilder';
import type { Observing } from '#core/observer/Observer';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { nextId } from '#engine';
import { ChatTemplateType, ChatType, GuildChannel, TeamChannel } from '#enums/chat';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { Setting } from '#enums/settings';
import { PanelType } from '#enums/view';
import type { Reply } from '#formats/messages';
import type { GChatMsg, GRedDotSetUp } from '#formats/messages/chat';
import { NoticeModel } from './NoticeModel';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.chat_UpdateSerLog]: ChatLine[];
    [EEvent.chat_FriendMsgUpdate]: { talkId: Reply<ProtoDef.onChatPrivate>['talkId']; msg: ChatLine };
    [EEvent.chat_FriendLogUpdate]: Reply<ProtoDef.onChatPrivateLog>;
    [EEvent.chat_topicUpdate]: Reply<ProtoDef.onOnlineTitleUpdate>['answer'];
    [EEvent.chat_ansInfoUpdate]: Reply<ProtoDef.onAnswerUpdate>;
    [EEvent.chat_teamMsg]: ChatMsg;
  }
}

type GroupMessage = Reply<ProtoDef.onChatGroup>;

/** The settings that say how many lines of a channel's log are kept. */
const LOG_LENGTHS: Partial<Record<number, number>> = {
  [ChatType.System]: Setting.KeptSystemLines,
  [ChatType.World]: Setting.KeptWorldLines,
  [ChatType.Faction]: Setting.KeptGuildLines,
};

/** Each team's sub-channel, with the function that it needs. */
export const TEAM_CHANNELS = [
  [TeamChannel.Dungeon, EFuncType.EMengDiGong],
  [TeamChannel.Mine, EFuncType.TeamMine],
  [TeamChannel.Arena, EFuncType.JJC_TEAM],
] as const;

const { BattleNews1, BattleNews2, GetCoupon1, GetCoupon2, OnLineAnswer } = ChatTemplateType;
const LINK_TAGS = /<clk=[^>]*>|<\/clk>/g;

/** The server's switch for mentions of the player. */
enum Mentions {
  Allowed = 0,
  Blocked = 1,
}

/** The chat's requests and pushes: channels, private chat, mentions and the quiz. */
export class ChatModel extends AModel {
  static readonly hashCode = nextId();

  static register(): void {
    ChatModel.addProto(
      ProtoDef.onChatGroup,
      ProtoDef.onChatGroupLog,
      ProtoDef.onChatServerRed,
      ProtoDef.onChatSetRed,
      ProtoDef.onChatPrivate,
      ProtoDef.onChatPrivateLog,
      ProtoDef.onGetPrivateRids,
      ProtoDef.onChatRemind,
      ProtoDef.onGetChatRemind,
      ProtoDef.onChatUpRemind,
      ProtoDef.onAnswerNotice,
      ProtoDef.onOnlineTitleUpdate,
      ProtoDef.onAnswerUpdate,
      ProtoDef.onAnswerOver,
      ProtoDef.onChatAnswerRew,
    );
    ChatModel.addProtoWithoutHandler(ProtoDef.onChatServerIn, ProtoDef.onGetPlayerInfo);
    ChatModel.addGuard(ProtoDef.onGetPlayerInfo);
    ChatModel.addGuard(ProtoDef.onChatUpRemind, { repeats: true });
    ChatModel.addGuard(ProtoDef.onChatSetRed, { repeats: true });
    // Each line is answered by the line itself, and an operator's command by 100003.
    const isOwnReply = ({ chatMsg }: { chatMsg?: GChatMsg }) => !chatMsg || RoleData.checkIsMy(chatMsg.role?.rid ?? 0);
    const reply = [ProtoDef.onChatGroup, ProtoDef.onGMSuccessResp_100003];
    ChatModel.addGuard(ProtoDef.onChatGroup, { repeats: true, reply, isOwnReply });
    ChatModel.addGuard(ProtoDef.onChatPrivate, { repeats: true, isOwnReply });
    ServiceBuilder.registerProxy(ProtoDef.onTryLine, ChatModel.onReconnect, ChatModel);
  }

  /** Makes the line that screens show, or null for a message that is not meant for the player. */
  static parseMsg({ type, chatMsg, subtype: named }: GroupMessage, isLog = false): ChatLine | null {
    // Some servers name a sub-channel also where there is none.
    const subtype = type === ChatType.Faction || type === ChatType.Team ? named : undefined;
    if (!chatMsg.templateId) return { msg: chatMsg, type, subtype, time: chatMsg.time, isNotice: false };
    const row = C.MessageCfg[chatMsg.templateId];
    if (!row) {
      alog(`找不到聊天配置模板:${chatMsg.templateId}`);
      return null;
    }
    if (row.type === OnLineAnswer && !isQuizOpen()) return null;
    if (RoleData.level < Math.min(...row.showLevel) || RoleData.level > Math.max(...row.showLevel)) return null;

    const { str1, str2 } = ChatTemplateUtils.analyzeTemplateMsg({ chatMsg });
    const msg = { ...chatMsg, chatData: str1, chatData2: str2 };
    const time = chatMsg.time || TimeUtils.getServerTime();
    const isGiftTaken = row.type === GetCoupon1 || row.type === GetCoupon2;
    if (isGiftTaken) ChatData.setGiftTaken(couponOf(chatMsg).code);
    if (type !== ChatType.ChatNotice) return { msg, type, subtype, time, isNotice: isGiftTaken };
    if (!isLog) NoticeModel.addChatNotice(str2.replace(LINK_TAGS, ''), time, row.priority);
    return row.isShow ? { msg, type: ChatType.System, subtype, time, isNotice: true } : null;
  }

  // --- Channels ----------------------------------------------------------------------------

  /** The logs and mentions that the client asks for after entering the game. */
  static getChatGroupLog(): void {
    const ask = (type: ChatType) => {
      ChatModel.getChatLog(type);
      ChatModel.getChatRemind(type, false);
    };
    ask(ChatType.World);
    // They are repeated after a reconnect until the player leaves the guild.
    if (GuildData.hasGuild()) OpeningRequests.during(GuildData, () => ask(ChatType.Faction));
    ChatModel.getChatLog(ChatType.Faction, GuildChannel.Recruit);
    for (const [subtype, needed] of TEAM_CHANNELS)
      if (FuncUtils.FuncOpen(needed)) ChatModel.getChatLog(ChatType.Team, subtype);
  }

  static getChatLog(type: ChatType, subtype = 0): void {
    ChatModel.sendMsg(ProtoDef.onChatGroupLog, { type, ...(subtype && { subtype }) });
  }

  static sendChatGroup(type: ChatType, chatData: string, rids?: readonly number[], subtype = 0): void {
    const body = { type, chatData, monitor: 1, ...(rids && { rids }), ...(subtype && { subtype }) };
    ChatModel.sendMsg(ProtoDef.onChatGroup, body);
  }

  /** Cross-server lines arrive only between entering that channel and leaving it. */
  static chatServerIn(iden: boolean): void {
    if (!iden) {
      ChatData.clearData(ChatType.Server);
      ChatData.topicId = 0;
    }
    ChatModel.sendMsg(ProtoDef.onChatServerIn, { iden });
  }

  static setChatRed(setups: readonly GRedDotSetUp[]): void {
    ChatModel.sendMsg(ProtoDef.onChatSetRed, { setups });
  }

  static onChatGroup(message: Reply<ProtoDef.onChatGroup>): void {
    if (isBlackListed(message.chatMsg.role?.rid)) return;
    if (revealsOwnBattle(message.chatMsg)) ChatData.laterCData.push(message);
    else addLiveLine(message);
  }

  /** Releases the lines that were held back until a battle's result. */
  static addLaterMsg(): void {
    const time = TimeUtils.getServerTime();
    for (const message of ChatData.laterCData.splice(0))
      addLiveLine({ ...message, chatMsg: { ...message.chatMsg, time } });
  }

  /** How many lines of a channel's log are kept. */
  static logLength(type: number): number {
    return LOG_LENGTHS[type] ? setting(LOG_LENGTHS[type]) : Number.POSITIVE_INFINITY;
  }

  static onChatGroupLog({ type, chatMsg, subtype }: Reply<ProtoDef.onChatGroupLog>): void {
    const lines = chatMsg
      .slice(Math.max(0, chatMsg.length - ChatModel.logLength(type)))
      .filter(({ role }) => !(role?.serverId === Number(GameConst.serverId) && isBlackListed(role.rid)))
      .flatMap(msg => ChatModel.parseMsg({ type, chatMsg: msg, subtype }, true) ?? []);
    ChatData.addChatLog(lines);
    R.notifyView(EEvent.chat_ChatLog);
    if (type === ChatType.Server) R.notifyView(EEvent.chat_UpdateSerLog, lines);
  }

  static onChatServerRed({ rid }: Reply<ProtoDef.onChatServerRed>): void {
    if (!rid) ChatData.onAnswerRed();
    else if (!RoleData.checkIsMy(rid) && !isBlackListed(rid) && FuncUtils.FuncOpen(EFuncType.ServerChatLook))
      ChatData.markNewMsg(ChatType.Server);
  }

  static onChatSetRed({ setups }: Reply<ProtoDef.onChatSetRed>): void {
    ChatData.setChatRed(setups);
  }

  // --- Private chat ------------------------------------------------------------------------

  static getPrivateRids(): void {
    ChatModel.sendMsg(ProtoDef.onGetPrivateRids);
    ChatData.checkAnswerRed();
  }

  static sendFriendMsg(targetId: number, chatData: string): void {
    ChatModel.sendMsg(ProtoDef.onChatPrivate, { targetId, chatData });
  }

  static getPrivateLog(talkId: number): void {
    ChatModel.sendMsg(ProtoDef.onChatPrivateLog, { talkId });
  }

  /** Takes a partner off the list that the server gives at the next login. */
  static readPrivateMsg(targetId: number): void {
    ChatModel.sendMsg(ProtoDef.onChatPrivateRead, { targetId });
  }

  static onChatPrivate({ talkId, chatMsg }: Reply<ProtoDef.onChatPrivate>): void {
    const line = ChatModel.parseMsg({ type: ChatType.Friend, chatMsg });
    if (!line) return;
    const wasPartner = ChatData.chatFriendExist(talkId);
    ChatData.addFriendMsg(talkId, line);
    admitSender(chatMsg);
    if (wasPartner) R.notifyView(EEvent.chat_FriendMsgUpdate, { talkId, msg: line });
  }

  static onChatPrivateLog(log: Reply<ProtoDef.onChatPrivateLog>): void {
    const { talkId, chatMsg } = log;
    const lines = chatMsg
      .filter(msg => !isLuckLine(msg))
      .flatMap(msg => ChatModel.parseMsg({ type: ChatType.Friend, chatMsg: msg }) ?? []);
    if (chatMsg.length && !ChatData.chatFriendExist(talkId)) admitSender(chatMsg.at(-1)!);
    ChatData.initFriendLogs(talkId, lines);
    R.notifyView(EEvent.chat_FriendLogUpdate, log);
  }

  static onGetPrivateRids({ roles }: Reply<ProtoDef.onGetPrivateRids>): void {
    // The list comes again after a reconnect, also with strangers who wrote meanwhile.
    if (ChatData.isPartnerListKnown) for (const { rid } of roles) ChatData.checkFriendLog(rid);
    ChatData.isPartnerListKnown = true;
    ChatData.chatOfflineRids = roles.map(({ rid }) => rid);
    const now = TimeUtils.getServerTime();
    // After a reconnect most are known. Naming one again would switch the open conversation to him.
    const added = roles.filter(({ rid }) => !ChatData.chatFriendExist(rid));
    for (const [i, role] of added.entries()) ChatData.addChatFriendByData({ ...role, time: now + i }, false);
  }

  // --- Mentions ----------------------------------------------------------------------------

  /** Asks for a channel's mentions, or has the server delete them. */
  static getChatRemind(type: ChatType, remove = true): void {
    ChatModel.sendMsg(ProtoDef.onGetChatRemind, { type, remove });
  }

  /** Asks whether a player can be mentioned. One question at a time. */
  static getPlayerInfo(rid: number, target: Observing, callback: MessageCallback<ProtoDef.onGetPlayerInfo>): void {
    ChatModel.sendMsg(ProtoDef.onGetPlayerInfo, { rid }, { target, callback });
  }

  static setChatAtRemind(isBlocked: boolean | number): void {
    ChatModel.sendMsg(ProtoDef.onChatUpRemind, { type: isBlocked ? Mentions.Blocked : Mentions.Allowed });
  }

  static onChatRemind({ type, chatMsg }: Reply<ProtoDef.onChatRemind>): void {
    ChatModel.onGetChatRemind({ type, chatMsg: [chatMsg] });
  }

  static onGetChatRemind({ type, chatMsg }: Reply<ProtoDef.onGetChatRemind>): void {
    if (RoleSetData.canAt) return;
    for (const msg of chatMsg) {
      const line = ChatModel.parseMsg({ type, chatMsg: msg });
      if (line) ChatData.addSpMsg(line);
    }
    R.notifyView(EEvent.chat_UpdateSpMsg);
  }

  static onChatUpRemind({ type }: Reply<ProtoDef.onChatUpRemind>): void {
    RoleSetData.setCanAt(type === Mentions.Blocked);
  }

  // --- Quiz --------------------------------------------------------------------------------

  static onAnswerNotice({ startTime }: Reply<ProtoDef.onAnswerNotice>): void {
    ChatData.answerSTime = startTime;
    if (isQuizOpen()) R.notifyView(EEvent.chat_ansNotice);
  }

  static onOnlineTitleUpdate({ answer }: Reply<ProtoDef.onOnlineTitleUpdate>): void {
    if (!isQuizOpen() || !C.LimAnsCfg[answer.id]) return;
    // After a reconnect the running question comes again.
    if (answer.id !== ChatData.topicId) ChatData.showRightAnswer();
    ChatData.setAnswerData(answer);
    R.notifyView(EEvent.chat_topicUpdate, answer);
  }

  /** The counters go into the current question, so that a window opened later shows them too. */
  static onAnswerUpdate(counters: Reply<ProtoDef.onAnswerUpdate>): void {
    if (!isQuizOpen()) return;
    if (ChatData.answerData) Object.assign(ChatData.answerData, counters);
    R.notifyView(EEvent.chat_ansInfoUpdate, counters);
  }

  static onAnswerOver(): void {
    ChatData.showRightAnswer();
    ChatData.topicId = 0;
    ChatData.clearAnswer();
    ChatData.clearAnswerRed();
    R.notifyView(EEvent.chat_answerOver);
  }

  /** A running quiz has sent its question again by now. Where it has not, the end was lost with the connection. */
  private static onReconnect(): void {
    const { answerData } = ChatData;
    if (answerData && answerData.endTime < TimeUtils.getServerTime()) ChatModel.onAnswerOver();
  }

  static onChatAnswerRew(result: Reply<ProtoDef.onChatAnswerRew>): void {
    ChatData.answerRew = result;
    PopUpMgr.addPopPanel(PanelType.AnswerResult);
  }
}

const isQuizOpen = (): boolean => FuncUtils.FuncOpen(EFuncType.ServerAnswer);

const isBlackListed = (rid: number | undefined): boolean => rid !== undefined && FriendData.isBlackList(rid);

const revealsOwnBattle = (msg: GChatMsg): boolean =>
  [BattleNews1, BattleNews2].includes(templateKindOf(msg)) && msg.templateFiters?.[0]?.split('_')[1] === RoleData.nick;

function addLiveLine(message: GroupMessage): void {
  const line = ChatModel.parseMsg(message);
  if (!line) return;
  if (line.type === ChatType.Team && line.subtype === TeamChannel.Dungeon) R.notifyView(EEvent.chat_teamMsg, line.msg);
  ChatData.addChatData(line);
  R.notifyView(EEvent.chat_ChatUpdate, line);
}

function admitSender({ role }: GChatMsg): void {
  if (role) ChatData.addChatFriendByData({ rid: role.rid, nick: role.nick, level: role.level, head: role.head }, false);
}

ports.requests.chatLog = ChatModel.getPrivateLog;
ports.requests.deleteMentions = ChatModel.getChatRemind;
