/** What a mini-game host tells of the device. */
export interface SystemInfo {
  system: string;
  brand: string;
  model: string;
  /** Of the host itself. */
  version: string;
  SDKVersion: string;
  pixelRatio: number;
  /** -1 where the host can't tell. */
  benchmarkLevel: number;
}

/** What the adapter of a mini-game host offers, as the global `miniGame`. */
export interface MiniGame {
  systemInfo(): SystemInfo;
  /** Keeps every file that is loaded in the host's file cache. */
  autoCache: boolean;
  /** Empties the cache of files that nothing uses any more. */
  removeUnusedFiles(): void;
}

/** The mini-game host in which the game runs, if it does. */
export const miniGame = (): MiniGame | undefined => (globalThis as { miniGame?: MiniGame }).miniGame;
