const encoder = new TextEncoder();
const decoder = new TextDecoder();

/** UTF-8 encoding and decoding. Invalid bytes decode as replacement characters. */
export const toUtf8 = (text: string): Uint8Array<ArrayBuffer> => encoder.encode(text);
export const fromUtf8 = (bytes: Uint8Array | ArrayBuffer): string => decoder.decode(bytes);

/**
 * A growing big-endian buffer with one read/write position. Reading past the end throws a RangeError, as network data
 * may be truncated.
 */
export class Bytes {
  #position = 0;
  #length = 0;
  #store: Uint8Array<ArrayBuffer>;
  #view: DataView;

  /** A copy of the content given, or an empty buffer; the position is at its start. */
  constructor(content?: Uint8Array | ArrayBuffer) {
    this.#store = content ? new Uint8Array(content).slice() : new Uint8Array(64);
    this.#view = new DataView(this.#store.buffer);
    this.#length = content?.byteLength ?? 0;
  }

  get length(): number {
    return this.#length;
  }

  get position(): number {
    return this.#position;
  }
  set position(to: number) {
    if (!(to >= 0 && to <= this.#length)) throw new RangeError(`no position ${to} in ${this.#length} bytes`);
    this.#position = to;
  }

  /** Bytes between the position and the end. */
  get left(): number {
    return this.#length - this.#position;
  }

  /** A view of the content, valid until the next write. */
  get content(): Uint8Array<ArrayBuffer> {
    return this.#store.subarray(0, this.#length);
  }

  /** Empties the buffer and keeps its memory. */
  clear(): this {
    this.#position = this.#length = 0;
    return this;
  }

  writeU8(value: number): this {
    this.#room(1).setUint8(this.#position - 1, value);
    return this;
  }
  writeU16(value: number): this {
    this.#room(2).setUint16(this.#position - 2, value);
    return this;
  }
  writeU32(value: number): this {
    this.#room(4).setUint32(this.#position - 4, value);
    return this;
  }
  writeI32(value: number): this {
    this.#room(4).setInt32(this.#position - 4, value);
    return this;
  }
  writeI64(value: number | bigint): this {
    this.#room(8).setBigInt64(this.#position - 8, BigInt(value));
    return this;
  }
  writeF64(value: number): this {
    this.#room(8).setFloat64(this.#position - 8, value);
    return this;
  }
  /** Writes no length prefix and no terminator. */
  writeUtf8(text: string): this {
    return this.writeBytes(toUtf8(text));
  }
  /** Reserves bytes to be filled in later. */
  skip(size: number): this {
    this.#room(size);
    return this;
  }
  writeBytes(bytes: Uint8Array): this {
    this.#room(bytes.length);
    this.#store.set(bytes, this.#position - bytes.length);
    return this;
  }

  readU8(): number {
    return this.#view.getUint8(this.#read(1));
  }
  readU16(): number {
    return this.#view.getUint16(this.#read(2));
  }
  readU32(): number {
    return this.#view.getUint32(this.#read(4));
  }
  readI32(): number {
    return this.#view.getInt32(this.#read(4));
  }
  /** As a plain number, exact up to 2^53. */
  readI64(): number {
    return Number(this.#view.getBigInt64(this.#read(8)));
  }
  readF64(): number {
    return this.#view.getFloat64(this.#read(8));
  }
  readUtf8(length = this.left): string {
    const from = this.#read(length);
    return fromUtf8(this.#store.subarray(from, from + length));
  }
  /** A copy of the next bytes. */
  readBytes(length = this.left): Uint8Array<ArrayBuffer> {
    const from = this.#read(length);
    return this.#store.slice(from, from + length);
  }

  /** Advances over the next bytes and returns their offset. */
  #read(size: number): number {
    const from = this.#position;
    if (!(size >= 0 && size <= this.left)) throw new RangeError(`no ${size} bytes left at ${from}`);
    this.#position += size;
    return from;
  }

  /** Advances over new bytes, growing the buffer. Use the returned view: the old one may be stale. */
  #room(size: number): DataView {
    this.#position += size;
    if (this.#position > this.#store.length) this.#grow(this.#position);
    this.#length = Math.max(this.#length, this.#position);
    return this.#view;
  }

  #grow(needed: number): void {
    const store = new Uint8Array(Math.max(needed, this.#store.length * 2));
    store.set(this.content);
    this.#store = store;
    this.#view = new DataView(store.buffer);
  }
}
