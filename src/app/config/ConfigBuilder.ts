import { ELoginDotType } from '#client/net/DotPlatformUtils';
import { sayError } from '#core/common/log';
import { type Cfg, columns, records, type TableName } from '#formats/records';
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

    const names = columns(name);
    const following = followers.of(name);
    for (const row of rows) {
      const key = row[0] as string;
      const record = fill(names, row) as Cfg<T>;
      table[key] = record;
      for (const follower of following) follower.read(record, key);
    }
    return table;
  }
}

/** Cells beyond the columns are left out, columns beyond the cells stay absent. */
function fill(names: readonly string[], row: readonly unknown[]): object {
  const record: Record<string, unknown> = {};
  const cells = Math.min(names.length, row.length);
  for (let at = 0; at < cells; at++) record[names[at]] = row[at];
  return record;
}
