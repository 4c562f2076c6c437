import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { EShareRewradType, EShareState, EShareTaskType, ShareSetting } from '#enums/ShareEnums';
import type { MsgAchData, MsgInviteRoleData } from '#formats/messages/share';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { refusals } from '../../tables/eventRefusals';
import { withNumbers } from '../commands';
import type { Feature } from '../feature';
import { checkOpen, isOpen } from '../functions';
import { reward } from '../goods';
import { keep, type Player } from '../Player';
import { briefOf } from '../playerBrief';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { goodsOf, setting } from '../setting';
import { starOf } from '../startingHeroes';
import { heroesOf } from './heroes';

type Row = Cfg<'ShareRewardCfg'>;

const { codes } = refusals;

/** `inviter` and `guests` are role ids, `claimed` holds ids of `ShareRewardCfg`. */
const stateOf = keep('invitations', () => ({
  inviter: 0,
  guests: [] as number[],
  claimed: [] as number[],
  shareRewState: EShareState.Uncomplete,
}));

/** The achievements that each player's client has last heard of. */
const known = new WeakMap<Player, MsgAchData[]>();

/** Six letters and digits. The factor is coprime to their range, so no two roles share a code. */
export const shareCodeOf = ({ rid }: Player): string =>
  ((BigInt(rid) * 1_234_567_891n) % 36n ** 6n).toString(36).toUpperCase().padStart(6, '0');

const ownerOfCode = ({ game }: Player, code: string): Player | undefined =>
  game.everybody().find(other => shareCodeOf(other) === code.toUpperCase());

const guestsOf = (player: Player): Player[] => player.game.findAll(stateOf(player).guests);
const isOverBindLevel = (player: Player): boolean => roleOf(player).level >= setting(ShareSetting.BindLevelCap);

function bindingRefusal(player: Player, inviter: Player): number | null {
  if (stateOf(player).inviter) return codes.Bound;
  if (isOverBindLevel(player)) return codes.OverBindLevel;
  return inviter === player || stateOf(inviter).inviter === player.rid ? codes.OwnCode : null;
}

function bind(guest: Player, inviter: Player): void {
  stateOf(guest).inviter = inviter.rid;
  stateOf(inviter).guests.push(guest.rid);
  roleOf(guest).inviteCode = shareCodeOf(inviter);
}

/** For a new role's first name. A bad code is ignored: the player cannot edit it, and must still get a name. */
export function bindIfValid(player: Player, code: string): void {
  const inviter = code && ownerOfCode(player, code);
  if (inviter && !bindingRefusal(player, inviter)) bind(player, inviter);
}

function hasReached(player: Player, { typeId, num: [goal, count] }: Row): boolean {
  if (typeId === EShareTaskType.Level) return roleOf(player).level >= goal;
  if (typeId === EShareTaskType.Vip) return roleOf(player).vipLevel >= goal;
  return heroesOf(player).filter(({ cardId }) => starOf(cardId) >= goal).length >= count;
}

function progressOf(player: Player, row: Row): number {
  if (row.type === EShareRewradType.Invate) return guestsOf(player).filter(guest => hasReached(guest, row)).length;
  if (stateOf(player).inviter) return Number(hasReached(player, row));
  return Number(isOverBindLevel(player) && roleOf(player).level >= (row.otherNum[0] ?? 0));
}

function achievementOf(player: Player, row: Row): MsgAchData {
  const { id: achievedId, limit } = row;
  if (stateOf(player).claimed.includes(achievedId)) return { achievedId, schedule: limit, state: EShareState.Received };
  const schedule = Math.min(limit, progressOf(player, row));
  return { achievedId, schedule, state: schedule < limit ? EShareState.Uncomplete : EShareState.Complete };
}

const achievementsOf = (player: Player, type?: EShareRewradType): MsgAchData[] =>
  [...tables.ShareRewardCfg.values()].filter(row => !type || row.type === type).map(row => achievementOf(player, row));

function claim(player: Player, type: EShareRewradType, achievedId: number) {
  checkOpen(player, EFuncType.InvateShare);
  const row = tables.ShareRewardCfg.get(achievedId);
  if (row?.type !== type) refuse(Refusal.BadRequest);
  if (achievementOf(player, row).state !== EShareState.Complete) refuse(codes.NothingToClaim);
  stateOf(player).claimed.push(achievedId);
  reward(player, RewardType.GET_ITEM, row.reward);
  return { achievedId, msgAchData: achievementOf(player, row) };
}

function cardOf(player: Player): MsgInviteRoleData {
  const { rid, nick, head, level, vipLevel, headFrame } = briefOf(player);
  return { rid, name: nick, head, level, vipLevel, headFrame };
}

function pushChanges(player: Player): void {
  const before = known.get(player);
  const now = achievementsOf(player);
  known.set(player, now);
  for (const [i, msgAchData] of now.entries())
    if (before && JSON.stringify(before[i]) !== JSON.stringify(msgAchData))
      player.push(ProtoDef.SendInviteAchResp, { msgAchData });
}

/** Computer players accept the player's invitation. */
function inviteComputers(player: Player, count = 1): void {
  const free = player.game.computers.filter(computer => !stateOf(computer).inviter);
  for (const computer of free.slice(0, count)) bind(computer, player);
}

export default {
  answers: {
    [ProtoDef.ShareDataReq]: player => {
      const inviter = player.game.find(stateOf(player).inviter);
      return {
        shareCode: shareCodeOf(player),
        ...(inviter && { inviteCode: shareCodeOf(inviter), inviteRoleData: cardOf(inviter) }),
        shareInviteRoleData: guestsOf(player).map(cardOf),
        inviteAchData: achievementsOf(player, EShareRewradType.Invate),
        beInviteAchData: achievementsOf(player, EShareRewradType.BeInvited),
        shareRewState: stateOf(player).shareRewState,
      };
    },
    [ProtoDef.BinDingInviteReq]: (player, { inviteCode }) => {
      const inviter = ownerOfCode(player, inviteCode) ?? refuse(codes.NoSuchCode);
      const refusal = bindingRefusal(player, inviter);
      if (refusal) refuse(refusal);
      bind(player, inviter);
      const { nick, serverId } = briefOf(inviter);
      return { inviteCode: shareCodeOf(inviter), inviteName: nick, inviteServerId: serverId };
    },
    [ProtoDef.RecInviteAchRewReq]: (player, { achievedId }) => claim(player, EShareRewradType.Invate, achievedId),
    [ProtoDef.RecBeInviteAchRewReq]: (player, { achievedId }) => claim(player, EShareRewradType.BeInvited, achievedId),
    [ProtoDef.ShareReq]: player => {
      checkOpen(player, EFuncType.InvateBtn);
      const state = stateOf(player);
      state.shareRewState ||= EShareState.Complete;
      return { shareRewState: state.shareRewState };
    },
    // A report for the operator's statistics, which the local server does not keep.
    [ProtoDef.ShareDotReq]: () => {},
    [ProtoDef.RecShareRewReq]: player => {
      const state = stateOf(player);
      if (state.shareRewState !== EShareState.Complete) refuse(codes.NothingToClaim);
      state.shareRewState = EShareState.Received;
      reward(player, RewardType.GET_ITEM, goodsOf(ShareSetting.ShareReward));
      return { shareRewState: state.shareRewState };
    },
  },
  redPoints: {
    [EFuncType.InvateShare]: player =>
      isOpen(player, EFuncType.InvateShare) &&
      achievementsOf(player).some(({ state }) => state === EShareState.Complete),
  },
  tick(game) {
    for (const player of game.online) pushChanges(player);
  },
  commands: { invite: withNumbers(inviteComputers) },
} satisfies Feature;
