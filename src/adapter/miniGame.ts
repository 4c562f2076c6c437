import type { Store } from '#engine/base/storage';
import type { GameWindow } from '#engine/host/GameWindow';
import type { Runtime } from './Runtime';

/** The device information of a mini-game host. */
export interface SystemInfo {
  system: string;
  brand: string;
  model: string;
  /** The host's version. */
  version: string;
  SDKVersion: string;
  pixelRatio: number;
  /** -1 when unknown. */
  benchmarkLevel: number;
}

/**
 * The global `miniGame` of a mini-game host's adapter. `docs/publishing.md` lists the other globals that the adapter
 * has to give. A relative address refers to a file in the packages.
 */
export interface MiniGame extends GameWindow, Runtime {
  readonly store: Store;
  /** Downloads a sub-package, which makes its files available. */
  loadPackage(name: string): Promise<void>;
  /** Shows the host's own loading message until null. The game has no screen yet. */
  showLoading(text: string | null): void;
  /** Shows the host's own message box, and resolves when its one button is pressed. */
  alert(text: string, button: string): Promise<void>;
  systemInfo(): SystemInfo;
  /** Keeps every file that is loaded in the host's file cache. */
  autoCache: boolean;
  /** Empties the cache of files that nothing uses any more. */
  removeUnusedFiles(): void;
}

/** The mini-game host in which the game runs, if it does. */
export const miniGame = (): MiniGame | undefined => (globalThis as { miniGame?: MiniGame }).miniGame;
