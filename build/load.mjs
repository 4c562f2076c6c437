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

/** PixiJS needs a browser already to load. */
export const withoutPage = {
  name: 'without-page',
  load: {
    filter: { id: /src[\\/]engine[\\/]host[\\/]page\.ts$/ },
    handler: () => 'export const openPage = async () => {};',
  },
};

/**
 * Bundles TypeScript modules of this project with their imports for Node.js, into a folder that goes with the process.
 * Returns the folder.
 */
export async function bundle({ output, plugins = [], ...input }) {
  const build = await rolldown({
    platform: 'node',
    // Packages. On Windows, a path begins with "C:".
    external: /^(?!\w:)[^.#/]/,
    // Node.js 26 warns when it is read.
    transform: { define: { 'globalThis.localStorage': 'null' } },
    ...input,
    plugins: [withoutPage, importGlobPlugin({ sourcemap: true }), places, ...plugins],
  });
  const dir = resolve('.cache/run', randomUUID());
  process.once('exit', () => rmSync(dir, { recursive: true, force: true }));
  const names = { entryFileNames: '[name].mjs', chunkFileNames: '[name].mjs' };
  await build.write({ dir, format: 'esm', sourcemap: true, ...names, ...output });
  await build.close();
  return dir;
}

/**
 * Imports a TypeScript module of this project, uncached. It is bundled with its imports first, which takes a tenth of
 * the time of loading them one by one.
 */
export async function load(file) {
  const dir = await bundle({ input: { main: resolve(file) } });
  process.setSourceMapsEnabled(true);
  return import(pathToFileURL(`${dir}/main.mjs`).href);
}

/** Leaves out the stack trace where the message names the place or the remedy: the bundler's, or one for the user. */
export function printError(reason) {
  const isForUser = reason.name === 'UserError' || /^ERR_PARSE_ARGS/.test(reason.code);
  console.error(((isForUser || reason.errors) && reason.message) || reason);
}
