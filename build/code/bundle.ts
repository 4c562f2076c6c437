import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { type OutputAsset, type OutputChunk, type Plugin, rolldown } from 'rolldown';
import { importGlobPlugin } from 'rolldown/experimental';
import type { Files } from '../output';
import { licensesOf } from './licenses';
import { staticBlocks } from './staticBlocks';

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

export interface Program {
  scripts: Files;
  /** By the script's name with `.map`. */
  maps: Files;
  /** The notices of the packages in the scripts. */
  licenses: string;
}

export interface BundleOptions {
  entries?: Record<Part, string>;
  /** Writes source maps, too. */
  hasMaps?: boolean;
  /** For debugging: the code is not minified, and names its maps. */
  isReadable?: boolean;
}

/**
 * Bundles the program in one run, so that each module exists once although the program loads in parts. Member names are
 * not minified: screens, messages and guides look them up by string.
 */
export async function bundle({ entries = ENTRIES, hasMaps, isReadable }: BundleOptions = {}): Promise<Program> {
  const build = await rolldown({
    input: entries,
    platform: 'browser',
    preserveEntrySignatures: false,
    plugins: [importGlobPlugin(), leanPixi, staticBlocks],
    transform: { define: { 'process.env.NODE_ENV': '"production"' } },
  });
  const { output } = await build.generate({
    format: 'cjs',
    // Otherwise it writes `this.#a ??= b`, which Safari 15 ignores.
    minify: !isReadable && { compress: { target: 'es2020' } },
    sourcemap: (hasMaps || isReadable) && 'hidden',
    entryFileNames: '[name].js',
    chunkFileNames: '[name].js',
    codeSplitting: {
      includeDependenciesRecursively: false,
      groups: [{ name: 'engine', test: /node_modules|src[\\/](engine|formats)[\\/]/, entriesAware: true }],
    },
  });
  await build.close();
  const first = await Promise.all(['polyfills.js', 'require.js'].map(readBeside));
  const chunks = output.filter(each => each.type === 'chunk');
  const program: Program = { scripts: { [REQUIRE]: first.join('') }, maps: {}, licenses: await licensesOf(chunks) };
  for (const [file, parts] of arrange(chunks)) {
    const map = joinMaps(parts, output);
    if (map) program.maps[`${file}.map`] = map;
    program.scripts[file] = parts.map(define).join('') + runPart(file) + (isReadable ? nameMap(file) : '');
  }
  return program;
}

const readBeside = (name: string): Promise<string> => readFile(fileURLToPath(new URL(name, import.meta.url)), 'utf8');

/** Puts every chunk into the file of the first part that needs it. */
function arrange(chunks: readonly OutputChunk[]): Map<string, OutputChunk[]> {
  const left = new Map(chunks.map(chunk => [chunk.fileName, chunk]));
  const files = new Map<string, OutputChunk[]>();
  const put = (part: Part, name: string): void => {
    const chunk = left.get(name);
    if (!chunk) return;
    left.delete(name);
    const file = part === 'launcher' && GROUND_CHUNK.test(name) ? GROUND : PARTS[part];
    files.set(file, [...(files.get(file) ?? []), chunk]);
    for (const next of [...chunk.imports, ...chunk.dynamicImports]) put(part, next);
  };
  for (const part of Object.keys(PARTS) as Part[]) put(part, `${part}.js`);
  return files;
}

/** The chunk's code begins on a line of its own, where its source map applies. */
const define = ({ fileName, code }: OutputChunk): string =>
  `quillmoor.define("./${fileName}",(function(require,module,exports){"use strict";\n${code.trimEnd()}\n}));\n`;

/** Each part's file ends by running its entry. */
function runPart(file: string): string {
  const part = Object.entries(PARTS).find(([, name]) => name === file)?.[0];
  return part ? `quillmoor.run("./${part}.js");\n` : '';
}

/** A whole path, because mini-game packages hold the script under another name. */
const nameMap = (file: string): string => `//# sourceMappingURL=/${file}.map\n`;

/** For lines that no source has: without it they would belong to the source before them. */
const NO_SOURCE = '{"version":3,"sources":[],"names":[],"mappings":"A;"}';

/**
 * The index map of a file with these chunks, put together as text: parsing the maps would take a second. A chunk that only
 * loads others has none.
 */
function joinMaps(chunks: readonly OutputChunk[], output: readonly (OutputChunk | OutputAsset)[]): string | null {
  const maps = chunks.map(({ fileName }) => output.find(file => file.fileName === `${fileName}.map`) as OutputAsset);
  if (!maps.some(Boolean)) return null;
  const sections: string[] = [];
  const add = (at: number, map: unknown) => sections.push(`{"offset":{"line":${at},"column":0},"map":${map}}`);
  let line = 0;
  for (const [i, chunk] of chunks.entries()) {
    add(line, NO_SOURCE);
    if (maps[i]) add(line + 1, maps[i].source);
    line += countLines(define(chunk));
  }
  add(line, NO_SOURCE);
  return `{"version":3,"sections":[${sections}]}`;
}

function countLines(text: string): number {
  let lines = 0;
  for (let at = text.indexOf('\n'); at >= 0; at = text.indexOf('\n', at + 1)) lines++;
  return lines;
}

/** PixiJS loads input, accessibility and DOM overlays by itself. The game has its own input and needs only these. */
const leanPixi: Plugin = {
  name: 'lean-pixi',
  load: {
    filter: { id: /environment-(browser|webworker)[\\/](browser|webworker)All\.mjs$/ },
    handler: () => `import '../rendering/init.mjs'; import '../filters/init.mjs';`,
  },
};
