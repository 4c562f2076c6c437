import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { rolldown } from 'rolldown';
import { BUILDS } from './conf/builds';
import type { Settings } from './conf/settings';
import { configFile } from './loaders';

const here = (name: string): URL => new URL(name, import.meta.url);

/** The page with its start script inlined, and the manifest of the first scripts. */
export async function pageFiles(scripts: readonly string[]): Promise<Record<string, string>> {
  const page = await readFile(here('index.html'), 'utf8');
  const manifest = JSON.parse(await readFile(here('manifest.json'), 'utf8'));
  const code = await bundleStart('main.ts');
  const loadList = [...scripts, configFile('page')];
  // Preloaded while the page still fetches the manifest.
  const ahead = loadList.map(src => `<link rel="preload" as="script" href="${src}?v=${manifest.ResVer}">`);
  return {
    'index.html': page.replace('<!-- ahead -->', ahead.join('\n')).replace('/* start */', () => code),
    'manifest.json': JSON.stringify({ ...manifest, loadList }),
  };
}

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
