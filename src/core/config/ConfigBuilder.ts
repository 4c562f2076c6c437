import { ELoginDotType } from '#client/net/DotPlatformUtils';
import { type Cfg, records, type TableName } from '#formats/records';
import { sayError } from '../common/log';
import { Archive, type Entry } from './Archive';
import { bare, C, type Table, type Tables } from './C';
import { followers } from './followers';

/** Makes the game's tables out of rows. */
export class ConfigBuilder extends Archive {
  static readonly ins = new ConfigBuilder();

  protected readonly file = 'config';
  protected readonly loaded = [ELoginDotType.Dot1510, ELoginDotType.Dot13010] as const;
  protected readonly read = [ELoginDotType.Dot1520, ELoginDotType.Dot13020] as const;

  protected override begin(): void {
    followers.clear();
  }

  protected parse({ name, data }: Entry): void {
    this.parseConfig(name as TableName, data);
  }

  parseConfig<T extends TableName>(name: T, rows: readonly unknown[][]): void {
    C[name] = this.parseTable(name, rows) as Tables[T];
  }

  /** A table of its own, such as one that a message brings. Of rows with the same key the last one stays. */
  parseTable<T extends TableName>(name: T, rows: readonly unknown[][]): Table<Cfg<T>> {
    const table = bare<Table<Cfg<T>>>();
    if (!rows.length) return table;
    if (!Object.hasOwn(records, name)) {
      sayError('ConfigBase文件 没有找到', name);
      return table;
    }

    const columns = Object.entries(records[name]);
    const [, emptyKey] = columns[0];
    const following = followers.of(name);
    for (const row of rows) {
      const key = cellOf(row[0], emptyKey) as string;
      const record = fill(row, columns) as Cfg<T>;
      table[key] = record;
      for (const follower of following) follower.read(record, key);
    }
    return table;
  }
}

/** Every record of a table has all its columns. Cells beyond them are left out. */
function fill(row: readonly unknown[], columns: readonly [name: string, empty: unknown][]): object {
  const record: Record<string, unknown> = {};
  for (let at = 0; at < columns.length; at++) {
    const [name, empty] = columns[at];
    record[name] = cellOf(row[at], empty);
  }
  return record;
}

/** An empty cell (null, "" or 0) is the column's empty value. A list of one entry may arrive as that entry. */
function cellOf(cell: unknown, empty: unknown): unknown {
  // Where the empty value is null, as for settings, 0 is a value.
  const isEmpty = cell === 0 ? empty !== null : !cell;
  if (isEmpty) return empty;
  return Array.isArray(empty) && !Array.isArray(cell) ? [cell] : cell;
}
