import { bare, type Table } from './C';

/** A column whose cells can be keys. */
type KeyColumn<R> = { [K in keyof R]: R[K] extends string | number ? K : never }[keyof R];

const keyOf = <R>(record: R, column: KeyColumn<R>): string => String(record[column]);

/** Records by a column; of several with the same value the last one stays. What is no list comes back as it is. */
export function arrayToMap<R>(records: readonly R[], column: KeyColumn<R>): Table<R> {
  if (!Array.isArray(records)) return records as never;
  const found = bare<Table<R>>();
  for (const record of records as readonly R[]) found[keyOf(record, column)] = record;
  return found;
}

/** Lists of the records that share a value, in their order. */
export function groupBy<R>(records: readonly R[], column: KeyColumn<R>): Table<R[]> {
  const groups = bare<Table<R[]>>();
  for (const record of records) {
    const key = keyOf(record, column);
    groups[key] ??= [];
    groups[key].push(record);
  }
  return groups;
}

/** Groups by one column, and does something with each group. */
export function groupInto<R, V>(records: readonly R[], column: KeyColumn<R>, make: (group: R[]) => V): Table<V> {
  const groups = groupBy(records, column);
  const made = bare<Table<V>>();
  for (const key in groups) made[key] = make(groups[key]!);
  return made;
}
