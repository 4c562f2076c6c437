import type { Archive, Entry } from '#core/config/Archive';
import { ConfigBuilder } from '#core/config/ConfigBuilder';
import { L } from '#core/config/L';
import { later } from '#engine';

/** The members of an archive that are closed to others. */
interface Reader extends Pick<Archive, 'onLoadComplete'> {
  begin(): void;
  parse(entry: Entry): void;
}

/** Each login loads the tables again. Unpacking the same archive anew would take a third of the login's time. */
export function unpackTablesOnce(): void {
  for (const archive of [ConfigBuilder.ins, L.ins] as unknown as Reader[]) unpackOnce(archive);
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
      for (const entry of entries) parse.call(archive, entry);
      callback.call(context);
    });
  };
}
