import { type GuildPermiss, GuildPosition } from '#enums/guild';
import { ProtoDef } from '#enums/ProtoDef';
import type { Given, ResponseId, ResponseOf } from '#formats/messages';
import type { GFactionBase } from '#formats/messages/guild';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import type { Game } from '../Game';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { type Guild, guildOf, type Member, ownGuild } from './guilds';

const LOG_LENGTH = 50;

export const factionBaseOf = ({ id, name, flagId, serverId }: Guild): GFactionBase => ({
  id,
  factionName: name,
  flagId,
  serverId,
});

export const membersOf = (game: Game, guild: Guild): Player[] =>
  guild.members.flatMap(({ rid }) => game.find(rid) ?? []);

/** The other members of the player's guild. */
export function guildmatesOf(player: Player): Player[] {
  const guild = guildOf(player);
  return guild ? membersOf(player.game, guild).filter(member => member !== player) : [];
}

export const findMember = (guild: Guild, rid: number): Member | undefined =>
  guild.members.find(member => member.rid === rid);

/** Every guild has one. */
export const presidentOf = (game: Game, guild: Guild): Player =>
  game.find(guild.members.find(({ post }) => post === GuildPosition.President)!.rid)!;

export function postOf(player: Player): GuildPosition | undefined {
  const guild = guildOf(player);
  return guild && findMember(guild, player.rid)?.post;
}

/** The president or an official. */
export const isOfficer = (player: Player): boolean => (postOf(player) ?? GuildPosition.Member) < GuildPosition.Member;

export const hasRight = (player: Player, right: GuildPermiss): boolean =>
  tables.SociatyPostCfg.get(postOf(player) ?? 0)?.[right] === 1;

/** The player's guild. Refuses a player without one, or whose post lacks the right. */
export function guildWithRight(player: Player, right: GuildPermiss): Guild {
  const guild = ownGuild(player);
  return hasRight(player, right) ? guild : refuse(Refusal.NoRight);
}

export function pushToMembers<Id extends ResponseId>(
  game: Game,
  guild: Guild,
  id: Id,
  body: Given<ResponseOf<Id>>,
): void {
  for (const member of membersOf(game, guild)) member.push(id, body);
}

export function pushGuildUpdate(game: Game, guild: Guild): void {
  const { level, exp, missionBid, riskStatus } = guild;
  pushToMembers(game, guild, ProtoDef.FactionUpdateResp, { level, exp, missionBid, riskStatus });
}

/** Adds a line to the daily record. `tid` is a language text; the values are never read as markup. */
export function addLog(game: Game, guild: Guild, tid: number, ...values: (string | number)[]): void {
  guild.log = [...guild.log, { tid, createTime: game.now, fiters: values.map(String) }].slice(-LOG_LENGTH);
  game.state.changed();
}
