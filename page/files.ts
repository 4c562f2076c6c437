import { readFile } from 'node:fs/promises';
import { BUILDS } from './conf/builds';
import type { Settings } from './conf/settings';
import { configFile } from './loaders';

const here = (name: string): URL => new URL(name, import.meta.url);

/** The page of a release, which names its other files. It fetches some ahead, while its own scripts are on their way. */
export async function indexPage(ahead: readonly string[], nameOf: (file: string) => string): Promise<string> {
  const page = await readFile(here('index.html'), 'utf8');
  // The start script and the launcher fetch these files, too: a script element would download them again.
  const links = ahead.map(address => `<link rel="preload" as="fetch" crossorigin href="${address}">`);
  return page
    .replace('<!-- ahead -->', links.join('\n'))
    .replaceAll(/(src|data-manifest)="(.*?)"/g, (_, attribute, file) => `${attribute}="${nameOf(file)}"`);
}

/** Published as it stands, for old browsers. */
export const supportTest = (): Promise<string> => readFile(here('support.js'), 'utf8');

/** The configurations of all builds. */
export const configurations = (): Record<string, string> =>
  Object.fromEntries(Object.entries(BUILDS).map(([key, settings]) => [configFile(key), configuration(settings)]));

const configuration = (settings: Settings): string =>
  `Object.assign(GameConst, ${JSON.stringify(settings, null, 2)});\n`;
