/** What the memory manager reads of everything loaded. */
export interface Loaded {
  readonly address: string;
  /** A locked one stays whatever happens. */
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
  /** When somebody asked for it last, by the game's clock. */
  asked = 0;

  constructor(
    readonly address: string,
    readonly memory = 0,
    readonly graphics = 0,
  ) {}

  /** Told by whoever begins to show it, and by the same once it no longer does. */
  hold(): void {
    this.count++;
  }
  drop(): void {
    this.count--;
  }

  /** Gives back what would not go by itself. */
  free(): void {}
}
