import { type Cfg, records, type TableName } from '#formats/records';

/** The records of a table by their key. Walked, whole-number keys come first and ascend, the others as they came. */
export type Table<R> = Record<string | number, R | undefined>;

export type Tables = { [T in TableName]: Table<Cfg<T>> };

/** An object in which every name is only a name. */
export const bare = <T extends object>(): T => Object.create(null);

/** The game's tables, empty until they are loaded. */
export const C = bare<Tables>();
for (const table of Object.keys(records) as TableName[]) C[table] = bare();

/** The records of a table, in its walking order. */
export const rowsOf = <R>(table: Table<R>): R[] => Object.values(table) as R[];
