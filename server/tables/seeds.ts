import { type Cfg, columns, records, type TableName } from '#formats/records';
import { textId } from './textIds';

/** A row as a feature writes it: omitted columns are empty, and a string may stand in place of a text id. */
export type Seed<T extends TableName> = {
  [K in keyof Cfg<T>]?: Cfg<T>[K] extends number ? number | string : Cfg<T>[K];
};

/** The rows that a feature adds to the tables. */
export type Seeds = { readonly [T in TableName]?: readonly Seed<T>[] };

/** Seeds with a special way of joining the tables. */
export interface Special {
  readonly mode: 'fallback' | 'amend';
  readonly seeds: Seeds;
}

/** General rows, each used only while no other file has a row with its key. */
export const fallback = (seeds: Seeds): Special => ({ mode: 'fallback', seeds });

/** Fills further columns of rows that another file has. Each seed names its row by the key column. */
export const amend = (seeds: Seeds): Special => ({ mode: 'amend', seeds });

type Row = Record<string, unknown>;

/** Expands a seed into a full row. */
export function makeRow<T extends TableName>(table: T, seed: Seed<T>): Cfg<T> {
  const empty: Row = records[table];
  const record: Row = {};
  for (const column of columns(table)) {
    const cell = (seed as Row)[column] ?? empty[column];
    record[column] = typeof empty[column] === 'number' && typeof cell === 'string' ? textId(cell) : cell;
  }
  return record as Cfg<T>;
}
