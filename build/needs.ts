import { execFileSync, spawnSync } from 'node:child_process';

/** What the tests need beside the packages of this project: a Chromium, and fonts for Chinese texts. */
const BROWSERS = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'microsoft-edge'];

function ask(command: string, ...args: string[]): string {
  try {
    return execFileSync(command, args, { encoding: 'utf8', stdio: ['ignore', 'pipe', 'ignore'] }).trim();
  } catch {
    return '';
  }
}

/** The browser for tests: the one that CHROMIUM names, else the first on the path. */
export function findBrowser(): string {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const name of BROWSERS) {
    const path = ask('which', name);
    if (path) return path;
  }
  return '';
}

const hasFonts = (): boolean => ask('fc-list', ':lang=zh') !== '';

/** Installs what is missing where that is possible; otherwise prints what is missing. */
export function fetchNeeds(): boolean {
  const packages = [...(findBrowser() ? [] : ['chromium']), ...(hasFonts() ? [] : ['fontconfig', 'fonts-noto-cjk'])];
  if (!packages.length) return true;
  if (process.getuid?.() === 0 && ask('which', 'apt-get')) {
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    const get = (...args: string[]) => spawnSync('apt-get', args, { env, stdio: ['ignore', 'ignore', 'inherit'] });
    get('update');
    get('install', '-y', '--no-install-recommends', ...packages);
  }
  const missing = [...(findBrowser() ? [] : ['Chromium']), ...(hasFonts() ? [] : ['a font with Chinese characters'])];
  if (missing.length) console.error(`The tests also need ${missing.join(' and ')}: please install it.`);
  return !missing.length;
}
