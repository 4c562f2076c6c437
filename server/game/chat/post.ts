import { ChatType } from '#enums/chat';
import { ProtoDef } from '#enums/ProtoDef';
import type { ResponseOf } from '#formats/messages';
import type { GChatMsg, GChatRole } from '#formats/messages/chat';
import { tables } from '../../tables';
import type { Connection } from '../Connection';
import type { Game } from '../Game';
import { homeServerOf } from '../guild/guilds';
import { keep, type Player, share } from '../Player';
import { roleOf } from '../role';
import { ALL_SERVERS, audienceOf, type Channel, Channels, type ChatGroup } from './channels';
import type { TemplateLine } from './segments';

/** Typed text, or a template. A text without a sender is shown as markup: never put a player's words into one. */
export type Content = string | TemplateLine;

const LOG_LENGTH = 50;

const logsOf = share('chatLogs', (): Record<string, GChatMsg[]> => ({}));
/** The mentions that the player has not seen, by channel: the newest of each sender, oldest first. */
export const heldMentionsOf = keep('heldMentions', (): Record<number, GChatMsg[]> => ({}));
/** The role ids of a player's private partners, the latest last. */
export const partnersOf = keep('chatPartners', () => ({ rids: [] as number[] }));
/** The connections that have the cross-server channel open. */
export const crossServerReaders = new WeakSet<Connection>();

export function chatRoleOf(player: Player): GChatRole {
  const { nick, level, vipLevel, showHead, showFrame } = roleOf(player);
  const serverId = homeServerOf(player);
  return { rid: player.rid, nick, level, vipLevel, serverId, head: showHead, headFrame: showFrame };
}

function write(game: Game, content: Content, sender?: Player): GChatMsg {
  const words = typeof content === 'string' ? { chatData: content } : { chatData: '', ...content };
  return { ...words, role: sender && chatRoleOf(sender), time: game.now, id: game.state.nextId() };
}

function store(game: Game, key: string, chatMsg: GChatMsg): void {
  const logs = logsOf(game);
  logs[key] = [...(logs[key] ?? []), chatMsg].slice(-LOG_LENGTH);
  game.state.changed();
}

// --- Channels --------------------------------------------------------------------------------

const logKey = ({ type, subtype = 0 }: Channel, audienceId: number): string => `${type} ${subtype} ${audienceId}`;

/** What a player can read of a channel's past, oldest first. */
export function logOf(player: Player, channel: Channel): GChatMsg[] {
  const logs = logsOf(player.game);
  const ids = new Set([ALL_SERVERS, audienceOf(player, channel)?.id ?? ALL_SERVERS]);
  const lines = [...ids].flatMap(id => logs[logKey(channel, id)] ?? []);
  const latest = lines.sort((a, b) => a.id! - b.id!).slice(-LOG_LENGTH);
  return channel.type === ChatType.Server ? latest : latest.map(line => asNeighbour(player, line));
}

/** Computer players are on every server. The client hides the past lines of those whom it blocks on its own server. */
function asNeighbour({ game, record: { serverId } }: Player, line: GChatMsg): GChatMsg {
  const { role } = line;
  return role && game.find(role.rid)?.isComputer ? { ...line, role: { ...role, serverId } } : line;
}

function deliver(game: Game, channel: Channel, audience: ChatGroup | undefined, chatMsg: GChatMsg): GChatMsg {
  if (!audience) return chatMsg;
  const { type, subtype } = channel;
  store(game, logKey(channel, audience.id), chatMsg);
  for (const listener of audience.members) {
    if (!listener.connection) continue;
    const isReading = type !== ChatType.Server || crossServerReaders.has(listener.connection);
    if (isReading) listener.push(ProtoDef.onChatGroup, { type, subtype, chatMsg });
    else if (chatMsg.role) listener.push(ProtoDef.onChatServerRed, { rid: chatMsg.role.rid });
  }
  return chatMsg;
}

/** Posts a line in the player's name: a recruitment, a shared hero. It checks no right and no cool-down. */
export const postAs = (sender: Player, channel: Channel, content: Content): GChatMsg =>
  deliver(sender.game, channel, audienceOf(sender, channel), write(sender.game, content, sender));

/** Posts a line without a sender to those who hear `near` in the channel: that player's server, guild or team. */
export const postSystemLine = (near: Player, content: Content, channel: Channel = Channels.System): GChatMsg =>
  deliver(near.game, channel, audienceOf(near, channel), write(near.game, content));

/** Scrolls a line over the screens of the player's server. With `isShow` it also stays in the system channel. */
export function announce(near: Player, content: TemplateLine): void {
  const { id, members } = audienceOf(near, Channels.System)!;
  const chatMsg = write(near.game, content);
  if (tables.MessageCfg.get(content.templateId)?.isShow) store(near.game, logKey(Channels.System, id), chatMsg);
  for (const listener of members) listener.push(ProtoDef.onChatGroup, { type: ChatType.ChatNotice, chatMsg });
}

// --- Private chat ----------------------------------------------------------------------------

const conversationKey = (a: number, b: number): string => `private ${Math.min(a, b)} ${Math.max(a, b)}`;

export const privateLogOf = (player: Player, partnerId: number): GChatMsg[] =>
  logsOf(player.game)[conversationKey(player.rid, partnerId)] ?? [];

/** The private lines that came while the player was away, oldest first. */
const missedLinesOf = keep('missedPrivateLines', () => ({ lines: [] as ResponseOf<ProtoDef.onChatPrivate>[] }));

/** Sends them like new ones, so that the client marks them as unread. */
export function pushMissedLines(player: Player): void {
  for (const line of missedLinesOf(player).lines.splice(0)) player.push(ProtoDef.onChatPrivate, line);
}

/** Posts a private line to both sides. It checks nothing. */
export function whisper(sender: Player, receiver: Player, content: Content): GChatMsg {
  const chatMsg = write(sender.game, content, sender);
  store(sender.game, conversationKey(sender.rid, receiver.rid), chatMsg);
  for (const [side, other] of [
    [sender, receiver],
    [receiver, sender],
  ]) {
    const partners = partnersOf(side);
    partners.rids = [...partners.rids.filter(rid => rid !== other.rid), other.rid];
    const line = { talkId: other.rid, chatMsg };
    if (side.connection) side.push(ProtoDef.onChatPrivate, line);
    else if (!side.isComputer) missedLinesOf(side).lines = [...missedLinesOf(side).lines, line].slice(-LOG_LENGTH);
  }
  return chatMsg;
}
