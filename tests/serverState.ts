import { chance } from '../server/game/fight/chance';
import * as game from './quietGame';

/** The features' state for the player, and that for all players: each store by its name, as JSON. */
export type Saved = Record<string, string>[];

const stores = (): Record<string, unknown>[] => [game.me().record.kept, game.server.game.state.kept];

/** Fields that move with the clock, by their store. */
const CLOCKS: Record<string, RegExp | undefined> = { vipActivity: /"actOnLineTime":\d+/, guildWar: /"time":\d+/g };

export const save = (): Saved =>
  stores().map(now => Object.fromEntries(Object.entries(now).map(([name, state]) => [name, JSON.stringify(state)])));

/**
 * Whether the server's state differs from the saved one. With `countsNew`, a store that was begun since counts as a
 * change; queries begin some, too.
 */
export const hasChanged = (saved: Saved, countsNew = true): boolean =>
  changedStores(saved).some(name => countsNew || saved.some(stores => name in stores));

const changedStores = (saved: Saved): string[] =>
  save().flatMap((now, i) =>
    Object.keys(now).filter(name => withoutClock(name, now[name]) !== withoutClock(name, saved[i][name])),
  );

function withoutClock(name: string, state: string | undefined): string | undefined {
  const clock = CLOCKS[name];
  return clock ? state?.replace(clock, '') : state;
}

/** Puts the server back, and logs in again. */
export async function restore(saved: Saved): Promise<void> {
  for (const [i, now] of stores().entries()) {
    for (const name of Object.keys(now)) delete now[name];
    for (const name in saved[i]) now[name] = JSON.parse(saved[i][name]);
  }
  repeatChance();
  await game.enterAs();
}

/** The red points as they were last sent. They follow from the other stores. */
const SENT_MARKS = 'redPoints';

let first: Saved | undefined;
let last: Saved;

/**
 * Gives each test of a file the same player, in the same state. `prepare` runs once. A new login takes longer than most
 * tests, so there is one only after a test that changed something.
 */
export async function beginAlike(prepare: () => Promise<void>): Promise<void> {
  if (!first) {
    await prepare();
    first = save();
  } else if (changedStores(last).some(name => name !== SENT_MARKS)) await restore(first);
  last = save();
}

/** For a test that has undone its changes but for traces, such as the last id. */
export function acceptState(): void {
  last = save();
}

/** What is drawn by chance comes out the same in each try. */
export function repeatChance(): void {
  Math.random = chance(1);
}
