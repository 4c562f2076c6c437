import { Deed, deedsToday, recordDeed } from '../deeds';
import type { Feature } from '../feature';
import type { Player } from '../Player';

function countDay(player: Player): void {
  if (!player.connection || deedsToday(player, Deed.Login)) return;
  recordDeed(player, Deed.Login);
  player.game.state.changed();
}

/** Counts the days on which a player is online. Staying past midnight counts as the new day's login. */
export default {
  enter: countDay,
  tick: game => game.everybody().forEach(countDay),
} satisfies Feature;
