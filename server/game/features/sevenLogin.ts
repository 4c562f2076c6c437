import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import { checkOpen } from '../functions';
import { reward } from '../goods';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { loginDaysOf } from './logins';

/** The sample player is on the third day, and has claimed it. */
const stateOf = keep('sevenLogin', player =>
  player.isBeginner ? { earlierDays: 0, claimed: [] as number[] } : { earlierDays: 2, claimed: [1, 2, 3] },
);

export function sevenLoginOf(player: Player): { rewardDays: number[]; day: number } {
  const { earlierDays, claimed } = stateOf(player);
  return { rewardDays: claimed, day: earlierDays + loginDaysOf(player) };
}

const rows = () => [...tables.SevenDaysLoadingCfg.values()];

function claim(player: Player, wanted: number): null {
  checkOpen(player, EFuncType.SevenLogin);
  const row = rows().find(({ days }) => days === wanted) ?? refuse(Refusal.BadRequest);
  const { rewardDays, day } = sevenLoginOf(player);
  if (rewardDays.includes(wanted)) refuse(Refusal.Received);
  if (wanted > day) refuse(Refusal.NotReached);
  rewardDays.push(wanted);
  reward(player, RewardType.GET_ITEM, row.reward);
  player.push(ProtoDef.SDRewardResp, {});
  player.push(ProtoDef.SDRewardInfoResp, sevenLoginOf(player));
  return null;
}

export default {
  answers: {
    [ProtoDef.SDRewardInfoResp]: sevenLoginOf,
    [ProtoDef.SDRewardResp]: (player, { day }) => claim(player, day),
  },
  redPoints: {
    [EFuncType.SevenLogin]: player => {
      const { rewardDays, day } = sevenLoginOf(player);
      return rows().some(({ days }) => days <= day && !rewardDays.includes(days));
    },
  },
} satisfies Feature;
