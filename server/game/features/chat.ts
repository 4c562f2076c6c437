import { ProtoDef } from '#enums/ProtoDef';
import type { GChatMsg } from '#formats/messages/chat';
import { Refusal } from '../../tables/errors';
import { command } from '../commands';
import type { Feature } from '../feature';
import { keep, type Player, share } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { setting } from '../setting';

enum Channel {
  World = 2,
  Guild = 4,
}

/** What was said lately to the world, by server. */
const logsOf = share('worldChat', (): Record<number, GChatMsg[]> => ({}));

/** 1 when the player does not want to be told who mentions him. */
const mentionsOf = keep('mentions', () => ({ type: 0 }));

function write(player: Player, chatData: string): GChatMsg {
  const { rid, record, game } = player;
  const { nick, level, showHead, showFrame } = roleOf(player);
  const role = { rid, nick, serverId: record.serverId, level, head: showHead, headFrame: showFrame };
  return { role, chatData, time: game.now, id: game.state.nextId() };
}

function say(player: Player, type: number, text: string, mentioned: readonly number[]): null {
  if (command(player, text)) return null;
  if (type !== Channel.World) refuse(type === Channel.Guild ? Refusal.NoGuild : Refusal.NotOpen);
  if (!text.trim() || text.length > setting(183_008)) refuse(Refusal.BadRequest);
  const { game, record } = player;
  const chatMsg = write(player, text);
  const logs = logsOf(game);
  logs[record.serverId] = [...(logs[record.serverId] ?? []), chatMsg].slice(-setting(183_005));
  for (const listener of game.everybody(record.serverId)) {
    listener.push(ProtoDef.onChatGroup, { type, chatMsg });
    const isMeant = mentioned.includes(listener.rid) && !mentionsOf(listener).type;
    if (isMeant) listener.push(ProtoDef.onChatRemind, { type, chatMsg });
  }
  return null;
}

export const chat: Feature = {
  answers: {
    [ProtoDef.onChatGroup]: (player, { type, chatData, rids = [] }) => say(player, type, chatData, rids),
    [ProtoDef.onChatGroupLog]: ({ game, record }, { type, subtype }) => {
      const chatMsg = type === Channel.World ? (logsOf(game)[record.serverId] ?? []) : [];
      return { type, chatMsg, subtype };
    },
    [ProtoDef.onChatUpRemind]: (player, { type }) => {
      mentionsOf(player).type = type;
      return { type };
    },
  },
  enter: player => player.push(ProtoDef.onChatUpRemind, mentionsOf(player)),
};

export default chat;
