import { mkdir, writeFile } from 'node:fs/promises';
import { dirname, join, resolve } from 'node:path';
import type { Page } from 'playwright-core';
import { LOWEST_STAGE } from '#engine/host/fit';
import type { ScenePack } from '#formats/scene';
import { UserError } from '#formats/UserError';
import { Art } from '../art/Art';
import { pageScript } from '../build/code/pageScript';
import { load } from '../build/load.mjs';
import type { Viewer } from '../build/look/page';
import { pictureTable } from '../build/publish';
import { makeScreens } from '../build/screens';
import { type Descriptions, readDescriptions, type Screen } from '../build/screens/read';
import { makeLanguageArchive, makeTableArchive } from '../server/tables';
import { keepPrint } from './kitPrint';
import { openBrowser } from './openBrowser';
import { plainLetters } from './plainLetters';

const FOLDER = 'dist/gallery';
const SITE = 'http://gallery.test/';
const PAGE =
  '<meta charset="utf-8"><body style="margin:0"><canvas style="display:block"></canvas><script src="page.js"></script>';
/** The tall one is a phone of 21:9, the low one a tablet. */
const HEIGHTS = { normal: 1334, tall: 1750, low: LOWEST_STAGE };

/**
 * Draws screens in the real engine with their sample data: npm run gallery -- ItemBuyTips [--tall | --low]. Views
 * without a sample are opened in the game. Without a name it draws all. `kit --keep` stores the kit's sheet as the new
 * reference picture.
 */
export default async function gallery(args: string[]): Promise<void> {
  const start = performance.now();
  const size = (['tall', 'low'] as const).find(each => args.includes(`--${each}`)) ?? 'normal';
  const names = args.filter(arg => !arg.startsWith('--'));
  if (args.includes('--keep')) return keepKit();
  let count = 0;
  for await (const { file, picture } of photographs(names, HEIGHTS[size])) {
    const path = join(FOLDER, `${file}${size === 'normal' ? '' : `.${size}`}.png`);
    await mkdir(dirname(path), { recursive: true });
    await writeFile(path, picture);
    console.log(path);
    count++;
  }
  console.log(`${count} screens in ${((performance.now() - start) / 1000).toFixed(1)} s`);
}

/** Stores the sheet as the reference picture. */
async function keepKit(): Promise<void> {
  for await (const { picture } of photographs(['kit'], HEIGHTS.normal, true)) await keepPrint(picture);
}

interface Photograph extends Screen {
  picture: Buffer;
}

export async function* photographs(
  names: readonly string[],
  height: number = HEIGHTS.normal,
  withoutFonts = false,
): AsyncGenerator<Photograph> {
  const descriptions = await readDescriptions();
  const { screens } = descriptions;
  const isCalled = (name: string) => (screen: Screen) => screen.file.endsWith(`/${name}`);
  const unknown = names.filter(name => !screens.some(isCalled(name)));
  if (unknown.length) throw new UserError(`no screen is called ${unknown.join(' or ')}`);
  const wanted = screens.filter(screen => !names.length || names.some(name => isCalled(name)(screen)));
  await makeScreens(descriptions);
  // Loaded only here: it imports the code that the screens have just generated, as does the page.
  const { allScreens } = await load<typeof import('./allScreens')>(resolve('tests/allScreens.ts'));
  const views = new Map(allScreens(scenesOf(screens)).map(view => [view.address, view]));
  const live = wanted.filter(({ address, sample }) => !sample && views.has(address));
  const drawn = wanted.filter(screen => !live.includes(screen));
  if (drawn.length) yield* drawSamples(descriptions, drawn, height, withoutFonts);
  if (!live.length) return;
  const { photographLive } = await import('./liveGallery');
  yield* photographLive(
    live.map(screen => ({ ...screen, ...views.get(screen.address)! })),
    height,
  );
}

const scenesOf = (screens: readonly Screen[]): ScenePack =>
  Object.fromEntries(screens.map(({ address, scene }) => [address, scene]));

/** Draws screens with their sample data, without the game. */
async function* drawSamples(
  descriptions: Descriptions,
  wanted: readonly Screen[],
  height: number,
  withoutFonts: boolean,
): AsyncGenerator<Photograph> {
  const browser = await openBrowser();
  try {
    const blank = await browser.newPage({ viewport: { width: 750, height } });
    if (withoutFonts) await blank.addInitScript(plainLetters);
    const page = await openPage(blank, descriptions.screens);
    for (const screen of wanted) {
      const clip = await call(page, 'show', screen.scene, screen.sample ?? {}, height, screen.ground ?? 'night');
      yield { ...screen, picture: await page.screenshot({ clip, fullPage: true }) };
    }
  } finally {
    await browser.close();
  }
}

/** A page that has the engine and finds every resource by its plain address, without a server. */
export async function openPage(page: Page, screens: readonly Screen[], entry = 'build/look/page.ts'): Promise<Page> {
  const art = await Art.open();
  const drawings = await art.files();
  const files = {
    '': PAGE,
    'page.js': await pageScript(entry),
    tables: makeTableArchive(),
    texts: makeLanguageArchive(),
  };
  await page.route(`${SITE}**`, async route => {
    const address = route.request().url().slice(SITE.length);
    const drawing = drawings.find(file => file.address === address);
    const body = files[address as keyof typeof files] ?? (drawing && (await art.draw(drawing)));
    if (body === undefined) return route.fulfill({ status: 404 });
    return route.fulfill({ body: Buffer.from(body as string), contentType: body === PAGE ? 'text/html' : undefined });
  });
  page.on('console', message => message.type() === 'error' && console.error(message.text()));
  page.on('pageerror', error => console.error(error));
  await page.goto(SITE);
  await call(page, 'start', scenesOf(screens), pictureTable(drawings));
  return page;
}

/** Calls the page's viewer. */
function call<Name extends keyof Viewer>(
  page: Page,
  name: Name,
  ...args: Parameters<Viewer[Name]>
): Promise<Awaited<ReturnType<Viewer[Name]>>> {
  return page.evaluate(`viewer.${name}(...${JSON.stringify(args)})`);
}
