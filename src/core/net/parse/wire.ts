import { fromUtf8, toUtf8 } from '#engine';
import type { Field, Schema } from './schema';

/** The protocol-buffers encoding of records, for the kinds of fields that the game's schema uses. */
type Fields = Record<string, unknown>;

const VARINT = 0;
const BYTES = 2;
/** Byte lengths of the fixed-size wire types, which the game never sends. */
const SKIPPED: Record<number, number> = { 1: 8, 5: 4 };

const isMessage = (schema: Schema, type: string): boolean => schema.has(type);

// --- Writing -----------------------------------------------------------------------------------

export function encodeRecord(schema: Schema, type: string, record: Fields): Uint8Array {
  const out: number[] = [];
  for (const field of schema.get(type) ?? []) {
    const value = record[field.name];
    if (value === undefined || value === null) continue;
    for (const one of field.repeated ? (value as unknown[]) : [value]) writeField(schema, out, field, one);
  }
  return Uint8Array.from(out);
}

function writeField(schema: Schema, out: number[], { number, type }: Field, value: unknown): void {
  if (type !== 'string' && !isMessage(schema, type)) {
    writeVarint(out, number * 8 + VARINT);
    writeVarint(out, Number(value));
    return;
  }
  const inner = type === 'string' ? toUtf8(String(value)) : encodeRecord(schema, type, value as Fields);
  writeVarint(out, number * 8 + BYTES);
  writeVarint(out, inner.length);
  for (const byte of inner) out.push(byte);
}

/** Seven bits a byte. A negative number is written as its 64-bit two's complement. */
function writeVarint(out: number[], value: number): void {
  let rest = BigInt.asUintN(64, BigInt(Math.trunc(value)));
  while (rest > 127n) {
    out.push(Number(rest & 127n) | 128);
    rest >>= 7n;
  }
  out.push(Number(rest));
}

// --- Reading -----------------------------------------------------------------------------------

/** Reads bytes in order. Throws on truncated input. */
class Cursor {
  private at = 0;

  constructor(private readonly bytes: Uint8Array) {}

  get isAtEnd(): boolean {
    return this.at >= this.bytes.length;
  }

  varint(): bigint {
    let value = 0n;
    for (let shift = 0n; ; shift += 7n) {
      if (this.isAtEnd || shift > 63n) throw new RangeError('a message ends in the middle of a number');
      const byte = this.bytes[this.at++];
      value |= BigInt(byte & 127) << shift;
      if (byte < 128) return value;
    }
  }

  take(length: number): Uint8Array {
    const from = this.at;
    this.at += length;
    if (this.at > this.bytes.length) throw new RangeError('a message is cut short');
    return this.bytes.subarray(from, this.at);
  }
}

/** The fields that the bytes contain, and no others. */
export function decodeRecord(schema: Schema, type: string, bytes: Uint8Array): Fields {
  const fields = schema.get(type) ?? [];
  const record: Fields = {};
  for (const cursor = new Cursor(bytes); !cursor.isAtEnd; ) {
    const key = Number(cursor.varint());
    const wire = key & 7;
    if (wire !== VARINT && wire !== BYTES) {
      cursor.take(SKIPPED[wire] ?? Number.POSITIVE_INFINITY);
      continue;
    }
    const number = cursor.varint();
    const values = wire === BYTES ? cursor.take(Number(number)) : number;
    const field = fields.find(each => each.number === key >>> 3);
    if (!field) continue;
    const read = readField(schema, field, values);
    const list = record[field.name] as unknown[] | undefined;
    if (!field.repeated) record[field.name] = read.at(-1);
    else if (list) list.push(...read);
    else record[field.name] = read;
  }
  return record;
}

function readField(schema: Schema, { type }: Field, value: Uint8Array | bigint): unknown[] {
  if (typeof value === 'bigint') return [plain(type, value)];
  if (type === 'string') return [fromUtf8(value)];
  if (isMessage(schema, type)) return [decodeRecord(schema, type, value)];
  // Repeated numbers may come packed into one field.
  const numbers: unknown[] = [];
  for (const cursor = new Cursor(value); !cursor.isAtEnd; ) numbers.push(plain(type, cursor.varint()));
  return numbers;
}

/** Ids and times stay below 2^53, so plain numbers hold them. */
const plain = (type: string, value: bigint): number | boolean =>
  type === 'bool' ? value !== 0n : Number(BigInt.asIntN(64, value));
