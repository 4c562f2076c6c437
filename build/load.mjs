import { randomUUID } from 'node:crypto';
import { rmSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { rolldown } from 'rolldown';
import { importGlobPlugin } from 'rolldown/experimental';

/** Keeps each module's own path in the bundle. Patterns, not strings: this file is bundled too, and must not match. */
const places = {
  name: 'places',
  transform: {
    filter: { code: /import\.meta\.(url|dirname)/ },
    handler: (code, id) => ({
      code: code
        .replaceAll(/import\.meta\.url/g, JSON.stringify(pathToFileURL(id).href))
        .replaceAll(/import\.meta\.dirname/g, JSON.stringify(dirname(id))),
      map: null,
    }),
  },
};

/**
 * Imports a TypeScript module of this project, uncached. It is bundled with its imports first, which takes a tenth of
 * the time of loading them one by one.
 */
export async function load(file) {
  const bundle = await rolldown({
    input: resolve(file),
    platform: 'node',
    external: /^[^.#/]/,
    plugins: [importGlobPlugin(), places],
  });
  const dir = resolve('.cache/run', randomUUID());
  process.once('exit', () => rmSync(dir, { recursive: true, force: true }));
  process.setSourceMapsEnabled(true);
  const names = { entryFileNames: 'main.mjs', chunkFileNames: '[name].mjs' };
  await bundle.write({ dir, format: 'esm', sourcemap: true, ...names });
  await bundle.close();
  return import(pathToFileURL(`${dir}/main.mjs`).href);
}
