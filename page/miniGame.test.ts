import { afterEach, expect, it, vi } from 'vitest';

const ADAPTED = {
  fetch,
  performance,
  WebSocket: class {},
  OffscreenCanvas: class {},
  createImageBitmap() {},
  requestAnimationFrame() {},
};

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** Runs the loader in a host that fails to download the views so many times, and returns what the host was asked. */
async function start(failures: number, broken = ''): Promise<string[]> {
  vi.useFakeTimers();
  vi.resetModules();
  const calls: string[] = [];
  const ClientMain = class {
    constructor() {
      calls.push('start');
    }
  };
  const miniGame = {
    load(file: string) {
      if (file === broken) throw new Error('a script that does not run');
      calls.push(file);
    },
    loadPackage: async (name: string) => {
      if (name === 'views' && failures-- > 0) throw new Error('no network');
    },
    showLoading: () => {},
    alert: async () => void calls.push('alert'),
    restart: () => calls.push('restart'),
  };
  const build = { FIRST: ['launcher.js'], FURTHER: { core: 'core.js', views: 'views.js' } };
  Object.entries({ ...ADAPTED, ...build, miniGame, ClientMain, ResMgr: {} }).map(([name, value]) =>
    vi.stubGlobal(name, value),
  );
  await import('./miniGame');
  await vi.advanceTimersByTimeAsync(20_000);
  return calls;
}

it.each([
  [2, []],
  [3, ['alert']],
  [7, ['alert', 'alert']],
])('starts after %i failed downloads, and tells the player of lasting trouble', async (failures, alerts) => {
  expect(await start(failures)).toEqual(['launcher.js', ...alerts, 'core.js', 'views.js', 'start']);
});

it.each([
  ['launcher.js', []],
  ['views.js', ['launcher.js', 'core.js']],
])('tells the player that %s does not run, and starts anew', async (broken, before) => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(await start(0, broken)).toEqual([...before, 'alert', 'restart']);
  expect(logged).toHaveBeenCalledOnce();
  logged.mockRestore();
});

it('names the globals that the adapter does not provide', async () => {
  vi.resetModules();
  vi.stubGlobal('WebSocket', class {});
  await expect(import('./miniGame')).rejects.toThrow(
    /provide OffscreenCanvas, createImageBitmap, requestAnimationFrame$/,
  );
});
