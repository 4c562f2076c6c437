import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { rolldown } from 'rolldown';
import { BUILDS } from './conf/builds';
import type { Settings } from './conf/settings';

const here = (name: string): URL => new URL(name, import.meta.url);

/**
 * The page with its start script inside, the manifest with the scripts that it begins with, and the
 * configurations of all builds.
 */
export async function pageFiles(scripts: readonly string[]): Promise<Record<string, string>> {
  const page = await readFile(here('index.html'), 'utf8');
  const manifest = JSON.parse(await readFile(here('manifest.json'), 'utf8'));
  const code = await bundleStart();
  const files: Record<string, string> = {
    'index.html': page.replace('/* start */', () => code),
    'manifest.json': JSON.stringify({ ...manifest, loadList: [...scripts, 'conf/page.js'] }),
  };
  for (const [key, settings] of Object.entries(BUILDS)) files[`conf/${key}.js`] = configuration(settings);
  return files;
}

const configuration = (settings: Settings): string =>
  `Object.assign(GameConst, ${JSON.stringify(settings, null, 2)});\n`;

async function bundleStart(): Promise<string> {
  const bundle = await rolldown({ input: fileURLToPath(here('main.ts')), platform: 'browser' });
  const { output } = await bundle.generate({ format: 'iife', minify: true });
  await bundle.close();
  return output[0].code.trim();
}
