import type { Node } from '#engine';
import { timers } from '#engine';

const REFRESH_MS = 10_000;

/** Repeats a request while the screen is shown: no message tells of other players' teams, guilds and members. */
export function keepUpdated(screen: Node, request: () => void): void {
  timers.loop(REFRESH_MS, screen, () => {
    if (screen.isLive) request();
  });
}

/** The received entries, the known ones first and in their old order, so that no row moves under a finger. */
export function inKnownOrder<T>(known: readonly T[], received: readonly T[], idOf: (entry: T) => unknown): T[] {
  const places = new Map(known.map((entry, i) => [idOf(entry), i]));
  const placeOf = (entry: T) => places.get(idOf(entry)) ?? known.length;
  return received.toSorted((a, b) => placeOf(a) - placeOf(b));
}
