import { GuildPosition } from '#enums/guild';
import type { GLog } from '#formats/messages/guild';
import type { GItem } from '#formats/records';
import { Refusal } from '../../tables/errors';
import type { Game } from '../Game';
import { keep, type Player, share } from '../Player';
import { refuse } from '../refuse';
import { sampleGuilds } from './samples';

export interface Member {
  rid: number;
  post: GuildPosition;
  donateSum: number;
  /** Of a computer player who has stopped playing: since when. */
  awaySince?: number;
}

export interface TreasuryBox {
  index: number;
  buyer: number;
  bought: number;
  claims: { rid: number; time: number; goods: GItem[] }[];
}

export interface Guild {
  /** Never used again after the guild is dissolved, so other features may key their state by it. */
  id: number;
  /** The home server that cross-server screens show. Guilds of computer players are present on every server. */
  serverId: number;
  isSample: boolean;
  name: string;
  flagId: number;
  notice: string;
  level: number;
  exp: number;
  limitLevel: number;
  autoJoin: boolean;
  autoJoinLv: number;
  members: Member[];
  applications: { rid: number; time: number }[];
  /** Oldest first. */
  log: GLog[];
  boxes: TreasuryBox[];
  /** The running impeachment of the president: who began it, and when it completes. */
  impeachment?: { rid: number; time: number };
  /** The time of the last recruitment call. */
  recruited: number;
  /** The mission's boss, or 0, and whether the adventure is passed. Call `pushGuildUpdate` after a change. */
  missionBid: number;
  riskStatus: boolean;
}

const stateOf = share('guilds', game => ({ guilds: sampleGuilds(game) }));

export const guildsOf = (game: Game): Guild[] => stateOf(game).guilds;

export const findGuild = (game: Game, id: number): Guild | undefined => guildsOf(game).find(guild => guild.id === id);

/** At first use the sample player becomes an official of the first guild, even of a full one. */
const admitSample = keep('guildStart', player => {
  const isSample = !player.isComputer && !player.isBeginner;
  const [first] = guildsOf(player.game);
  if (isSample && first) enrol(first, player, GuildPosition.Official, 860);
  return {};
});

/** Adds a member, and nothing else. A guild of computer players moves to the home server of a person who joins. */
export function enrol(guild: Guild, player: Player, post: GuildPosition, donateSum = 0): void {
  guild.members.push({ rid: player.rid, post, donateSum });
  if (guild.isSample && !player.isComputer) guild.serverId = player.record.serverId;
}

export function guildOf(player: Player): Guild | undefined {
  admitSample(player);
  return guildsOf(player.game).find(({ members }) => members.some(({ rid }) => rid === player.rid));
}

/** The server that a player is shown to come from. Computer players share it with the rest of their guild. */
export const homeServerOf = (player: Player): number =>
  (player.isComputer && guildOf(player)?.serverId) || player.record.serverId;

/** Refuses a player without a guild. */
export const ownGuild = (player: Player): Guild => guildOf(player) ?? refuse(Refusal.NoGuild);
