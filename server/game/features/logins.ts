import type { Feature } from '../feature';
import type { Player } from '../Player';
import { actionsToday, actionTotal, PlayerAction, recordAction } from '../playerActions';

export function countLoginDay(player: Player): void {
  if (!player.connection || actionsToday(player, PlayerAction.Login)) return;
  recordAction(player, PlayerAction.Login);
  player.game.state.changed();
}

/** Includes today also for a request that arrives between midnight and the next tick. */
export function loginDaysOf(player: Player): number {
  countLoginDay(player);
  return actionTotal(player, PlayerAction.Login);
}

/** Counts the days on which a player is online. Staying past midnight counts as the new day's login. */
export default {
  enter: countLoginDay,
  tick: game => game.everybody().forEach(countLoginDay),
} satisfies Feature;
