import { EFuncType } from '#enums/EFuncType';
import { HeartState } from '#enums/friends';
import { ProtoDef } from '#enums/ProtoDef';
import { friendRefusals } from '../../tables/friends';
import type { Feature } from '../feature';
import { areFriends, findFriend, friendsOf } from '../friends/friendLists';
import { canGive, deliverHeart, friendInfoOf, giveHeart, heartFrom, heartsLeft, takeHearts } from '../friends/hearts';
import { type Player, share } from '../Player';
import { refuse } from '../refuse';

const { codes } = friendRefusals;
const RETURN_SECONDS = 5;

/** The hearts that computer players are about to give back. */
const returnsOf = share('heartReturns', () => ({ due: [] as { from: number; to: number; time: number }[] }));

function give(player: Player, friend: Player): void {
  const { game } = player;
  giveHeart(player, friend);
  if (friend.isComputer)
    returnsOf(game).due.push({ from: friend.rid, to: player.rid, time: game.now + RETURN_SECONDS });
}

const replyFor = (player: Player, friend: Player) => ({
  msgFriendInfo: friendInfoOf(player, friend),
  loveNum: heartsLeft(player),
});

const awaitingGift = (player: Player): Player[] => friendsOf(player).filter(friend => canGive(player, friend));

const takeable = (player: Player): Player[] =>
  friendsOf(player)
    .filter(friend => heartFrom(player, friend) === HeartState.Waiting)
    .slice(0, heartsLeft(player));

export default {
  answers: {
    [ProtoDef.onGiveLoveReq](player, { fid }) {
      const friend = findFriend(player, fid);
      if (!canGive(player, friend)) refuse(codes.HeartGiven);
      give(player, friend);
      return replyFor(player, friend);
    },
    [ProtoDef.onReceiveLoveReq](player, { fid }) {
      const friend = findFriend(player, fid);
      if (heartFrom(player, friend) !== HeartState.Waiting) refuse(codes.NoHeart);
      if (!heartsLeft(player)) refuse(codes.HeartLimit);
      takeHearts(player, [friend]);
      return replyFor(player, friend);
    },
    [ProtoDef.onAllFriendGiveReceiveReq](player) {
      const receivers = awaitingGift(player);
      const givers = takeable(player);
      if (!receivers.length && !givers.length) refuse(codes.NothingToDo);
      for (const friend of receivers) give(player, friend);
      takeHearts(player, givers);
      const msgFriendInfo = friendsOf(player).map(friend => friendInfoOf(player, friend));
      return { msgFriendInfo, loveNum: heartsLeft(player) };
    },
  },
  redPoints: { [EFuncType.Friend]: player => awaitingGift(player).length + takeable(player).length > 0 },
  tick(game, now) {
    const returns = returnsOf(game);
    while (returns.due[0]?.time <= now) {
      const { from, to } = returns.due.shift()!;
      const computer = game.find(from)!;
      const player = game.find(to)!;
      if (areFriends(player, computer) && heartFrom(player, computer) === HeartState.None)
        deliverHeart(computer, player);
      game.state.changed();
    }
  },
} satisfies Feature;
