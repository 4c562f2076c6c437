import { Bytes, Pool } from '#engine';

const POOL = 'byteArray';

/** Buffers are used again, so that frames are made and read without new memory. */
export class ByteArray extends Bytes {
  static create(): ByteArray {
    return Pool.take(POOL, () => new ByteArray()).clear();
  }

  recover(): void {
    Pool.give(POOL, this);
  }
}
