import { execFileSync } from 'node:child_process';
import { resolve } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import { build, type Rollup } from 'vite';

const FLAGS = ['--no-sandbox', '--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'];

let browser: Promise<Browser> | null = null;

function launch(): Promise<Browser> {
  const executablePath = process.env.CHROMIUM ?? execFileSync('which', ['chromium'], { encoding: 'utf8' }).trim();
  browser ??= chromium.launch({ executablePath, args: FLAGS });
  return browser;
}

/** One script with all that it imports. */
async function bundle(entry: string): Promise<string> {
  const made = (await build({
    configFile: false,
    logLevel: 'error',
    build: {
      write: false,
      minify: false,
      target: 'es2022',
      rolldownOptions: { input: resolve(entry), output: { codeSplitting: false } },
    },
  })) as Rollup.RollupOutput;
  return made.output[0].code;
}

/** Runs a script in an empty page; what it throws or reports as an error fails the caller. */
export async function openPage(entry: string, width = 750, height = 1334): Promise<Page> {
  const [code, chrome] = await Promise.all([bundle(entry), launch()]);
  const page = await chrome.newPage({ viewport: { width, height } });
  const failed = new Promise<never>((_, fail) => page.on('pageerror', fail));
  await page.setContent('<!doctype html><body style="margin:0;background:#888">');
  await Promise.race([page.addScriptTag({ content: code, type: 'module' }), failed]);
  return page;
}

export async function closeBrowser(): Promise<void> {
  await (await browser)?.close();
  browser = null;
}
