import type { Cfg, TableName } from '#formats/records';
import { tables } from '../tables';
import { makeRow, type Seed } from '../tables/seeds';

/** Adds a row to a table, for the tests of one file. */
export function addTestRow<T extends TableName>(table: T, seed: Seed<T>): void {
  const row = makeRow(table, seed);
  (tables[table] as Map<unknown, Cfg<T>>).set(Object.values(row)[0], row);
}
