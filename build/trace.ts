import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';

/** A position in a published script, which names its release. */
const POSITION = /[^\s(@]*\/((?:libs|js)\/\w+)\.[\da-f]{8}\.js\?v=(\d+):(\d+):(\d+)/g;

/** node build/run.mjs build/trace.ts < FILE: a player's stack trace, with the places in the sources. */
export default function main(): void {
  console.log(readTrace(readFileSync(0, 'utf8')));
}

export const readTrace = (trace: string, folder = 'dist/maps'): string =>
  findSources(trace, POSITION, (script, release) => `${folder}/${release}/${script}.js.map`);

/** Replaces positions by those in the sources. The pattern's last two groups are line and column, the others `mapOf` gets. */
export function findSources(trace: string, positions: RegExp, mapOf: (...parts: string[]) => string): string {
  const maps = new Map<string, SourceMap>();
  const open = (file: string): SourceMap => {
    const map = maps.get(file) ?? new SourceMap(JSON.parse(readFileSync(file, 'utf8')));
    maps.set(file, map);
    return map;
  };
  return trace.replace(positions, (_, ...match) => {
    const parts = match.slice(
      0,
      match.findIndex(part => typeof part === 'number'),
    );
    const [line, column] = parts.splice(-2);
    const entry = open(mapOf(...parts)).findEntry(Number(line) - 1, Number(column) - 1);
    if (!('originalSource' in entry)) return `${parts[0]}:${line}:${column}`;
    return `${entry.originalSource.replace(/^(\.\.\/)+/, '')}:${entry.originalLine + 1}:${entry.originalColumn + 1}`;
  });
}
