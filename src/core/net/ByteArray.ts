import { Bytes, Pool } from '#engine';

const POOL = 'byteArray';

/** Pooled, so that writing and reading frames allocates nothing. */
export class ByteArray extends Bytes {
  static create(): ByteArray {
    return Pool.take(POOL, () => new ByteArray()).clear();
  }

  recover(): void {
    Pool.give(POOL, this);
  }
}
