import { C, rowsOf, type Table, type Tables } from '#core/config/C';
import { ConfigBuilder } from '#core/config/ConfigBuilder';
import { type Cfg, records, type TableName } from '#formats/records';

/** Fills a table with rows of which a test says only what matters. */
export function rows<T extends TableName>(table: T, ...some: Partial<Cfg<T>>[]): void {
  const whole = some.map(record => Object.values({ ...records[table], ...record }));
  ConfigBuilder.ins.parseConfig(table, whole);
}

/** Adds a row to a table. */
export function addRow<T extends TableName>(table: T, some: Partial<Cfg<T>>): void {
  const row = { ...records[table], ...some };
  (C[table] as Record<string, object>)[String(Object.values(row)[0])] = row;
}

/** Changes a row until the next login, for which the client loads its tables again. */
export function changeRow<T extends TableName>(table: T, key: string | number, cells: Partial<Cfg<T>>): void {
  const known = C[table] as Table<object>;
  C[table] = { ...known, [key]: { ...known[key], ...cells } } as Tables[T];
}

/** Changes the same cells in every row of a table until the next login. */
export function changeRows(table: TableName, cells: object): void {
  rows(table, ...rowsOf(C[table] as Table<object>).map(row => ({ ...row, ...cells })));
}
