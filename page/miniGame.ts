import type { MiniGame } from '#adapter/miniGame';
import type { Published } from '#client/main';

/** Set by the build: what the first package holds, the further ones with the file of each, and the configuration. */
declare const FIRST: readonly string[];
declare const FURTHER: Readonly<Record<string, string>>;
declare const CONFIG: string;

const { miniGame } = globalThis as unknown as { miniGame: MiniGame };
const PAUSE = 1000;

/** There is no screen yet that could ask the player to try again. */
async function fetchPackage(name: string): Promise<void> {
  for (;;) {
    try {
      return await miniGame.loadPackage(name);
    } catch {
      await new Promise(next => setTimeout(next, PAUSE));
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
