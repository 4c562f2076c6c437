import { inflateSync } from 'fflate';
import { later, spread } from '../time';
import { fromUtf8 } from './Bytes';
import { log } from './log';

type Files = Map<string, Uint8Array>;

const END_SIZE = 22;
const END_MARK = 0x06054b50;
const ENTRY_MARK = 0x02014b50;
/** The highest compression ratio that deflate can reach. A larger declared size is corrupt. */
const MOST_GROWTH = 1032;
/** The bytes that are unpacked in one frame: some 20 ms on a desktop machine. */
const BYTES_IN_FRAME = 2 ** 20;

const SUMS = Int32Array.from({ length: 256 }, (_, byte) => {
  let sum = byte;
  for (let bit = 0; bit < 8; bit++) sum = (sum >>> 1) ^ (sum & 1 ? 0xedb88320 : 0);
  return sum;
});

function checksum(bytes: Uint8Array): number {
  let sum = -1;
  // An iterator takes three times as long.
  for (let at = 0; at < bytes.length; at++) sum = SUMS[(sum ^ bytes[at]) & 0xff] ^ (sum >>> 8);
  return ~sum >>> 0;
}

/** Finds the end-of-central-directory record; only a comment may follow it. */
function findEnd(view: DataView): number {
  for (let at = view.byteLength - END_SIZE; at >= 0; at--) if (view.getUint32(at, true) === END_MARK) return at;
  throw new Error('no zip archive');
}

/** Reads the files in the order of the central directory, and verifies each CRC. Yields the size of each. */
function* read(archive: Uint8Array): Generator<number, Files> {
  const view = new DataView(archive.buffer, archive.byteOffset, archive.byteLength);
  const short = (at: number) => view.getUint16(at, true);
  const long = (at: number) => view.getUint32(at, true);

  const files: Files = new Map();
  const end = findEnd(view);
  let at = long(end + 16);
  for (let left = short(end + 10); left > 0; left--) {
    if (long(at) !== ENTRY_MARK) throw new Error('the table of contents is damaged');
    const method = short(at + 10);
    const sum = long(at + 16);
    const packed = long(at + 20);
    const size = long(at + 24);
    const nameEnd = at + 46 + short(at + 28);
    const name = fromUtf8(archive.subarray(at + 46, nameEnd));

    const head = long(at + 42);
    const start = head + 30 + short(head + 26) + short(head + 28);
    const data = archive.subarray(start, start + packed);
    if (method !== 0 && (method !== 8 || size > packed * MOST_GROWTH)) throw new Error(`${name} can't be unpacked`);
    const file = method ? inflateSync(data, { out: new Uint8Array(size) }) : data.slice();
    if (file.length !== size || checksum(file) !== sum) throw new Error(`${name} is damaged`);

    files.set(name, file);
    yield size;
    at = nameEnd + short(at + 30) + short(at + 32);
  }
  return files;
}

/**
 * Unpacks an archive over several frames. Calls back once, never inside the call: with the files in order, or with null
 * if it is corrupt.
 */
export function unzip(archive: Uint8Array | ArrayBuffer, done: (files: Files | null) => void): void {
  later.call({}, () => spread(unpack(new Uint8Array(archive), done), BYTES_IN_FRAME));
}

function* unpack(archive: Uint8Array, done: (files: Files | null) => void): Generator<number, void> {
  let files: Files | null = null;
  try {
    files = yield* read(archive);
  } catch (reason) {
    log.error('an archive could not be read', reason);
  }
  done(files);
}
