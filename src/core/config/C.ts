import { type Cfg, records, type TableName } from '#formats/records';

/** A table's records by key. Iteration order: integer keys ascending, then the others in insertion order. */
export type Table<R> = Record<string | number, R | undefined>;

export type Tables = { [T in TableName]: Table<Cfg<T>> };

/** An object without a prototype, so that any key is safe. */
export const bare = <T extends object>(): T => Object.create(null);

/** The game's tables, empty until they are loaded. */
export const C = bare<Tables>();
for (const table of Object.keys(records) as TableName[]) C[table] = bare();

/** A table's records, in iteration order. */
export const rowsOf = <R>(table: Table<R>): R[] => Object.values(table) as R[];
