import type { Tables } from '../platform/archives';

/** The tables of the game by name. Each feature brings its own. */
export const CONFIG: Tables = {};
