import { strToU8, type Zippable, zipSync } from 'fflate';
import { FIRST_TABLE_ACTIVITY } from '#enums/activity';
import { defaultsByFile } from '#formats/folder';
import type { GActivityData } from '#formats/messages/activities';
import { records, type TableName } from '#formats/records';
import { makeTables, type TableFile } from './makeTables';
import { texts } from './texts';

/** What each file of this folder exports. */
export const files = defaultsByFile<TableFile>(
  import.meta.glob(['./**/*.ts', '!./texts/**', '!./**/*.test.ts'], { eager: true }),
);

/** The tables as the game rules ask them: by name, then by key. Every file of this folder may add rows. */
export const tables = makeTables(files);

/** The rows that `isWanted`, as lists of cells by table. */
const cellsOf = (isWanted: (row: object, table: string) => boolean): [table: string, data: unknown[][]][] =>
  Object.entries(tables).map(([name, table]) => {
    const rows = [...(table as ReadonlyMap<unknown, object>).values()].filter(row => isWanted(row, name));
    const empty = Object.values(records[name as TableName]);
    return [name, rows.map(row => sparse(Object.values(row), empty))];
  });

/** As other servers may send a row: an empty cell is `null`, and the row ends with its last filled one. */
function sparse(row: unknown[], empty: readonly unknown[]): unknown[] {
  const cells = row.map((cell, at) => (isEmpty(cell, empty[at]) ? null : cell));
  return cells.slice(0, cells.findLastIndex(cell => cell !== null) + 1);
}

const isEmpty = (cell: unknown, empty: unknown): boolean =>
  cell === empty || (Array.isArray(empty) && Array.isArray(cell) && !cell.length);

function isTemplate(row: { id?: number; busActId?: number }, table: string): boolean {
  const activityId = (table === 'BusActCfg' ? row.id : row.busActId) ?? 0;
  return activityId > 0 && activityId < FIRST_TABLE_ACTIVITY;
}

/** The rows of the template activities, which a client requests after the list of activities. */
export const makeTemplates = once((): GActivityData[] =>
  cellsOf(isTemplate)
    .filter(([, data]) => data.length)
    .map(([name, data]) => ({ name, data: data.map(cells => JSON.stringify(cells)) })),
);

export { texts };

/** The two archives that a client fetches at each login. */
export const makeTableArchive = once(() => pack(Object.fromEntries(cellsOf((row, table) => !isTemplate(row, table)))));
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
