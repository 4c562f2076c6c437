import type { Cfg, TableName } from '#formats/records';

type Key = string | number;

/** A listener that keeps its own data from a table's records. */
export interface Follower<T extends TableName> {
  /** Each record as it is read, in the order of the rows; also those that messages bring later. */
  read(record: Cfg<T>, key: Key): void;
  /** All tables are about to be read anew, or the player has left. */
  clear(): void;
}

const known = new Map<string, Follower<TableName>[]>();

export const followers = {
  add<T extends TableName>(table: T, follower: Follower<T>): void {
    known.set(table, [...followers.of(table), follower as Follower<TableName>]);
  },

  of: (table: string): readonly Follower<TableName>[] => known.get(table) ?? [],

  clear(): void {
    for (const follower of [...known.values()].flat()) follower.clear();
  },
};
