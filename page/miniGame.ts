import type { MiniGame } from '#adapter/miniGame';
import type { Published } from '#client/main';

/** Set by the build: the main package's files, the sub-packages with their file, and the configuration. */
declare const FIRST: readonly string[];
declare const FURTHER: Readonly<Record<string, string>>;
declare const CONFIG: string;

const { miniGame } = globalThis as unknown as { miniGame: MiniGame };
const RETRY_PAUSE_MS = 1000;

/** Retries by itself: there is no screen yet that could ask the player. */
async function fetchPackage(name: string): Promise<void> {
  for (;;) {
    try {
      return await miniGame.loadPackage(name);
    } catch {
      await new Promise(next => setTimeout(next, RETRY_PAUSE_MS));
    }
  }
}

async function start(): Promise<void> {
  miniGame.orientation = 'sensor_portrait';
  const arrivals = Object.keys(FURTHER).map(fetchPackage);
  for (const file of FIRST) miniGame.load(file);
  await Promise.all(arrivals);
  for (const file of Object.values(FURTHER)) miniGame.load(file);
  miniGame.load(CONFIG);
  new (globalThis as unknown as Published).ClientMain();
}

start();
