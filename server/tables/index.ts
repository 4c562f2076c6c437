import { strToU8, type Zippable, zipSync } from 'fflate';
import { defaultsByFile } from '#formats/folder';
import { makeTables } from './makeTables';
import { texts } from './texts';

const files = import.meta.glob(['./**/*.ts', '!./texts/**', '!./**/*.test.ts'], { eager: true });

/** The tables as the game rules ask them: by name, then by key. Every file of this folder may add rows. */
export const tables = makeTables(defaultsByFile(files));

const cells = ([name, rows]: [string, ReadonlyMap<unknown, object>]) => [name, [...rows.values()].map(Object.values)];

export { texts };

/** The two archives that a client fetches at each login. */
export const makeTableArchive = once(() => pack(Object.fromEntries(Object.entries(tables).map(cells))));
export const makeLanguageArchive = once(() => pack({ LanguageCfg: [...texts] }));

function pack(tables: Record<string, unknown[][]>): Uint8Array {
  const files: Zippable = {};
  for (const [name, data] of Object.entries(tables))
    if (data.length) files[`${name}.json`] = strToU8(JSON.stringify({ name, data }));
  return zipSync(files, { mtime: new Date(2000, 0) });
}

function once<T>(make: () => T): () => T {
  let made: T | undefined;
  return () => {
    made ??= make();
    return made;
  };
}
