import { afterEach, expect, it, vi } from 'vitest';
import type { Published } from '#client/main';
import { onScriptLoaded } from './start';

const published = globalThis as unknown as Published;

/** Opens the page at an address, with a stub for the launcher. */
async function open(query: string, origin = 'http://game.test') {
  vi.resetModules();
  const { GameConst } = await import('#client/GameConst');
  const { ALocalData } = await import('#client/tools/ALocalData');
  vi.stubGlobal('location', { href: `${origin}/${query}`, origin });
  Object.assign(published, { GameConst, ALocalData, ResMgr: {}, ClientMain: class {} });
  onScriptLoaded();
  return { GameConst, ALocalData };
}

afterEach(() => vi.unstubAllGlobals());

it.each([
  ['', { platformHost: 'http://game.test', platformSign: 'pwdn-test', showGM: true, isAutoLogin: false, ivtNick: '' }],
  ['?qd=moravel&gm=0', { platformSign: 'moravel-pwdn', configFile: 'moravel', isHttps: true, showGM: false }],
  ['?qd=constructor&gm=', { platformSign: 'pwdn-test', showGM: true }],
  ['?QD=wx&isAutoLogin=1&platform=a=b', { platformSign: 'pwdn-test', isAutoLogin: true, platform: 'a' }],
  ['?N=%E5%A4%9C%20x&R=abc&S=7', { ivtNick: '夜 x', ivtRid: 0, ivtSid: 7 }],
  ['?N=%E5%A4&superOpenId=s', { ivtNick: '%E5%A4', platformOther: { super_open_id: 's' } }],
])('takes its settings from the address: %s', async (query, settings) => {
  const { GameConst } = await open(query);
  expect({ ...GameConst }).toMatchObject(settings);
});

it.each([
  ['http://game.test', '', false],
  ['https://game.test', '', true],
  ['https://game.test', '?qd=version', true],
  ['http://game.test', '?qd=tiyan', true],
])('from %s/%s the game connection is secure: %s', async (origin, query, isHttps) => {
  const { GameConst } = await open(query, origin);
  expect(GameConst.isHttps).toBe(isHttps);
});

it('plays as the account in the address without remembering it', async () => {
  const { ALocalData } = await open('?openId=ann');
  expect([ALocalData.getOpenId(), ALocalData.getData(ALocalData.OPEN_ID)]).toEqual(['ann', '']);
});

/** Scripts that have been downloaded run at once. Returns the addresses in the order of their downloads and runs. */
function serve(answer: (url: string, signal: AbortSignal) => Promise<Response>) {
  const [fetched, run]: string[][] = [[], []];
  const createElement = () => ({ remove: () => {} });
  const append = (script: HTMLScriptElement) => {
    run.push(script.src);
    queueMicrotask(() => script.onload!({} as Event));
  };
  const fault = { hidden: true, style: {} };
  const old = { hidden: true };
  const body = { append, dataset: { manifest: 'manifest.1.json' } };
  vi.stubGlobal('document', { createElement, body, getElementById: (id: string) => (id === 'fault' ? fault : old) });
  vi.stubGlobal('fetch', (url: string, { signal, cache }: { signal: AbortSignal; cache?: string }) => {
    const name = url.replace(/(manifest.1.json.v=).*/, '$1now');
    fetched.push(cache ? `${name} ${cache}` : name);
    return answer(name, signal);
  });
  return { fetched, run, fault };
}

/** A server that has fallen silent. */
const silence = (signal: AbortSignal) =>
  new Promise<Response>((_, fail) => {
    signal.onabort = () => fail(signal.reason);
  });

/** Starts the page, and lets a minute pass. */
async function startPage() {
  vi.resetModules();
  const { start } = await import('./start');
  vi.useFakeTimers();
  start();
  await vi.advanceTimersByTimeAsync(60_000);
  vi.useRealTimers();
}

const MANIFEST = { ResVer: 12, loadList: ['a.js', 'b.js'] };
const answerAll = async (url: string) => (url.startsWith('manifest') ? Response.json(MANIFEST) : new Response('code'));

it.each(['manifest.1.json?v=now', 'a.js?v=12', 'b.js?v=12'])(
  'tries %s a second time, and then offers to load the page again',
  async name => {
    for (const refuse of [silence, async () => new Response('', { status: 404 })]) {
      let failures = 2;
      const site = serve((url, signal) => (url === name && failures-- > 0 ? refuse(signal) : answerAll(url)));
      await startPage();
      expect([site.fault.hidden, site.run]).toEqual([false, []]);
      expect(site.fetched.filter(url => url === name)).toHaveLength(2);
    }
  },
);

it('fetches scripts anew if one came damaged, and then offers to load the page again, also without a network', async () => {
  for (const isOnline of [true, false]) {
    const site: ReturnType<typeof serve> = serve((url, signal) =>
      isOnline || !site.run.length ? answerAll(url) : silence(signal),
    );
    await startPage();
    expect([site.fault.hidden, site.run]).toEqual([false, ['a.js?v=12', 'b.js?v=12']]);
    expect(site.fetched.slice(3, 5)).toEqual(['a.js?v=12 reload', 'b.js?v=12 reload']);
  }
});

it('loads scripts in order with their version', async () => {
  const site = serve(answerAll);
  const { loadManifest, loadScript } = await import('./scripts');
  const ends: boolean[] = [];
  await loadScript((await loadManifest()).loadList, complete => ends.push(complete), 'fetch');
  await expect.poll(() => ends).toEqual([true]);
  expect(site.run).toEqual(['a.js?v=12', 'b.js?v=12']);
});

it('waits for a script while another one is still arriving, as on a slow line, and after the device has slept', async () => {
  vi.resetModules();
  const pause = (seconds: number) => new Promise<void>(end => setTimeout(end, seconds * 1000));
  const inPieces = async (stream: ReadableStreamDefaultController) => {
    for (let i = 0; i < 6; i++) {
      await pause(5);
      stream.enqueue(new Uint8Array(1));
    }
    stream.close();
  };
  const site = serve(async (url, signal) => {
    if (url.startsWith('a.js')) return new Response(new ReadableStream({ start: inPieces }));
    return Promise.race([pause(31).then(() => new Response('code')), silence(signal)]);
  });
  const { loadScript } = await import('./scripts');
  vi.useFakeTimers();
  const ends: boolean[] = [];
  loadScript(['a.js', 'b.js'], complete => ends.push(complete), 'fetch');
  await vi.advanceTimersByTimeAsync(12_000);
  const awake = performance.now.bind(performance);
  vi.spyOn(performance, 'now').mockImplementation(() => awake() + 60_000);
  await vi.advanceTimersByTimeAsync(60_000);
  vi.useRealTimers();
  expect([site.fetched, ends]).toEqual([['a.js?v=0', 'b.js?v=0'], [true]]);
});
