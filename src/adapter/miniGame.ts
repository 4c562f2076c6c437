import type { GameWindow } from '#engine/host/GameWindow';
import type { Runtime } from './Runtime';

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

/**
 * What the adapter of a mini-game host offers, as the global `miniGame`. Beside it the adapter brings what the host
 * lacks of the web's `fetch`, `WebSocket`, `OffscreenCanvas`, `createImageBitmap` and `requestAnimationFrame`. An
 * address without a server leads into the packages.
 */
export interface MiniGame extends GameWindow, Runtime {
  /** Fetches one of the further packages: from then on its files are there. */
  loadPackage(name: string): Promise<void>;
  systemInfo(): SystemInfo;
  /** Keeps every file that is loaded in the host's file cache. */
  autoCache: boolean;
  /** Empties the cache of files that nothing uses any more. */
  removeUnusedFiles(): void;
}

/** The mini-game host in which the game runs, if it does. */
export const miniGame = (): MiniGame | undefined => (globalThis as { miniGame?: MiniGame }).miniGame;
