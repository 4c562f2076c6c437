import type { Cfg, TableName } from '#formats/records';
import { followers } from './followers';

/**
 * A value derived from all records of a table, such as an index. Built on first use, and again after records arrive; a
 * record with the same key replaces the earlier one.
 */
export class Derived<T extends TableName, V> {
  private readonly records = new Map<string, Cfg<T>>();
  private made: V | null = null;

  constructor(
    table: T,
    private readonly make: (records: Cfg<T>[]) => V,
  ) {
    followers.add(table, this);
  }

  get value(): V {
    this.made ??= this.make([...this.records.values()]);
    return this.made;
  }

  read(record: Cfg<T>, key: string | number): void {
    this.records.set(String(key), record);
    this.made = null;
  }

  clear(): void {
    this.records.clear();
    this.made = null;
  }
}
