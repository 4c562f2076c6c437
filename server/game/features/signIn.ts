import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { SIGN_ROUND_DAYS, SignState } from '#enums/tasks';
import type { SignInInfo } from '#formats/messages/loginRewards';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { upTo } from '../../tables/upTo';
import type { Feature } from '../feature';
import { checkOpen, isOpen } from '../functions';
import { reward } from '../goods';
import { keep, type Player } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { refuse } from '../refuse';
import { loginDaysOf } from './logins';

/** The sample player has signed so many days before today. */
const SAMPLE_DAYS = 11;

const savedOf = keep('signIn', player => {
  const signed = player.isBeginner ? 0 : SAMPLE_DAYS;
  return {
    round: 1,
    /** The player's login days before day 1 of the round. */
    loginsBefore: 0 - signed,
    claimed: upTo(signed),
    /** The paid rewards that a recharge has unlocked, by day. */
    paid: {} as Partial<Record<number, SignState>>,
  };
});

/** A new round begins once nothing is left to claim, and the last day is over or has paid both its rewards. */
function roundOf(player: Player) {
  const saved = savedOf(player);
  const logins = loginDaysOf(player);
  const lastLogin = saved.loginsBefore + SIGN_ROUND_DAYS;
  const isClaimed =
    saved.claimed.length === SIGN_ROUND_DAYS && !Object.values(saved.paid).includes(SignState.Claimable);
  if (isClaimed && (logins > lastLogin || saved.paid[SIGN_ROUND_DAYS]))
    Object.assign(saved, {
      round: saved.round + 1,
      loginsBefore: Math.max(lastLogin, logins - 1),
      claimed: [],
      paid: {},
    });
  return { ...saved, today: Math.min(SIGN_ROUND_DAYS, logins - saved.loginsBefore) };
}

function infoOf(player: Player): { round: number; info: SignInInfo[] } {
  const { round, claimed, paid, today } = roundOf(player);
  const freeState = (day: number) => {
    if (claimed.includes(day)) return SignState.Claimed;
    return day <= today ? SignState.Claimable : SignState.Locked;
  };
  const info = upTo(SIGN_ROUND_DAYS).map(day => ({
    day,
    type: freeState(day),
    payType: paid[day] ?? SignState.Locked,
  }));
  return { round, info };
}

/** Takes the day's free reward, or else its paid one. A round without rows of its own repeats the first. */
function sign(player: Player, day: number) {
  checkOpen(player, EFuncType.Sign);
  const { round, info } = infoOf(player);
  const { type, payType } = info[day - 1] ?? refuse(Refusal.BadRequest);
  const { claimed, paid } = savedOf(player);
  if (type === SignState.Claimable) claimed.push(day);
  else if (payType === SignState.Claimable) paid[day] = SignState.Claimed;
  else refuse(type === SignState.Claimed ? Refusal.Received : Refusal.NotReached);

  const row = [...tables.SignInCfg.values()].filter(row => row.round === round)[day - 1] ?? tables.SignInCfg.get(day)!;
  reward(player, RewardType.GET_ITEM, row.rewards);
  recordAction(player, PlayerAction.SignIn);
  const after = infoOf(player);
  return { day, round: after.round, info: after.round === round ? [after.info[day - 1]] : after.info };
}

/** Each day of login unlocks the next day of the round, so a missed day loses nothing. */
export default {
  answers: {
    [ProtoDef.SignInInfoResp]: infoOf,
    [ProtoDef.SignInResp]: (player, { day }) => sign(player, day),
  },
  redPoints: {
    [EFuncType.Sign]: player =>
      isOpen(player, EFuncType.Sign) &&
      infoOf(player).info.some(({ type, payType }) => type === SignState.Claimable || payType === SignState.Claimable),
  },
  onAction(player, { kind }) {
    if (kind !== PlayerAction.Recharge) return;
    const { paid, today } = roundOf(player);
    if (today) paid[today] ??= SignState.Claimable;
  },
} satisfies Feature;
