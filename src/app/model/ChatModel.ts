import { C } from '#app/config/C';
import { ConfigUtils } from '#app/config/ConfigUtils';
import { ChatData, type ChatLine, type ChatMsg } from '#app/data/ChatData';
import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { AModel } from '#core/base/Model';
import { askFeature } from '#core/features';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ChatType } from '#enums/chat';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

type Said = Reply<ProtoDef.onChatGroup>;

/** How many lines of the past each channel shows. */
const KEPT: Partial<Record<number, number>> = {
  [ChatType.System]: 183004,
  [ChatType.World]: 183005,
  [ChatType.Faction]: 183006,
};

/** Whether the player is told when others mention him: the server's own switch. */
enum Mentions {
  Allowed = 0,
  Blocked = 1,
}

/** What players say to each other. */
export class ChatModel extends AModel {
  static register(): void {
    ChatModel.addProto(
      ProtoDef.onChatGroup,
      ProtoDef.onChatGroupLog,
      ProtoDef.onChatRemind,
      ProtoDef.onGetChatRemind,
      ProtoDef.onChatUpRemind,
    );
  }

  // --- Asking ------------------------------------------------------------------------------

  /** At the entry: what was said, and who was meant. */
  static getChatGroupLog(): void {
    const channels = RoleData.factionId ? [ChatType.World, ChatType.Faction] : [ChatType.World];
    for (const type of channels) {
      ChatModel.getChatLog(type);
      ChatModel.getChatRemind(type, false);
    }
  }

  static getChatLog(type: ChatType, subtype = 0): void {
    ChatModel.sendMsg(ProtoDef.onChatGroupLog, { type, ...(subtype && { subtype }) });
  }
  static getPrivateRids(): void {
    ChatModel.sendMsg(ProtoDef.onGetPrivateRids);
  }

  /** Asks for a channel's mentions, or lets the server forget them. */
  static getChatRemind(type: ChatType, remove = true): void {
    ChatModel.sendMsg(ProtoDef.onGetChatRemind, { type, remove });
  }

  static sendChatGroup(type: ChatType, chatData: string, rids?: readonly number[], subtype = 0): void {
    const body = { type, chatData, monitor: 1, ...(rids && { rids }), ...(subtype && { subtype }) };
    ChatModel.sendMsg(ProtoDef.onChatGroup, body);
  }

  static setChatAtRemind(isBlocked: boolean | number): void {
    ChatModel.sendMsg(ProtoDef.onChatUpRemind, { type: isBlocked ? Mentions.Blocked : Mentions.Allowed });
  }

  // --- Hearing -----------------------------------------------------------------------------

  static onChatGroup(said: Reply<ProtoDef.onChatGroup>): void {
    if (isBlocked(said.chatMsg)) return;
    const line = lineOf(said);
    if (!line) return;
    ChatData.addChatData(line);
    R.notifyView(EEvent.chat_ChatUpdate, line);
  }

  static onChatGroupLog({ type, chatMsg, subtype }: Reply<ProtoDef.onChatGroupLog>): void {
    if (!chatMsg) return;
    const kept = KEPT[type] ? (ConfigUtils.getGlobalInt(KEPT[type]) ?? 0) : chatMsg.length;
    const said = chatMsg.slice(Math.max(0, chatMsg.length - kept)).filter(msg => !isBlocked(msg));
    const lines = said.flatMap(msg => lineOf({ type, chatMsg: msg, subtype }) ?? []);
    ChatData.addChatLog(lines);
    R.notifyView(EEvent.chat_ChatLog);
  }

  static onChatRemind(said: Reply<ProtoDef.onChatRemind>): void {
    ChatModel.onGetChatRemind({ ...said, chatMsg: [said.chatMsg] });
  }

  static onGetChatRemind({ type, chatMsg }: Reply<ProtoDef.onGetChatRemind>): void {
    if (RoleSetData.canAt || !chatMsg) return;
    for (const msg of chatMsg) {
      const line = lineOf({ type, chatMsg: msg });
      if (line) ChatData.addSpMsg(line);
    }
    R.notifyView(EEvent.chat_UpdateSpMsg);
  }

  static onChatUpRemind({ type }: Reply<ProtoDef.onChatUpRemind>): void {
    RoleSetData.setCanAt(type === Mentions.Blocked);
  }
}

const isBlocked = ({ role }: ChatMsg): boolean =>
  role !== undefined && askFeature<boolean>('FriendData.isBlackList', role.rid) === true;

/** A message as it is kept; nothing where it is not meant for the player's level. */
function lineOf({ type, chatMsg, subtype }: Said): ChatLine | null {
  const isNotice = type === ChatType.ChatNotice;
  const [least, most] = [...(C.MessageCfg[chatMsg.templateId ?? 0]?.showLevel ?? [])].sort((a, b) => a - b);
  if (RoleData.level < (least ?? 0) || RoleData.level > (most ?? Number.POSITIVE_INFINITY)) return null;
  const time = chatMsg.time || TimeUtils.getServerTime();
  return { msg: chatMsg, type: isNotice ? ChatType.System : type, subtype, time, isNotice };
}
