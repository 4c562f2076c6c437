import { type ChatType, RecruitKind } from '#enums/chat';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import type { RequestOf } from '#formats/messages';
import type { GChatMsg } from '#formats/messages/chat';
import { chatRefusals, Template } from '../../tables/chat';
import { Refusal } from '../../tables/errors';
import { audienceOf, type Channel, Channels, type ChatGroup, findChannel, groupOf } from '../chat/channels';
import { crossServerReaders, heldMentionsOf, logOf, postAs } from '../chat/post';
import { isBlocked, lineFrom, takeTurn } from '../chat/rules';
import { segment, template } from '../chat/segments';
import { command } from '../commands';
import type { Feature } from '../feature';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { judgeAnswer } from './chatQuiz';
import { findHero } from './heroes';

/** The channels in which players may write, each with the function that it needs. */
const WRITABLE = new Map<Channel | undefined, EFuncType>([
  [Channels.World, EFuncType.WorldChatSend],
  [Channels.CrossServer, EFuncType.ServerChatSend],
  [Channels.Guild, EFuncType.FactionChat],
  [Channels.DungeonTeam, EFuncType.TeamChat],
  [Channels.MineTeam, EFuncType.TeamChat],
  [Channels.ArenaTeam, EFuncType.TeamChat],
]);

/** `type` is 1 while the player blocks mentions. */
const mentionSwitchOf = keep('mentions', () => ({ type: 0 }));
/** 1 for each muted `RecruitKind`. */
const mutedOf = keep('mutedRecruitment', (): Record<number, number> => ({}));

/** Refuses unless the player may write in the channel now. */
function admit(player: Player, type: number, subtype?: number): { channel: Channel; audience: ChatGroup } {
  const channel = findChannel(type, subtype);
  const needed = WRITABLE.get(channel);
  if (!channel || !needed) refuse(Refusal.BadRequest);
  const audience = audienceOf(player, channel);
  if (!audience) refuse(channel === Channels.Guild ? Refusal.NoGuild : chatRefusals.codes.NoTeam);
  takeTurn(player, channel.type, needed);
  return { channel, audience };
}

function say(player: Player, { type, subtype, chatData, rids = [] }: RequestOf<ProtoDef.onChatGroup>): null {
  if (command(player, chatData)) return null;
  const line = lineFrom(chatData);
  const { channel, audience } = admit(player, type, subtype);
  const chatMsg = postAs(player, channel, line);
  if (channel === Channels.World || channel === Channels.Guild)
    for (const listener of audience.members) if (rids.includes(listener.rid)) mention(listener, player, type, chatMsg);
  if (channel === Channels.World) judgeAnswer(player, line);
  return null;
}

/** Shows one of the player's heroes in a channel. */
function shareHero(player: Player, { heroId, type }: RequestOf<ProtoDef.onHeroShareReq_1241027>) {
  const { cardId } = findHero(player, heroId);
  const { channel } = admit(player, type, 0);
  postAs(player, channel, template(Template.HeroShare, segment.hero(player, heroId), segment.heroName(cardId)));
  return {};
}

function mention(listener: Player, sender: Player, type: ChatType, chatMsg: GChatMsg): void {
  if (listener === sender || mentionSwitchOf(listener).type || isBlocked(listener, sender)) return;
  const held = heldMentionsOf(listener);
  held[type] = [...(held[type] ?? []).filter(({ role }) => role?.rid !== sender.rid), chatMsg];
  listener.push(ProtoDef.onChatRemind, { type, chatMsg });
}

function pushLog(player: Player, channel: Channel): void {
  const chatMsg = logOf(player, channel);
  if (chatMsg.length) player.push(ProtoDef.onChatGroupLog, { type: channel.type, subtype: channel.subtype, chatMsg });
}

const setupsOf = (player: Player) =>
  Object.entries(mutedOf(player)).map(([type, open]) => ({ type: Number(type), open }));

export default {
  answers: {
    [ProtoDef.onChatGroup]: say,
    [ProtoDef.onHeroShareReq_1241027]: shareHero,
    [ProtoDef.onChatGroupLog](player, { type, subtype }) {
      const channel = findChannel(type, subtype) ?? refuse(Refusal.BadRequest);
      // No client requests these two logs. They are sent with the world's, which is requested once a login.
      if (channel === Channels.World)
        for (const other of [Channels.System, Channels.TeamRecruit]) pushLog(player, other);
      return { type, subtype, chatMsg: logOf(player, channel) };
    },
    [ProtoDef.onChatServerIn](player, { iden }) {
      if (iden) {
        crossServerReaders.add(player.connection!);
        pushLog(player, Channels.CrossServer);
      } else crossServerReaders.delete(player.connection!);
      return { result: true };
    },
    [ProtoDef.onGetPlayerInfo](player, { rid }) {
      const other = player.game.find(rid) ?? refuse(Refusal.BadRequest);
      const online = other.connection || other.isComputer ? 1 : 0;
      return { rid, online, factionId: groupOf(other, 'guild')?.id ?? 0, blacklistOrNot: isBlocked(other, player) };
    },
    [ProtoDef.onGetChatRemind](player, { type, remove }) {
      if (remove) delete heldMentionsOf(player)[type];
      return { type, chatMsg: heldMentionsOf(player)[type] ?? [] };
    },
    [ProtoDef.onChatUpRemind](player, { type }) {
      mentionSwitchOf(player).type = type === 1 ? 1 : 0;
      return mentionSwitchOf(player);
    },
    [ProtoDef.onChatSetRed](player, { setups }) {
      if (!setups.every(({ type, open }) => type in RecruitKind && (open === 0 || open === 1)))
        refuse(Refusal.BadRequest);
      for (const { type, open } of setups) mutedOf(player)[type] = open;
      return { setups: setupsOf(player) };
    },
  },
  enter(player) {
    player.push(ProtoDef.onChatUpRemind, mentionSwitchOf(player));
    player.push(ProtoDef.onChatSetRed, { setups: setupsOf(player) });
  },
} satisfies Feature;
