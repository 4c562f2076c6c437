import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { FormationType } from '#enums/formation';
import { ALL_APPLICANTS, FriendSetting } from '#enums/friends';
import { ProtoDef } from '#enums/ProtoDef';
import { EVideo } from '#enums/replays';
import type { ResponseOf } from '#formats/messages';
import type { MsgRoleInfo } from '#formats/messages/friends';
import { Refusal } from '../../tables/errors';
import { friendRefusals } from '../../tables/friends';
import type { Feature } from '../feature';
import { campOf, fight, sendFight } from '../fight';
import {
  areFriends,
  blocks,
  findFriend,
  friendListsOf,
  friendsOf,
  hasApplied,
  isFull,
  obstacleToApplying,
  remove,
  roleInfoOf,
} from '../friends/friendLists';
import { friendInfoOf, heartsLeft } from '../friends/hearts';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { keepReplay } from '../replayGallery';
import { roleOf } from '../role';
import { setting } from '../setting';
import { hasPassed } from '../time/calendar';

const { codes } = friendRefusals;
const RECOMMENDED = 6;
const REFRESH_SECONDS = 10;
/** Computer players look at their applications this often. */
const ACCEPT_SECONDS = 3;

const findPlayer = ({ game }: Player, rid: number): Player => game.find(rid) ?? refuse(codes.NoSuchPlayer);

/** Computer players count as being on the viewer's server. */
const blackInfoOf = (player: Player, other: Player): MsgRoleInfo => ({
  ...roleInfoOf(other),
  serverId: (other.isComputer ? player : other).record.serverId,
});

const recommendedTo = (player: Player): MsgRoleInfo[] =>
  player.game
    .findAll(friendListsOf(player).recommended)
    .filter(other => !obstacleToApplying(player, other))
    .map(roleInfoOf);

function dataOf(player: Player): ResponseOf<ProtoDef.onFriendDataReq> {
  const { applicants, blocked } = friendListsOf(player);
  return {
    msgFriendInfo: friendsOf(player).map(friend => friendInfoOf(player, friend)),
    friendApply: player.game.findAll(applicants).map(roleInfoOf),
    friendBlack: player.game.findAll(blocked).map(other => blackInfoOf(player, other)),
    friendRec: recommendedTo(player),
    loveNum: heartsLeft(player),
  };
}

// --- Finding players -------------------------------------------------------------------------

function search(player: Player, text: string): Player {
  const others = player.game.everybody(player.record.serverId).filter(other => other !== player);
  const found = others.find(other => roleOf(other).nick === text) ?? others.find(({ rid }) => String(rid) === text);
  return found ?? refuse(codes.NoSuchPlayer);
}

/** People who are online come first; the rest is drawn at random. */
function refreshRecommendations(player: Player): void {
  const { game, record } = player;
  const lists = friendListsOf(player);
  if (game.now < lists.refreshTime) refuse(Refusal.Waiting);
  lists.refreshTime = game.now + REFRESH_SECONDS;
  lists.recommended = game
    .everybody(record.serverId)
    .filter(other => !obstacleToApplying(player, other))
    .map(({ rid, connection }) => ({ rid, order: Math.random() - (connection ? 1 : 0) }))
    .sort((a, b) => a.order - b.order)
    .slice(0, RECOMMENDED)
    .map(({ rid }) => rid);
}

// --- Applications ----------------------------------------------------------------------------

function apply(player: Player, other: Player): void {
  const obstacle = obstacleToApplying(player, other);
  if (obstacle) refuse(obstacle);
  friendListsOf(other).applicants.push(player.rid);
  other.push(ProtoDef.onSendAddFriendApplyResp, { friendApply: roleInfoOf(player) });
}

function applicantsNamed(player: Player, fid: number): Player[] {
  const named = friendListsOf(player).applicants.filter(rid => fid === ALL_APPLICANTS || rid === fid);
  return named.length ? player.game.findAll(named) : refuse(codes.NoApplication);
}

function dropApplication(player: Player, applicant: Player): void {
  if (remove(friendListsOf(player).applicants, applicant.rid))
    player.push(ProtoDef.onSendDelFriendApplyResp, { rid: applicant.rid });
}

function befriend(player: Player, applicant: Player): void {
  for (const [side, other] of [
    [player, applicant],
    [applicant, player],
  ]) {
    remove(friendListsOf(side).applicants, other.rid);
    friendListsOf(side).friends.push(other.rid);
  }
  applicant.push(ProtoDef.onSendFriendAddResp, { msgFriendInfo: friendInfoOf(applicant, player) });
}

/** Accepts as many as both sides have room for. The others keep waiting. */
function accept(player: Player, applicants: readonly Player[]): Player[] {
  const accepted: Player[] = [];
  for (const applicant of applicants) {
    if (isFull(player) || isFull(applicant)) continue;
    befriend(player, applicant);
    accepted.push(applicant);
  }
  return accepted;
}

// --- Parting ---------------------------------------------------------------------------------

function unfriend(player: Player, other: Player): void {
  remove(friendListsOf(player).friends, other.rid);
  if (remove(friendListsOf(other).friends, player.rid)) other.push(ProtoDef.onSendDelFriendReq, { fid: player.rid });
}

function block(player: Player, other: Player): void {
  const { blocked } = friendListsOf(player);
  if (other === player) refuse(Refusal.BadRequest);
  if (blocks(player, other)) refuse(codes.BlockedByYou);
  if (blocked.length >= setting(FriendSetting.MaxBlackList)) refuse(codes.BlackListFull);
  blocked.push(other.rid);
  unfriend(player, other);
  dropApplication(player, other);
  dropApplication(other, player);
}

/** Tells a player's friends when the player has come or gone. */
function notePresence(player: Player): void {
  const lists = friendListsOf(player);
  if (Boolean(player.connection) === !lists.leftAt) return;
  lists.leftAt = player.connection ? 0 : player.game.now;
  player.game.state.changed();
  for (const friend of friendsOf(player).filter(({ connection }) => connection))
    friend.push(ProtoDef.onSendFriendInfoTurnResp, { msgFriendInfo: friendInfoOf(friend, player) });
}

export default {
  answers: {
    [ProtoDef.onFriendDataReq]: dataOf,
    [ProtoDef.onQueryPlayerReq](player, { content }) {
      const found = search(player, content);
      return { friendRec: roleInfoOf(found), apply: !hasApplied(player, found) };
    },
    [ProtoDef.onFriendRecUpReq](player) {
      refreshRecommendations(player);
      return { friendRec: recommendedTo(player), recTime: friendListsOf(player).refreshTime };
    },
    [ProtoDef.onFriendApplyReq](player, { fid }) {
      apply(player, findPlayer(player, fid));
      return { fid };
    },
    [ProtoDef.onDelFriendApplyReq](player, { fid }) {
      const refused = applicantsNamed(player, fid).map(({ rid }) => rid);
      for (const rid of refused) remove(friendListsOf(player).applicants, rid);
      return { fid: refused };
    },
    [ProtoDef.onFriendAddReq](player, { fid }) {
      const accepted = accept(player, applicantsNamed(player, fid));
      if (!accepted.length) refuse(isFull(player) ? codes.OwnListFull : codes.OtherListFull);
      return { msgFriendInfo: accepted.map(friend => friendInfoOf(player, friend)) };
    },
    [ProtoDef.onDelFriendReq](player, { fid }) {
      unfriend(player, findFriend(player, fid));
      return { fid };
    },
    [ProtoDef.onBlackFriendReq](player, { fid }) {
      const other = findPlayer(player, fid);
      block(player, other);
      return { friendBlack: blackInfoOf(player, other) };
    },
    [ProtoDef.onDelBlackFriendReq]: (player, { fid }) =>
      remove(friendListsOf(player).blocked, fid) ? { fid } : refuse(Refusal.BadRequest),
    [ProtoDef.FriendPrivateChatReq_1303013](player, { fid }) {
      const other = findPlayer(player, fid);
      return { fid, black: blocks(player, other) || blocks(other, player) };
    },
    [ProtoDef.onFriendBattleReq](player, { fid }) {
      const enemy = campOf(findFriend(player, fid), FormationType.ARENA_DEF);
      if (!enemy.seats.length) refuse(codes.NoDefence);
      const formation = FormationType.FRIEND_FRIGHT_ATK;
      const battle = fight(player, { type: BattleType.FRIEND_FRIGHT, formation, enemy });
      keepReplay(player.game, EVideo.Friend, battle.report);
      sendFight(player, battle);
      return {};
    },
  },
  relations: { areFriends, blocks },
  redPoints: { [EFuncType.Friend_add]: player => friendListsOf(player).applicants.length > 0 },
  enter: notePresence,
  tick(game, now, before) {
    const isTimeToAccept = hasPassed(ACCEPT_SECONDS, now, before);
    for (const player of game.everybody()) {
      if (!player.isComputer) notePresence(player);
      else if (isTimeToAccept && accept(player, player.game.findAll(friendListsOf(player).applicants)).length)
        game.state.changed();
    }
  },
} satisfies Feature;
