import { afterEach, expect, it, vi } from 'vitest';
import type { Published } from '#client/main';
import { loadManifest, loadScript } from './scripts';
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

it('loads scripts in order with their version, and reports a missing one once', async () => {
  const added: HTMLScriptElement[] = [];
  const createElement = () => ({ remove: () => {} });
  vi.stubGlobal('document', { createElement, body: { append: (script: HTMLScriptElement) => added.push(script) } });
  vi.stubGlobal('fetch', async () => Response.json({ ResVer: 12, loadList: ['a.js', 'b.js'] }));
  const ends: boolean[] = [];
  loadScript((await loadManifest()).loadList, complete => ends.push(complete));
  expect(added.map(({ src, async }) => [src, async])).toEqual([
    ['a.js?v=12', false],
    ['b.js?v=12', false],
  ]);
  added[1].onload!({} as Event);
  added[0].onerror!({} as Event);
  expect(ends).toEqual([false]);
});
