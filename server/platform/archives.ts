import { makeLanguageArchive, makeTableArchive } from '../tables';
import type { Request } from '.';

/** The zip archive of the tables, or that of the texts. */
export function downloadArchive({ query }: Request): Uint8Array | object {
  if (query.file === 'config') return makeTableArchive();
  if (query.file === 'language') return makeLanguageArchive();
  return { code: 404 };
}
