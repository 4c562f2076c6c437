import { FriendSetting, HeartState } from '#enums/friends';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { MsgFriendInfo } from '#formats/messages/friends';
import { prop } from '../../tables/give';
import { reward } from '../goods';
import type { Player } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { setting } from '../setting';
import { keepDaily } from '../time/periodic';
import { friendsOf, remove, roleInfoOf } from './friendLists';

/** Role ids. They outlast a friendship, so ending and renewing it gives no second heart. */
interface Hearts {
  givenTo: number[];
  waitingFrom: number[];
  takenFrom: number[];
}

/** Waiting hearts stay overnight. Every other computer friend has given early in the day; the rest only give back. */
const heartsOf = keepDaily('hearts', (player: Player, yesterday?: Hearts): Hearts => {
  const early = friendsOf(player).filter(({ isComputer, rid }) => isComputer && givesEarly(rid));
  const waiting = new Set([...(yesterday?.waitingFrom ?? []), ...early.map(({ rid }) => rid)]);
  return { givenTo: [], waitingFrom: [...waiting], takenFrom: [] };
});

const givesEarly = (rid: number): boolean => rid % 2 === 1;

export const heartsLeft = (player: Player): number =>
  Math.max(0, setting(FriendSetting.DailyHearts) - heartsOf(player).takenFrom.length);

export const canGive = (player: Player, friend: Player): boolean => !heartsOf(player).givenTo.includes(friend.rid);

export function heartFrom(player: Player, friend: Player): HeartState {
  const { waitingFrom, takenFrom } = heartsOf(player);
  if (waitingFrom.includes(friend.rid)) return HeartState.Waiting;
  return takenFrom.includes(friend.rid) ? HeartState.Received : HeartState.None;
}

/** A friend as the player sees them. */
export const friendInfoOf = (player: Player, friend: Player): MsgFriendInfo => ({
  msgRoleInfo: roleInfoOf(friend),
  receive: heartFrom(player, friend),
  give: canGive(player, friend),
});

export function deliverHeart(giver: Player, friend: Player): void {
  if (heartFrom(friend, giver) !== HeartState.Waiting) heartsOf(friend).waitingFrom.push(giver.rid);
  friend.push(ProtoDef.onSendGiveLoveResp, { msgFriendInfo: friendInfoOf(friend, giver) });
}

export function giveHeart(player: Player, friend: Player): void {
  heartsOf(player).givenTo.push(friend.rid);
  if (!friend.isComputer) deliverHeart(player, friend);
  recordAction(player, PlayerAction.SendHeart);
}

export function takeHearts(player: Player, friends: readonly Player[]): void {
  const { waitingFrom, takenFrom } = heartsOf(player);
  for (const { rid } of friends) {
    remove(waitingFrom, rid);
    takenFrom.push(rid);
  }
  reward(player, RewardType.FRIEND_HEART, [prop(setting(FriendSetting.HeartProp), friends.length)]);
}
