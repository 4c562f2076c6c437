import type { Archive, Entry } from '#core/config/Archive';
import { C, type Table } from '#core/config/C';
import { ConfigBuilder } from '#core/config/ConfigBuilder';
import { followers } from '#core/config/followers';
import { L } from '#core/config/L';
import { later } from '#engine';

/** The members of an archive that are closed to others. */
interface Reader extends Pick<Archive, 'onLoadComplete'> {
  begin(): void;
  parse(entry: Entry): void;
}

/** Each login loads the tables again. Unpacking the same archive anew would take a third of the login's time. */
export function unpackTablesOnce(): void {
  fillTablesOnce();
  for (const archive of [ConfigBuilder.ins, L.ins] as unknown as Reader[]) unpackOnce(archive);
}

/** Gives the same table for the same entry. It is frozen, so that no test can change it for the next one. */
function fillTablesOnce(): void {
  const builder = ConfigBuilder.ins as unknown as Reader;
  const { parse } = builder;
  const tables = C as Record<string, Table<object>>;
  const filled = new Map<Entry, Table<object>>();
  builder.parse = entry => {
    const { name } = entry;
    const known = filled.get(entry);
    if (known) tables[name] = known;
    else parse.call(builder, entry);
    // Followers forget their records before each login, and must read them again.
    if (known || followers.of(name).length) return;
    freeze(tables[name]);
    filled.set(entry, tables[name]);
  };
}

/** With the lists in its rows, which hold lists themselves. */
function freeze(value: unknown): void {
  if (typeof value === 'object' && value !== null) Object.values(Object.freeze(value)).forEach(freeze);
}

function unpackOnce(archive: Reader): void {
  const { onLoadComplete, parse } = archive;
  let known: Buffer | undefined;
  let entries: Entry[] = [];
  archive.parse = entry => {
    entries.push(entry);
    parse.call(archive, entry);
  };
  archive.onLoadComplete = (callback, context, data, failed) => {
    const bytes = Buffer.from(data as ArrayBuffer);
    if (!known?.equals(bytes)) {
      known = undefined;
      entries = [];
      const keep = () => {
        known = bytes;
        callback.call(context);
      };
      onLoadComplete.call(archive, keep, context, data, failed);
      return;
    }
    later.call({}, () => {
      archive.begin();
      // Nothing has taken the texts away.
      if (archive !== (L.ins as unknown)) for (const entry of entries) parse.call(archive, entry);
      callback.call(context);
    });
  };
}
