import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** What the tests need beside the packages of this project: a Chromium, and fonts for Chinese texts. */
const BROWSERS = [
  'chromium',
  'chromium-browser',
  'google-chrome-stable',
  'google-chrome',
  'microsoft-edge',
  'Google/Chrome/Application/chrome.exe',
  'Microsoft/Edge/Application/msedge.exe',
  'Google Chrome.app/Contents/MacOS/Google Chrome',
  'Microsoft Edge.app/Contents/MacOS/Microsoft Edge',
];

/** The browser for tests: the one that CHROMIUM names, else the first on the path, or where Windows and macOS keep it. */
export function findBrowser(): string {
  const { CHROMIUM, PATH = '', PROGRAMFILES = '', 'PROGRAMFILES(X86)': older = '', LOCALAPPDATA = '' } = process.env;
  if (CHROMIUM) return CHROMIUM;
  const folders = [...PATH.split(delimiter), PROGRAMFILES, older, LOCALAPPDATA, '/Applications'];
  const paths = BROWSERS.flatMap(name => folders.map(folder => join(folder, name)));
  return paths.find(path => existsSync(path) && statSync(path).isFile()) ?? '';
}

/** Windows and macOS bring such fonts. */
const hasFonts = (): boolean =>
  process.platform !== 'linux' || Boolean(spawnSync('fc-list', [':lang=zh']).stdout?.length);

/** Installs what is missing where that is possible; otherwise prints what is missing. */
export function fetchNeeds(): boolean {
  const packages = [...(findBrowser() ? [] : ['chromium']), ...(hasFonts() ? [] : ['fontconfig', 'fonts-noto-cjk'])];
  if (!packages.length) return true;
  if (process.getuid?.() === 0) {
    console.log(`installing ${packages.join(', ')}`);
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    const get = (...args: string[]) => spawnSync('apt-get', args, { env, stdio: ['ignore', 'ignore', 'inherit'] });
    get('update');
    get('install', '-y', '--no-install-recommends', ...packages);
  }
  const missing = [
    ...(findBrowser() ? [] : ['Chrome, Edge or Chromium (CHROMIUM may hold its path)']),
    ...(hasFonts() ? [] : ['a font with Chinese characters']),
  ];
  if (missing.length) console.error(`The tests also need ${missing.join(' and ')}: please install it.`);
  return !missing.length;
}
