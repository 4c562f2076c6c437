import { readFile } from 'node:fs/promises';
import { beforeAll, expect, it } from 'vitest';
import type { Files } from '../../build/output';
import { Player } from '../Player';
import { startServer } from '../startServer';

// Two releases side by side on one server, as docs/publishing.md describes: a page gets one of them whole, whenever the
// other replaces it.

const SITE = 'dist/page';
const START = 'btn_sure';

interface Release {
  /** Replaces that of the other release. */
  page: string;
  files: Files;
}

/** A copy of the built release, whose files have other names, and whose scripts note which release runs. */
async function copyRelease(id: string): Promise<Release> {
  const read = (name: string) => readFile(`${SITE}/${name}`, 'utf8');
  const namesIn = (text: string) => text.match(/[\w/]+\.[\da-f]{8}\.js(on)?/g)!;
  const page = await read('index.html');
  const names = new Set(namesIn(page));
  for (const name of names)
    if (name.includes('/release.')) for (const later of namesIn(await read(name))) names.add(later);
  const rename = (text: string) =>
    [...names].reduce((all, name) => all.replaceAll(name, name.replace(/[\da-f]{8}/, id.repeat(8))), text);
  const copy = async (name: string) => {
    const note = name.endsWith('.js') ? `(globalThis.ran ??= []).push('${id}');\n` : '';
    return [rename(name), note + rename(await read(name))];
  };
  return { page: rename(page), files: Object.fromEntries(await Promise.all([...names].map(copy))) };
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
const MOMENTS = [/\/start\./, /libs\/engine/, /version\./, /libs\/core/];

it('a page plays one whole release, whenever the other replaces it', async ({ onTestFinished }) => {
  const front = { files: { ...a.files, ...b.files, 'index.html': a.page }, policy };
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
    front.files['index.html'] = next.page;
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
