import { type Cfg, columns, records, type TableName } from '#formats/records';
import { makeRow, type Seed, type Seeds, type Special } from './seeds';

export type Tables = { readonly [T in TableName]: ReadonlyMap<number | string, Cfg<T>> };

/** The default export of a table file. */
export type TableFile = Seeds | Special | readonly (Seeds | Special)[];

type Cells = Record<string, unknown>;

/** One seed, and where it comes from. */
interface Entry {
  file: string;
  mode: Special['mode'] | 'row';
  cells: Cells;
}

/** Builds every table from the files' seeds. Throws, naming the file, on the first row that is wrong. */
export function makeTables(files: readonly [file: string, exported: TableFile][]): Tables {
  const entries = new Map<string, Entry[]>(Object.keys(records).map(table => [table, []]));
  for (const [file, exported] of files)
    for (const part of [exported].flat()) {
      const { mode, seeds } = 'mode' in part ? part : { mode: 'row' as const, seeds: part };
      for (const [table, rows] of Object.entries(seeds)) {
        const list = entries.get(table);
        if (!list) throw new Error(`${file}: there is no table ${table}`);
        for (const cells of rows) list.push({ file, mode, cells });
      }
    }
  const names = Object.keys(records) as TableName[];
  return Object.fromEntries(names.map(table => [table, makeTable(table, entries.get(table)!)])) as Tables;
}

function makeTable(table: TableName, entries: readonly Entry[]): ReadonlyMap<unknown, object> {
  const empty: Cells = records[table];
  const [keyColumn] = columns(table);
  const fail = ({ file, cells }: Entry, reason: string): never => {
    throw new Error(`${file}: ${table} ${cells[keyColumn] ?? JSON.stringify(cells)}: ${reason}`);
  };

  for (const entry of entries) {
    for (const column in entry.cells) if (!Object.hasOwn(empty, column)) fail(entry, `there is no column ${column}`);
    const key = entry.cells[keyColumn];
    if (typeof key !== typeof empty[keyColumn] || Number.isNaN(key))
      fail(entry, `the key column ${keyColumn} needs a ${typeof empty[keyColumn]}`);
  }

  const byKey = (mode: Entry['mode']): Map<unknown, Entry> => {
    const found = new Map<unknown, Entry>();
    for (const entry of entries.filter(each => each.mode === mode)) {
      const other = found.get(entry.cells[keyColumn]);
      if (other) fail(entry, `${other.file} has a row with the same ${keyColumn}`);
      found.set(entry.cells[keyColumn], entry);
    }
    return found;
  };
  const seeds = new Map([...byKey('fallback'), ...byKey('row')].map(([key, { cells }]) => [key, { ...cells }]));

  for (const entry of entries.filter(({ mode }) => mode === 'amend')) {
    const seed = seeds.get(entry.cells[keyColumn]) ?? fail(entry, 'there is no such row to amend');
    for (const [column, cell] of Object.entries(entry.cells)) {
      if (cell === undefined) continue;
      if (JSON.stringify(seed[column] ?? cell) !== JSON.stringify(cell))
        fail(entry, `the column ${column} is filled already`);
      seed[column] = cell;
    }
  }
  return new Map([...seeds].map(([key, seed]) => [key, makeRow(table, seed as Seed<TableName>)]));
}
