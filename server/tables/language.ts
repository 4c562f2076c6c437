import type { Tables } from '../platform/archives';

/** The texts of the game: id and text. Each feature brings its own. */
export const LANGUAGE: Tables = { LanguageCfg: [] };
