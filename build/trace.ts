import { existsSync, readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { resolve } from 'node:path';

/** The source maps of all releases, by the published names of their scripts. */
export const MAPS = 'dist/maps';

/** A position in a published script, with the whole address. */
const POSITION = /[^\s(@]*\b((?:libs|js)\/\w+\.[\da-f]{8}\.js)(?:\?v=\d+)?:(\d+):(\d+)/g;
/** A position in the bundle from which the tests run. */
const TEST_POSITION = /(\.cache[\\/]run[\\/]\S+):(\d+):(\d+)/g;

/** node build/run.mjs build/trace.ts < FILE: a player's stack trace, with the places in the sources. */
export default function main(): void {
  console.log(readTrace(readFileSync(0, 'utf8')));
}

export const readTrace = (trace: string, folder = MAPS): string =>
  findSources(trace, POSITION, script => `${folder}/${script}.map`);

/** The same for a trace of the tests. The project's own path is cut off first: it may have spaces. */
export const readTestTrace = (trace: string): string =>
  findSources(trace.replaceAll(resolve('.cache'), '.cache'), TEST_POSITION, script => `${script}.map`);

/**
 * Replaces positions by those in the sources, and leaves alone what has no map or no source. The pattern's last two groups
 * are line and column, the others `mapOf` gets.
 */
function findSources(trace: string, positions: RegExp, mapOf: (...parts: string[]) => string): string {
  const maps = new Map<string, SourceMap | null>();
  const open = (file: string): SourceMap | null => {
    const map = maps.get(file) ?? (existsSync(file) ? new SourceMap(JSON.parse(readFileSync(file, 'utf8'))) : null);
    maps.set(file, map);
    return map;
  };
  return trace.replace(positions, (position, ...match) => {
    const parts = match.slice(
      0,
      match.findIndex(part => typeof part === 'number'),
    );
    const [line, column] = parts.splice(-2);
    const entry = open(mapOf(...parts))?.findEntry(Number(line) - 1, Number(column) - 1);
    if (!entry || !('originalSource' in entry) || !entry.originalSource) return position;
    return `${entry.originalSource.replace(/^(\.\.\/)+/, '')}:${entry.originalLine + 1}:${entry.originalColumn + 1}`;
  });
}
