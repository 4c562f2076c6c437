import type { Field, Schema } from './schema';

/** The protocol-buffers encoding of records, for the kinds of fields that the game's schema uses. */
type Fields = Record<string, unknown>;

const VARINT = 0;
const BYTES = 2;
/** How many bytes follow in the wire kinds that the game never sends. */
const SKIPPED: Record<number, number> = { 1: 8, 5: 4 };

const encoder = new TextEncoder();
const decoder = new TextDecoder();

/** Which fields of a decoded record its message had; the others are filled in. */
const brought = new WeakMap<object, ReadonlySet<string>>();
/** Whether a message had a field, be it 0. */
export const isBrought = (record: object, field: string): boolean => brought.get(record)?.has(field) ?? field in record;

const isMessage = (schema: Schema, type: string): boolean => schema.has(type);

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
  const inner = isMessage(schema, type)
    ? encodeRecord(schema, type, value as Fields)
    : type === 'string'
      ? encoder.encode(String(value))
      : null;
  writeVarint(out, number * 8 + (inner ? BYTES : VARINT));
  if (!inner) {
    writeVarint(out, Number(value));
    return;
  }
  writeVarint(out, inner.length);
  for (const byte of inner) out.push(byte);
}

/** Seven bits a byte; a negative number stands as its 64-bit complement. */
function writeVarint(out: number[], value: number): void {
  let rest = BigInt.asUintN(64, BigInt(Math.trunc(value)));
  while (rest > 127n) {
    out.push(Number(rest & 127n) | 128);
    rest >>= 7n;
  }
  out.push(Number(rest));
}

export function decodeRecord(schema: Schema, type: string, bytes: Uint8Array): Fields {
  const fields = schema.get(type) ?? [];
  const record: Fields = {};
  for (const { name, repeated, type: kind } of fields) {
    if (repeated) record[name] = [];
    else if (!isMessage(schema, kind)) record[name] = kind === 'string' ? '' : kind === 'bool' ? false : 0;
  }
  const had = new Set<string>();
  brought.set(record, had);
  let at = 0;
  const varint = (): bigint => {
    let value = 0n;
    for (let shift = 0n; ; shift += 7n) {
      if (at >= bytes.length || shift > 63n) throw new RangeError('a message ends in the middle of a number');
      const byte = bytes[at++];
      value |= BigInt(byte & 127) << shift;
      if (byte < 128) return value;
    }
  };
  while (at < bytes.length) {
    const key = Number(varint());
    const field = fields.find(f => f.number === key >>> 3);
    const wire = key & 7;
    if (wire !== VARINT && wire !== BYTES) {
      at += SKIPPED[wire] ?? bytes.length;
      continue;
    }
    const number = varint();
    const end = at + (wire === BYTES ? Number(number) : 0);
    const inner = bytes.subarray(at, end);
    at = end;
    if (at > bytes.length) throw new RangeError('a message is cut short');
    if (!field) continue;
    put(schema, record, field, wire === BYTES ? inner : number);
    had.add(field.name);
  }
  return record;
}

function put(schema: Schema, record: Fields, { name, type, repeated }: Field, value: Uint8Array | bigint): void {
  if (typeof value !== 'bigint' && type !== 'string' && !isMessage(schema, type)) {
    // Repeated numbers may come packed into one field.
    for (let at = 0; at < value.length; ) {
      let end = at;
      while (value[end] > 127) end++;
      let number = 0n;
      for (let i = end; i >= at; i--) number = (number << 7n) | BigInt(value[i] & 127);
      (record[name] as unknown[]).push(plain(type, number));
      at = end + 1;
    }
    return;
  }
  const read =
    typeof value === 'bigint'
      ? plain(type, value)
      : type === 'string'
        ? decoder.decode(value)
        : decodeRecord(schema, type, value);
  if (repeated) (record[name] as unknown[]).push(read);
  else record[name] = read;
}

/** Ids and times stay below 2^53, so plain numbers hold them. */
const plain = (type: string, value: bigint): number | boolean =>
  type === 'bool' ? value !== 0n : Number(BigInt.asIntN(64, value));
