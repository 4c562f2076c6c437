import { mkdir } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { chromium, type Page } from 'playwright-core';
import { rolldown } from 'rolldown';
import { type Made, makePictures } from '../art/make';
import type { Viewer } from '../build/look/page';
import { pictureTable } from '../build/publish';
import { readScreens, type Screen } from '../build/screens/read';

const FOLDER = 'dist/gallery';
const SITE = 'http://gallery.test/';
const PAGE = '<body style="margin:0"><canvas style="display:block"></canvas><script src="page.js"></script>';
const HEIGHTS = { normal: 1334, tall: 1624 };

/**
 * Draws screens in the real client engine, with their sample data: npm run gallery -- BuyTips [--tall]
 * Without a name it draws all.
 */
export default async function gallery(args: string[]): Promise<void> {
  const start = performance.now();
  const height = args.includes('--tall') ? HEIGHTS.tall : HEIGHTS.normal;
  const names = args.filter(arg => !arg.startsWith('--'));
  const screens = await readScreens();
  const wanted = screens.filter(({ file }) => !names.length || names.some(name => file.endsWith(`/${name}`)));
  if (!wanted.length) throw new Error(`no screen is called ${names.join(' or ')}`);

  const [browser, resources] = await Promise.all([openBrowser(), makePictures(picturesOf(wanted, screens))]);
  try {
    const page = await openPage(await browser.newPage({ viewport: { width: 750, height } }), screens, resources);
    for (const { file, scene, sample = {} } of wanted) {
      const clip = await call(page, 'show', scene, sample, height);
      const path = join(FOLDER, `${file}${height === HEIGHTS.tall ? '.tall' : ''}.png`);
      await mkdir(dirname(path), { recursive: true });
      await page.screenshot({ path, clip });
      console.log(path);
    }
  } finally {
    await browser.close();
  }
  console.log(`${wanted.length} screens in ${((performance.now() - start) / 1000).toFixed(1)} s`);
}

/** The addresses that stand anywhere in some screens, in their samples, and in the parts that they are made of. */
function picturesOf(wanted: readonly Screen[], all: readonly Screen[]): Set<string> {
  const seen = new Set(wanted);
  let text = '';
  for (const screen of seen) {
    text += JSON.stringify(screen);
    for (const part of all) if (text.includes(`"${part.scene.type}"`)) seen.add(part);
  }
  return new Set(text.match(/[\w./]+\.(png|jpg)(?=")/g));
}

const openBrowser = () =>
  chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--no-sandbox', '--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'],
  });

/** A page that has the engine and finds every resource by its plain address, without a server. */
async function openPage(page: Page, screens: readonly Screen[], resources: readonly Made[]): Promise<Page> {
  const code = await bundlePage();
  const files = new Map<string, string | Uint8Array>(resources.map(({ address, bytes }) => [address, bytes]));
  files.set('', PAGE).set('page.js', code);
  await page.route(`${SITE}**`, route => {
    const body = files.get(route.request().url().slice(SITE.length));
    if (body === undefined) return route.fulfill({ status: 404 });
    return route.fulfill({ body: Buffer.from(body as string), contentType: body === PAGE ? 'text/html' : undefined });
  });
  page.on('console', message => message.type() === 'error' && console.error(message.text()));
  page.on('pageerror', error => console.error(error));
  await page.goto(SITE);
  const looks = screens.map(({ scene }) => ({ scene }));
  await call(page, 'open', looks, pictureTable(resources));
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

async function bundlePage(): Promise<string> {
  const bundle = await rolldown({ input: 'build/look/page.ts', platform: 'browser' });
  const { output } = await bundle.generate({ format: 'iife', codeSplitting: false });
  await bundle.close();
  return output[0].code;
}
