import { strToU8, zipSync } from 'fflate';
import { CONFIG } from '../tables/config';
import { LANGUAGE } from '../tables/language';
import type { Request } from '.';

/** Rows of a table, each a list of cells in the order of its record kind. */
export type Tables = Record<string, readonly (readonly unknown[])[]>;

const FILES: Record<string, Tables> = { config: CONFIG, language: LANGUAGE };

/** The data of the game, one entry a table. */
export function downloadArchive({ query }: Request): Uint8Array | object {
  const tables = Object.hasOwn(FILES, query.file) ? FILES[query.file] : null;
  if (!tables) return { code: 404 };
  const entries = Object.entries(tables).map(([name, data]) => [name, strToU8(JSON.stringify({ name, data }))]);
  return zipSync(Object.fromEntries(entries));
}
