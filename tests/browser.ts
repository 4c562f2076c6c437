import type { Browser, Page } from 'playwright-core';
import { pageScript } from '../build/code/pageScript';
import { openBrowser } from './openBrowser';

let browser: Promise<Browser> | null = null;

function launch(): Promise<Browser> {
  browser ??= openBrowser(true);
  return browser;
}

export interface PageOptions {
  width?: number;
  height?: number;
  /** Serves an address below the page's own; null is a missing file. */
  serve?: (address: string) => Uint8Array | string | null;
}

const HOME = 'http://game.test/';
const EMPTY = '<!doctype html><body style="margin:0;background:#888">';

/** Runs a script in an empty page; what it throws fails the caller. */
export async function openPage(entry: string, options: PageOptions = {}): Promise<Page> {
  const { width = 750, height = 1334, serve = () => null } = options;
  const [code, chrome] = await Promise.all([pageScript(entry, { isModule: true }), launch()]);
  const page = await chrome.newPage({ viewport: { width, height } });
  await page.route(`${HOME}**`, route => {
    const address = decodeURI(route.request().url().slice(HOME.length));
    const file = address ? serve(address) : EMPTY;
    if (file === null) return route.fulfill({ status: 404 });
    const contentType = address ? 'application/octet-stream' : 'text/html';
    return route.fulfill({ body: typeof file === 'string' ? file : Buffer.from(file), contentType });
  });
  const failed = new Promise<never>((_, fail) => page.on('pageerror', fail));
  page.on('console', message => message.type() === 'error' && console.error(message.text()));
  await page.goto(HOME);
  // The tag is there before its module has run.
  const tag = page.addScriptTag({ content: `${code}\nglobalThis.hasRun = true;`, type: 'module' });
  await Promise.race([tag.then(() => page.waitForFunction('globalThis.hasRun')), failed]);
  return page;
}

export async function closeBrowser(): Promise<void> {
  await (await browser)?.close();
  browser = null;
}
