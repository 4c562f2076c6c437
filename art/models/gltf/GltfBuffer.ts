const TYPE = { byte: 5120, ubyte: 5121, short: 5122, ushort: 5123, uint: 5125, float: 5126 } as const;
const ARRAY = 34962;
const INDEX = 34963;

interface Shape {
  type: 'SCALAR' | 'VEC2' | 'VEC3' | 'VEC4' | 'MAT4';
  of: keyof typeof TYPE;
  count: number;
  /** Integers are read as fractions of their type's greatest value. */
  normalized?: boolean;
  min?: readonly number[];
  max?: readonly number[];
  /** Bytes from one element to the next, if there is padding. */
  stride?: number;
  use?: 'vertices' | 'index';
}

/** Binary buffer of a glTF file, with the accessors and buffer views that describe it. */
export class GltfBuffer {
  readonly accessors: object[] = [];
  readonly views: object[] = [];
  readonly #chunks: Uint8Array[] = [];
  #size = 0;

  /** Appends data to the buffer and returns the index of its accessor. */
  put(data: ArrayBufferView, { of, use, stride, ...shape }: Shape): number {
    const bytes = new Uint8Array(Math.ceil(data.byteLength / 4) * 4);
    bytes.set(new Uint8Array(data.buffer, data.byteOffset, data.byteLength));
    const target = use && (use === 'index' ? INDEX : ARRAY);
    const view = { buffer: 0, byteOffset: this.#size, byteLength: data.byteLength, byteStride: stride, target };
    this.#chunks.push(bytes);
    this.#size += bytes.length;
    const bufferView = this.views.push(view) - 1;
    return this.accessors.push({ bufferView, componentType: TYPE[of], ...shape }) - 1;
  }

  /** Builds the whole GLB file: header, JSON chunk and binary chunk. */
  pack(json: object): Uint8Array {
    const text = new TextEncoder().encode(
      JSON.stringify({
        ...json,
        accessors: this.#size ? this.accessors : undefined,
        bufferViews: this.#size ? this.views : undefined,
        buffers: this.#size ? [{ byteLength: this.#size }] : undefined,
      }),
    );
    const room = Math.ceil(text.length / 4) * 4;
    const total = 12 + 8 + room + (this.#size ? 8 + this.#size : 0);
    const file = new Uint8Array(total).fill(0x20);
    const view = new DataView(file.buffer);
    const head = [0x46546c67, 2, total, room, 0x4e4f534a];
    for (const [i, value] of head.entries()) view.setUint32(i * 4, value, true);
    file.set(text, 20);
    let at = 20 + room;
    if (!this.#size) return file;
    view.setUint32(at, this.#size, true);
    view.setUint32(at + 4, 0x004e4942, true);
    at += 8;
    for (const chunk of this.#chunks) {
      file.set(chunk, at);
      at += chunk.length;
    }
    return file;
  }
}
