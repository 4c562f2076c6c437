import { readFile } from 'node:fs/promises';
import { beforeAll, expect, it } from 'vitest';
import type { Files } from '../../build/output';
import type { Manifest } from '../../page/scripts';
import { Player } from '../Player';
import { startServer } from './site';

// Two releases side by side on one server, as docs/publishing.md describes: a page gets one of them whole, whenever the
// other replaces it.

const SITE = 'dist/page';
const START = 'btn_sure';

interface Release {
  /** The files that replace those of the other release. */
  entries: Files;
  files: Files;
}

/** A copy of the built release, whose scripts have other names and note which release ran. */
async function copyRelease(id: string): Promise<Release> {
  const read = (name: string) => readFile(`${SITE}/${name}`, 'utf8');
  const manifest: Manifest = JSON.parse(await read('manifest.json'));
  const settings = await read(manifest.loadList.find(name => name.includes('/release.'))!);
  const [versionTable, ...later] = settings.match(/[\w/]+\.[\da-f]{8}\.\w+/g)!;
  const scripts = [...manifest.loadList, ...later];
  const names = [manifest.start, versionTable, ...scripts];
  const rename = (text: string) =>
    names.reduce((all, name) => all.replaceAll(name, name.replace(/[\da-f]{8}/, id.repeat(8))), text);
  const copy = async (name: string) => {
    const note = scripts.includes(name) ? `(globalThis.ran ??= []).push('${id}');\n` : '';
    return [rename(name), note + rename(await read(name))];
  };
  const entries = ['index.html', 'manifest.json'].map(async name => [name, rename(await read(name))]);
  return {
    entries: Object.fromEntries(await Promise.all(entries)),
    files: Object.fromEntries(await Promise.all(names.map(copy))),
  };
}

let a: Release;
let b: Release;
let policy: string;
beforeAll(async () => {
  [a, b] = await Promise.all(['a', 'b'].map(copyRelease));
  const page = await readFile('docs/publishing.md', 'utf8');
  policy = page.match(/Content-Security-Policy "(.*)"/)![1].replace('$services', '');
});

/** What the page asks for when the other release arrives. */
const MOMENTS = [/\/start\./, /manifest\.json/, /libs\/engine/, /version\.\w+\.json/, /libs\/core/, /js\/bundle/];

it('a page plays one whole release, whenever the other replaces it', async ({ onTestFinished }) => {
  const front = { files: { ...a.files, ...b.files, ...a.entries }, policy };
  const server = await startServer({ front });
  const player = await Player.join({ server });
  onTestFinished(async () => {
    await player.close();
    await server.stop();
  });
  const { page } = player;
  const ran = () => page.evaluate<string[]>('globalThis.ran');
  let moment: RegExp | null = null;
  let next = b;
  page.on('request', request => {
    if (!moment?.test(request.url())) return;
    moment = null;
    Object.assign(front.files, next.entries);
  });
  for (const at of MOMENTS) {
    moment = at;
    await page.goto(`${server.url}/?openId=ann`);
    await player.see(START);
    await player.tap(START);
    await page.waitForFunction(() => 'ViewMain' in globalThis);
    expect(moment, `${at} is asked for`).toBe(null);
    expect(new Set(await ran()).size, `releases that ran, changed at ${at}`).toBe(1);
    next = next === a ? b : a;
  }
  // The last release, from the browser's cache.
  await page.reload();
  await player.enterGame();
  expect(new Set(await ran())).toEqual(new Set([next === a ? 'b' : 'a']));
  expect(player.errors).toEqual([]);
});
