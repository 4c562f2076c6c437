import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { refusals } from '../../tables/payments';
import type { Feature } from '../feature';
import { reward } from '../goods';
import { keep } from '../Player';
import { refuse } from '../refuse';
import { MINUTE } from '../time/calendar';
import { openDay } from '../time/openDay';

/** The client counts from the login, the server from its next tick. */
const TOLERANCE_SECONDS = 5;

/** The one-time reward for time online, in the fields of the role record. */
export const vipActivityOf = keep('vipActivity', () => ({ actOnLineTime: 0, recVipExp: false }));

export default {
  answers: {
    [ProtoDef.onVipExpGet]: player => {
      const own = vipActivityOf(player);
      const { nummin, doingtime, reward: prize } = tables.VipActCfg.get(1)!;
      if (own.recVipExp) refuse(Refusal.Received);
      if (openDay(player) > nummin) refuse(refusals.codes.Ended);
      if (own.actOnLineTime + TOLERANCE_SECONDS < doingtime * MINUTE) refuse(Refusal.NotReached);
      own.recVipExp = true;
      reward(player, RewardType.GET_ITEM, prize);
      return { recVipExp: true };
    },
  },
  // The count is saved with the player's next request.
  tick(game, now, before) {
    for (const player of game.online) vipActivityOf(player).actOnLineTime += now - before;
  },
} satisfies Feature;
