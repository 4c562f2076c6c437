import { Deed, deedsToday, deedTotal, recordDeed } from '../deeds';
import type { Feature } from '../feature';
import type { Player } from '../Player';

export function countLoginDay(player: Player): void {
  if (!player.connection || deedsToday(player, Deed.Login)) return;
  recordDeed(player, Deed.Login);
  player.game.state.changed();
}

/** Includes today also for a request that arrives between midnight and the next tick. */
export function loginDaysOf(player: Player): number {
  countLoginDay(player);
  return deedTotal(player, Deed.Login);
}

/** Counts the days on which a player is online. Staying past midnight counts as the new day's login. */
export default {
  enter: countLoginDay,
  tick: game => game.everybody().forEach(countLoginDay),
} satisfies Feature;
