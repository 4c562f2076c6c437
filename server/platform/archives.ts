import { makeLanguageArchive, makeTableArchive } from '../tables';
import type { Request } from '.';

/** The data of the game: tables or texts. */
export function downloadArchive({ query }: Request): Uint8Array | object {
  if (query.file === 'config') return makeTableArchive();
  if (query.file === 'language') return makeLanguageArchive();
  return { code: 404 };
}
