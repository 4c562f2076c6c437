import { EFuncType } from '#enums/EFuncType';
import { FriendSetting } from '#enums/friends';
import type { MsgRoleInfo } from '#formats/messages/friends';
import { Refusal } from '../../tables/errors';
import { friendRefusals } from '../../tables/friends';
import { isOpen } from '../functions';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { setting } from '../setting';
import { HOUR } from '../time/calendar';

const { codes } = friendRefusals;

/** Computer players whom the sample player knows. None is of another guild, which a war could make the enemy. */
const SAMPLE_FRIENDS = [1003, 1008, 1014, 1021, 1025, 1033, 1041, 1042];
const SAMPLE_APPLICANTS = [1011, 1030];
const MAX_APPLICATIONS = 50;

/** Role ids. A friendship stands in the lists of both players. */
interface FriendLists {
  friends: number[];
  applicants: number[];
  blocked: number[];
  recommended: number[];
  /** From when the recommendations may be refreshed. */
  refreshTime: number;
  /** When the player went offline; 0 while online. */
  leftAt: number;
}

export const friendListsOf: (player: Player) => FriendLists = keep('friends', (player): FriendLists => {
  const isSample = !player.isComputer && !player.isBeginner;
  const friends = isSample ? [...SAMPLE_FRIENDS] : [];
  for (const friend of player.game.findAll(friends)) friendListsOf(friend).friends.push(player.rid);
  const applicants = isSample ? [...SAMPLE_APPLICANTS] : [];
  return { friends, applicants, blocked: [], recommended: [], refreshTime: 0, leftAt: 0 };
});

export const friendsOf = (player: Player): Player[] => player.game.findAll(friendListsOf(player).friends);

export const areFriends = (a: Player, b: Player): boolean => friendListsOf(a).friends.includes(b.rid);

export const findFriend = (player: Player, rid: number): Player =>
  friendsOf(player).find(friend => friend.rid === rid) ?? refuse(codes.NotFriend);

export const hasApplied = (player: Player, to: Player): boolean => friendListsOf(to).applicants.includes(player.rid);

export const blocks = (player: Player, other: Player): boolean => friendListsOf(player).blocked.includes(other.rid);

/** Computer players have room for everybody. */
export const isFull = (player: Player): boolean =>
  !player.isComputer && friendListsOf(player).friends.length >= setting(FriendSetting.MaxFriends);

/** Removes a role id from a list, and returns whether it was there. */
export function remove(rids: number[], rid: number): boolean {
  const index = rids.indexOf(rid);
  if (index >= 0) rids.splice(index, 1);
  return index >= 0;
}

/** Why the player may not apply to the other, if anything stands in the way. */
export function obstacleToApplying(player: Player, other: Player): Refusal | undefined {
  if (other === player) return Refusal.BadRequest;
  if (!other.isComputer && other.record.serverId !== player.record.serverId) return codes.OtherServer;
  if (areFriends(player, other)) return codes.AlreadyFriend;
  if (hasApplied(player, other)) return codes.AlreadyApplied;
  if (!isOpen(player, EFuncType.Friend_Parent)) return Refusal.Level;
  if (blocks(player, other)) return codes.BlockedByYou;
  if (blocks(other, player)) return codes.BlockedByOther;
  if (isFull(player)) return codes.OwnListFull;
  if (isFull(other)) return codes.OtherListFull;
  return friendListsOf(other).applicants.length >= MAX_APPLICATIONS ? codes.ApplicationsFull : undefined;
}

/**
 * When the player went offline; 0 while online. Each computer player is online for three hours in five, at hours of its
 * own.
 */
export function lineTimeOf(player: Player): number {
  const { now } = player.game;
  if (!player.isComputer) return player.connection ? 0 : friendListsOf(player).leftAt || now;
  const away = ((now + player.rid * 0.6 * HOUR) % (5 * HOUR)) - 3 * HOUR;
  return away < 0 ? 0 : Math.floor(now - away);
}

export function roleInfoOf(player: Player): MsgRoleInfo {
  const { nick, level, showHead, showFrame } = roleOf(player);
  return { rid: player.rid, name: nick, level, head: showHead, headFrame: showFrame, lineTime: lineTimeOf(player) };
}
