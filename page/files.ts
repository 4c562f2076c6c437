import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { rolldown } from 'rolldown';
import { BUILDS } from './conf/builds';
import type { Settings } from './conf/settings';
import { configFile } from './loaders';
import type { Manifest } from './scripts';

const here = (name: string): URL => new URL(name, import.meta.url);

/** The page of a release. It fetches the first scripts while its start script and the manifest are on their way. */
export async function indexPage({ ResVer, loadList }: Manifest, nameOf: (file: string) => string): Promise<string> {
  const page = await readFile(here('index.html'), 'utf8');
  // As the start script fetches them.
  const ahead = loadList.map(src => `<link rel="preload" as="fetch" crossorigin href="${src}?v=${ResVer}">`);
  return page
    .replace('<!-- ahead -->', ahead.join('\n'))
    .replaceAll(/src="(.*?)"/g, (_, file) => `src="${nameOf(file)}"`);
}

/** Published as it stands, for old browsers. */
export const supportTest = (): Promise<string> => readFile(here('support.js'), 'utf8');

/** The configurations of all builds. */
export const configurations = (): Record<string, string> =>
  Object.fromEntries(Object.entries(BUILDS).map(([key, settings]) => [configFile(key), configuration(settings)]));

const configuration = (settings: Settings): string =>
  `Object.assign(GameConst, ${JSON.stringify(settings, null, 2)});\n`;

/** A start script with all that it imports; `constants` are set in it. */
export async function bundleStart(file: string, constants: Record<string, unknown> = {}): Promise<string> {
  const define = Object.fromEntries(Object.entries(constants).map(([name, value]) => [name, JSON.stringify(value)]));
  const bundle = await rolldown({ input: fileURLToPath(here(file)), platform: 'browser', transform: { define } });
  const { output } = await bundle.generate({ format: 'iife', minify: true });
  await bundle.close();
  return output[0].code.trim();
}
