/** What the memory manager reads of everything loaded. */
export interface Loaded {
  readonly address: string;
  /** A locked resource is never released. */
  lock: boolean;
  /** How many nodes show it. */
  readonly count: number;
  /** Bytes of main and of graphics memory. */
  readonly memory: number;
  readonly graphics: number;
}

/** Something loaded, which stays in memory until it is released. */
export class Resource implements Loaded {
  lock = false;
  count = 0;
  /** The game time of the last request. */
  asked = 0;

  constructor(
    readonly address: string,
    readonly memory = 0,
    readonly graphics = 0,
  ) {}

  /** Reference counting: call `hold` when it starts being shown, and its counterpart when that ends. */
  hold(): void {
    this.count++;
  }
  drop(): void {
    this.count--;
  }

  /** Frees what the garbage collector would not. */
  free(): void {}
}
