import { ChatType, GuildChannel, TeamChannel } from '#enums/chat';
import type { Player } from '../Player';

/** A guild or a team. Its `id` must never be used for another one: the chat log is stored under it. */
export interface ChatGroup {
  id: number;
  members: readonly Player[];
}

type GroupName = 'guild' | 'dungeonTeam' | 'mineTeam' | 'arenaTeam';

/** For each kind of group, the one that a player is in. */
export type ChatGroups = { [Name in GroupName]?: (player: Player) => ChatGroup | undefined };

export interface Relations {
  areFriends(a: Player, b: Player): boolean;
  /** Whether `other` is on the player's black list. */
  blocks(player: Player, other: Player): boolean;
}

export interface Channel {
  type: ChatType;
  subtype?: number;
  /** Only the members of this group hear it. */
  group?: GroupName;
}

export const Channels = {
  System: { type: ChatType.System },
  World: { type: ChatType.World },
  CrossServer: { type: ChatType.Server },
  Guild: { type: ChatType.Faction, group: 'guild' },
  GuildRecruit: { type: ChatType.Faction, subtype: GuildChannel.Recruit },
  TeamRecruit: { type: ChatType.Team },
  DungeonTeam: { type: ChatType.Team, subtype: TeamChannel.Dungeon, group: 'dungeonTeam' },
  MineTeam: { type: ChatType.Team, subtype: TeamChannel.Mine, group: 'mineTeam' },
  ArenaTeam: { type: ChatType.Team, subtype: TeamChannel.Arena, group: 'arenaTeam' },
} as const satisfies Record<string, Channel>;

export const findChannel = (type: number, subtype = 0): Channel | undefined =>
  Object.values<Channel>(Channels).find(channel => channel.type === type && (channel.subtype ?? 0) === subtype);

export const groupOf = (player: Player, name: GroupName): ChatGroup | undefined =>
  player.game.chatGroups[name]?.(player);

/** The `id` of the audience that spans all servers. */
export const ALL_SERVERS = 0;

/** Who hears the player in a channel; nobody where that needs a group. Computer players are on every server. */
export function audienceOf(player: Player, channel: Channel): ChatGroup | undefined {
  if (channel.group) return groupOf(player, channel.group);
  const id = player.isComputer || channel.type === ChatType.Server ? ALL_SERVERS : player.record.serverId;
  return { id, members: player.game.everybody(id) };
}
