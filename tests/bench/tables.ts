import { unzipSync, zipSync } from 'fflate';
import { ConfigBuilder } from '#core/config/ConfigBuilder';
import { clock } from '#engine';
import { records, type TableName } from '#formats/records';
import { compare, type Row } from './row';

const ROWS = 100_000;
/** Reading takes several. */
const MOST_FRAMES = 1000;

/** A cell of the column's kind. */
function cellOf(empty: unknown, row: number, at: number): unknown {
  if (Array.isArray(empty)) return [row + at];
  if (typeof empty === 'object' && empty) return empty;
  return at % 4 === 3 ? `text ${row}` : row + at;
}

/** An archive with rows for every table there is. */
function archive(): Uint8Array<ArrayBuffer> {
  const names = Object.keys(records) as TableName[];
  const each = Math.ceil(ROWS / names.length);
  const encoder = new TextEncoder();
  const files = names.map(name => {
    const cells = Object.values(records[name]);
    const data = Array.from({ length: each }, (_, row) => cells.map((empty, at) => cellOf(empty, row, at)));
    return [`${name}.json`, encoder.encode(JSON.stringify({ name, data }))];
  });
  return zipSync(Object.fromEntries(files), { level: 6 }) as Uint8Array<ArrayBuffer>;
}

/** Reads the game's tables, beside unpacking, parsing and keeping the same bytes. */
export function measure(): Row[] {
  const bytes = archive();
  const decoder = new TextDecoder();
  const read = () => {
    let isRead = false;
    const done = () => {
      isRead = true;
    };
    ConfigBuilder.ins.onLoadComplete(done, null, bytes);
    for (let frames = 0; !isRead; frames++) {
      if (frames > MOST_FRAMES) throw new Error('the archive was not read');
      clock.tick(20);
    }
  };
  // Kept as the game keeps its tables: objects that survive cost the garbage collector more.
  const kept: Record<string, unknown> = {};
  const bare = () => {
    for (const [name, file] of Object.entries(unzipSync(bytes))) kept[name] = JSON.parse(decoder.decode(file));
  };
  const [ours, reference] = compare(7, read, bare);
  return [{ what: '240 tables with 100,000 rows', ours, reference, unit: 'ms', limit: { times: 2 } }];
}
