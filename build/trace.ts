import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';

/** A position in a published script, which names its release. */
const POSITION = /[^\s(@]*\/((?:libs|js)\/\w+\.js)\?v=(\d+):(\d+):(\d+)/g;

/** node build/run.mjs build/trace.ts < FILE: a player's stack trace, with the places in the sources. */
export default function main(): void {
  console.log(readTrace(readFileSync(0, 'utf8')));
}

export function readTrace(trace: string, folder = 'dist/maps'): string {
  const maps = new Map<string, SourceMap>();
  const open = (file: string): SourceMap => {
    const map = maps.get(file) ?? new SourceMap(JSON.parse(readFileSync(file, 'utf8')));
    maps.set(file, map);
    return map;
  };
  return trace.replace(POSITION, (_, script, release, line, column) => {
    const entry = open(`${folder}/${release}/${script}.map`).findEntry(Number(line) - 1, Number(column) - 1);
    if (!('originalSource' in entry)) return `${script}:${line}:${column}`;
    return `${entry.originalSource.replace(/^(\.\.\/)+/, '')}:${entry.originalLine + 1}:${entry.originalColumn + 1}`;
  });
}
