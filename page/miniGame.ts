import type { MiniGame } from '#adapter/miniGame';
import type { Published } from '#client/main';

/** Set by the build: the main package's files, and the sub-packages with their file. */
declare const FIRST: readonly string[];
declare const FURTHER: Readonly<Record<string, string>>;

const { miniGame } = globalThis as unknown as { miniGame: MiniGame };
/** The browser's globals that `docs/publishing.md` asks of an adapter. */
const NEEDED = ['fetch', 'WebSocket', 'OffscreenCanvas', 'createImageBitmap', 'performance', 'requestAnimationFrame'];
const ATTEMPTS = 3;
const PAUSE_MS = 1000;

/** Until the game has a screen, its host reports faults. */
const reportFault = (): Promise<void> => miniGame.alert('游戏加载失败，请检查网络后重试', '重试');
const startAnew = (): void => void reportFault().then(() => miniGame.restart());

async function fetchPackage(name: string): Promise<void> {
  for (let attempt = 1; ; attempt++) {
    try {
      return await miniGame.loadPackage(name);
    } catch (reason) {
      if (attempt === ATTEMPTS) throw reason;
      await new Promise(next => setTimeout(next, PAUSE_MS));
    }
  }
}

async function fetchPackages(): Promise<void> {
  const ends = await Promise.allSettled(Object.keys(FURTHER).map(fetchPackage));
  if (ends.every(({ status }) => status === 'fulfilled')) return;
  await reportFault();
  await fetchPackages();
}

async function start(): Promise<void> {
  miniGame.orientation = 'sensor_portrait';
  miniGame.showLoading('正在加载游戏…');
  const arrivals = fetchPackages();
  for (const file of FIRST) miniGame.load(file);
  await arrivals;
  for (const file of Object.values(FURTHER)) miniGame.load(file);
  const { ClientMain, ResMgr } = globalThis as unknown as Published;
  ResMgr.showFault = startAnew;
  ResMgr.showTooOld = () =>
    void miniGame.alert('应用版本过低，无法运行游戏，请更新后重试', '重试').then(() => miniGame.restart());
  ResMgr.onScreen = () => miniGame.showLoading(null);
  new ClientMain();
}

// Some would be missed only later, and look like a network that is down.
const missing = NEEDED.filter(name => !(name in globalThis));
if (missing.length) throw new Error(`the adapter does not provide ${missing.join(', ')}`);
start().catch(reason => {
  console.error(reason);
  startAnew();
});
