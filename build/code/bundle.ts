import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { type OutputChunk, type Plugin, rolldown } from 'rolldown';
import { importGlobPlugin } from 'rolldown/experimental';
import type { Files } from '../output';

/** The parts of the program, in the order in which they load, and the files that hold them. */
export const PARTS = {
  launcher: 'libs/bundle.js',
  core: 'libs/core.js',
  views: 'js/bundle.js',
  /** Only for mini-game hosts, where it follows the launcher. */
  adapter: 'libs/adapter.js',
} as const;

export type Part = keyof typeof PARTS;

/** The part of the engine that the launcher needs. */
const GROUND = 'libs/engine.js';
const GROUND_CHUNK = /^(engine|rolldown)/;
const REQUIRE = 'libs/require.js';
/** What a page loads before its start screen, in this order. */
export const FIRST_FILES = [REQUIRE, GROUND, PARTS.launcher];

export const ENTRIES: Record<Part, string> = {
  launcher: 'src/client/main.ts',
  core: 'src/core/main.ts',
  views: 'src/app/main.ts',
  adapter: 'src/adapter/main.ts',
};

/**
 * Bundles the program in one run, so that each module exists once although the program loads in parts. Member names are
 * not minified: screens, messages and guides look them up by string.
 */
export async function bundle(entries: Record<Part, string> = ENTRIES): Promise<Files> {
  const build = await rolldown({
    input: entries,
    platform: 'browser',
    preserveEntrySignatures: false,
    plugins: [importGlobPlugin(), leanPixi],
    transform: { define: { 'process.env.NODE_ENV': '"production"' } },
  });
  const { output } = await build.generate({
    format: 'cjs',
    minify: true,
    entryFileNames: '[name].js',
    chunkFileNames: '[name].js',
    codeSplitting: {
      includeDependenciesRecursively: false,
      groups: [{ name: 'engine', test: /node_modules|src[\\/](engine|formats)[\\/]/, entriesAware: true }],
    },
  });
  await build.close();
  const chunks = output.filter(file => file.type === 'chunk');
  const files = arrange(chunks);
  const loader = await readFile(fileURLToPath(new URL('require.js', import.meta.url)), 'utf8');
  return { [REQUIRE]: loader, ...files };
}

/** Puts every chunk into the file of the first part that needs it. Each file ends by running its part's entry. */
function arrange(chunks: readonly OutputChunk[]): Files {
  const left = new Map(chunks.map(chunk => [chunk.fileName, chunk]));
  const files: Record<string, string> = {};
  const put = (part: Part, name: string): void => {
    const chunk = left.get(name);
    if (!chunk) return;
    left.delete(name);
    const file = part === 'launcher' && GROUND_CHUNK.test(name) ? GROUND : PARTS[part];
    files[file] = (files[file] ?? '') + define(chunk);
    for (const next of [...chunk.imports, ...chunk.dynamicImports]) put(part, next);
  };
  for (const part of Object.keys(PARTS) as Part[]) {
    put(part, `${part}.js`);
    files[PARTS[part]] += `define.run("./${part}.js");\n`;
  }
  return files;
}

const define = ({ fileName, code }: OutputChunk): string =>
  `define("./${fileName}",function(require,module,exports){"use strict";${code.trimEnd()}\n});\n`;

/** PixiJS loads input, accessibility and DOM overlays by itself. The game has its own input and needs only these. */
const leanPixi: Plugin = {
  name: 'lean-pixi',
  load: {
    filter: { id: /environment-(browser|webworker)[\\/](browser|webworker)All\.mjs$/ },
    handler: () => `import '../rendering/init.mjs'; import '../filters/init.mjs';`,
  },
};
