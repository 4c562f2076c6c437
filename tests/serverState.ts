import { chance } from '../server/game/fight/chance';
import * as game from './quietGame';

/** The features' state for the player, and that for all players. */
export type Saved = Record<string, unknown>[];

const stores = (): Saved => [game.me().record.kept, game.server.game.state.kept];

/** Fields that move with the clock, by their store. */
const CLOCKS: Record<string, string | undefined> = { vipActivity: 'actOnLineTime', guildWar: 'time' };

export const save = (): Saved => copyOf(stores());

/** For plain JSON, which all state is. `structuredClone` takes several times as long. */
function copyOf<T>(value: T): T {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(copyOf) as T;
  const copy = {} as T;
  for (const key in value) copy[key] = copyOf(value[key]);
  return copy;
}

/**
 * Whether the server's state differs from the saved one. With `countsNew`, a store that was begun since counts as a
 * change; queries begin some, too.
 */
export const hasChanged = (saved: Saved, countsNew = true): boolean =>
  changedStores(saved).some(name => countsNew || saved.some(stores => name in stores));

const changedStores = (saved: Saved): string[] =>
  stores().flatMap((now, i) =>
    Object.entries(now).flatMap(([name, state]) =>
      textOf(name, state) === textOf(name, saved[i][name]) ? [] : [name],
    ),
  );

function textOf(name: string, state: unknown): string {
  const clock = CLOCKS[name];
  return clock ? JSON.stringify(state, (key, value) => (key === clock ? undefined : value)) : JSON.stringify(state);
}

/** Puts the server back, and logs in again. */
export async function restore(saved: Saved): Promise<void> {
  for (const [i, now] of stores().entries()) {
    for (const name of Object.keys(now)) delete now[name];
    Object.assign(now, copyOf(saved[i]));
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
