import type { Game } from '../Game';
import { keep, type Player, share } from '../Player';
import { startOfDay, startOfWeek } from './calendar';

// State that resets. The reset happens at the first use in a new period, so it also covers the time in which the
// server was down. `begin` gets the state of the last period in which it was used, to carry something over.

/** Gives the start of the period that a time lies in. */
type Period = (time: number) => number;

interface Slot<T> {
  period?: number;
  value?: T;
}

function current<T>(slot: Slot<T>, period: number, begin: (previous?: T) => T): T {
  if (slot.period !== period) {
    slot.value = begin(slot.value);
    slot.period = period;
  }
  return slot.value as T;
}

const keepPer =
  (periodOf: Period) =>
  <T extends object>(name: string, begin: (player: Player, previous?: NoInfer<T>) => T): ((player: Player) => T) => {
    const slotOf = keep(name, (): Slot<T> => ({}));
    return player => current(slotOf(player), periodOf(player.game.now), previous => begin(player, previous));
  };

const sharePer =
  (periodOf: Period) =>
  <T extends object>(name: string, begin: (game: Game, previous?: NoInfer<T>) => T): ((game: Game) => T) => {
    const slotOf = share(name, (): Slot<T> => ({}));
    return game => current(slotOf(game), periodOf(game.now), previous => begin(game, previous));
  };

/** Like `keep`, reset at midnight. */
export const keepDaily = keepPer(startOfDay);
/** Like `keep`, reset at the start of Monday. */
export const keepWeekly = keepPer(startOfWeek);
/** Like `share`, reset at midnight. */
export const shareDaily = sharePer(startOfDay);
/** Like `share`, reset at the start of Monday. */
export const shareWeekly = sharePer(startOfWeek);
