import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { rolldown } from 'rolldown';
import { BUILDS } from './conf/builds';
import type { Settings } from './conf/settings';
import { configFile } from './loaders';
import type { Manifest } from './scripts';

const here = (name: string): URL => new URL(name, import.meta.url);

interface PageFiles {
  /** Changes with the content of any script, so that browsers may cache them until then. */
  version: number;
  files: Record<string, string>;
}

/**
 * The page with its start script inlined, and the manifest of the first scripts. `scripts` are all that the page loads
 * at some time.
 */
export async function pageFiles(first: readonly string[], scripts: Scripts): Promise<PageFiles> {
  const page = await readFile(here('index.html'), 'utf8');
  const code = await bundleStart('main.ts');
  const version = versionOf(scripts);
  const manifest: Manifest = { ResVer: version, loadList: [...first, configFile('page')] };
  // Preloaded while the page still fetches the manifest.
  const ahead = manifest.loadList.map(src => `<link rel="preload" as="script" href="${src}?v=${version}">`);
  const index = page.replace('<!-- ahead -->', ahead.join('\n')).replace('/* start */', () => code);
  return { version, files: { 'index.html': index, 'manifest.json': JSON.stringify(manifest) } };
}

type Scripts = Readonly<Record<string, string | Uint8Array>>;

function versionOf(scripts: Scripts): number {
  const hash = createHash('sha1');
  for (const [name, code] of Object.entries(scripts)) hash.update(name).update(code);
  return hash.digest().readUIntBE(0, 6);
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
